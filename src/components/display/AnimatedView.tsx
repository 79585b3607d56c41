import type {ViewProps} from 'react-native';
import Animated, {useReducedMotion} from 'react-native-reanimated';

interface AnimatedViewProps extends ViewProps {
  /** CSS animation styles, or `false` for no animation. */
  animation: object | false;
}

/**
 * Animates its children, unless the device is set to reduce motion. CSS animations run outside the JavaScript thread,
 * so they stay smooth on a busy phone.
 */
export function AnimatedView({animation, style, ...props}: AnimatedViewProps) {
  const isStill = useReducedMotion();
  return <Animated.View {...props} style={[style, !isStill && animation]} />;
}
