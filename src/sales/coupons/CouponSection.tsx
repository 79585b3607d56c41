import {memoRow} from '@/components/rows/memoRow';
import {toList} from '@/core/forms/given';
import type {CouponItem} from '@/core/records/coupon';
import {CardCoupon} from './CardCoupon';
import {ContentCoupon} from './ContentCoupon';

const CouponRow = memoRow(CardCoupon);

interface CouponSectionProps {
  title?: string | null;
  coupons?: readonly CouponItem[] | null;
  /** Shown if there are no coupons. */
  emptyLabel?: string;
  /** Called when a coupon's button is pressed, to collect or use the coupon. */
  onPress?: (coupon: CouponItem) => void;
  /** Code of the coupon that is being collected. */
  busyCode?: string | null;
}

/** Cards for a list of coupons, under a common title. */
export const CouponSection = ({title, coupons, emptyLabel, onPress, busyCode}: CouponSectionProps) => (
  <ContentCoupon title={title} emptyLabel={emptyLabel}>
    {toList(coupons).map((coupon) => (
      <CouponRow
        // A coupon can be listed several times, once for each quotation on which it was used.
        key={`${coupon.code_show} ${coupon.quo_num}`}
        item={coupon}
        isBusy={!!busyCode && coupon.code_show === busyCode}
        onPress={() => onPress?.(coupon)}
      />
    ))}
  </ContentCoupon>
);
