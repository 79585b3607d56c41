/*
 * Shows the allowed range for a sum insured, the caller's input field and a confirm button. The
 * opener passes the limits and the package through `openModal`, and the dialog keeps them as its
 * values until the button hands the package back through `onSubmit`. The entered sum stays with
 * the caller, which renders the field, checks the input and sets `isFail`.
 */
import {type ReactNode, type Ref, useImperativeHandle} from 'react';
import {StyleSheet} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {HeadLine} from '@/components/headers/HeadLine';
import {ContentPinkLight} from '@/components/layout';
import type {LifePackageSet} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Text} from '@/platform/Text';

/** `minimum` and `maximum` are the formatted limits of the sum insured for the life insurance package `item`. */
export interface ModalInsuranceSumHandle extends ModalHandle<[maximum: string, minimum: string, item: LifePackageSet]> {
  /**
   * The confirm button doesn't close the dialog, so the caller does that here once it has accepted
   * the sum.
   */
  closeModal(): void;
}

/**
 * `renderForm` and `isFail` are read at each render, unlike the values of `openModal`, so the
 * field and the warning can change while the dialog is open.
 */
interface ModalInsuranceSumProps {
  ref?: Ref<ModalInsuranceSumHandle>;
  /** Renders the field for the sum insured. */
  renderForm: () => ReactNode;
  /** Whether to warn that the entered sum isn't allowed. */
  isFail: boolean;
  /**
   * Receives the package that was passed to `openModal`, not the entered sum.
   */
  onSubmit: (item: LifePackageSet) => void;
}

/** Dialog that asks for the sum insured, for packages without a fixed sum. */
export function ModalInsuranceSum({ref, renderForm, isFail, onSubmit}: ModalInsuranceSumProps) {
  const dialog = useDialog<[maximum: string, minimum: string, item: LifePackageSet]>('ModalInsuranceSum');
  // The maximum comes first in the tuple although the text shows the minimum first:
  // `openModal('500,000', '100,000', item)` gives "100,000-500,000". Both are strings, so the
  // compiler wouldn't notice if they were swapped.
  const [maximum, minimum, item] = dialog.values;
  useImperativeHandle(ref, () => ({openModal: dialog.open, closeModal: dialog.close}));
  // `item` is checked on a press, so confirming without a package does nothing.
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        style={styles.card}
        contentStyle={styles.content}
        foot={
          <ButtonMain
            title="ยืนยัน"
            width={normalize(170)}
            touchStyle={styles.touch}
            onPress={() => item && onSubmit(item)}
          />
        }
      >
        <HeadLine title="ระบุทุนประกันที่ต้องการ" lineWidth="30%" />
        {renderForm()}
        {isFail && (
          <ContentPinkLight style={styles.notice} accessibilityLiveRegion="polite">
            <Text style={styles.text}>กรุณาระบุทุนประกันตามเงื่อนไข</Text>
          </ContentPinkLight>
        )}
        <Text style={styles.text}>
          {'โปรดระบุช่วง '}
          <Text style={styles.range}>{`${minimum}-${maximum}`}</Text>
          {' บาท'}
        </Text>
      </DialogCard>
    </DialogFrame>
  );
}

/**
 * `text` serves both the warning and the range line. `range` is for the nested text, which
 * inherits the font size and replaces just the color.
 */
const styles = StyleSheet.create({
  card: {minHeight: normalize(250)},
  content: {alignItems: 'stretch', gap: normalize(8)},
  notice: {paddingVertical: normalize(6)},
  text: {fontSize: size.s18, color: color.gray, textAlign: 'center'},
  range: {color: color.red_solf},
  touch: {alignSelf: 'center'},
});
