import type {RefObject} from 'react';
import type {ViewInstance} from 'react-native';
import {captureRef} from 'react-native-view-shot';

/** Captures a view as a JPEG file and returns its path. On phones, `collapsable` has to be `false` for the view. */
export const captureView = (view: RefObject<ViewInstance | null>): Promise<string> =>
  captureRef(view, {format: 'jpg', quality: 0.8, result: 'tmpfile'});
