import {View, type ViewStyle} from 'react-native';
import type {GradientProps} from './gradientTypes';

/**
 * A view with a gradient background. Uses its own CSS, as `expo-linear-gradient` would have to measure the view first.
 */
export function Gradient({colors, locations, to = 'right', style, ...props}: GradientProps) {
  const stops = colors.map((color, index) => (locations ? `${color} ${locations[index] * 100}%` : color));
  const backgroundImage = `linear-gradient(to ${to}, ${stops.join(', ')})`;
  return <View {...props} style={[style, {backgroundImage, backgroundOrigin: 'border-box'} as ViewStyle]} />;
}
