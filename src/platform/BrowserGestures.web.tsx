import type {ReactNode} from 'react';

const rule = '[data-browser-gestures] * {touch-action: pan-y !important}';

/**
 * Leaves to the browser what it does with a sliding row: a finger scrolls the list, and the right mouse button opens the
 * menu. The gesture library means to, but before version 3.5 it forgets that as soon as the row is drawn.
 */
export const BrowserGestures = ({children}: {children: ReactNode}) => (
  <div data-browser-gestures style={{display: 'contents'}} onContextMenuCapture={(event) => event.stopPropagation()}>
    <style href="browser-gestures" precedence="default">
      {rule}
    </style>
    {children}
  </div>
);
