import type {ReactNode} from 'react';

/** Only needed in browsers. On phones, a swipe doesn't trigger a press. */
export const SwipeArea = ({children}: {children: ReactNode}) => children;
