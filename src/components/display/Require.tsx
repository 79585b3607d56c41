import {StyleSheet} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

/** The asterisk that marks a required field. */
export const Require = () => <Text style={styles.star}>*</Text>;

const styles = StyleSheet.create({
  star: {marginLeft: normalize(6), fontFamily: fontType.bold, fontSize: size.s14, color: color.red_main},
});
