import {type ImageSourcePropType, StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {type ChoiceButtonProps, choiceLabel} from '@/kit/base/choice';
import {FitText} from '@/platform/FitText';
import {Glyph} from '@/platform/Glyph';

interface ButtonListProps extends ChoiceButtonProps {
  width?: number | `${number}%`;
  icon?: ImageSourcePropType;
}

/** One option a line, with its picture. An option out of reach tells why instead of showing its mark. */
export function ButtonList({width = '100%', icon, ...choice}: ButtonListProps) {
  const {sub_title, active = false, disabled = false, onPress} = choice;
  const tint = active ? color.red_text_coupon : color.gray_2;
  return (
    <Touchable role="radio" aria-checked={active} disabled={disabled} onPress={onPress} style={[styles.row, {width}]}>
      <View style={[styles.badge, {height: normalize(disabled ? 45 : 35), backgroundColor: tint}]}>
        <ImageComponent source={icon} style={styles.picture} />
      </View>
      <View style={styles.texts}>
        <FitText style={styles.label}>{choiceLabel(choice)}</FitText>
        {disabled && sub_title ? <FitText style={styles.subTitle}>{sub_title}</FitText> : null}
      </View>
      {!disabled && (
        <Glyph
          set="Ionicons"
          name={active ? 'checkmark-circle' : 'radio-button-off'}
          size={normalize(25)}
          color={tint}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: normalize(10)},
  badge: {width: normalize(50), alignItems: 'center', justifyContent: 'center', borderRadius: normalize(10)},
  picture: {width: '100%', height: '100%'},
  texts: {flex: 1},
  label: {fontFamily: fontType.bold, fontSize: size.s18, color: color.gray_input},
  subTitle: {fontSize: size.s16, color: color.gray},
});
