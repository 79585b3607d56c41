/*
 * Renders an action as a picture above its title, choosing the picture by looking up `type` in a
 * fixed table. Presses go directly to the caller.
 */
import {Image, StyleSheet} from 'react-native';
import {type OnPress, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {Text} from '@/platform/Text';

interface ButtonQuoProps {
  title?: string;
  /** Key of the icon in `pictures`. */
  type?: string;
  onPress?: OnPress;
}

/**
 * An unknown key, including the default empty string, finds no entry, so the button shows just its
 * title. A new action picture needs an entry here.
 */
const pictures: Record<string, number> = {
  s_plan: icon.save_plan,
  s_img: icon.save_img,
  next: icon.next,
  shared: icon.shared_quo,
};

/** A button in the row of actions below a quotation. */
export const ButtonQuo = ({title, type = '', onPress}: ButtonQuoProps) => (
  <Touchable onPress={onPress} style={styles.tile}>
    {pictures[type] && <Image source={pictures[type]} style={styles.picture} resizeMode="contain" />}
    <Text style={styles.label}>{title}</Text>
  </Touchable>
);

/**
 * `flex: 1` gives neighbouring tiles in a row equal widths, whatever the length of their titles.
 */
const styles = StyleSheet.create({
  tile: {flex: 1, alignItems: 'center', gap: normalize(4)},
  picture: {width: normalize(45), height: normalize(45)},
  label: {fontSize: size.s18, color: color.gray_input, textAlign: 'center'},
});
