/*
 * Builds the text styles from two tables: font families, which get fallbacks in browsers, and
 * scaled sizes. `style` looks up both tables while the module loads, so they have to be defined
 * before `fontStyle`. The sizes are calculated once at that point, and the styles keep these
 * numbers if the window changes later.
 */
import {Platform} from 'react-native';
import {normalize} from '../scaling';

/** Name of the font that browsers use while the app's fonts are loading: a system font, adjusted to their size. */
export const FALLBACK_FONT = 'BeforeFonts';
/**
 * In a browser, "ThaiSansNeue-Bold" becomes "ThaiSansNeue-Bold, BeforeFonts, System", which the
 * browser tries from left to right. On other platforms the plain name is kept, as `fontFamily`
 * takes a single font there, not a list.
 */
const withFallbacks = (name: string) => (Platform.OS === 'web' ? `${name}, ${FALLBACK_FONT}, System` : name);

/** The font families, as values for the `fontFamily` style. */
export const fontType = {
  light: withFallbacks('ThaiSansNeue-Light'),
  regular: withFallbacks('ThaiSansNeue-Regular'),
  medium: withFallbacks('ThaiSansNeue-SemiBold'),
  bold: withFallbacks('ThaiSansNeue-Bold'),
  black: withFallbacks('ThaiSansNeue-Black'),
  water_mark: 'Pacifico-Regular',
} as const;

/** Font sizes, scaled to the width of the window when the app starts. */
export const size = {
  s12: normalize(12),
  s14: normalize(14),
  s15: normalize(15),
  s16: normalize(16),
  s17: normalize(17),
  s18: normalize(18),
  btn: normalize(18),
  input: normalize(18),
  s20: normalize(20),
  label: normalize(20),
  s22: normalize(22),
  s24: normalize(24),
  hlabel: normalize(24),
  s26: normalize(26),
  s28: normalize(28),
  s30: normalize(30),
  s32: normalize(32),
  s34: normalize(34),
  s36: normalize(36),
  s38: normalize(38),
  s40: normalize(40),
  s42: normalize(42),
  s45: normalize(45),
} as const;

/**
 * Joins a family and a size that is already scaled: `Bold14` gets `fontType.bold` and `size.s16`,
 * which is `normalize(16)`. Each style is one object shared by all places that use it, so it is
 * frozen: writing to it throws an error in strict mode instead of changing the text elsewhere. To
 * vary a style, spread it into a new object. `as const` on the tables, by contrast, is only
 * checked by TypeScript and has no effect at runtime.
 */
const style = (family: keyof typeof fontType, fontSize: number) =>
  Object.freeze({fontFamily: fontType[family], fontSize});

/** The named text styles. The number in a name usually isn't the font size. */
export const fontStyle = {
  Black12: style('black', size.s14),
  Black14: style('black', size.s16),
  Black16: style('black', size.s18),
  Black18: style('black', size.s20),
  Black20: style('black', size.s22),
  Black22: style('black', size.s24),
  Black24: style('black', size.s26),
  Black26: style('black', size.s28),
  Black28: style('black', size.s30),
  Bold10: style('bold', size.s12),
  Bold12: style('bold', size.s14),
  Bold14: style('bold', size.s16),
  Bold16: style('bold', size.s18),
  Bold18: style('bold', size.s20),
  Bold20: style('bold', size.s22),
  Bold22: style('bold', size.s24),
  Bold24: style('bold', size.s26),
  Bold28: style('bold', size.s30),
  Bold30: style('bold', size.s32),
  Bold34: style('bold', size.s36),
  Bold38: style('bold', size.s40),
  Bold40: style('bold', size.s42),
  Medium10: style('medium', size.s12),
  Medium12: style('medium', size.s14),
  Medium14: style('medium', size.s16),
  Medium16: style('medium', size.s18),
  Medium18: style('medium', size.s20),
  Medium20: style('medium', size.s22),
  Medium22: style('medium', size.s24),
  Medium24: style('medium', size.s28),
  Medium28: style('medium', size.s28),
  Medium30: style('medium', size.s30),
  Medium32: style('medium', size.s32),
  Medium34: style('medium', size.s34),
  Medium41: style('medium', size.s42),
  Regular10: style('regular', size.s12),
  Regular12: style('regular', size.s14),
  Regular14: style('regular', size.s16),
  Regular16: style('regular', size.s18),
  Regular18: style('regular', size.s20),
  Regular20: style('regular', size.s22),
  Regular22: style('regular', size.s24),
  Regular24: style('regular', size.s24),
  Regular28: style('regular', size.s28),
  Regular30: style('regular', size.s30),
  Regular45: style('regular', size.s45),
  Light14: style('light', size.s16),
  Light16: style('light', size.s18),
  Light20: style('light', size.s22),
  Light30: style('light', size.s32),
} as const;
