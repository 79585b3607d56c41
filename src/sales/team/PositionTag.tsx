/*
 * Puts a caption and the rank badge into one rounded tag, used both on the summary cards and in
 * the sales rows. The rank is handed to `RankBadge` unchanged, even if it is undefined.
 */
import {StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {RankBadge} from '@/dialogs/cards/sales/memberLines';
import {Text} from '@/platform/Text';

/** A user's rank. */
export const PositionTag = ({position}: {position?: number | string}) => (
  <View style={styles.tag}>
    <Text style={styles.label}>ตำแหน่ง</Text>
    <RankBadge rank={position} tint={color.red_coupon} />
  </View>
);

/**
 * `paddingLeft` overrides `padding` on the left side only, so the caption keeps clear of the
 * rounded end while the badge sits close to the right one.
 */
const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(5),
    padding: normalize(2),
    paddingLeft: normalize(8),
    borderRadius: normalize(12),
    backgroundColor: '#FFE7E8',
  },
  label: {...fontStyle.Medium14, color: color.red_coupon},
});
