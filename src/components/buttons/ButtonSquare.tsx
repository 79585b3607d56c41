/*
 * Renders one radio option as a bordered box with a label and an optional second line. Selection
 * and the disabled state come from the parent, and together they decide the text colour, border
 * and background.
 */
import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {type ChoiceButtonProps, optionLabelWithRemark} from '@/kit/base/choice';
import {Text} from '@/platform/Text';

interface ButtonSquareProps extends ChoiceButtonProps {
  btnStyle?: StyleProp<ViewStyle>;
  /**
   * Applies to the label alone and can override its tint; the subtitle keeps the computed colour.
   */
  fontInput?: StyleProp<TextStyle>;
}

/** A small option button, for use in a row that wraps. */
export function ButtonSquare({btnStyle, fontInput, ...choice}: ButtonSquareProps) {
  // `choice` stays whole because `optionLabelWithRemark` takes the complete object to build the
  // label.
  const {sub_title, active = false, disabled = false, onPress} = choice;
  const enabledColor = active ? color.red_main : color.gray_input;
  // Disabled outranks selected: an option that is both gets grey text but keeps the red border
  // from `styles.active`.
  const tint = {color: disabled ? color.gray : enabledColor};
  return (
    <Touchable
      role="radio"
      aria-checked={active}
      disabled={disabled}
      onPress={onPress}
      style={[styles.box, active && styles.active, disabled && styles.disabled, btnStyle]}
    >
      <Text style={[styles.label, tint, fontInput]}>{optionLabelWithRemark(choice)}</Text>
      {sub_title ? <Text style={[styles.subTitle, tint]}>{sub_title}</Text> : null}
    </Touchable>
  );
}

/**
 * The `33` appended to `gray_2` is a hex alpha of 51/255, or 20%, so that colour must remain a
 * six-digit hex value.
 */
const styles = StyleSheet.create({
  box: {
    minWidth: normalize(30),
    minHeight: normalize(30),
    paddingVertical: normalize(4),
    paddingHorizontal: normalize(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.gray_3,
    borderRadius: normalize(3),
    backgroundColor: color.bg,
  },
  active: {borderColor: color.red_main},
  // Nearly transparent, so that the grey label stays readable.
  disabled: {backgroundColor: `${color.gray_2}33`},
  label: {fontFamily: fontType.bold, fontSize: size.s18, textAlign: 'center'},
  subTitle: {fontSize: size.s16, textAlign: 'center'},
});
