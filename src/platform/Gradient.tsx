import {LinearGradient, type LinearGradientProps} from 'expo-linear-gradient';
import type {GradientEnd, GradientProps} from './gradientTypes';

const ends: Record<GradientEnd, Pick<LinearGradientProps, 'start' | 'end'>> = {
  right: {start: [0, 0.5], end: [1, 0.5]},
  bottom: {start: [0.5, 0], end: [0.5, 1]},
  'top right': {start: [0, 1], end: [1, 0]},
  'bottom right': {start: [0, 0], end: [1, 1]},
};

/** A view with a gradient background. */
export const Gradient = ({colors, locations, to = 'right', ...props}: GradientProps) => (
  <LinearGradient
    colors={colors as LinearGradientProps['colors']}
    locations={locations as LinearGradientProps['locations']}
    {...ends[to]}
    {...props}
  />
);
