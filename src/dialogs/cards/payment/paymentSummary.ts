import {isSet} from '@/core/forms/given';
import {isByInstalments, isFullCard} from '@/core/lib/payment/channels';
import type {PaymentRecord} from '@/core/records/payment';
import {isCustomer, type UserKind} from '@/core/session/who';
import type {PaymentRow} from '@/forms/payment/paymentRows';
import {
  afterCardCostRows,
  afterInstalmentCostRow,
  couponRow,
  findCommissionEnd,
  form_payment_2,
  form_payment_3,
  form_payment_3_member,
  form_payment_3_rank1,
  form_payment_4,
  form_payment_4_gpf,
  form_payment_4_gpf_rank1,
  form_payment_4_member,
  form_payment_4_rank1,
  form_payment_4_tele,
  form_payment_5,
  form_payment_non2,
  form_payment_non3,
  form_payment_non3_mem,
  form_payment_non3_rank1,
  giftRow,
  hasCoupon,
  relabelCustomerDiscount,
  withoutEarnings,
} from '@/forms/payment/paymentRows';

type Rows = readonly PaymentRow[];

/** The payment data of a sale. Any of it may be missing. */
export type Sale = Partial<PaymentRecord>;

/** The kind of user who sees the summary. */
type SummaryUser = Pick<UserKind, 'isMember' | 'isClient' | 'isKVX'>;

const isRank1 = ({rank_type}: Sale) => Number(rank_type) === 1;

const couponRows = ({coupon_addon, code_show, select_coupon}: Sale): Rows =>
  hasCoupon(coupon_addon, code_show) ? [couponRow(select_coupon ?? '')] : [];

/**
 * Adds the deductions for instalments and the coupon to the rows of an agent's commission or a member's discount.
 * Removes the total if the full amount was paid to the insurer by card.
 */
function withDeductions(base: Rows, item: Sale, deductions: Rows): Rows {
  const end = findCommissionEnd(base);
  // The last three rows of `base` are withholding tax, delivery and total. The coupon is inserted above them.
  const rows = [
    ...base.slice(0, end),
    ...(isByInstalments(item.chanel_main) ? deductions : []),
    ...base.slice(end, -3),
    ...couponRows(item),
    ...base.slice(-3),
  ];
  const isPaidToInsurer = isFullCard(item.chanel_main) && item.chanel === 'เข้าประกัน';
  return isPaidToInsurer ? rows.slice(0, -1) : rows;
}

function motorNetRows(item: Sale, {isMember, isKVX}: SummaryUser): Rows {
  if (isMember) return form_payment_4_member;
  if (isKVX) return relabelCustomerDiscount(form_payment_4_tele, item.chanel_main);
  const hasFund = isSet(item.gpf_info?.is_go);
  if (isRank1(item))
    return relabelCustomerDiscount(hasFund ? form_payment_4_gpf_rank1 : form_payment_4_rank1, item.chanel_main);
  return relabelCustomerDiscount(hasFund ? form_payment_4_gpf : form_payment_4, item.chanel_main);
}

function motorEarningsRows(item: Sale, {isMember}: SummaryUser): Rows {
  if (isMember) return form_payment_3_member;
  return isRank1(item) ? form_payment_3_rank1 : form_payment_3;
}

/** Removes the seller's earnings if the summary is for a general user. */
const filterForUser = ({isMember, isClient}: SummaryUser, sections: Rows[]) =>
  isClient && !isMember ? sections.map(withoutEarnings).filter(({length}) => length) : sections;

/** Returns the sections of a motor job's payment summary, from top to bottom. */
export function motorSummary(item: Sale, user: SummaryUser): Rows[] {
  // The extra cost of card instalments reduces a member's discount, but not an agent's commission on motor insurance.
  const deductions = [
    afterInstalmentCostRow(item.percent_install ?? 0),
    ...(user.isMember ? afterCardCostRows(item) : []),
  ];
  return filterForUser(user, [
    form_payment_2,
    ...(user.isKVX ? [] : [withDeductions(motorEarningsRows(item, user), item, deductions)]),
    motorNetRows(item, user),
    isSet(item.product_addon) ? [...form_payment_5, giftRow] : form_payment_5,
  ]);
}

function nonMotorRows(item: Sale, {isMember}: SummaryUser): {earnings: Rows; net: Rows} {
  if (isMember) return {earnings: form_payment_non3_mem, net: form_payment_4_member};
  if (isRank1(item)) return {earnings: form_payment_non3_rank1, net: form_payment_4_rank1};
  return {earnings: form_payment_non3, net: form_payment_4};
}

/** Returns the sections of a non-motor job's payment summary, from top to bottom. */
export function nonMotorSummary(item: Sale, user: SummaryUser): Rows[] {
  // Customers pay the full premium for life insurance, so only the premium and the amount to pay are shown.
  if (item.flow === 'LIFE' && isCustomer(user)) return [form_payment_non2, form_payment_5];
  const {earnings, net} = nonMotorRows(item, user);
  // Each instalment reduces the commission by one percentage point, except for life insurance (with a `pay_period`).
  const deductions = item.pay_period ? [] : [afterInstalmentCostRow(item.type_pay), ...afterCardCostRows(item)];
  return filterForUser(user, [form_payment_non2, withDeductions(earnings, item, deductions), net, form_payment_5]);
}
