import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewProps} from 'react-native';
import {Row} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';

/** A row in a list: cells side by side, with a thin line above. */
export const CellRow = (props: ViewProps) => <Row justifyContent="flex-start" {...props} style={styles.row} />;

interface CellProps {
  caption: string;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Maximum number of lines. A longer text shrinks to fit. Defaults to 1. */
  lines?: number;
  /** Share of the row's width, as a flex factor. */
  share: number;
  /** Rendered instead of `text`. */
  children?: ReactNode;
}

/** A value below its caption. */
export const Cell = ({caption, text, textStyle, lines, share, children}: CellProps) => (
  <View style={[styles.cell, {flex: share}]}>
    <Text style={styles.caption}>{caption}</Text>
    {children ?? (
      <FitText numberOfLines={lines} style={[cellTextStyle, textStyle]}>
        {text}
      </FitText>
    )}
  </View>
);

export const cellTextStyle = {...fontStyle.Bold16, color: color.black};

const styles = StyleSheet.create({
  row: {gap: normalize(6), minHeight: normalize(58), borderTopWidth: 1, borderTopColor: color.bg},
  // Keeps the captions of a row aligned when one of the values takes two lines.
  cell: {alignSelf: 'flex-start', marginVertical: normalize(9)},
  caption: {...fontStyle.Medium14, color: color.gray},
});
