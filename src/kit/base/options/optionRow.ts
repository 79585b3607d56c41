import {StyleSheet} from 'react-native';
import {normalize} from '@/core/scaling';

/** The height of an option whose text takes one line. */
export const OPTION_HEIGHT = normalize(56);

/** For the rows of the option sheets. Their list knows by it where each begins, without drawing those above. */
export const optionRow = StyleSheet.create({
  row: {minHeight: OPTION_HEIGHT, paddingVertical: normalize(12)},
});
