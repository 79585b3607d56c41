import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {type OnPress, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Glyph} from '@/platform/Glyph';

interface ButtonDeleteProps {
  /** The row's quotation or price check number, read out by screen readers. */
  number: string;
  style?: StyleProp<ViewStyle>;
  onPress?: OnPress;
}

/** The delete button that a list row reveals when it is swiped. */
export const ButtonDelete = ({number, style, onPress}: ButtonDeleteProps) => (
  <Touchable onPress={onPress} style={[styles.area, style]} aria-label={`ลบ ${number}`}>
    <Glyph set="AntDesign" name="delete" size={normalize(40)} color={color.red_main} />
  </Touchable>
);

const styles = StyleSheet.create({area: {alignItems: 'center', justifyContent: 'center'}});
