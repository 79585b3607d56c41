import {type ReactNode, useEffect} from 'react';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

/**
 * Makes its children blink: hides them for `duration` milliseconds, then fades them in over the same time. With reduced
 * motion, the children stay visible.
 */
export function BlinkView({duration, children}: {duration: number; children: ReactNode}) {
  const isStill = useReducedMotion();
  const opacity = useSharedValue(isStill ? 1 : 0);
  useEffect(() => {
    if (isStill) return;
    opacity.value = withRepeat(withSequence(withTiming(0, {duration}), withTiming(1, {duration})), -1);
  }, [duration, opacity, isStill]);
  const style = useAnimatedStyle(() => ({opacity: opacity.value}));
  return <Animated.View style={style}>{children}</Animated.View>;
}
