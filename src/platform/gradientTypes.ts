import type {ViewProps} from 'react-native';

/** The side or corner at which the gradient ends. */
export type GradientEnd = 'right' | 'bottom' | 'top right' | 'bottom right';

export interface GradientProps extends ViewProps {
  colors: readonly string[];
  /** Position of each colour, from 0 to 1. By default, the colours are evenly spread. */
  locations?: readonly number[];
  to?: GradientEnd;
}
