import type {ReactNode} from 'react';

/** Only needed in browsers. On phones, swiping a row doesn't interfere with scrolling the list. */
export const BrowserGestures = ({children}: {children: ReactNode}) => children;
