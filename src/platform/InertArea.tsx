import type {ReactNode} from 'react';

export interface InertAreaProps {
  active: boolean;
  children: ReactNode;
}

/** Only needed in browsers. On phones, users can't reach content that is out of view or covered. */
export const InertArea = ({children}: InertAreaProps) => children;
