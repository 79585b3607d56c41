import type {CouponChoice} from '@/core/records/payment';
import type {DisplayRow} from '@/core/types/tables';
import {couponRow, hasCoupon, instalmentRow} from '@/forms/payment/paymentRows';

interface Additions {
  chanel_main: string;
  /** What the instalments cost, in per cent. */
  deduction?: number;
  coupon: CouponChoice;
}

/** The rows of the earnings, with those that only this payment has. */
export function earningRows(base: readonly DisplayRow[], {chanel_main, deduction, coupon}: Additions): DisplayRow[] {
  const rows = [...base];
  if (deduction !== undefined) rows.splice(2, 0, instalmentRow(deduction));
  if (!hasCoupon(coupon.coupon_addon, coupon.code_show)) return rows;
  const place = chanel_main === 'ตัดบัตรเครดิต' ? 1 : rows.findIndex(({ref}) => ref === 'discount_com');
  rows.splice(place, 0, couponRow(coupon.select_coupon));
  return rows;
}
