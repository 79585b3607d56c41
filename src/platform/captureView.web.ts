import type {RefObject} from 'react';
import type {ViewInstance} from 'react-native';

/** Pixels to a point at the least: the picture is read on other screens than this one. */
const SHARPNESS = 3;

/** Fails when the page may not read the picture, or can't get it any more. */
const loadImage = (address: string) => Object.assign(new Image(), {crossOrigin: 'anonymous', src: address}).decode();

/**
 * Pictures stand on the page as backgrounds, each with a hidden `img`. Of a background the drawing keeps one pixel to a
 * point, of an `img` all.
 */
function showFullResolution(picture: HTMLImageElement) {
  const {naturalWidth, naturalHeight, parentElement: frame, previousElementSibling: background} = picture;
  if (!frame || !background) return;
  const choose = getComputedStyle(background).backgroundSize === 'cover' ? Math.max : Math.min;
  const share = choose(frame.clientWidth / naturalWidth, frame.clientHeight / naturalHeight);
  const width = naturalWidth * share;
  const height = naturalHeight * share;
  background.remove();
  picture.style.cssText = `
    position: absolute; z-index: 0; opacity: 1; width: ${width}px; height: ${height}px;
    left: ${(frame.clientWidth - width) / 2}px; top: ${(frame.clientHeight - height) / 2}px`;
}

/** A view as a JPEG picture. */
export async function captureView(view: RefObject<ViewInstance | null>): Promise<string> {
  const area = view.current as unknown as HTMLElement;
  // The page is drawn anew, and pictures that can't be read would silently be missing.
  await Promise.all(Array.from(area.querySelectorAll('img'), ({src}) => loadImage(src)));
  // Much code, for what is rarely done.
  const {default: draw} = await import('html2canvas');
  const sheet = await draw(area, {
    useCORS: true,
    scale: Math.max(SHARPNESS, window.devicePixelRatio),
    onclone: (_page, copy) => copy.querySelectorAll('img').forEach(showFullResolution),
  });
  return sheet.toDataURL('image/jpeg', 0.8);
}
