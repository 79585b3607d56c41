import {useFonts} from 'expo-font';
import {fontFiles, GLYPHS, glyphFile} from '@/core/theme/fontFiles';

const files = {...fontFiles, [GLYPHS]: glyphFile};

/** Loads the app's fonts; true once texts can be drawn with them. */
export const useAppFonts = () => useFonts(files)[0];

/** Whether glyphs can be drawn. They come with the letters. */
export const useGlyphFont = () => true;
