import {useEffect} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';

const PULSE_DURATION = 700;

/** A pulsing grey placeholder for content that is still loading. By default, it is as high as an input field. */
export function SkeletonBox({style}: {style?: StyleProp<ViewStyle>}) {
  const isStill = useReducedMotion();
  const opacity = useSharedValue(1);
  useEffect(() => {
    if (isStill) return;
    opacity.value = withRepeat(withTiming(0.45, {duration: PULSE_DURATION}), -1, true);
    return () => cancelAnimation(opacity);
  }, [opacity, isStill]);
  const pulse = useAnimatedStyle(() => ({opacity: opacity.value}));
  return <Animated.View aria-hidden style={[styles.box, style, pulse]} />;
}

const styles = StyleSheet.create({
  box: {height: normalize(44), borderRadius: BORDER_RADIUS, backgroundColor: '#e4e4ea'},
});
