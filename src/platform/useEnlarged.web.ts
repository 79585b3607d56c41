import {useSyncExternalStore} from 'react';
import {isEnlarged, watchSeen} from './seenPart';

const watch = (look: () => void) => watchSeen(look);

/** Whether the user has enlarged the page with two fingers. */
export const useEnlarged = () => useSyncExternalStore(watch, () => isEnlarged());
