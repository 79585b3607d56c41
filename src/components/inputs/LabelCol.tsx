import {StyleSheet, View} from 'react-native';
import {cellValueOrDash} from '@/core/lib/text/displayText';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import type {DisplayRow} from '@/core/types/tables';
import {Text} from '@/platform/Text';

/** A label above its value. Takes up half the width of its container, or all of it with `oneLine`. */
export function LabelCol({item}: {item: DisplayRow}) {
  const shown = cellValueOrDash(item);
  if (shown === null) return null;
  return (
    <View style={[styles.cell, item.oneLine && styles.wide]}>
      <Text style={styles.caption}>{item.label}</Text>
      <Text style={styles.value}>{item.unit && shown !== '-' ? `${shown}  ${item.unit}` : shown}</Text>
    </View>
  );
}

/** A two-column grid of `LabelCol`s. Each item of `rows` must already contain its value. */
export const LabelCols = ({rows}: {rows: readonly DisplayRow[]}) => (
  <View style={styles.cells}>
    {rows.map((row) => (
      <LabelCol key={`${row.ref} ${row.label}`} item={row} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  cells: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {width: '50%', marginBottom: normalize(10), paddingRight: normalize(6)},
  wide: {width: '100%'},
  caption: {fontFamily: fontType.medium, fontSize: size.s18, color: color.primary_black},
  value: {fontSize: size.s18, color: color.gray_input},
});
