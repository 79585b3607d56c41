import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {clipped} from '@/platform/clipped';
import {SwipeArea} from '@/platform/SwipeArea';

/** How the slides are arranged: side by side, one above the other, or stacked with their edges visible. */
type Layout = 'row' | 'column' | 'stack';

interface CarouselProps<T> {
  data: readonly T[];
  renderItem: (item: T, index: number) => ReactNode;
  width: number;
  height: number;
  layout: Layout;
  /** Milliseconds between automatic slide changes. If missing, the carousel doesn't advance automatically. */
  interval?: number;
  /** Whether slides move with a spring animation. Defaults to `true` for the "row" layout only. */
  isElastic?: boolean;
  /** Width of the visible edge of each stacked slide. */
  edge?: number;
  /** Called with the index of a slide when the carousel starts to move to that slide. */
  onChange?: (index: number) => void;
}

const EDGES_SHOWN = 2;
const MIN_SWIPE = 10;

/**
 * Returns the offset of a slide from the carousel's position, in slides. Negative if the slide is fewer than
 * `maxBehind` slides behind. All other slides are ahead, as the carousel loops.
 */
function slideOffset(index: number, position: number, count: number, maxBehind: number) {
  'worklet';
  const ahead = (((index - position) % count) + count) % count;
  return ahead > count - maxBehind ? ahead - count : ahead;
}

interface SlideProps extends Pick<CarouselProps<unknown>, 'width' | 'height' | 'layout'> {
  index: number;
  count: number;
  edge: number;
  position: SharedValue<number>;
  onFocus: () => void;
  onBlur: () => void;
  children: ReactNode;
}

function Slide({index, count, width, height, layout, edge, position, children, ...focus}: SlideProps) {
  const style = useAnimatedStyle(() => {
    if (count === 1) return {};
    if (layout !== 'stack') {
      const offset = slideOffset(index, position.value, count, count / 2);
      return {transform: layout === 'row' ? [{translateX: offset * width}] : [{translateY: offset * height}]};
    }
    // In a stack, the front slide moves out to the left, and the slides behind it move forward.
    const offset = slideOffset(index, position.value, count, 1);
    return {
      zIndex: Math.round(count - offset),
      opacity: offset > EDGES_SHOWN ? Math.max(0, EDGES_SHOWN + 1 - offset) : 1,
      transform: [{translateX: offset < 0 ? offset * width : offset * edge}],
    };
  });
  return (
    <Animated.View {...focus} style={[styles.slide, style]}>
      {children}
    </Animated.View>
  );
}

/** A looping carousel that the user can swipe. Advances automatically if `interval` is set. */
export function Carousel<T>({
  data,
  renderItem,
  width,
  height,
  layout,
  interval,
  edge = 0,
  isElastic = layout === 'row',
  onChange = () => {},
}: CarouselProps<T>) {
  const count = data.length;
  const position = useSharedValue(0);
  const [isPaused, setPaused] = useState(false);
  const start = useSharedValue(0);

  const moveTo = (slide: number) => {
    'worklet';
    scheduleOnRN(onChange, ((slide % count) + count) % count);
    position.value = isElastic
      ? withSpring(slide, {damping: 100, stiffness: 200, mass: 1})
      : withTiming(slide, {duration: 600, easing: Easing.out(Easing.exp)});
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `moveTo` on each render must not restart the timer
  useEffect(() => {
    if (!interval || count < 2 || isPaused) return;
    const timer = setInterval(() => moveTo(Math.round(position.value) + 1), interval);
    return () => clearInterval(timer);
  }, [count, interval, isPaused]);

  /** Shows a slide that has received keyboard focus, and pauses the automatic advance. */
  const focus = (index: number) => {
    const current = Math.round(position.value);
    setPaused(true);
    moveTo(current + slideOffset(index, current, count, count / 2));
  };

  const isVertical = layout === 'column';
  const pan = Gesture.Pan()
    .enabled(count > 1)
    .onStart(() => {
      start.value = position.value;
      scheduleOnRN(setPaused, true);
    })
    .onUpdate(({translationX, translationY}) => {
      position.value = start.value - (isVertical ? translationY / height : translationX / width);
    })
    .onEnd(({velocityX, velocityY}) => {
      const velocity = isVertical ? velocityY / height : velocityX / width;
      const target = Math.round(position.value - velocity / 4);
      moveTo(Math.min(Math.max(target, Math.round(start.value) - 1), Math.round(start.value) + 1));
    })
    .onFinalize(() => scheduleOnRN(setPaused, false));
  if (isVertical) pan.activeOffsetY([-MIN_SWIPE, MIN_SWIPE]).failOffsetX([-MIN_SWIPE, MIN_SWIPE]);
  else pan.activeOffsetX([-MIN_SWIPE, MIN_SWIPE]).failOffsetY([-MIN_SWIPE, MIN_SWIPE]);

  return (
    <GestureDetector gesture={pan} touchAction={isVertical ? 'pan-x' : 'pan-y'} enableContextMenu>
      <View style={[clipped, {width, height}]}>
        <SwipeArea>
          {data.map((item, index) => (
            <Slide
              // biome-ignore lint/suspicious/noArrayIndexKey: a slide is identified by its index
              key={index}
              index={index}
              count={count}
              width={width}
              height={height}
              layout={layout}
              edge={edge}
              position={position}
              onFocus={() => focus(index)}
              onBlur={() => setPaused(false)}
            >
              {renderItem(item, index)}
            </Slide>
          ))}
        </SwipeArea>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  slide: {position: 'absolute', top: 0, left: 0, width: '100%', height: '100%'},
});
