import {useSyncExternalStore} from 'react';
import {watchSeen} from './seenPart';

const watch = (look: () => void) => watchSeen(look);

/** How far down the page that begins which the user sees: browsers move it for the keyboard. */
export const useSeenTop = () => useSyncExternalStore(watch, () => window.visualViewport?.offsetTop ?? 0);
