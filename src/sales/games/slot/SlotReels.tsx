import {memo, type ReactNode, type Ref, useEffect, useImperativeHandle, useState} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

export interface SlotReelsHandle {
  /** Spins the reels until they show `row`, which contains one symbol for each reel. */
  spinTo(row: string): void;
}

interface SlotReelsProps {
  ref?: Ref<SlotReelsHandle>;
  /** The initial row, with one symbol for each reel. */
  text: string;
  /** The symbols on each reel, in order. */
  range: string;
  renderContent: (symbol: string) => ReactNode;
  /** Size of each symbol's cell (`width` and `height`). */
  width: number;
  height: number;
  /** Time until the last reel stops, in milliseconds. */
  duration: number;
}

interface ReelProps extends Omit<SlotReelsProps, 'ref' | 'text'> {
  symbol: string;
  /** Number of spins so far. A change starts a spin, even if `symbol` stays the same. */
  spinCount: number;
}

/** Minimum average speed of a reel, in cells per second. */
const SPEED = 14;
/** How far a reel overshoots before it falls back, in cells. */
const OVERSHOOT = 0.14;
const FALL_DURATION = 180;
const motion = {reduceMotion: ReduceMotion.Never};

const Reel = memo(({symbol, spinCount, range, renderContent, width, height, duration}: ReelProps) => {
  const count = range.length;
  // Index of the cell in the middle row. It decreases during a spin, even below 0, so that the images move down.
  const position = useSharedValue(range.indexOf(symbol));

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of `spinCount` starts a spin
  useEffect(() => {
    if (!spinCount) return;
    const slowestEnd = position.value - (SPEED * duration) / 1000;
    const target = range.indexOf(symbol);
    const end = target + Math.floor((slowestEnd - target) / count) * count;
    position.value = withSequence(
      withTiming(end - OVERSHOOT, {
        ...motion,
        duration: duration - FALL_DURATION,
        easing: Easing.bezier(0.3, 0.1, 0.7, 0.95),
      }),
      withTiming(end, {...motion, duration: FALL_DURATION}),
    );
  }, [spinCount]);

  const strip = useAnimatedStyle(() => {
    const shown = ((position.value % count) + count) % count;
    return {transform: [{translateY: -shown * height}]};
  });
  // Repeats the last cell at the top and the first two cells at the bottom, so that no gap appears at either end.
  const cells = [count - 1, ...range.split('').keys(), count, count + 1];
  return (
    <View style={{width, height}}>
      <Animated.View style={[styles.strip, {top: -height}, strip]}>
        {cells.map((cell, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the cells never change their order
          <View key={row} style={[styles.cell, {width, height}]}>
            {renderContent(range[cell % count])}
          </View>
        ))}
      </Animated.View>
    </View>
  );
});

/** Reels that start together and stop one after the other. They overflow this view, so the caller has to clip them. */
export function SlotReels({ref, text, duration, ...reel}: SlotReelsProps) {
  const [{row, spins}, setState] = useState({row: text, spins: 0});
  useImperativeHandle(
    ref,
    () => ({spinTo: (next) => setState((before) => ({row: next, spins: before.spins + 1}))}),
    [],
  );
  return (
    <View style={styles.row}>
      {[...row].map((symbol, index, {length}) => (
        <Reel
          // biome-ignore lint/suspicious/noArrayIndexKey: the reels never change their order
          key={index}
          {...reel}
          symbol={symbol}
          spinCount={spins}
          duration={duration * (0.55 + (0.45 * (index + 1)) / length)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  // Without `willChange`, browsers repaint the moving strip in every frame.
  strip: {position: 'absolute', left: 0, ...(Platform.OS === 'web' ? ({willChange: 'transform'} as object) : {})},
  cell: {alignItems: 'center', justifyContent: 'center'},
});
