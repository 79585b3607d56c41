import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {Row} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow} from '@/core/types/tables';
import {Text} from '@/platform/Text';
import {cardStyles} from './cardStyles';
import {decoratedText, type RowText, valueText} from './rowTexts';

interface DetailRowsProps {
  rows?: readonly DisplayRow[];
  item: OpenRecord;
  text?: RowText;
  /** Laid over the value's own style. */
  valueStyle?: (row: DisplayRow) => StyleProp<TextStyle>;
  /** Keeps the caption beside the first line of a long value. */
  isTop?: boolean;
}

/** Captions at the left, what the record holds for them at the right. */
export const DetailRows = ({rows = [], item, text = valueText, valueStyle, isTop = false}: DetailRowsProps) => (
  <View style={styles.rows}>
    {rows.map((row) => (
      <Row key={row.label} justifyContent="space-between" alignItems={isTop ? 'flex-start' : 'center'}>
        <Text style={[cardStyles.label_profile, row.labelStyle]}>{row.label}</Text>
        <Text style={[cardStyles.value_profile, valueStyle?.(row)]}>{text(row, item)}</Text>
      </Row>
    ))}
  </View>
);

/** The rows of the life cards: what a row adds follows the value, and some values stand out. */
export const DecoratedRows = (props: Pick<DetailRowsProps, 'rows' | 'item'>) => (
  <DetailRows {...props} text={decoratedText} valueStyle={({focus}) => focus && styles.focus} isTop />
);

/** The style that the row itself names. */
export const ownStyle = (row: DisplayRow) => row.valueStyle;

const styles = StyleSheet.create({rows: {gap: normalize(4)}, focus: {color: color.red_solf}});
