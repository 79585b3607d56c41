import {toList} from '@/core/forms/given';
import type {ParamsOf} from '@/core/navigation/routes';
import type {CouponGroup, CouponItem, GiftItem} from '@/core/records/coupon';
import type {CouponChoice, GiftChoice} from '@/core/records/payment';

/**
 * Returns the request body for fetching the coupons or gifts that are available for a payment: the values of the
 * payment screen, without the credit card's data.
 */
export const paymentBody = ({coupon_route: _, credit_card: __, ...payment}: ParamsOf<'SelectCoupon'>) => payment;

/** Returns the coupons that apply to the payment. They are in the server's first group. */
export const fittingCoupons = (groups: readonly CouponGroup[] = []) =>
  toList(groups[0]?.coupons).filter(({status}) => status !== 'notMatch');

export const filterByCode = (coupons: readonly CouponItem[], text: string) =>
  coupons.filter(({code_show}) => code_show?.toLowerCase().includes(text.toLowerCase()));

/** Returns the given coupons as a single group, with the heading for coupons that apply to the payment. */
export const groupFittingCoupons = (coupons: readonly CouponItem[]): CouponGroup[] => [
  {type_condition: 'เข้าเงื่อนไข', coupons},
];

export const couponChoice = ({condition_map, type_campaign, code_show}: CouponItem): CouponChoice => ({
  coupon_addon: condition_map?.value ?? 0,
  select_coupon: condition_map?.label ?? '',
  type_campaign,
  code_show: code_show ?? '',
});

export const giftChoice = ({proc_name, proc_id}: GiftItem): GiftChoice => ({
  select_product: proc_name,
  product_addon: proc_id,
});
