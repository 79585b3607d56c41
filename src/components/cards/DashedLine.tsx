/*
 * Draws a dashed line out of small views. The container reports its size on layout, and the size
 * along the chosen axis decides how many dashes the following render creates.
 */
import {useState} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';

interface DashedLineProps {
  axis?: 'horizontal' | 'vertical';
  /** The space after each dash. */
  dashGap?: number;
  dashLength?: number;
  dashThickness?: number;
  dashColor?: string;
  dashStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A dashed line that fills its container. */
export function DashedLine({
  axis = 'horizontal',
  dashGap = 2,
  dashLength = 4,
  dashThickness = 2,
  dashColor = '#000',
  dashStyle,
  style,
}: DashedLineProps) {
  // Stays 0 until the first layout, so the first render has no dashes. With the default dash of 4
  // and gap of 2, a length of 100 gives ceil(100 / 6) = 17 dashes.
  const [length, setLength] = useState(0);
  const isHorizontal = axis === 'horizontal';
  const dash = isHorizontal
    ? {width: dashLength, height: dashThickness, marginRight: dashGap}
    : {width: dashThickness, height: dashLength, marginBottom: dashGap};
  return (
    <View
      style={[{flexDirection: isHorizontal ? 'row' : 'column'}, style]}
      onLayout={({nativeEvent: {layout}}) => setLength(isHorizontal ? layout.width : layout.height)}
    >
      {Array.from({length: Math.ceil(length / (dashGap + dashLength))}, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the dashes are identical
        <View key={index} style={[dash, {backgroundColor: dashColor}, dashStyle]} />
      ))}
    </View>
  );
}
