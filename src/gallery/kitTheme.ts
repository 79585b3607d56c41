import {color} from '@/core/theme/color';
import {fontStyle, fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';

/** Like `AppTheme`, but without its functions (`fnc`). */
export const kitTheme = {color, font: fontStyle, size, icon, fontType};
