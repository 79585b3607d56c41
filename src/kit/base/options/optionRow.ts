import {StyleSheet} from 'react-native';
import {normalize} from '@/core/scaling';

/** Height of a single-line option. */
export const OPTION_HEIGHT = normalize(56);

/**
 * Style for the options of a sheet. The list uses this height to calculate where each option starts, without rendering
 * those above.
 */
export const optionRow = StyleSheet.create({
  row: {minHeight: OPTION_HEIGHT, paddingVertical: normalize(12)},
});
