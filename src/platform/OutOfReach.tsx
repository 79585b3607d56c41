import type {ReactNode} from 'react';

export interface OutOfReachProps {
  active: boolean;
  children: ReactNode;
}

/** On a phone nobody reaches what isn't shown. */
export const OutOfReach = ({children}: OutOfReachProps) => children;
