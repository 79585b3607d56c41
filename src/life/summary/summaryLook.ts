import {isTablet} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';

/** Colours of paid premiums (`PAID_COLOR`) and of cash-backs (`PAYBACK_COLOR`). */
export const PAID_COLOR = color.red_text_coupon;
export const PAYBACK_COLOR = '#27CAAC';

/**
 * Font size of the captions and figures. Smaller on tablets, relative to the window, as the whole summary is visible at
 * once.
 */
export const FACT_TEXT_SIZE = isTablet ? size.s12 : size.s18;
