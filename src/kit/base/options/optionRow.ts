import {StyleSheet} from 'react-native';
import {normalize} from '@/core/scaling';

/** Height of a single-line option. */
export const OPTION_HEIGHT = normalize(56);

/**
 * Style for the options of a sheet. The list calculates from `OPTION_HEIGHT` where each option starts, without
 * rendering the options above it.
 */
export const optionRow = StyleSheet.create({
  row: {minHeight: OPTION_HEIGHT, paddingVertical: normalize(12)},
});
