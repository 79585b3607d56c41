import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {Row} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow, RowsOf} from '@/core/types/tables';
import {Text} from '@/platform/Text';
import {cardStyles} from './cardStyles';
import {decoratedText, type RowText, valueText} from './rowTexts';

interface DetailRowsProps<Item> {
  rows?: RowsOf<Item>;
  item: Item;
  text?: RowText;
  /** Returns a style for a row's value, which overrides the default style. */
  valueStyle?: (row: DisplayRow) => StyleProp<TextStyle>;
  /** Aligns the caption with the first line of a long value instead of its centre. */
  isTop?: boolean;
}

/** Rows with a caption on the left and the record's value on the right. */
export const DetailRows = <Item extends OpenRecord>({
  rows = [],
  item,
  text = valueText,
  valueStyle,
  isTop = false,
}: DetailRowsProps<Item>) => (
  <View style={styles.rows}>
    {rows.map((row) => (
      <Row key={row.label} justifyContent="space-between" alignItems={isTop ? 'flex-start' : 'center'}>
        <Text style={[cardStyles.label_profile, row.labelStyle]}>{row.label}</Text>
        <Text style={[cardStyles.value_profile, valueStyle?.(row)]}>{text(row, item)}</Text>
      </Row>
    ))}
  </View>
);

/** Rows for life insurance. Their values can have a suffix (`subfix`) and can be highlighted (`focus`). */
export const DecoratedRows = <Item extends OpenRecord>(props: Pick<DetailRowsProps<Item>, 'rows' | 'item'>) => (
  <DetailRows {...props} text={decoratedText} valueStyle={({focus}) => focus && styles.focus} isTop />
);

/** Pass this as `valueStyle` if the rows define their own styles. */
export const ownStyle = (row: DisplayRow) => row.valueStyle;

const styles = StyleSheet.create({rows: {gap: normalize(4)}, focus: {color: color.red_solf}});
