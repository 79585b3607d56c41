import {type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Gradient} from '@/platform/Gradient';

interface LineProps {
  width?: DimensionValue;
  lineStyle?: StyleProp<ViewStyle>;
}

const RED = ['#f41f2c', '#f41f2c'];

/** A coloured bar, for example below a heading. */
export const LineComponent = ({colors = RED, width = '80%', lineStyle}: LineProps & {colors?: readonly string[]}) => (
  <Gradient colors={colors} style={[{height: normalize(3), width}, lineStyle]} />
);

/** A thin horizontal line that separates two rows or sections. */
export const SeparatorComponent = ({width = '80%', lineStyle}: LineProps) => (
  <View style={[styles.separator, {width}, lineStyle]} />
);

const styles = StyleSheet.create({separator: {height: 1, backgroundColor: color.border}});
