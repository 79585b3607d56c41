import type {ReactNode} from 'react';

/** On a phone a swipe presses nothing by itself. */
export const SwipeArea = ({children}: {children: ReactNode}) => children;
