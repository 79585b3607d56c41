import {useSyncExternalStore} from 'react';
import {isPageZoomed, watchViewport} from './visibleViewport';

const watch = (look: () => void) => watchViewport(look);

/** Whether the user has zoomed in on the page with two fingers. */
export const usePageZoomed = () => useSyncExternalStore(watch, () => isPageZoomed());
