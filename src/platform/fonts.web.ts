import {useInsertionEffect} from 'react';
import {fontFiles} from '@/core/theme/fontFiles';

const address = (file: string | {uri: string}) => (typeof file === 'string' ? file : file.uri);

/** Names the fonts to the browser. It shows texts at once and changes their letters when a file has arrived. */
export function useAppFonts() {
  useInsertionEffect(() => {
    const faces = Object.entries(fontFiles).map(
      ([family, file]) => `@font-face{font-family:"${family}";src:url("${address(file)}");font-display:swap}`,
    );
    const style = document.createElement('style');
    style.textContent = faces.join('');
    document.head.append(style);
    return () => style.remove();
  }, []);
  return true;
}
