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
  /** Spins every reel to its sign of the row. */
  spinTo(row: string): void;
}

interface SlotReelsProps {
  ref?: Ref<SlotReelsHandle>;
  /** The row at rest, a sign for each reel. */
  text: string;
  /** The signs on every reel, in this order. */
  range: string;
  renderContent: (symbol: string) => ReactNode;
  /** The size of one sign's cell. */
  width: number;
  height: number;
  /** The time until the last reel stands, in milliseconds. */
  duration: number;
}

interface ReelProps extends Omit<SlotReelsProps, 'ref' | 'text'> {
  symbol: string;
  /** Counts the spins: the next one may end at the same sign. */
  spinCount: number;
}

/** How far a reel runs in a second, in cells. */
const SPEED = 14;
/** It runs a little too far, and falls back. */
const TOO_FAR = 0.14;
const FALL = 180;
const motion = {reduceMotion: ReduceMotion.Never};

const Reel = memo(({symbol, spinCount, range, renderContent, width, height, duration}: ReelProps) => {
  const count = range.length;
  // Which cell stands in the window. It runs backwards, so that the pictures come from above.
  const position = useSharedValue(range.indexOf(symbol));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each spin runs once, as it was asked for
  useEffect(() => {
    if (!spinCount) return;
    const nearest = position.value - (SPEED * duration) / 1000;
    const target = range.indexOf(symbol);
    const end = target + Math.floor((nearest - target) / count) * count;
    position.value = withSequence(
      withTiming(end - TOO_FAR, {
        ...motion,
        duration: duration - FALL,
        easing: Easing.bezier(0.3, 0.1, 0.7, 0.95),
      }),
      withTiming(end, {...motion, duration: FALL}),
    );
  }, [spinCount]);

  const strip = useAnimatedStyle(() => {
    const shown = ((position.value % count) + count) % count;
    return {transform: [{translateY: -shown * height}]};
  });
  // Above the first cell stands the last one, and below the last the first ones.
  const cells = [count - 1, ...range.split('').keys(), count, count + 1];
  return (
    <View style={{width, height}}>
      <Animated.View style={[styles.strip, {top: -height}, strip]}>
        {cells.map((cell, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is known by its place
          <View key={row} style={[styles.cell, {width, height}]}>
            {renderContent(range[cell % count])}
          </View>
        ))}
      </Animated.View>
    </View>
  );
});

/** Reels that start together and stop one after the other. What reaches out of their row shows above and below. */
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
          // biome-ignore lint/suspicious/noArrayIndexKey: a reel is known by its place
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
  // A browser draws what moves anew in each frame, unless it's told.
  strip: {position: 'absolute', left: 0, ...(Platform.OS === 'web' ? ({willChange: 'transform'} as object) : {})},
  cell: {alignItems: 'center', justifyContent: 'center'},
});
