import {footerWarranty} from '@/core/lib/dates/coverDates';
import {CHECK_HOLIDAY} from '../net/endpoints';
import {POST} from '../net/request';
import {color} from './color';
import {fontStyle, fontType, size} from './fonts';
import {icon} from './icons';

/** The theme and the functions that the app passes to the component kit. */
export const AppTheme = {color, font: fontStyle, size, icon, fontType, fnc: {POST, CHECK_HOLIDAY, footerWarranty}};
