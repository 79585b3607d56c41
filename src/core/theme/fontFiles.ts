/** The font files by family name. */
export const fontFiles = {
  'ThaiSansNeue-Light': require('@/resource/fonts/ThaiSansNeue-Light.ttf'),
  'ThaiSansNeue-Regular': require('@/resource/fonts/ThaiSansNeue-Regular.ttf'),
  'ThaiSansNeue-SemiBold': require('@/resource/fonts/ThaiSansNeue-SemiBold.ttf'),
  'ThaiSansNeue-Bold': require('@/resource/fonts/ThaiSansNeue-Bold.ttf'),
  'ThaiSansNeue-Black': require('@/resource/fonts/ThaiSansNeue-Black.ttf'),
  'Pacifico-Regular': require('@/resource/fonts/Pacifico-Regular.ttf'),
};

/** The family name of the icon font. */
export const GLYPHS = 'Glyphs';
export const glyphFile = require('@/resource/fonts/Glyphs.ttf');
