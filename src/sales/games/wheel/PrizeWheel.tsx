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
import {type ShownGameProps, useShow} from '../useShow';
import {Disc, Dome, LAMPS, Light, MIDDLE, Pointer, Rim, radius, Shade, SIZE, sized, VIEW} from './drawing';
import {leanOf, ROUNDS, segmentsOf, stopAt} from './turn';

const TURN = 7000;
/** For whoever asks the system for less motion. */
const SHORT_TURN = 1000;

/** A wheel that stops with the won entry under its pointer. */
export function PrizeWheel(props: ShownGameProps) {
  const {rewards, canPlay} = props;
  const segments = useMemo(() => segmentsOf(rewards), [rewards]);
  const count = segments.length;
  const isStill = useReducedMotion();
  const turned = useSharedValue(0);

  const duration = isStill ? SHORT_TURN : TURN;
  const show = useShow(props, {
    start(index) {
      const stop = stopAt(index, count, turned.value, isStill ? 0 : ROUNDS);
      turned.value = withTiming(stop, {
        duration,
        easing: Easing.bezier(0.2, 0.35, 0.4, 1),
        reduceMotion: ReduceMotion.Never,
      });
    },
    duration,
    rest: 1000,
  });

  const disc = useAnimatedStyle(() => ({transform: [{rotate: `${turned.value}deg`}]}));
  const pointer = useAnimatedStyle(() => ({transform: [{rotate: `${leanOf(turned.value, count)}deg`}]}));
  return (
    <View style={styles.wheel}>
      <Rim />
      <Animated.View aria-hidden style={[styles.disc, disc]} renderToHardwareTextureAndroid shouldRasterizeIOS>
        <Disc rewards={segments} />
        {show.prizeIndex !== undefined && (
          <Blinking every={200}>
            <Shade segment={show.prizeIndex} count={count} />
          </Blinking>
        )}
      </Animated.View>
      <Lamps places={LAMPS} viewBox={VIEW} isRunning={show.isBusy} />
      <Light />
      <Animated.View style={[styles.pointer, pointer]}>
        <Pointer />
      </Animated.View>
      <View style={styles.dome}>
        <Dome />
        <PlayControl show={show} canPlay={canPlay} labelStyle={styles.label} />
      </View>
    </View>
  );
}

/** A browser draws what moves anew in each frame, unless it's told. */
const moving = Platform.OS === 'web' ? ({willChange: 'transform'} as object) : {};

const styles = StyleSheet.create({
  wheel: {width: SIZE, height: SIZE, alignSelf: 'center'},
  disc: {...StyleSheet.absoluteFill, ...moving},
  pointer: {
    position: 'absolute',
    top: sized(-12),
    left: sized(MIDDLE - 20),
    width: sized(40),
    height: sized(54),
    transformOrigin: '50% 33%',
    pointerEvents: 'none',
    ...moving,
  },
  dome: {
    position: 'absolute',
    top: sized(MIDDLE - radius.dome),
    left: sized(MIDDLE - radius.dome),
    width: sized(2 * radius.dome),
    height: sized(2 * radius.dome),
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: {
    fontFamily: fontType.black,
    fontSize: sized(22),
    color: '#fff',
    textShadowColor: 'rgba(0, 0, 0, 0.3)',
    textShadowOffset: {width: 0, height: 2},
    textShadowRadius: 4,
  },
});
