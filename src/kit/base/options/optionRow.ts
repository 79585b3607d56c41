import {StyleSheet} from 'react-native';
import {normalize} from '@/core/scaling';

/** Height of a single-line option. */
export const OPTION_HEIGHT = normalize(56);

/**
 * Style for the options of a sheet. The height of a single-line option has to be `OPTION_HEIGHT`, from which the list
 * calculates where each option starts.
 */
export const optionRow = StyleSheet.create({
  row: {minHeight: OPTION_HEIGHT, paddingVertical: normalize(12)},
});
