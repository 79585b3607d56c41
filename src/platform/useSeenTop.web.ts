import {useSyncExternalStore} from 'react';
import {seenPart, watchSeen} from './seenPart';

const watch = (look: () => void) => watchSeen(look);

/** The frame of a phone's size may begin below, or have been scrolled up. */
const seenTop = () =>
  Math.max(0, (seenPart()?.offsetTop ?? 0) - (window.frameElement?.getBoundingClientRect().top ?? 0));

/** How far down the app that begins which the user sees: browsers move the page for the keyboard. */
export const useSeenTop = () => useSyncExternalStore(watch, seenTop);
