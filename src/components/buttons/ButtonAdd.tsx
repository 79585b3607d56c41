/*
 * Renders two gradient buttons, both a `Touchable` around a `Gradient` with a glyph and a
 * `FitText` label. `ButtonAdd` takes its position from `useFloatingButtonStyle` and switches to a
 * flatter layout on tablets; `ButtonEdit` stays in the normal flow and stretches to fill its share
 * of the row. Neither keeps state, so a press goes straight to the caller's `onPress`.
 */
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {type OnPress, Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {isTablet, normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Glyph, type GlyphName} from '@/platform/Glyph';
import {Gradient} from '@/platform/Gradient';
import {useFloatingButtonStyle} from './useFloatingButtonStyle';

interface ButtonAddProps {
  /**
   * `ButtonAdd` has a Thai default for this, but `ButtonEdit` has none and renders an empty label
   * without it.
   */
  title?: string;
  /**
   * Styles the gradient rather than the touch area, and comes last, so it overrides the defaults.
   */
  btnStyle?: StyleProp<ViewStyle>;
  onPress?: OnPress;
}

/** A floating button for adding an item to a list. */
export const ButtonAdd = ({title = 'แจ้งงานคีย์มือ', btnStyle, onPress}: ButtonAddProps) => (
  <Touchable onPress={onPress} style={[useFloatingButtonStyle(), styles.corner]}>
    <Gradient colors={color.btn_egg} style={[styles.add, isTablet && styles.low, btnStyle]}>
      <Glyph set="MaterialIcons" name="add" size={normalize(30)} color="#fff" />
      <FitText style={styles.label}>{title}</FitText>
    </Gradient>
  </Touchable>
);

interface ButtonEditProps extends ButtonAddProps {
  /**
   * Without it, `ButtonEdit` shows just the label.
   */
  icon?: GlyphName<'FontAwesome'>;
  colors?: readonly string[];
}

/** A button in the footer of a detail screen. Several buttons share the width equally. */
export const ButtonEdit = ({title, icon, colors = color.btn_main, btnStyle, onPress}: ButtonEditProps) => (
  <Touchable onPress={onPress} style={styles.part}>
    <Gradient colors={colors} style={[styles.edit, btnStyle]}>
      {icon && <Glyph set="FontAwesome" name={icon} size={normalize(20)} color="#fff" />}
      <FitText style={styles.label}>{title}</FitText>
    </Gradient>
  </Touchable>
);

/**
 * `low` must stay after `add` in the style array: on a tablet it replaces the 90 by 70 box with
 * one 40 high and as wide as its content, and puts the icon beside the label.
 */
const styles = StyleSheet.create({
  corner: {alignSelf: 'flex-end', right: normalize(30), zIndex: 2, paddingVertical: 0},
  add: {
    width: normalize(90),
    height: normalize(70),
    paddingHorizontal: normalize(6),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BORDER_RADIUS,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
  low: {
    flexDirection: 'row',
    gap: normalize(4),
    width: 'auto',
    height: normalize(40),
    paddingHorizontal: normalize(12),
  },
  part: {flex: 1, paddingVertical: 0},
  edit: {
    flexDirection: 'row',
    height: normalize(44),
    gap: normalize(6),
    paddingHorizontal: normalize(14),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: normalize(10),
  },
  label: {fontFamily: fontType.medium, fontSize: size.s18, color: '#fff'},
});
