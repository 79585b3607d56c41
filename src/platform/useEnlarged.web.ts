import {useSyncExternalStore} from 'react';
import {isEnlarged, watchSeen} from './seenPart';

/** What the user sees of the page. The frame of a phone's size is enlarged with the page around it. */
const seen = () => (window.top ?? window).visualViewport;

const watch = (look: () => void) => watchSeen(look, seen());

/** Whether the user has enlarged the page with two fingers. */
export const useEnlarged = () => useSyncExternalStore(watch, () => isEnlarged(seen()));
