/*
 * Stacks the home screen in layers by render order: a plain block above the page, a gradient with
 * two circles, and the content last, so that it lies on top. The first two are positioned
 * absolutely and take no space, so the content starts at the top of the page.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {PADDING} from '@/components/layout';
import {normalize, verticalScale} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Gradient} from '@/platform/Gradient';

/** The red background at the top of the home screen, behind the screen's content. */
export const BackgroundHomeClass = ({children}: {children: ReactNode}) => (
  <View style={styles.page}>
    <View style={styles.above} />
    <Gradient colors={color.background_class} to="bottom" style={styles.top}>
      <View style={[styles.circle, styles.small]} />
      <View style={[styles.circle, styles.large]} />
    </Gradient>
    <View style={styles.content}>{children}</View>
  </View>
);

/**
 * Both constants are radii. Subtracting one from an offset places the circle by its centre: the
 * small one is centred 50 from the left and 40 from the top, before scaling.
 */
const SMALL = normalize(30);
/**
 * With `right: -LARGE` the centre lies on the right edge, and the top is 20 - 60 = -40, so
 * `overflow: 'hidden'` on the gradient cuts the circle off.
 */
const LARGE = normalize(60);

const styles = StyleSheet.create({
  page: {flex: 1},
  // Visible on iPhones while the user pulls the page down, and while it reloads.
  above: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    right: 0,
    height: verticalScale(400),
    backgroundColor: color.background_class[0],
  },
  top: {position: 'absolute', top: 0, left: 0, right: 0, height: verticalScale(400), overflow: 'hidden'},
  circle: {position: 'absolute', backgroundColor: '#F17679', opacity: 0.5},
  small: {
    top: normalize(40) - SMALL,
    left: normalize(50) - SMALL,
    width: 2 * SMALL,
    height: 2 * SMALL,
    borderRadius: SMALL,
  },
  large: {top: normalize(20) - LARGE, right: -LARGE, width: 2 * LARGE, height: 2 * LARGE, borderRadius: LARGE},
  content: {flex: 1, margin: PADDING},
});
