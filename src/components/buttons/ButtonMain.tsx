import {ActivityIndicator} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Glyph} from '@/platform/Glyph';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';
import {type ButtonProps, face} from './face';

interface ButtonMainProps extends ButtonProps {
  /** Shows that something runs. Only `disabled` stops taps. */
  isLoading?: boolean;
  /** A glyph of the AntDesign set. */
  icon?: string;
  colorStyle?: readonly string[];
}

/** The button with which forms and dialogs go on. */
export const ButtonMain = ({
  title,
  disabled = false,
  isLoading = false,
  icon,
  touchStyle,
  btnStyle,
  textStyle,
  colorStyle,
  width = '100%',
  onPress,
}: ButtonMainProps) => (
  <Touchable
    disabled={disabled}
    onPress={onPress}
    style={[{width}, touchStyle]}
    aria-label={title}
    aria-busy={isLoading}
  >
    <Gradient colors={colorStyle ?? (disabled ? color.btn_disabled : color.btn_main)} style={[face.button, btnStyle]}>
      {isLoading ? (
        <ActivityIndicator size={normalize(32)} color={color.bg} />
      ) : (
        <>
          {icon && <Glyph set="AntDesign" name={icon} size={normalize(20)} color="#fff" />}
          <Text style={[face.label, textStyle]}>{title}</Text>
        </>
      )}
    </Gradient>
  </Touchable>
);
