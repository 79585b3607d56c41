import {footerWarranty} from '@/core/lib/dates/coverDates';
import {CHECK_HOLIDAY} from '../net/endpoints';
import {POST} from '../net/request';
import {color} from './color';
import {fontStyle, fontType, size} from './fonts';
import {icon} from './icons';

/** What the component kit gets from the app. It has pictures of its own. */
export const AppTheme = {color, font: fontStyle, size, icon, fontType, fnc: {POST, CHECK_HOLIDAY, footerWarranty}};
