import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

/** A small coloured label, such as the rank of a package. */
export const Tag = ({text, style}: {text: string; style?: StyleProp<TextStyle>}) => (
  <Text style={[styles.tag, style]}>{text}</Text>
);

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: normalize(7),
    borderRadius: normalize(10),
    overflow: 'hidden',
    fontFamily: fontType.bold,
    fontSize: size.s12,
    // Leaves room for Thai vowels and tone marks above the letters.
    lineHeight: normalize(19),
    color: '#fff',
    backgroundColor: color.red_main,
  },
});
