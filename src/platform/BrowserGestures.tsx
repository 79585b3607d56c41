import type {ReactNode} from 'react';

/** On a phone the system leaves a sliding row its gestures, and the list its own. */
export const BrowserGestures = ({children}: {children: ReactNode}) => children;
