import {useInsertionEffect} from 'react';
import {fontFiles} from '@/core/theme/fontFiles';
import {FONT_BEFORE} from '@/core/theme/fonts';

const address = (file: string | {uri: string}) => (typeof file === 'string' ? file : file.uri);

const ownFace = (family: string, source: string, more: string) =>
  `@font-face{font-family:"${family}";src:${source};${more}}`;
const local = (...names: string[]) => names.map((name) => `local("${name}")`).join();

/** Our letters are small for their size. Without the adjustment every line would shrink when they arrive. */
const ADJUSTED = 'size-adjust:74%';
const before = [
  ownFace(FONT_BEFORE, local('Roboto', 'Helvetica Neue', 'Segoe UI', 'Arial', 'Liberation Sans'), ADJUSTED),
  ownFace(
    FONT_BEFORE,
    local('Noto Sans Thai', 'Thonburi', 'Leelawadee UI', 'Tahoma'),
    `${ADJUSTED};unicode-range:U+0E00-0E7F`,
  ),
];

/** Names the fonts to the browser. It shows texts at once and changes their letters when a file has arrived. */
export function useAppFonts() {
  useInsertionEffect(() => {
    const faces = Object.entries(fontFiles).map(([family, file]) =>
      ownFace(family, `url("${address(file)}")`, 'font-display:swap'),
    );
    const style = document.createElement('style');
    style.textContent = [...before, ...faces].join('');
    document.head.append(style);
    return () => style.remove();
  }, []);
  return true;
}
