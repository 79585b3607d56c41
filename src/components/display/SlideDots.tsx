import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {normalize} from '@/core/scaling';

interface SlideDotsProps {
  count: number;
  current: number;
  color: string;
  currentColor: string;
  style?: StyleProp<ViewStyle>;
}

/** A row with a dot for each slide. The dot of the current slide is wider. */
export const SlideDots = ({count, current, color, currentColor, style}: SlideDotsProps) => (
  <View aria-hidden style={[styles.row, style]}>
    {Array.from({length: count}, (_, index) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is identified by its index
        key={index}
        style={[
          styles.dot,
          {backgroundColor: color},
          index === current && [styles.bar, {backgroundColor: currentColor}],
        ]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: normalize(1.5), pointerEvents: 'none'},
  dot: {
    width: normalize(6),
    height: normalize(6),
    borderRadius: normalize(3),
    boxShadow: '0 0 2px rgba(0, 0, 0, 0.4)',
  },
  bar: {width: normalize(26)},
});
