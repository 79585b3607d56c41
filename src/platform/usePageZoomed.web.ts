import {useSyncExternalStore} from 'react';
import {isPageZoomed, watchViewport} from './visibleViewport';

/** Whether the page is pinch-zoomed. */
export const usePageZoomed = () => useSyncExternalStore(watchViewport, () => isPageZoomed());
