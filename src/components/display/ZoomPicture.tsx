import {type ImageSourcePropType, type LayoutChangeEvent, StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {type SharedValue, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {GestureRoot} from '@/platform/GestureRoot';

const MAX_SCALE = 5;
const DOUBLE_TAP_SCALE = 2.5;

/** An image, scaled to fit its container. It can be zoomed with two fingers or a double tap, and then moved. */
export function ZoomPicture({source, alt}: {source: ImageSourcePropType; alt?: string}) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue({scale: 1, x: 0, y: 0});
  const frame = useSharedValue({width: 0, height: 0});

  const measure = ({nativeEvent: {layout}}: LayoutChangeEvent) => {
    frame.value = {width: layout.width, height: layout.height};
  };
  /** Moves the image along one axis, at most until its edge reaches the edge of the frame. */
  const moveTo = (value: SharedValue<number>, target: number, side: number) => {
    'worklet';
    const maxOffset = ((scale.value - 1) * side) / 2;
    value.value = Math.min(maxOffset, Math.max(-maxOffset, target));
  };
  const saveStart = () => {
    'worklet';
    start.value = {scale: scale.value, x: x.value, y: y.value};
  };
  const move = (targetX: number, targetY: number) => {
    'worklet';
    moveTo(x, targetX, frame.value.width);
    moveTo(y, targetY, frame.value.height);
  };

  const pinch = Gesture.Pinch()
    .onStart(saveStart)
    .onUpdate((event) => {
      scale.value = Math.min(MAX_SCALE, Math.max(1, start.value.scale * event.scale));
      move(x.value, y.value);
    });
  const pan = Gesture.Pan()
    .onStart(saveStart)
    .onUpdate(({translationX, translationY}) => move(start.value.x + translationX, start.value.y + translationY));
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    // By default, a double click would have to be faster than most systems require.
    .maxDelay(500)
    .onEnd(() => {
      const isLarge = scale.value > 1;
      scale.value = withTiming(isLarge ? 1 : DOUBLE_TAP_SCALE);
      if (!isLarge) return;
      x.value = withTiming(0);
      y.value = withTiming(0);
    });

  const style = useAnimatedStyle(() => ({
    transform: [{translateX: x.value}, {translateY: y.value}, {scale: scale.value}],
  }));
  return (
    <GestureRoot style={styles.frame}>
      <GestureDetector gesture={Gesture.Race(doubleTap, Gesture.Simultaneous(pinch, pan))} enableContextMenu>
        <View style={styles.frame} onLayout={measure}>
          <Animated.Image
            source={source}
            alt={alt}
            aria-label={alt}
            resizeMode="contain"
            style={[styles.picture, style]}
          />
        </View>
      </GestureDetector>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({
  frame: {flex: 1, overflow: 'hidden'},
  picture: {width: '100%', height: '100%'},
});
