import type {ViewProps} from 'react-native';

/** The side or corner towards which the colours run. */
export type GradientEnd = 'right' | 'bottom' | 'top right' | 'bottom right';

export interface GradientProps extends ViewProps {
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1; evenly spread when left out. */
  locations?: readonly number[];
  to?: GradientEnd;
}
