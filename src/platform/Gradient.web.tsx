import {View, type ViewStyle} from 'react-native';
import type {GradientProps} from './gradientTypes';

/** A view with a gradient background. Uses CSS, so that the view doesn't have to be measured first. */
export function Gradient({colors, locations, to = 'right', style, ...props}: GradientProps) {
  const stops = colors.map((color, index) => (locations ? `${color} ${locations[index] * 100}%` : color));
  const backgroundImage = `linear-gradient(to ${to}, ${stops.join(', ')})`;
  return <View {...props} style={[style, {backgroundImage, backgroundOrigin: 'border-box'} as ViewStyle]} />;
}
