/*
 * Shows a caption and a baht amount at opposite ends of one row. The amount goes through
 * `convertStrToFormat` first; if that gives nothing to show, a hyphen stands before the unit
 * instead. The amount can be selected, so the user can copy it.
 */
import {StyleSheet} from 'react-native';
import {Row} from '@/components/layout';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {MoneyValue} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

/** A highlighted row with the amount to pay. */
export const DueAmount = ({caption, amount}: {caption: string; amount?: MoneyValue}) => (
  <Row justifyContent="space-between" style={styles.row}>
    <Text style={styles.caption}>{caption}</Text>
    <Text selectable style={styles.amount}>
      {convertStrToFormat(amount, 'money') || '-'} บาท
    </Text>
  </Row>
);

/**
 * `flexWrap` lets the amount move to a second line if it doesn't fit beside the caption.
 */
const styles = StyleSheet.create({
  row: {
    flexWrap: 'wrap',
    marginTop: normalize(12),
    paddingVertical: normalize(10),
    paddingHorizontal: normalize(12),
    borderRadius: normalize(8),
    backgroundColor: color.bg,
  },
  caption: {fontSize: size.label, color: color.gray},
  amount: {fontFamily: fontType.bold, fontSize: size.s28, color: color.red_main},
});
