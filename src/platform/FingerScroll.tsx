import type {ReactNode} from 'react';

/** On a phone a list scrolls wherever a finger moves it. */
export const FingerScroll = ({children}: {children: ReactNode}) => children;
