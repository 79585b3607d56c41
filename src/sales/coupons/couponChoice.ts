import type {ParamsOf} from '@/core/navigation/routes';
import type {CouponGroup, CouponItem, GiftItem} from '@/core/records/coupon';
import type {CouponChoice, GiftChoice} from '@/core/records/payment';

/**
 * What the server needs to see which coupons and gifts a payment earns: all values of its screen. The data of a credit
 * card never leaves the payment.
 */
export const paymentBody = ({coupon_route: _, credit_card: __, ...payment}: ParamsOf<'SelectCoupon'>) => payment;

/** The coupons that fit the payment: the server puts their group first. */
export const fittingCoupons = (groups: readonly CouponGroup[] = []) =>
  (groups[0]?.coupons ?? []).filter(({status}) => status !== 'notMatch');

export const filterByCode = (coupons: readonly CouponItem[], text: string) =>
  coupons.filter(({code_show}) => code_show?.toLowerCase().includes(text.toLowerCase()));

/** Fitting coupons as the only group of the list. */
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
