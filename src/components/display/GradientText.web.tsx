import type {TextProps, TextStyle} from 'react-native';
import {Text} from '@/platform/Text';

/** Text filled with a gradient from left to right. */
export function GradientText({color, style, ...props}: TextProps & {color: readonly string[]}) {
  const filled = {
    backgroundImage: `linear-gradient(to right, ${color.join(', ')})`,
    backgroundClip: 'text',
    color: 'transparent',
  };
  return <Text {...props} style={[style, filled as TextStyle]} />;
}
