import {isLoaded, loadAsync} from 'expo-font';
import {useEffect, useState} from 'react';
import {fontFiles, GLYPHS, glyphFile} from '@/core/theme/fontFiles';

const files = Object.entries({...fontFiles, [GLYPHS]: glyphFile});

/**
 * Loads the app's fonts; true once texts can be drawn. On a phone without room for all the files the system's own letters
 * take the place of those that are missing.
 */
export function useAppFonts() {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    void Promise.all(files.map(([family, file]) => loadAsync(family, file).catch(() => {}))).then(() => setReady(true));
  }, []);
  return isReady;
}

/** Whether glyphs can be drawn. They come with the letters; without their font there would be boxes. */
export const useGlyphFont = () => isLoaded(GLYPHS);
