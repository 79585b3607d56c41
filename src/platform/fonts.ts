import {isLoaded, useFonts} from 'expo-font';
import {fontFiles, GLYPHS, glyphFile} from '@/core/theme/fontFiles';

const files = {...fontFiles, [GLYPHS]: glyphFile};

/**
 * Loads the app's fonts; true once texts can be drawn. On a phone without room for the files the system's own letters
 * take their place.
 */
export function useAppFonts() {
  const [areLoaded, failure] = useFonts(files);
  return areLoaded || failure !== null;
}

/** Whether glyphs can be drawn. They come with the letters; without their font there would be boxes. */
export const useGlyphFont = () => isLoaded(GLYPHS);
