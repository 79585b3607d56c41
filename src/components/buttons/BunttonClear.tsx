import {StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {color} from '@/core/theme/color';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';
import {type ButtonProps, face} from './face';

/** The outlined button beside a main one. */
export const BunttonClear = ({
  title,
  disabled = false,
  touchStyle,
  btnStyle,
  textStyle,
  width = '100%',
  onPress,
}: ButtonProps) => (
  <Touchable disabled={disabled} onPress={onPress} style={[{width}, touchStyle]}>
    <Gradient colors={color.btn_filter} style={[face.button, styles.outline, btnStyle]}>
      <Text style={[face.label, styles.label, textStyle]}>{title}</Text>
    </Gradient>
  </Touchable>
);

const styles = StyleSheet.create({
  outline: {borderWidth: 1, borderColor: color.red_main},
  label: {color: color.red_main},
});
