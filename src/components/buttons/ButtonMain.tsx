import {ActivityIndicator} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Glyph, type GlyphName} from '@/platform/Glyph';
import {FaceButton} from './FaceButton';
import type {ButtonProps} from './face';

interface ButtonMainProps extends ButtonProps {
  /** Shows that something runs. Only `disabled` stops taps. */
  isLoading?: boolean;
  icon?: GlyphName<'AntDesign'>;
  colorStyle?: readonly string[];
}

/** The button with which forms and dialogs go on. */
export const ButtonMain = ({isLoading = false, icon, colorStyle, ...props}: ButtonMainProps) => (
  <FaceButton
    {...props}
    colors={colorStyle ?? (props.disabled ? color.btn_disabled : color.btn_main)}
    glyph={icon && <Glyph set="AntDesign" name={icon} size={normalize(20)} color="#fff" />}
    aria-busy={isLoading}
  >
    {isLoading ? <ActivityIndicator size={normalize(32)} color={color.bg} /> : undefined}
  </FaceButton>
);
