import {color} from '@/core/theme/color';
import {fontStyle, fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';

/** The app's theme, without the functions for server requests. */
export const kitTheme = {color, font: fontStyle, size, icon, fontType};
