import {type ReactNode, useEffect, useId} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  useAnimatedProps,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, {Circle, Defs, LinearGradient, Stop} from 'react-native-svg';
import {normalize} from '@/core/scaling';

interface ProgressRingProps {
  /** From 0 to 1. */
  fraction: number;
  /** Colours of the gradient, from the left edge of the ring to the right. */
  colors: readonly [string, string];
  /** Rendered in the centre of the ring. */
  children: ReactNode;
}

const SIZE = normalize(200);
const STROKE = normalize(30);
const RADIUS = (SIZE - STROKE) / 2;
const LENGTH = 2 * Math.PI * RADIUS;

const Arc = Animated.createAnimatedComponent(Circle);
const shape = {cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: STROKE, fill: 'none'};

/** A ring that shows a fraction of a whole, filled clockwise from the top. */
export function ProgressRing({fraction, colors, children}: ProgressRingProps) {
  const id = `ring${useId()}`;
  const duration = useReducedMotion() ? 0 : 600;
  const filled = useSharedValue(0);

  useEffect(() => {
    filled.value = withTiming(fraction, {duration, easing: Easing.out(Easing.cubic)});
  }, [filled, fraction, duration]);
  const arc = useAnimatedProps(() => ({strokeDashoffset: LENGTH * (1 - filled.value)}));

  return (
    <View style={styles.ring}>
      <Svg width={SIZE} height={SIZE} style={styles.turned} aria-hidden>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={colors[0]} />
            <Stop offset="1" stopColor={colors[1]} />
          </LinearGradient>
        </Defs>
        <Circle {...shape} stroke="#EEEEEE" />
        <Arc {...shape} stroke={`url(#${id})`} strokeDasharray={[LENGTH, LENGTH]} animatedProps={arc} />
      </Svg>
      <View style={styles.middle}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {width: SIZE, height: SIZE, alignSelf: 'center'},
  // SVG draws a circle from its rightmost point. The rotation moves the start to the top.
  turned: {transform: [{rotate: '-90deg'}]},
  middle: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: STROKE},
});
