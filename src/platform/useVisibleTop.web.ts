import {useSyncExternalStore} from 'react';
import {outermostVisualViewport, watchViewport} from './visibleViewport';

/** Returns the value of `useVisibleTop`. If the app runs in a phone-sized frame, the frame's top is subtracted. */
const visibleTop = () =>
  Math.max(0, (outermostVisualViewport()?.offsetTop ?? 0) - (window.frameElement?.getBoundingClientRect().top ?? 0));

/**
 * Returns the distance from the top of the app to the top of its visible part. It changes when the browser moves the
 * page to make room for the keyboard.
 */
export const useVisibleTop = () => useSyncExternalStore(watchViewport, visibleTop);
