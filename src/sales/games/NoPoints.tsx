/*
 * Keeps the wording for missing points in one place, as plain text for warnings and as a styled
 * label for the games.
 */
import {StyleSheet} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

export const NO_POINTS = 'สิทธิ์ของคุณไม่พอในการลุ้นรางวัล';

/** A message that the user doesn't have enough points to play. */
export const NoPoints = () => <Text style={styles.reason}>{NO_POINTS}</Text>;

/**
 * `overflow` is needed on iOS, where the background of a text otherwise ignores the rounded
 * corners.
 */
const styles = StyleSheet.create({
  reason: {
    ...fontStyle.Bold18,
    paddingHorizontal: normalize(18),
    paddingVertical: normalize(8),
    borderRadius: normalize(24),
    overflow: 'hidden',
    color: color.red_main,
    backgroundColor: '#fff',
  },
});
