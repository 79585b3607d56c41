/*
 * Draws one choice of a radio group as a pressable box with a label and an optional second line.
 * The colours and text styles come from the caller's `look`, while the remaining props travel
 * together as `choice`, which also supplies the label through `optionLabelWithRemark`. Selection
 * is not stored here: `active` comes in and a press only calls `onPress`.
 */
import {Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {FitText} from '@/platform/FitText';
import {Gradient} from '@/platform/Gradient';
import {type ChoiceButtonProps, optionLabelWithRemark} from './choice';

export interface SelectButtonProps extends ChoiceButtonProps {
  /**
   * Applied last to the box, so it overrides `width`, the border and the padding of the selected
   * state.
   */
  btnStyle?: StyleProp<ViewStyle>;
  width?: number | `${number}%`;
}

interface SelectButtonLook {
  selectedGradient: readonly string[];
  /**
   * Used for both gradient stops, which gives a flat fill, and for the border, which therefore
   * blends in.
   */
  unselectedBackground: string;
  unselectedTextColor: string;
  labelStyle: StyleProp<TextStyle>;
  subTitleStyle: StyleProp<TextStyle>;
}

/** An option in a row of buttons, which all have the same height. */
export function SelectButton({
  btnStyle,
  width = '100%',
  look,
  ...choice
}: SelectButtonProps & {look: SelectButtonLook}) {
  const {sub_title, active = false, disabled = false, onPress} = choice;
  const enabledColor = active ? '#fff' : look.unselectedTextColor;
  // Disabled wins over active: a selected but disabled option keeps its gradient, but its text
  // turns '#CCC'. `tint` comes last in the text styles, so a colour in `labelStyle` or
  // `subTitleStyle` has no effect.
  const tint = {color: disabled ? '#CCC' : enabledColor};
  return (
    <Pressable
      role="radio"
      aria-checked={active}
      disabled={disabled}
      onPress={onPress}
      style={({pressed}) => [styles.share, pressed && styles.pressed]}
    >
      <Gradient
        colors={active ? look.selectedGradient : [look.unselectedBackground, look.unselectedBackground]}
        style={[styles.face, {width, borderColor: look.unselectedBackground}, active && styles.selected, btnStyle]}
      >
        <FitText numberOfLines={2} style={[look.labelStyle, styles.text, tint]}>
          {optionLabelWithRemark(choice)}
        </FitText>
        {sub_title ? <FitText style={[look.subTitleStyle, styles.text, tint]}>{sub_title}</FitText> : null}
      </Gradient>
    </Pressable>
  );
}

/**
 * `selected` moves the 1-point border into the padding: 1 + normalize(6) becomes 0 + (normalize(6)
 * + 1), so the content doesn't shift on selection.
 */
const styles = StyleSheet.create({
  share: {flex: 1},
  pressed: {opacity: 0.8},
  face: {
    flexGrow: 1,
    minHeight: normalize(44),
    paddingHorizontal: normalize(6),
    paddingVertical: normalize(3),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: BORDER_RADIUS,
  },
  // Padding instead of a border, as Android only draws the gradient inside the border.
  selected: {borderWidth: 0, paddingHorizontal: normalize(6) + 1, paddingVertical: normalize(3) + 1},
  text: {textAlign: 'center'},
});
