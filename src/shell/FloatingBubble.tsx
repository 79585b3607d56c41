import {useRef} from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  PanResponder,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

/** Distance in points that a finger may move during a press. A longer movement is a drag. */
const PRESS = 8;
const EDGE = 10;
/** Scales a length, but by 20 % at most, so that the bubble covers less of the page on a tablet. */
const scaleBubble = (n: number) => Math.min(normalize(n), Math.round(n * 1.2));
/** Returns the space that a page needs below its content, so that the bubble doesn't cover the end of the content. */
export const getBubbleSpace = (side: number) => scaleBubble(side + 17) + EDGE;

interface FloatingBubbleProps {
  picture: ImageSourcePropType;
  label: string;
  onPress: () => void;
  onClose: () => void;
  /** Hides the bubble without resetting its position. */
  isHidden?: boolean;
  /** Width and height of the image, before scaling. */
  side: number;
  style?: StyleProp<ViewStyle>;
}

/** A button that floats over the page. Users can drag it up and down, and close it. */
export function FloatingBubble({picture, label, onPress, onClose, isHidden, side, style}: FloatingBubbleProps) {
  const place = useRef(new Animated.ValueXY()).current;
  const isDragged = useRef(false);
  const release = () => {
    place.flattenOffset();
    Animated.spring(place.x, {toValue: 0, friction: 8, useNativeDriver: false}).start();
  };
  const drag = useRef(
    PanResponder.create({
      onStartShouldSetPanResponderCapture: () => {
        isDragged.current = false;
        return false;
      },
      onMoveShouldSetPanResponder: (_, {dx, dy}) => Math.abs(dx) > PRESS || Math.abs(dy) > PRESS,
      onPanResponderGrant: () => {
        isDragged.current = true;
        place.extractOffset();
      },
      onPanResponderMove: Animated.event([null, {dx: place.x, dy: place.y}], {useNativeDriver: false}),
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
      // Keeps a scroll view from taking over the gesture while the user drags the bubble.
      onPanResponderTerminationRequest: () => false,
    }),
  ).current;

  // Ignores the press that browsers fire at the end of a mouse drag, as the pointer is still over the bubble.
  const press = () => {
    if (!isDragged.current) onPress();
    isDragged.current = false;
  };

  if (isHidden) return null;
  return (
    <Animated.View {...drag.panHandlers} style={[styles.bubble, style, {transform: place.getTranslateTransform()}]}>
      {/* Keeps a surrounding scroll view on Android from taking over the touch before it becomes a drag. */}
      <Pressable role="button" aria-label={label} onPress={press} blockNativeResponder style={styles.button}>
        <Image source={picture} style={{width: scaleBubble(side), height: scaleBubble(side)}} resizeMode="contain" />
        <Text style={styles.label}>{label}</Text>
      </Pressable>
      <Pressable role="button" aria-label={`ปิด ${label}`} hitSlop={8} onPress={onClose} style={styles.close}>
        <Image source={require('@/resource/images/close.png')} style={styles.cross} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bubble: {position: 'absolute', right: EDGE, bottom: EDGE, zIndex: 10, ...({touchAction: 'none'} as object)},
  button: {alignItems: 'center'},
  label: {
    ...fontStyle.Bold12,
    fontSize: scaleBubble(14),
    marginTop: -scaleBubble(10),
    paddingHorizontal: scaleBubble(8),
    paddingVertical: scaleBubble(2),
    borderRadius: scaleBubble(8),
    overflow: 'hidden',
    color: color.red_main,
    backgroundColor: '#fff',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  close: {position: 'absolute', top: -scaleBubble(6), right: 0},
  cross: {width: scaleBubble(28), height: scaleBubble(28)},
});
