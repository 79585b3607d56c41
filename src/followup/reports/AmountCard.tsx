import {StyleSheet} from 'react-native';
import {Pending} from '@/components/display/Pending';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm} from '@/components/layout';
import {moneyText} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType} from '@/core/theme/fonts';
import type {DisplayRow} from '@/core/types/tables';
import type {Amounts} from './salesFigures';

interface AmountCardProps {
  rows: readonly DisplayRow[];
  /** The amounts, keyed by the `ref` of their row. Until they have loaded, the rows show the unit without an amount. */
  amounts?: Amounts;
  /** Whether amounts are being loaded. */
  isPending: boolean;
}

/** A card with amounts in baht, one per row. */
export const AmountCard = ({rows, amounts, isPending}: AmountCardProps) => (
  <Pending isPending={isPending}>
    <CardForm>
      {rows.map((row, index) => {
        const amount = amounts && moneyText(amounts[row.ref ?? '']);
        const valueStyle = row.valueStyle ?? (amount === '0' ? styles.none : styles.amount);
        return (
          <LabelRow
            key={row.ref}
            item={{...row, format: undefined, value: amount ? `${amount} บาท` : 'บาท', valueStyle}}
            rowStyle={[styles.row, index > 0 && styles.next]}
          />
        );
      })}
    </CardForm>
  </Pending>
);

const styles = StyleSheet.create({
  row: {paddingVertical: normalize(5)},
  next: {borderTopWidth: 1, borderTopColor: '#EEEEEE'},
  amount: {fontFamily: fontType.bold},
  none: {color: color.gray_2},
});
