import {type Commission, earningsAfterDelivery, parseBaht, priceAfterReductions} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import type {PaymentChange, Warn} from './calPayment';
import {shouldWarnOfLowerDiscount} from './typedDiscount';
import {warnOfWaivedDelivery} from './warnOfWaivedDelivery';

/**
 * Deducts the delivery fee from what a seller would earn. The member gets the rest as a discount, except for life
 * insurance.
 * @param lowEarningsMessage warning that the earnings don't cover the delivery fee
 */
export function applyMemberDiscountAndDeliveryFee(
  change: PaymentChange,
  {earns}: Commission,
  earned: number,
  lowEarningsMessage: string,
  warn: Warn,
) {
  const {candidate} = change;
  const isFree = candidate.chanel_trans === 'ปกติ';
  const isTooMuch = parseBaht(candidate.discount) > earningsAfterDelivery(earned, {isFree}).total;
  if (isTooMuch && shouldWarnOfLowerDiscount(change, 0)) warn('ส่วนลดเกินค่าคอมที่ได้รับ');
  const discount = isTooMuch ? 0 : parseBaht(candidate.discount);
  const {isWaived, fee, total} = earningsAfterDelivery(earned, {isFree, discount});
  if (isWaived) warnOfWaivedDelivery(change, earns, lowEarningsMessage, warn);
  const patch: Partial<PaymentRecord> = {amount_pay: priceAfterReductions(candidate.amount_inc_prb, total)};
  if (isWaived) patch.chanel_trans = 'ปกติ';
  if (isTooMuch) patch.discount = '0';
  return {fee, total, discount, patch};
}
