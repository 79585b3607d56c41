import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {TextStatus} from '@/components/display/TextStatus';
import {Row, Touchable} from '@/components/layout';
import {rowValueOrDash, withValue} from '@/core/lib/text/displayText';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow, RowsOf} from '@/core/types/tables';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';

interface LabelRowProps {
  /** The row to display, including its `value`. */
  item: DisplayRow;
  rowStyle?: StyleProp<ViewStyle>;
}

/** Returns the URL to open when the user presses a phone number or a LINE chat; `undefined` for other values. */
function valueUrl(text: string, format?: string) {
  if (text === '-') return undefined;
  if (format === 'phone_number') return `tel:${text}`;
  return format === 'line' ? text : undefined;
}

/** A label and its value, side by side. Phone numbers and LINE chats can be pressed. */
export function LabelRow({item, rowStyle}: LabelRowProps) {
  const {label, format, ref, unit, label_line, labelStyle, valueStyle} = item;
  const text = rowValueOrDash(item);
  if (text === null) return null;

  const url = valueUrl(text, format);
  // The text that is shown instead of the URL of a LINE chat.
  const linkLabel = url && format === 'line' ? label_line : undefined;
  const textWithUnit = unit ? `${text} ${unit}` : text;
  const row = (
    <Row justifyContent="space-between" alignItems="baseline" style={rowStyle}>
      <Text style={[styles.caption, labelStyle]}>{label}</Text>
      {ref === 'status' || ref === 'status_work' ? (
        <TextStatus status={text} style={[styles.value, valueStyle]} />
      ) : (
        <Text style={[styles.value, valueStyle]}>{linkLabel ?? textWithUnit}</Text>
      )}
    </Row>
  );
  if (!url) return row;
  return (
    <Touchable role="link" onPress={() => openLink(url)} style={styles.link}>
      {row}
    </Touchable>
  );
}

interface LabelRowsProps<Item> {
  rows?: RowsOf<Item>;
  item: Item;
}

/** Rows of labels and values. `rows` defines the labels, and the record `item` contains the values. */
export const LabelRows = <Item extends OpenRecord>({rows = [], item}: LabelRowsProps<Item>) =>
  rows.map((row) => <LabelRow key={`${row.ref} ${row.label}`} item={withValue(row, item)} />);

const styles = StyleSheet.create({
  caption: {maxWidth: '65%', fontSize: size.label, color: color.gray},
  value: {
    flex: 1,
    // Lets a long URL wrap instead of overflowing.
    minWidth: 0,
    marginLeft: normalize(8),
    fontSize: size.label,
    color: color.black,
    textAlign: 'right',
  },
  link: {paddingVertical: 0},
});
