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

/** A way that is no longer than this is a press, not a drag: no finger holds still. */
const PRESS = 8;
const EDGE = 10;
/** About as large as on a phone: drawn as large as all else on a tablet, it would lie over the texts below. */
const scaleBubble = (n: number) => Math.min(normalize(n), Math.round(n * 1.2));
/** What a page leaves free at its end, so that everything can be scrolled out from under a bubble of that size. */
export const getBubbleSpace = (side: number) => scaleBubble(side + 17) + EDGE;

interface FloatingBubbleProps {
  picture: ImageSourcePropType;
  label: string;
  onPress: () => void;
  onClose: () => void;
  /** Takes the bubble away; it comes back where it was. */
  isHidden?: boolean;
  /** The width and height of the picture. */
  side: number;
  style?: StyleProp<ViewStyle>;
}

/** A button that floats over the end of the page. It can be moved up and down, and it can be closed. */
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
      // The page would take the finger to scroll.
      onPanResponderTerminationRequest: () => false,
    }),
  ).current;

  // A browser takes the end of a drag by mouse for a press, as the bubble is still under the pointer.
  const press = () => {
    if (!isDragged.current) onPress();
    isDragged.current = false;
  };

  if (isHidden) return null;
  return (
    <Animated.View {...drag.panHandlers} style={[styles.bubble, style, {transform: place.getTranslateTransform()}]}>
      {/* Within a page, Android's would take the finger to scroll before it is known for a drag. */}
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
