import {isTablet} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';

/** What has been paid, and what the policy gives back. */
export const PAID_COLOR = color.red_text_coupon;
export const PAYBACK_COLOR = '#27CAAC';

/** A tablet shows all at once, and so in smaller letters. */
export const FACT_TEXT_SIZE = isTablet ? size.s12 : size.s18;
