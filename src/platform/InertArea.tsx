import type {ReactNode} from 'react';

export interface InertAreaProps {
  active: boolean;
  children: ReactNode;
}

/** Only needed in browsers, where the Tab key would also reach content that is out of view or covered. */
export const InertArea = ({children}: InertAreaProps) => children;
