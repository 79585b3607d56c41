import {useEffect, useInsertionEffect, useState} from 'react';
import {delay} from '@/core/clock';
import {fontFiles, GLYPHS, glyphFile} from '@/core/theme/fontFiles';
import {FONT_BEFORE} from '@/core/theme/fonts';

const address = (file: string | {uri: string}) => (typeof file === 'string' ? file : file.uri);

const ownFace = (family: string, source: string, more: string) =>
  `@font-face{font-family:"${family}";src:${source};${more}}`;
const local = (...names: string[]) => names.map((name) => `local("${name}")`).join();

/** As wide as our letters, in lines as high. Without the adjustment everything would move when ours arrive. */
const ADJUSTED = 'size-adjust:81%;ascent-override:111%;descent-override:30%;line-gap-override:0%';
const before = [
  ownFace(FONT_BEFORE, local('Roboto', 'Helvetica Neue', 'Segoe UI', 'Arial', 'Liberation Sans'), ADJUSTED),
  ownFace(
    FONT_BEFORE,
    local('Noto Sans Thai', 'Thonburi', 'Leelawadee UI', 'Tahoma'),
    `${ADJUSTED};unicode-range:U+0E00-0E7F`,
  ),
];

/**
 * The app never follows the system's font size. Phone browsers enlarge texts by a size that they give to the body. Bold
 * letters have files of their own, and Safari would thicken them once more in form fields; slanted ones have none.
 */
const ownLetters = 'body>*{-webkit-text-size-adjust:100%;text-size-adjust:100%;font-synthesis:style}';

/** Names the fonts to the browser. It shows texts at once and changes their letters when a file has arrived. */
export function useAppFonts() {
  useInsertionEffect(() => {
    const faces = Object.entries(fontFiles).map(([family, file]) =>
      ownFace(family, `url("${address(file)}")`, 'font-display:swap'),
    );
    const style = document.createElement('style');
    style.textContent = [...before, ...faces, ownLetters].join('');
    document.head.append(style);
    // Asked for at once, the glyphs are there when the first one is drawn.
    void loadGlyphs();
    return () => style.remove();
  }, []);
  return true;
}

let hasGlyphs = false;
let arrival: Promise<void> | undefined;

/** Asks for the glyphs until they come. */
async function fetchGlyphs() {
  for (let pause = 1000; !hasGlyphs; pause *= 2) {
    const font = await new FontFace(GLYPHS, `url("${address(glyphFile)}")`).load().catch(() => null);
    if (font) document.fonts.add(font);
    else await delay(pause);
    hasGlyphs = font !== null;
  }
}

function loadGlyphs() {
  arrival ??= fetchGlyphs();
  return arrival;
}

/** Whether glyphs can be drawn. In place of those whose font hasn't arrived, a browser would draw boxes. */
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
