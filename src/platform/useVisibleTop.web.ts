import {useSyncExternalStore} from 'react';
import {outermostVisualViewport, watchViewport} from './visibleViewport';

/** Returns the value of `useVisibleTop`. If the app runs in a phone-sized frame, the frame's top is subtracted. */
function visibleTop() {
  const seen = outermostVisualViewport();
  if (!seen) return 0;
  // After the keyboard has closed, Safari on iOS 26 may still report the old offset. The offset is therefore limited,
  // as the visible part can't extend below the page.
  const {clientHeight} = (window.top ?? window).document.documentElement;
  const offset = Math.min(seen.offsetTop, clientHeight - seen.height);
  return Math.max(0, offset - (window.frameElement?.getBoundingClientRect().top ?? 0));
}

/**
 * Returns the distance from the top of the app to the top of its visible part. It changes when the browser moves the
 * page to make room for the keyboard.
 */
export const useVisibleTop = () => useSyncExternalStore(watchViewport, visibleTop);
