import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {StatusModal} from '@/components/display/StatusModal';
import {LabelCol} from '@/components/inputs/LabelCol';
import {useSheet} from '@/components/sheets/useSheet';
import {form_info_coupon} from '@/constants/nonmotor/sheets';
import {withValue} from '@/core/lib/text/displayText';
import type {CouponItem} from '@/core/records/coupon';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle, fontType, size} from '@/core/theme/fonts';
import type {SheetHandle} from '@/core/types/sheets';
import {FadingScroll} from '@/kit/base/FadingScroll';
import {normalizeUp} from '@/kit/base/normalizeUp';
import {SheetFrame} from '@/kit/base/SheetFrame';
import {Text} from '@/platform/Text';
import {withPeriodTexts} from './couponText';

export type RBCouponHandle = SheetHandle<[coupon: CouponItem]>;

type CouponRow = (typeof form_info_coupon)[number];

/** A row of the coupon's details. The row for the conditions is omitted if `condition` is `null`. */
function CouponDetail({row, coupon}: {row: CouponRow; coupon: CouponItem}) {
  if (row.ref !== 'condition') return <LabelCol item={withValue(row, withPeriodTexts(coupon))} />;
  if (coupon.condition === null) return null;
  return (
    <View>
      <Text style={styles.caption}>{row.label}</Text>
      {coupon.condition?.map(({detail}) => (
        <Text key={detail} style={styles.condition}>
          - {detail}
        </Text>
      ))}
    </View>
  );
}

/** A bottom sheet with a coupon's details and conditions. */
export function RBCoupon({ref}: {ref?: Ref<RBCouponHandle>}) {
  const {visible, values, close} = useSheet(ref);
  const [coupon] = values;
  return (
    <SheetFrame visible={visible} onClose={close} height={normalizeUp(420)}>
      <StatusModal />
      <Text style={styles.title}>{coupon?.name_campaign}</Text>
      <FadingScroll contentContainerStyle={styles.rows}>
        {coupon && form_info_coupon.map((row) => <CouponDetail key={row.ref} row={row} coupon={coupon} />)}
      </FadingScroll>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  title: {...fontStyle.Bold24, marginVertical: normalize(8), color: color.red_main, textAlign: 'center'},
  rows: {paddingBottom: normalize(24)},
  caption: {fontFamily: fontType.medium, fontSize: size.s18, color: color.primary_black},
  condition: {fontSize: size.s18, color: color.gray_input},
});
