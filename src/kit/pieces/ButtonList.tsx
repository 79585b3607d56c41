import {type ImageSourcePropType, Pressable, StyleSheet, View} from 'react-native';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {type ChoiceButtonProps, choiceLabel} from '@/kit/base/choice';
import {ImageComponent} from '@/kit/base/ImageComponent';
import {FitText} from '@/platform/FitText';
import {Glyph} from '@/platform/Glyph';
import {useTheme} from '../theme/KuvProvider';

interface ButtonListProps extends ChoiceButtonProps {
  width?: number | `${number}%`;
  icon?: ImageSourcePropType;
}

/** One option a line, with its picture. An option out of reach tells why instead of showing its mark. */
export function ButtonList({width = '100%', icon, ...choice}: ButtonListProps) {
  const {sub_title, active = false, disabled = false, onPress} = choice;
  const {color, font, fontType, size} = useTheme();
  const accent = active ? color.red_text_coupon : color.gray_2;
  return (
    <Pressable
      role="radio"
      aria-checked={active}
      disabled={disabled}
      onPress={onPress}
      style={({pressed}) => [styles.row, {width}, pressed && styles.pressed]}
    >
      <View style={[styles.pad, {backgroundColor: accent}]}>
        <ImageComponent source={icon} style={{width: normalize(50), height: normalize(disabled ? 45 : 35)}} />
      </View>
      <View style={styles.texts}>
        <FitText style={{fontFamily: fontType.bold, fontSize: size.s18, color: color.gray_input}}>
          {choiceLabel(choice)}
        </FitText>
        {disabled && sub_title ? (
          <FitText style={[font.Regular16, {color: color.gray_input}]}>{sub_title}</FitText>
        ) : null}
      </View>
      {!disabled && (
        <Glyph
          set="Ionicons"
          name={active ? 'checkmark-circle' : 'radio-button-off'}
          size={normalize(25)}
          color={accent}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: normalize(10), paddingVertical: normalize(6)},
  pressed: {opacity: 0.8},
  pad: {paddingVertical: normalize(4), borderRadius: BORDER_RADIUS},
  texts: {flex: 1},
});
