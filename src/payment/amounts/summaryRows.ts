import {isFullCard} from '@/core/lib/payment/channels';
import type {PaymentRow} from '@/forms/payment/paymentRows';
import {couponRow, hasCoupon, instalmentRow} from '@/forms/payment/paymentRows';
import type {PaymentChange} from './calPayment';
import type {PayTerms} from './payTerms';

/**
 * The rows of what a sale earns, with those that only this payment has.
 * @param deduction what the instalments take from the commission, in per cent
 */
export function earningRows(
  base: readonly PaymentRow[],
  {candidate}: PaymentChange,
  {chanel_main, chanel, count}: PayTerms,
  deduction: number,
): PaymentRow[] {
  const isByCard = isFullCard(chanel_main);
  // The insurer pays the seller itself, so that there is no total.
  const rows = isByCard && chanel === 'เข้าประกัน' ? base.slice(0, -1) : [...base];
  const taxRow = () => rows.findIndex(({ref}) => ref === 'discount_com');
  if (count >= 3) rows.splice(taxRow(), 0, instalmentRow(deduction));
  if (hasCoupon(candidate.coupon_addon, candidate.code_show))
    rows.splice(isByCard ? taxRow() - 1 : taxRow(), 0, couponRow(candidate.select_coupon));
  return rows;
}
