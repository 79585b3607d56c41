import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {ContentFoot} from '@/components/layout';
import type {useBusy} from '@/components/screen/useBusy';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface ChaseFootProps {
  title: string;
  chase: ReturnType<typeof useBusy<[]>>;
  disabled?: boolean;
  /** A text above the button that tells the user when it can be pressed again. */
  hint?: string | false;
  children?: ReactNode;
}

/** A footer with a button that reminds the insurer to send a policy or an endorsement. */
export const ChaseFoot = ({title, chase, disabled, hint, children}: ChaseFootProps) => (
  <ContentFoot>
    {children}
    {!!hint && <Text style={styles.hint}>{hint}</Text>}
    <ButtonMain
      title={title}
      isLoading={chase.isBusy}
      disabled={disabled || chase.isBusy}
      onPress={() => chase.run()}
    />
  </ContentFoot>
);

const styles = StyleSheet.create({
  hint: {...fontStyle.Regular16, color: color.gray, textAlign: 'center'},
});
