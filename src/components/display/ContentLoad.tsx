import {type ReactNode, useEffect, useId} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedProps,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, {ClipPath, Defs, LinearGradient, Rect, Stop} from 'react-native-svg';

const BACKGROUND = '#f5f6f7';
const BAND = '#bebeb8';
const PAUSE = 600;
const SWEEP = 1200;

const Band = Animated.createAnimatedComponent(LinearGradient);

interface ContentLoadProps {
  viewBox: string;
  svgStyle?: StyleProp<ViewStyle>;
  /** The placeholder shapes, such as a `Rect` for each line of text. */
  children: ReactNode;
  /** Plays the animation only once instead of looping. */
  unmounted?: boolean;
}

/** Animated grey placeholder shapes for content that is still loading. */
export function ContentLoad({viewBox, svgStyle, children, unmounted = false}: ContentLoadProps) {
  const id = useId();
  const isStill = useReducedMotion();
  const progress = useSharedValue(-1);

  useEffect(() => {
    progress.value = isStill ? 0 : -1;
    if (isStill) return;
    const pass = withDelay(PAUSE, withTiming(2, {duration: SWEEP, easing: Easing.inOut(Easing.ease)}));
    progress.value = unmounted ? pass : withRepeat(pass, -1);
    return () => cancelAnimation(progress);
  }, [progress, unmounted, isStill]);

  const sweep = useAnimatedProps(() => ({
    x1: `${interpolate(progress.value, [-1, 2], [-100, 100])}%`,
    x2: `${interpolate(progress.value, [-1, 2], [0, 200])}%`,
  }));

  return (
    <Svg viewBox={viewBox} style={svgStyle} aria-hidden>
      <Defs>
        {/* The children have to be single shapes: in browsers, a clip path can't contain groups. */}
        <ClipPath id={`shapes${id}`}>{children}</ClipPath>
        <Band id={`band${id}`} y1="0" y2="0" animatedProps={sweep}>
          <Stop offset="0" stopColor={BACKGROUND} />
          <Stop offset="0.9" stopColor={BAND} />
          <Stop offset="1" stopColor={BACKGROUND} />
        </Band>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#band${id})`} clipPath={`url(#shapes${id})`} />
    </Svg>
  );
}
