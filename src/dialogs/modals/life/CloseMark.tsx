/*
 * Draws a bold gray "x" as a touchable and hands each press to `onPress`. It keeps no state, so
 * the dialog that puts it beside its title decides what closing means.
 */
import {StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

/** The close button at the end of a dialog's title. */
export const CloseMark = ({onPress}: {onPress: () => void}) => (
  <Touchable aria-label="ปิด" onPress={onPress} style={styles.touch}>
    <Text style={styles.mark}>x</Text>
  </Touchable>
);

/**
 * `touch` has no vertical padding, so the mark adds no height of its own to the title.
 */
const styles = StyleSheet.create({
  touch: {paddingVertical: 0, paddingHorizontal: normalize(8)},
  mark: {fontFamily: fontType.bold, fontSize: normalize(22), color: color.gray},
});
