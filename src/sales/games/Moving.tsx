import type {ViewProps} from 'react-native';
import Animated, {useReducedMotion} from 'react-native-reanimated';

/** Moves its children, in one of the ways of `boxMotion`, unless the device asks for less motion. */
export function Moving({by, style, ...props}: ViewProps & {by?: object}) {
  const isStill = useReducedMotion();
  return <Animated.View {...props} style={[style, !isStill && by]} />;
}
