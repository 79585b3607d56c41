import type {ReactNode} from 'react';

/** Has no effect on Android and iOS, where swiping a row doesn't interfere with scrolling the list. */
export const BrowserGestures = ({children}: {children: ReactNode}) => children;
