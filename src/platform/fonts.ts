import {isLoaded, loadAsync} from 'expo-font';
import {useEffect, useState} from 'react';
import {fontFiles, GLYPHS, glyphFile} from '@/core/theme/fontFiles';

const files = Object.entries({...fontFiles, [GLYPHS]: glyphFile});

/**
 * Loads the app's fonts. Returns `true` once text can be rendered. If some of the files can't be loaded, for example
 * because the phone has no space for them, the system font replaces the missing fonts.
 */
export function useAppFonts() {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    void Promise.all(files.map(([family, file]) => loadAsync(family, file).catch(() => {}))).then(() => setReady(true));
  }, []);
  return isReady;
}

/** Whether the icon font has loaded. Without it, icons would be rendered as boxes. */
export const useGlyphFont = () => isLoaded(GLYPHS);
