import {observer} from 'mobx-react-lite';
import {isLoadingCardShown} from '@/core/alert/loadingCards';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Glyph, type GlyphName} from '@/platform/Glyph';
import {Spinner} from '@/platform/Spinner';
import {BaseButton} from './BaseButton';
import type {ButtonProps} from './buttonStyles';

interface ButtonMainProps extends ButtonProps {
  /** Shows a spinner, unless a `LoadingCard` with its own spinner is visible. Doesn't disable the button. */
  isLoading?: boolean;
  icon?: GlyphName<'AntDesign'>;
  colorStyle?: readonly string[];
}

/** The main button of forms and dialogs. */
export const ButtonMain = observer(({isLoading = false, icon, colorStyle, ...props}: ButtonMainProps) => (
  <BaseButton
    {...props}
    colors={colorStyle ?? (props.disabled ? color.btn_disabled : color.btn_main)}
    glyph={icon && <Glyph set="AntDesign" name={icon} size={normalize(20)} color="#fff" />}
    aria-busy={isLoading}
  >
    {isLoading && !isLoadingCardShown() ? <Spinner size={normalize(32)} color={color.bg} /> : undefined}
  </BaseButton>
));
