import {parseBaht} from '@/core/lib/payment/figures';
import {tooHighDiscountMessage} from '@/forms/motor/tooHighDiscountMessage';
import type {PaymentChange, Warn} from './calPayment';

/** A seller without commission gives less than so many baht. */
const DISCOUNT_CEILING = 1000;

/** Whether the seller has to be told that a discount was lowered to so much. Another choice may leave it as it was. */
export const shouldWarnOfLowerDiscount = ({key, before}: PaymentChange, discount: number) =>
  key === 'discount' || discount < parseBaht(before.discount);

/**
 * The discount that a seller gives out of their commission, or nothing of it when it is too much for that or the price.
 * @param refusal what they are told when the commission doesn't cover it
 */
export function acceptedDiscount(
  change: PaymentChange,
  discount: number,
  {earns, earned, refusal}: {earns: boolean; earned: number; refusal: string},
  warn: Warn,
): number {
  const isTooMuch = earns ? discount > earned : change.key === 'discount' && discount >= DISCOUNT_CEILING;
  const tooMuch = earns ? refusal : 'ใส่ส่วนลดได้ไม่เกิน 1,000';
  const why = isTooMuch ? tooMuch : tooHighDiscountMessage(discount, change.candidate.amount_inc_prb);
  if (!why) return discount;
  if (shouldWarnOfLowerDiscount(change, 0)) warn(why);
  return 0;
}
