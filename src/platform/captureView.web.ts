import type {RefObject} from 'react';
import type {View} from 'react-native';

/** Fails when the page may not read the picture, or can't get it any more. */
const read = (address: string) => Object.assign(new Image(), {crossOrigin: 'anonymous', src: address}).decode();

/** A view as a JPEG picture. */
export async function captureView(view: RefObject<View | null>): Promise<string> {
  const pictures = (view.current as unknown as HTMLElement).querySelectorAll('img');
  // The page is drawn anew, and pictures that can't be read would silently be missing.
  await Promise.all(Array.from(pictures, ({src}) => read(src)));
  // Much code, for what is rarely done.
  const {captureRef} = await import('react-native-view-shot');
  return captureRef(view, {format: 'jpg', quality: 0.8, result: 'data-uri'});
}
