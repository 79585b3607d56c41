import type {ReactNode} from 'react';

export interface InertAreaProps {
  active: boolean;
  children: ReactNode;
}

/** Only has an effect in browsers, where it keeps the Tab key from reaching content that is out of view or covered. */
export const InertArea = ({children}: InertAreaProps) => children;
