import {useSyncExternalStore} from 'react';

/** What the user sees of the page. The frame of a phone's size is enlarged with the page around it. */
const seen = () => (window.top ?? window).visualViewport;

const watch = (look: () => void) => {
  seen()?.addEventListener('resize', look);
  return () => seen()?.removeEventListener('resize', look);
};

/** Whether the user has enlarged the page with two fingers. Browsers may round the scale of one that isn't. */
export const useEnlarged = () => useSyncExternalStore(watch, () => (seen()?.scale ?? 1) > 1.01);
