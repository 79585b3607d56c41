/*
 * Combines the theme's fonts, sizes and colours into small styles, which rows can use as their
 * `valueStyle`. Each sets only the properties it names.
 */
import {frozen} from '@/core/frozen';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';

// Text styles for emphasised labels and values in the rows of a record.

export const bold = frozen({fontFamily: fontType.bold});
export const boldBig = frozen({fontFamily: fontType.bold, fontSize: size.s22});
export const boldRed = frozen({fontFamily: fontType.bold, color: color.red_main});
export const boldSoftRed = frozen({fontFamily: fontType.bold, color: color.red_solf});
export const boldCouponRed = frozen({fontFamily: fontType.bold, color: color.red_coupon});
export const boldBigRed = frozen({fontFamily: fontType.bold, fontSize: size.s22, color: color.red_main});
/**
 * Has the size and colour of `boldBigRed`, but uses the black font instead of the bold one.
 */
export const bigRed = frozen({fontFamily: fontType.black, fontSize: size.s22, color: color.red_main});
/**
 * Changes the colour alone, so the font remains that of the text it is applied to.
 */
export const softRed = frozen({color: color.red_solf});
export const egg = frozen({color: color.egg});
