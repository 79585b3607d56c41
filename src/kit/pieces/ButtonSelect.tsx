import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {type ChoiceButtonProps, choiceLabel} from '@/kit/base/choice';
import {FitText} from '@/platform/FitText';
import {Gradient} from '@/platform/Gradient';
import {useTheme} from '../theme/KuvProvider';

interface ButtonSelectProps extends ChoiceButtonProps {
  btnStyle?: StyleProp<ViewStyle>;
  width?: number | `${number}%`;
}

/** One of several options side by side. */
export function ButtonSelect({btnStyle, width = '100%', ...choice}: ButtonSelectProps) {
  const {sub_title, active = false, disabled = false, onPress} = choice;
  const {color, font} = useTheme();
  const textStyle = [styles.text, {color: disabled ? '#CCC' : active ? '#fff' : color.black}];
  return (
    <Pressable
      role="radio"
      aria-checked={active}
      disabled={disabled}
      onPress={onPress}
      style={({pressed}) => [styles.share, pressed && styles.pressed]}
    >
      <Gradient
        colors={active ? color.btn_main : [color.border_light, color.border_light]}
        style={[styles.face, {width, borderColor: active ? 'transparent' : color.border_light}, btnStyle]}
      >
        <FitText style={[font.Bold18, textStyle]}>{choiceLabel(choice)}</FitText>
        {sub_title ? <FitText style={[font.Regular14, textStyle]}>{sub_title}</FitText> : null}
      </Gradient>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  share: {flex: 1},
  pressed: {opacity: 0.8},
  face: {
    minHeight: normalize(44),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: normalize(8),
    borderWidth: 1,
    borderRadius: BORDER_RADIUS,
  },
  text: {textAlign: 'center'},
});
