import {useEffect, useInsertionEffect, useState} from 'react';
import {delay} from '@/core/clock';
import {fontFiles, GLYPHS, glyphFile} from '@/core/theme/fontFiles';
import {FALLBACK_FONT} from '@/core/theme/fonts';

const urlOf = (file: string | {uri: string}) => (typeof file === 'string' ? file : file.uri);

const fontFace = (family: string, source: string, descriptors: string) =>
  `@font-face{font-family:"${family}";src:${source};${descriptors}}`;
const local = (...names: string[]) => names.map((name) => `local("${name}")`).join();

/**
 * CSS that adjusts system fonts to the width and line height of the app's fonts. Otherwise, the layout would shift when
 * the app's fonts have loaded.
 */
const ADJUSTED = 'size-adjust:81%;ascent-override:111%;descent-override:30%;line-gap-override:0%';
const fallbackFaces = [
  fontFace(FALLBACK_FONT, local('Roboto', 'Helvetica Neue', 'Segoe UI', 'Arial', 'Liberation Sans'), ADJUSTED),
  fontFace(
    FALLBACK_FONT,
    local('Noto Sans Thai', 'Thonburi', 'Leelawadee UI', 'Tahoma'),
    `${ADJUSTED};unicode-range:U+0E00-0E7F`,
  ),
];

/**
 * CSS that overrides the system's font size, which phone browsers apply to the body, and disables synthetic bold text.
 * Safari would otherwise make the app's bold fonts even bolder in form fields.
 */
const textRules = 'body>*{-webkit-text-size-adjust:100%;text-size-adjust:100%;font-synthesis:style}';

/**
 * Declares the app's fonts. Always returns `true`, as browsers render text at once and change its font when the file
 * has loaded.
 */
export function useAppFonts() {
  useInsertionEffect(() => {
    const faces = Object.entries(fontFiles).map(([family, file]) =>
      fontFace(family, `url("${urlOf(file)}")`, 'font-display:swap'),
    );
    const style = document.createElement('style');
    style.textContent = [...fallbackFaces, ...faces, textRules].join('');
    document.head.append(style);
    // Loads the font of buttons and the icon font right away, so that both appear together with the sign-in screen.
    void document.fonts.load('1em ThaiSansNeue-Bold').catch(() => {});
    void loadGlyphs();
    return () => style.remove();
  }, []);
  return true;
}

let hasGlyphs = false;
let glyphsLoading: Promise<void> | undefined;

/** Loads the icon font, and retries until that succeeds. */
async function fetchGlyphs() {
  for (let pause = 1000; !hasGlyphs; pause *= 2) {
    const font = await new FontFace(GLYPHS, `url("${urlOf(glyphFile)}")`).load().catch(() => null);
    if (font) document.fonts.add(font);
    else await delay(pause);
    hasGlyphs = font !== null;
  }
}

function loadGlyphs() {
  glyphsLoading ??= fetchGlyphs();
  return glyphsLoading;
}

/** Whether the icon font has loaded. Until then, icons would be rendered as boxes. */
export function useGlyphFont() {
  const [isReady, setReady] = useState(hasGlyphs);

  useEffect(() => {
    if (isReady) return;
    let shown = true;
    void loadGlyphs().then(() => {
      if (shown) setReady(true);
    });
    return () => {
      shown = false;
    };
  }, [isReady]);

  return isReady;
}
