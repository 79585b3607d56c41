import type {RefObject} from 'react';
import type {ViewInstance} from 'react-native';

/** Minimum number of pixels per point of a captured image, which may be viewed on a sharper screen than this one. */
const SHARPNESS = 3;

/** Rejects if the page isn't allowed to read the image, or if the image is no longer available. */
const loadImage = (url: string) => Object.assign(new Image(), {crossOrigin: 'anonymous', src: url}).decode();

/**
 * Displays an image in full resolution in the copy of the page that `html2canvas` captures. On the page itself, images
 * are CSS backgrounds, each with a hidden `img`. `html2canvas` reduces backgrounds to one pixel per point, so the copy
 * shows the `img` instead.
 */
function showFullResolution(picture: HTMLImageElement) {
  const {naturalWidth, naturalHeight, parentElement: frame, previousElementSibling: background} = picture;
  if (!frame || !background) return;
  const pickScale = getComputedStyle(background).backgroundSize === 'cover' ? Math.max : Math.min;
  const scale = pickScale(frame.clientWidth / naturalWidth, frame.clientHeight / naturalHeight);
  const width = naturalWidth * scale;
  const height = naturalHeight * scale;
  background.remove();
  picture.style.cssText = `
    position: absolute; z-index: 0; opacity: 1; width: ${width}px; height: ${height}px;
    left: ${(frame.clientWidth - width) / 2}px; top: ${(frame.clientHeight - height) / 2}px`;
}

/** Captures a view as a JPEG image and returns it as a `data:` URL. */
export async function captureView(view: RefObject<ViewInstance | null>): Promise<string> {
  const area = view.current as unknown as HTMLElement;
  // `html2canvas` silently leaves out images that can't be read, so check them first.
  await Promise.all(Array.from(area.querySelectorAll('img'), ({src}) => loadImage(src)));
  // Loaded on demand, as the library is large and rarely needed.
  const {default: html2canvas} = await import('html2canvas');
  const canvas = await html2canvas(area, {
    useCORS: true,
    scale: Math.max(SHARPNESS, window.devicePixelRatio),
    onclone: (_page, copy) => copy.querySelectorAll('img').forEach(showFullResolution),
  });
  return canvas.toDataURL('image/jpeg', 0.8);
}
