import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {type ChoiceButtonProps, choiceLabel} from '@/kit/base/choice';
import {FitText} from '@/platform/FitText';
import {Gradient} from '@/platform/Gradient';

interface ButtonSelectProps extends ChoiceButtonProps {
  btnStyle?: StyleProp<ViewStyle>;
  width?: number | `${number}%`;
}

const PALE = [color.border_light, color.border_light];

/** One of several options side by side. */
export function ButtonSelect({btnStyle, width = '100%', ...choice}: ButtonSelectProps) {
  const {sub_title, active = false, disabled = false, onPress} = choice;
  const tint = {color: disabled ? '#CCC' : active ? '#fff' : color.black};
  return (
    <Touchable role="radio" aria-checked={active} disabled={disabled} onPress={onPress} style={styles.share}>
      <Gradient
        colors={active ? color.btn_main : PALE}
        style={[styles.face, !active && styles.outline, {width}, btnStyle]}
      >
        <FitText style={[styles.label, tint]}>{choiceLabel(choice)}</FitText>
        {sub_title ? <FitText style={[styles.subTitle, tint]}>{sub_title}</FitText> : null}
      </Gradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  share: {flex: 1},
  face: {
    minHeight: normalize(40),
    paddingHorizontal: normalize(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: BORDER_RADIUS,
  },
  outline: {borderColor: color.border_light},
  label: {fontFamily: fontType.bold, fontSize: size.s20, textAlign: 'center'},
  subTitle: {fontSize: size.s16, textAlign: 'center'},
});
