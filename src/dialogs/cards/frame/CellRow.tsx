import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewProps} from 'react-native';
import {Row} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';

/** An entry of a card's list: its cells side by side, under a thin line. */
export const CellRow = (props: ViewProps) => <Row justifyContent="flex-start" {...props} style={styles.row} />;

interface CellProps {
  caption: string;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /** A long text shrinks to fit into them. */
  lines?: number;
  /** Its part of the row's width. */
  share: number;
  /** Stands in place of the text. */
  children?: ReactNode;
}

/** A value under its caption. */
export const Cell = ({caption, text, textStyle, lines, share, children}: CellProps) => (
  <View style={[styles.cell, {flex: share}]}>
    <Text style={styles.caption}>{caption}</Text>
    {children ?? (
      <FitText numberOfLines={lines} style={[cellText, textStyle]}>
        {text}
      </FitText>
    )}
  </View>
);

export const cellText = {...fontStyle.Bold16, color: color.black};

const styles = StyleSheet.create({
  row: {gap: normalize(6), minHeight: normalize(58), borderTopWidth: 1, borderTopColor: color.bg},
  // The captions stay on one line when a text takes two.
  cell: {alignSelf: 'flex-start', marginVertical: normalize(9)},
  caption: {...fontStyle.Medium14, color: color.gray},
});
