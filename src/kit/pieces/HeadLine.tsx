/*
 * Draws a title with a themed line below it. The line's percentage width is relative to the inner
 * view, which normally fills the outer one. If `lineWidth` is falsy, `fitting` shrinks the inner
 * view to the title, and the line with width `auto` stretches to match.
 */
import {
  type DimensionValue,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {normalize} from '@/core/scaling';
import {Text} from '@/platform/Text';
import {useTheme} from '../theme/KuvProvider';
import {LineComponent} from './layout';

interface HeadLineProps {
  title?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Width of the underline. `false` or an empty string makes it as wide as the title. */
  lineWidth?: DimensionValue | false | '';
}

/** A heading with an underline. */
export function HeadLine({title, textStyle, style, lineWidth = '15%'}: HeadLineProps) {
  // `fontType.black` is undefined unless the app's theme sets it.
  const {color, fontType} = useTheme();
  return (
    <View style={style}>
      <View style={!lineWidth && styles.fitting}>
        <Text role="heading" style={[styles.title, {fontFamily: fontType.black, color: color.red_main}, textStyle]}>
          {title}
        </Text>
        <LineComponent style={[styles.line, {width: lineWidth || 'auto'}]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {fontSize: normalize(Platform.OS === 'android' ? 20 : 22)},
  fitting: {alignSelf: 'flex-start'},
  line: {marginTop: normalize(3)},
});
