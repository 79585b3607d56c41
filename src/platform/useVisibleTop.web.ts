import {useSyncExternalStore} from 'react';
import {visibleViewport, watchViewport} from './visibleViewport';

/**
 * Returns the distance from the top of the app to the top of its visible part. If the app runs in a phone-sized frame,
 * subtracts the frame's top, as the viewport's offset refers to the outermost page.
 */
const visibleTop = () =>
  Math.max(0, (visibleViewport()?.offsetTop ?? 0) - (window.frameElement?.getBoundingClientRect().top ?? 0));

/**
 * Returns the distance from the top of the app to the top of its visible part, as browsers move the page to make room
 * for the keyboard.
 */
export const useVisibleTop = () => useSyncExternalStore(watchViewport, visibleTop);
