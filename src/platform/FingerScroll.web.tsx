import type {ReactNode} from 'react';

const rule = '[data-finger-scroll] * {touch-action: pan-y !important}';

/**
 * Lets a finger that lies on a sliding row scroll the list. The gesture library allows for it, but before version 3.4 it
 * forgets that as soon as the row is drawn.
 */
export const FingerScroll = ({children}: {children: ReactNode}) => (
  <div data-finger-scroll style={{display: 'contents'}}>
    <style href="finger-scroll" precedence="default">
      {rule}
    </style>
    {children}
  </div>
);
