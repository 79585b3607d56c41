import type {RefObject} from 'react';
import type {ViewInstance} from 'react-native';
import {captureRef} from 'react-native-view-shot';

/** A view as a JPEG picture. On a phone the view must not be `collapsable`. */
export const captureView = (view: RefObject<ViewInstance | null>): Promise<string> =>
  captureRef(view, {format: 'jpg', quality: 0.8, result: 'tmpfile'});
