/*
 * Draws the marks that show the state of an option: a ring with a dot, and a pill with a number or
 * short text. Both depend entirely on their props and keep no state. Their defaults differ:
 * `Radio` is selected unless told otherwise, `NumberButton` is not.
 */
import {StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

// These components only show whether an option is selected. They can't be pressed.

export const Radio = ({active = true}) => <View style={styles.ring}>{active && <View style={styles.dot} />}</View>;

/**
 * The cast widens the type of the default, so that callers can also pass text.
 */
export const NumberButton = ({number = 1 as number | string, active = false}) => (
  <View style={[styles.pill, active && styles.active]}>
    <Text style={[styles.number, active && {color: color.red_main}]}>{number}</Text>
  </View>
);

/**
 * A radius of half the side already gives a circle; a larger one looks the same.
 */
const round = (side: number) => ({width: normalize(side), height: normalize(side), borderRadius: normalize(side)});

const styles = StyleSheet.create({
  ring: {...round(18), alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: color.gray_3},
  dot: {...round(11), backgroundColor: color.red_main},
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    height: normalize(35),
    minWidth: normalize(35),
    paddingHorizontal: normalize(15),
    borderWidth: 1,
    borderColor: color.gray_2,
    borderRadius: normalize(35),
  },
  active: {borderColor: color.red_main},
  number: {fontSize: size.s18, color: color.gray},
});
