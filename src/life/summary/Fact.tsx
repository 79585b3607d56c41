import {StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {FACT_TEXT_SIZE} from './summaryLook';

interface FactProps {
  caption: string;
  value: string;
  /** Text colour of the value. */
  tint?: string;
}

/** A caption and its value, side by side. */
export const Fact = ({caption, value, tint = color.gray_input}: FactProps) => (
  <View style={styles.row}>
    <Text style={styles.caption}>{caption}</Text>
    <Text style={[styles.fact, {color: tint}]}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: normalize(4)},
  caption: {flexShrink: 1, fontSize: FACT_TEXT_SIZE, color: color.gray},
  // Keeps amounts from wrapping.
  fact: {flexShrink: 0, maxWidth: '70%', fontFamily: fontType.medium, fontSize: FACT_TEXT_SIZE, textAlign: 'right'},
});
