import {Children, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface ContentCouponProps {
  title?: string | null;
  /** Shown if there are no coupons. */
  emptyLabel?: string;
  children: ReactNode;
}

/** Coupons under a common title. */
export const ContentCoupon = ({title, emptyLabel, children}: ContentCouponProps) => (
  <View style={styles.section}>
    {!!title && (
      <View style={[styles.band, {width: normalize(15 * title.length)}]}>
        <Text style={styles.title}>{title}</Text>
      </View>
    )}
    {Children.count(children) ? children : <Text style={styles.empty}>{emptyLabel}</Text>}
  </View>
);

const styles = StyleSheet.create({
  section: {gap: normalize(10), padding: normalize(10), borderRadius: BORDER_RADIUS, backgroundColor: '#fff'},
  band: {
    maxWidth: '100%',
    marginLeft: normalize(-10),
    paddingHorizontal: normalize(10),
    paddingVertical: normalize(2),
    borderTopRightRadius: normalize(20),
    borderBottomRightRadius: normalize(20),
    backgroundColor: color.red_coupon,
  },
  title: {...fontStyle.Bold20, color: '#fff'},
  empty: {...fontStyle.Regular18, paddingVertical: normalize(12), color: color.gray, textAlign: 'center'},
});
