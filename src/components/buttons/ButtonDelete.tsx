import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {type OnPress, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Glyph} from '@/platform/Glyph';

/** Removes the row behind which it appears. */
export const ButtonDelete = ({style, onPress}: {style?: StyleProp<ViewStyle>; onPress?: OnPress}) => (
  <Touchable onPress={onPress} style={[styles.area, style]} aria-label="ลบ">
    <Glyph set="AntDesign" name="delete" size={normalize(40)} color={color.red_main} />
  </Touchable>
);

const styles = StyleSheet.create({area: {alignItems: 'center', justifyContent: 'center'}});
