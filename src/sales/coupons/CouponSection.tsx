import {memoRow} from '@/components/rows/memoRow';
import type {CouponItem} from '@/core/records/coupon';
import {CardCoupon} from './CardCoupon';
import {ContentCoupon} from './ContentCoupon';

const CouponRow = memoRow(CardCoupon);

interface CouponSectionProps {
  title?: string | null;
  coupons?: readonly CouponItem[] | null;
  /** Stands in for the coupons when there are none. */
  emptyLabel?: string;
  /** Collects a coupon, or uses it. */
  onPress?: (coupon: CouponItem) => void;
  /** The code of the coupon whose button waits for an answer. */
  busyCode?: string | null;
}

/** Coupons under a common title, with what can be done with each. */
export const CouponSection = ({title, coupons, emptyLabel, onPress, busyCode}: CouponSectionProps) => (
  <ContentCoupon title={title} emptyLabel={emptyLabel}>
    {(coupons ?? []).map((coupon) => (
      <CouponRow
        // The same coupon can be used more than once.
        key={`${coupon.code_show} ${coupon.quo_num}`}
        item={coupon}
        isBusy={!!busyCode && coupon.code_show === busyCode}
        onPress={() => onPress?.(coupon)}
      />
    ))}
  </ContentCoupon>
);
