import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {AnimatedView} from './AnimatedView';

const pulsing = {
  animationName: {from: {opacity: 1}, to: {opacity: 0.45}},
  animationDuration: 700,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
};

/** A pulsing grey placeholder for content that is still loading. By default, it is as high as an input field. */
export const SkeletonBox = ({style}: {style?: StyleProp<ViewStyle>}) => (
  <AnimatedView animation={pulsing} aria-hidden style={[styles.box, style]} />
);

const styles = StyleSheet.create({
  box: {height: normalize(44), borderRadius: BORDER_RADIUS, backgroundColor: '#e4e4ea'},
});
