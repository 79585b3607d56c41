import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface ButtonBorderProps {
  title?: string;
  /** Index in a list. The box has a margin above it, except at index 0. */
  index?: number;
  buttonStyle?: StyleProp<ViewStyle>;
}

/** A text in an outlined box. It looks like a button, but can't be pressed. */
export const ButtonBorder = ({title, index, buttonStyle}: ButtonBorderProps) => (
  <View style={[styles.box, index !== 0 && styles.next, buttonStyle]}>
    <Text style={styles.label}>{title}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: '100%',
    alignItems: 'center',
    padding: normalize(8),
    borderWidth: 1,
    borderColor: color.red_main,
    backgroundColor: '#fff',
  },
  next: {marginTop: normalize(10)},
  label: {fontFamily: fontType.medium, fontSize: size.s26, color: color.red_main},
});
