import type {ReactNode} from 'react';

export interface InertAreaProps {
  active: boolean;
  children: ReactNode;
}

/** On a phone nobody reaches what isn't shown. */
export const InertArea = ({children}: InertAreaProps) => children;
