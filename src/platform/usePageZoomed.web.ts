import {useSyncExternalStore} from 'react';
import {isPageZoomed, watchViewport} from './visibleViewport';

const watch = (look: () => void) => watchViewport(look);

/** Whether the page is pinch-zoomed. */
export const usePageZoomed = () => useSyncExternalStore(watch, () => isPageZoomed());
