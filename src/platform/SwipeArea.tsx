import type {ReactNode} from 'react';

/** Wraps swipeable content. Does nothing on phones: unlike in browsers, a swipe doesn't trigger a press there. */
export const SwipeArea = ({children}: {children: ReactNode}) => children;
