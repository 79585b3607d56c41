/*
 * Draws a fee card that folds: a pressable `FeeHead` with the amount, and detail rows below it.
 * One fold state links the two, as the header toggles it and `FoldBody` follows it. The record in
 * `data` supplies the job number, the icon and the values of the rows.
 */
import {StyleSheet} from 'react-native';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {CardForm, Touchable} from '@/components/layout';
import {IconTypeIns} from '@/core/lib/jobs/insuranceTypes';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow} from '@/core/types/tables';
import type {AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {DetailRows} from '@/dialogs/cards/frame/DetailRows';
import {FoldBody} from '@/dialogs/cards/frame/FoldBody';
import {useFold} from '@/dialogs/cards/frame/useFold';
import {FeeHead, type FeeHeadProps} from './FeeHead';

/**
 * `tags` and `amount` reach `FeeHead` through the rest spread. `rows` may contain `false`, so that
 * a caller can write a row as a condition; such entries are dropped before `DetailRows` gets the
 * list.
 */
interface FeeCardProps extends Pick<AccorCardProps, 'value'>, Pick<FeeHeadProps, 'data' | 'tags' | 'amount'> {
  caption: string;
  /** Rows that are visible while the card is expanded. */
  rows: readonly (DisplayRow | false)[];
}

/**
 * Card with an amount for a job, usually the user's earnings. Pressing the card's header shows or hides the details of
 * the sale.
 */
export function FeeCard({data, value, caption, rows, ...head}: FeeCardProps) {
  // Header and body share this one object, so `aria-expanded` describes the same state that the
  // body receives.
  const fold = useFold(value);
  return (
    <CardForm>
      <Touchable onPress={fold.toggle} aria-expanded={fold.isOpen} style={styles.header}>
        <FeeHead data={data} icon={IconTypeIns(data.type_insure)} captions={[caption]} above="กดดูเพิ่มเติม" {...head} />
      </Touchable>
      <FoldBody fold={fold}>
        <SeparatorComponent width="100%" lineStyle={styles.rule} />
        <DetailRows<OpenRecord>
          rows={rows.filter((row) => row !== false)}
          item={data}
          text={({value}) => String(value ?? '')}
          isTop
        />
      </FoldBody>
    </CardForm>
  );
}

const styles = StyleSheet.create({
  header: {paddingVertical: 0},
  rule: {marginVertical: normalize(10), backgroundColor: color.red_main},
});
