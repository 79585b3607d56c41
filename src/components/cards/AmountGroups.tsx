import {Fragment} from 'react';
import {StyleSheet} from 'react-native';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {LabelRow} from '@/components/inputs/LabelRow';
import {withAmount} from '@/core/lib/text/displayText';
import {normalize} from '@/core/scaling';
import type {OpenRecord} from '@/core/types/records';
import type {RowsOf} from '@/core/types/tables';

interface AmountGroupsProps<Item> {
  groups: readonly RowsOf<Item>[];
  /** The record that contains the amounts. */
  item: Item;
}

/** The amounts of a record, in groups with a line between them. For use inside a `ContentPinkLight`. */
export const AmountGroups = <Item extends OpenRecord>({groups, item}: AmountGroupsProps<Item>) =>
  groups.map((rows, i) => (
    <Fragment key={rows[0].ref}>
      {i > 0 && <SeparatorComponent width="100%" lineStyle={styles.line} />}
      {rows.map((row) => (
        <LabelRow key={row.ref} item={withAmount(row, item)} />
      ))}
    </Fragment>
  ));

const styles = StyleSheet.create({line: {marginVertical: normalize(8), backgroundColor: '#E3BFC1'}});
