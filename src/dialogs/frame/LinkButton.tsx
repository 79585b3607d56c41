import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface LinkButtonProps {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

/** An underlined text button at the end of a dialog, below the main button if there is one. */
export const LinkButton = ({title, textStyle, ...props}: LinkButtonProps) => (
  <Touchable {...props} style={styles.area}>
    <Text style={[styles.text, textStyle]}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  area: {alignSelf: 'center', minWidth: normalize(100), alignItems: 'center', paddingHorizontal: normalize(16)},
  text: {fontSize: size.s20, color: color.gray, textDecorationLine: 'underline'},
});
