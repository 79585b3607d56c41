import type {ReactNode} from 'react';

/** Has no effect on phones, which animate new screens themselves. */
export const SlideIn = ({children}: {children: ReactNode}) => children;
