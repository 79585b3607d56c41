import {StyleSheet} from 'react-native';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {InfoSheet} from './InfoSheet';
import type {TitledSheetProps} from './TitledSheet';

/** A sheet with information about a life insurance package or one of its covers. */
export const LifeSheet = (props: TitledSheetProps) => <InfoSheet followText {...props} />;

export const Bullets = ({lines = []}: {lines?: readonly string[] | null}) =>
  lines?.map((line) => (
    <Text key={line} style={styles.line}>
      {`∙ ${line}`}
    </Text>
  ));

const styles = StyleSheet.create({line: {fontSize: size.label, color: color.gray}});
