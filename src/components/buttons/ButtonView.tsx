import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {Touchable} from '@/components/layout';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';
import {type ButtonProps, face} from './face';

/** The small button of a list row or card. */
export const ButtonView = ({
  title,
  btnStyle,
  titleStyle,
  width = '100%',
  onPress,
}: Pick<ButtonProps, 'title' | 'btnStyle' | 'width' | 'onPress'> & {titleStyle?: StyleProp<TextStyle>}) => (
  <Touchable onPress={onPress} style={{width}}>
    <Gradient colors={color.btn_main} style={[face.button, face.small, btnStyle]}>
      <Text style={[face.label, styles.label, titleStyle]}>{title}</Text>
    </Gradient>
  </Touchable>
);

const styles = StyleSheet.create({label: {fontFamily: fontType.black, fontSize: size.s18}});
