import {StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {barStyles} from './barStyles';

/** The back button within a bottom sheet. */
export const HeadBack = ({onPress}: {onPress?: () => void}) => (
  <Touchable onPress={() => onPress?.()} style={styles.row}>
    <Glyph set="Entypo" name="chevron-thin-left" size={normalize(24)} color={color.red_main} />
    <Text style={[barStyles.title, styles.text]}>กลับ</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginLeft: normalize(6)},
  text: {marginTop: normalize(-3), color: color.red_main},
});
