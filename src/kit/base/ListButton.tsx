/*
 * Draws one radio option as a row of an optional icon, the label and a check mark. The caller
 * passes the choice's state together with a `look` of colours and text styles, so the component
 * holds no state and only reports presses through `onPress`.
 */
import {type ImageSourcePropType, Pressable, type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {FitText} from '@/platform/FitText';
import {Glyph} from '@/platform/Glyph';
import {type ChoiceButtonProps, optionLabelWithRemark} from './choice';
import {ImageComponent} from './ImageComponent';

export interface ListButtonProps extends ChoiceButtonProps {
  /**
   * A percentage refers to the width of the parent.
   */
  width?: number | `${number}%`;
  icon?: ImageSourcePropType;
}

interface ListButtonLook {
  /** Colour of the check mark and of the icon's background. */
  selectedColor: string;
  /**
   * Used for the same parts while the option isn't active.
   */
  unselectedColor: string;
  labelStyle: StyleProp<TextStyle>;
  /**
   * Style of the explanation, which is only rendered for a disabled option.
   */
  subTitleStyle: StyleProp<TextStyle>;
}

/** An option on a line of its own, with an optional icon. If it is disabled, `sub_title` explains why. */
export function ListButton({width = '100%', icon, look, ...choice}: ListButtonProps & {look: ListButtonLook}) {
  // `choice` also stays whole, as `optionLabelWithRemark` builds the label from it.
  const {sub_title, active = false, disabled = false, onPress} = choice;
  // Depends on `active` alone, so a disabled option that is active keeps the selected colour
  // behind its icon.
  const tint = active ? look.selectedColor : look.unselectedColor;
  // Disabling changes more than the press: the check mark goes, `sub_title` appears below the
  // label if it isn't empty, and the icon's background grows from 35 to 45 before scaling.
  return (
    <Pressable
      role="radio"
      aria-checked={active}
      disabled={disabled}
      onPress={onPress}
      style={({pressed}) => [styles.row, {width}, pressed && styles.pressed]}
    >
      {icon && (
        <View style={[styles.badge, {height: normalize(disabled ? 45 : 35), backgroundColor: tint}]}>
          <ImageComponent source={icon} style={styles.picture} />
        </View>
      )}
      <View style={styles.texts}>
        <FitText style={look.labelStyle}>{optionLabelWithRemark(choice)}</FitText>
        {disabled && sub_title ? <FitText style={look.subTitleStyle}>{sub_title}</FitText> : null}
      </View>
      {!disabled && (
        <Glyph
          set="Ionicons"
          name={active ? 'checkmark-circle' : 'radio-button-off'}
          size={normalize(25)}
          color={tint}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: normalize(10), paddingVertical: normalize(8)},
  pressed: {opacity: 0.8},
  badge: {width: normalize(50), alignItems: 'center', justifyContent: 'center', borderRadius: normalize(10)},
  picture: {width: '100%', height: '100%'},
  texts: {flex: 1},
});
