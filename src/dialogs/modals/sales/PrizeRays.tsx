/*
 * Turns an image of rays endlessly. The caller's style sets the position and size of the area,
 * which the image fills.
 */
import {Image, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {AnimatedView} from '@/components/display/AnimatedView';

/** Rotating rays of light behind a prize. */
export const PrizeRays = ({style}: {style: StyleProp<ViewStyle>}) => (
  <AnimatedView animation={turning} style={style}>
    <Image source={require('@/resource/images/giftRays.png')} style={styles.picture} />
  </AnimatedView>
);

/**
 * A turn takes 16 seconds. Linear timing keeps the speed constant, so the repetition from 360 to 0
 * degrees isn't visible.
 */
const turning = {
  animationName: {from: {transform: [{rotate: '0deg'}]}, to: {transform: [{rotate: '360deg'}]}},
  animationDuration: 16_000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({picture: {width: '100%', height: '100%'}});
