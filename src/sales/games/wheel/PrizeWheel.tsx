/*
 * Draws a prize wheel in layers and turns it when a play starts. The reward list is repeated until
 * it fills the disc, and `useAnimatedPlay` gets a `start` callback that moves one shared value,
 * `rotation`, to an angle with the winning segment at the top. The disc's turn and the pointer's
 * tilt are both computed from `rotation`, so they can't drift apart. The hook returns `prizeIndex`
 * and `isBusy`, which control the blinking shade and the lamps.
 */
import {useMemo} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {fontType} from '@/core/theme/fonts';
import {Blinking, Lamps} from '../Lamps';
import {PlayControl} from '../PlayControl';
import {type AnimatedGameProps, useAnimatedPlay} from '../useAnimatedPlay';
import {
  Disc,
  Dome,
  LAMP_POSITIONS,
  Light,
  MIDDLE,
  Pointer,
  Rim,
  radius,
  Shade,
  SIZE,
  scaled,
  VIEW_BOX,
} from './drawing';
import {fillSegments, pointerAngle, ROUNDS, stopAngle} from './wheelAngles';

const TURN_DURATION = 7000;
/** Used if the device is set to reduce motion. */
const SHORT_TURN_DURATION = 1000;

/** A prize wheel, which stops with the result of the play under its pointer. */
export function PrizeWheel(props: AnimatedGameProps) {
  const {rewards, canPlay} = props;
  // Keeps the same array between renders, so that the memoized `Disc` isn't drawn again when only
  // the state of the play changes.
  const segments = useMemo(() => fillSegments(rewards), [rewards]);
  const count = segments.length;
  const isMotionReduced = useReducedMotion();
  // In degrees. It's never set back to 0: each play continues from the angle where the last one
  // stopped.
  const rotation = useSharedValue(0);

  const duration = isMotionReduced ? SHORT_TURN_DURATION : TURN_DURATION;
  const animatedPlay = useAnimatedPlay(props, {
    start(index) {
      // An index in the reward list is also valid for the segments, as the first copy of the list
      // comes first. Example: segment 1 of 6 is 60° from the top, so from rotation 0 and with a
      // random value of 0.5, the wheel stops at 6 × 360 + 300 = 2460°.
      const stop = stopAngle(index, count, rotation.value, isMotionReduced ? 0 : ROUNDS);
      // Without `ReduceMotion.Never`, Reanimated would skip the animation on devices set to reduce
      // motion. They get a short turn of less than 360° instead.
      rotation.value = withTiming(stop, {
        duration,
        easing: Easing.bezier(0.2, 0.35, 0.4, 1),
        reduceMotion: ReduceMotion.Never,
      });
    },
    duration,
    rest: 1000,
  });

  const disc = useAnimatedStyle(() => ({transform: [{rotate: `${rotation.value}deg`}]}));
  const pointer = useAnimatedStyle(() => ({transform: [{rotate: `${pointerAngle(rotation.value, count)}deg`}]}));
  return (
    <View style={styles.wheel}>
      <Rim />
      <Animated.View aria-hidden style={[styles.disc, disc]} renderToHardwareTextureAndroid shouldRasterizeIOS>
        <Disc rewards={segments} />
        {animatedPlay.prizeIndex !== undefined && (
          <Blinking intervalMs={200}>
            <Shade segment={animatedPlay.prizeIndex} count={count} />
          </Blinking>
        )}
      </Animated.View>
      <Lamps positions={LAMP_POSITIONS} viewBox={VIEW_BOX} isRunning={animatedPlay.isBusy} />
      <Light />
      <Animated.View style={[styles.pointer, pointer]}>
        <Pointer />
      </Animated.View>
      <View style={styles.dome}>
        <Dome />
        <PlayControl animatedPlay={animatedPlay} canPlay={canPlay} labelStyle={styles.label} />
      </View>
    </View>
  );
}

/** Style of moving elements. Without `willChange`, browsers would repaint them in every frame. */
const moving = Platform.OS === 'web' ? ({willChange: 'transform'} as object) : {};

const styles = StyleSheet.create({
  wheel: {width: SIZE, height: SIZE, alignSelf: 'center'},
  disc: {...StyleSheet.absoluteFill, ...moving},
  pointer: {
    position: 'absolute',
    top: scaled(-12),
    left: scaled(MIDDLE - 20),
    width: scaled(40),
    height: scaled(54),
    transformOrigin: '50% 33%',
    pointerEvents: 'none',
    ...moving,
  },
  dome: {
    position: 'absolute',
    top: scaled(MIDDLE - radius.dome),
    left: scaled(MIDDLE - radius.dome),
    width: scaled(2 * radius.dome),
    height: scaled(2 * radius.dome),
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: {
    fontFamily: fontType.black,
    fontSize: scaled(22),
    color: '#fff',
    textShadowColor: 'rgba(0, 0, 0, 0.3)',
    textShadowOffset: {width: 0, height: 2},
    textShadowRadius: 4,
  },
});
