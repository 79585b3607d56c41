import type {ReactNode} from 'react';

/** Wraps swipeable content. Does nothing on phones, where a swipe doesn't trigger a press. */
export const SwipeArea = ({children}: {children: ReactNode}) => children;
