import type {RefObject} from 'react';
import type {ViewInstance} from 'react-native';
import {releaseCanvas} from './browserPictures';

/** Minimum number of pixels per point in a captured image, as it may later be viewed on a sharper screen. */
const SHARPNESS = 3;

/** Loads an image. Rejects if the page isn't allowed to read it, or if it is no longer available. */
const loadImage = (url: string) => Object.assign(new Image(), {crossOrigin: 'anonymous', src: url}).decode();

/**
 * Makes an image sharp in the captured view, by showing its `img` instead of the CSS background that React Native Web
 * renders. `html2canvas` reduces backgrounds to one pixel per point.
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
  // Rejects if an image can't be read, as `html2canvas` would silently leave it out.
  await Promise.all(Array.from(area.querySelectorAll('img'), ({src}) => loadImage(src)));
  // Loaded on demand, as the library is large and rarely needed.
  const {default: html2canvas} = await import('html2canvas');
  const canvas = await html2canvas(area, {
    useCORS: true,
    scale: Math.max(SHARPNESS, window.devicePixelRatio),
    onclone: (_page, copy) => copy.querySelectorAll('img').forEach(showFullResolution),
  });
  const url = canvas.toDataURL('image/jpeg', 0.8);
  releaseCanvas(canvas);
  return url;
}
