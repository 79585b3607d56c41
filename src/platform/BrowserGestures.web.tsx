import type {ReactNode} from 'react';

const rule = '[data-browser-gestures] * {touch-action: pan-y !important}';

/**
 * Preserves the browser's own gestures on a swipeable row: a finger scrolls the list, and the right mouse button opens
 * the context menu. The gesture library would otherwise block both.
 */
export const BrowserGestures = ({children}: {children: ReactNode}) => (
  <div data-browser-gestures style={{display: 'contents'}} onContextMenuCapture={(event) => event.stopPropagation()}>
    <style href="browser-gestures" precedence="default">
      {rule}
    </style>
    {children}
  </div>
);
