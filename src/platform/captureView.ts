import type {RefObject} from 'react';
import {Platform, type View} from 'react-native';

/** A view as a JPEG picture. On a phone the view must not be `collapsable`. */
export async function captureView(view: RefObject<View | null>): Promise<string> {
  // In a browser this draws the page anew, with much code.
  const {captureRef} = await import('react-native-view-shot');
  return captureRef(view, {format: 'jpg', quality: 0.8, result: Platform.OS === 'web' ? 'data-uri' : 'tmpfile'});
}
