import {useSyncExternalStore} from 'react';
import {visibleViewport, watchViewport} from './visibleViewport';

const watch = (look: () => void) => watchViewport(look);

/** The frame of a phone's size may begin below, or have been scrolled up. */
const visibleTop = () =>
  Math.max(0, (visibleViewport()?.offsetTop ?? 0) - (window.frameElement?.getBoundingClientRect().top ?? 0));

/** How far down the app that begins which the user sees: browsers move the page for the keyboard. */
export const useVisibleTop = () => useSyncExternalStore(watch, visibleTop);
