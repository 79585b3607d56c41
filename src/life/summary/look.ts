import {isTablet} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';

/** What has been paid, and what the policy gives back. */
export const PAID = color.red_text_coupon;
export const PAYBACK = '#27CAAC';

/** A tablet shows all at once, and so in smaller letters. */
export const TEXT = isTablet ? size.s12 : size.s18;
