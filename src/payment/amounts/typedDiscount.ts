import {parseBaht} from '@/core/lib/payment/figures';
import {tooHighDiscountMessage} from '@/forms/motor/tooHighDiscountMessage';
import type {PaymentChange, Warn} from './calPayment';

/** Sellers without commission can only enter discounts below this amount, in baht. */
const DISCOUNT_CEILING = 1000;

/**
 * Whether to warn the user that the discount was lowered to `discount`: if they have just entered a higher one, or if
 * it was higher before the change.
 */
export const shouldWarnOfLowerDiscount = ({key, before}: PaymentChange, discount: number) =>
  key === 'discount' || discount < parseBaht(before.discount);

/**
 * Returns the discount, or 0 if the seller can't give that much or if it would leave nothing to pay.
 * @param refusal shown if the discount exceeds the seller's earnings
 */
export function discountOrZeroIfTooHigh(
  change: PaymentChange,
  discount: number,
  {earns, earned, refusal}: {earns: boolean; earned: number; refusal: string},
  warn: Warn,
): number {
  const isTooMuch = earns ? discount > earned : change.key === 'discount' && discount >= DISCOUNT_CEILING;
  const tooMuchMessage = earns ? refusal : 'ใส่ส่วนลดได้ไม่เกิน 1,000';
  const message = isTooMuch ? tooMuchMessage : tooHighDiscountMessage(discount, change.candidate.amount_inc_prb);
  if (!message) return discount;
  if (shouldWarnOfLowerDiscount(change, 0)) warn(message);
  return 0;
}
