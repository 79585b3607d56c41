import type {ViewProps} from 'react-native';
import Animated, {useReducedMotion} from 'react-native-reanimated';

interface AnimatedViewProps extends ViewProps {
  /** A CSS animation. */
  animation: object | false;
}

/**
 * Moves its children, unless the device asks for less motion. CSS animations run beside the app's own work, so that a
 * busy phone shows them smoothly.
 */
export function AnimatedView({animation, style, ...props}: AnimatedViewProps) {
  const isStill = useReducedMotion();
  return <Animated.View {...props} style={[style, !isStill && animation]} />;
}
