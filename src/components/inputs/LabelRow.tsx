import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {TextStatus} from '@/components/display/TextStatus';
import {Row, Touchable} from '@/components/layout';
import {rowText, withValue} from '@/core/lib/text/displayText';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow, RowsOf} from '@/core/types/tables';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';

interface LabelRowProps {
  /** The row of a display schema with its value. */
  item: DisplayRow;
  rowStyle?: StyleProp<ViewStyle>;
}

/** A caption with its value on one line. A phone number can be called, a chat address opened. */
export function LabelRow({item, rowStyle}: LabelRowProps) {
  const {label, format, ref, unit, label_line, labelStyle, valueStyle} = item;
  const shown = rowText(item);
  if (shown === null) return null;

  const line = (value = unit ? `${shown} ${unit}` : shown) => (
    <Row justifyContent="space-between" alignItems="baseline" style={rowStyle}>
      <Text style={[styles.caption, labelStyle]}>{label}</Text>
      {ref === 'status' || ref === 'status_work' ? (
        <TextStatus status={shown} style={[styles.value, valueStyle]} />
      ) : (
        <Text style={[styles.value, valueStyle]}>{value}</Text>
      )}
    </Row>
  );
  const address = shown !== '-' && {phone_number: `tel:${shown}`, line: shown}[format ?? ''];
  if (!address) return line();
  return (
    <Touchable role="link" onPress={() => openLink(address)} style={styles.link}>
      {line(format === 'line' ? label_line : undefined)}
    </Touchable>
  );
}

interface LabelRowsProps<Item> {
  rows?: RowsOf<Item>;
  item: Item;
}

/** The rows of a display schema, with what a record holds for them. */
export const LabelRows = <Item extends OpenRecord>({rows = [], item}: LabelRowsProps<Item>) =>
  rows.map((row) => <LabelRow key={`${row.ref} ${row.label}`} item={withValue(row, item)} />);

const styles = StyleSheet.create({
  caption: {maxWidth: '65%', fontSize: size.label, color: color.gray},
  value: {
    flex: 1,
    // An address may have no blank to break at.
    minWidth: 0,
    marginLeft: normalize(8),
    fontSize: size.label,
    color: color.black,
    textAlign: 'right',
  },
  link: {paddingVertical: 0},
});
