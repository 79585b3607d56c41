import {type Commission, earningsAfterDelivery, parseBaht, priceAfterReductions} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import type {PaymentChange, Warn} from './calPayment';
import {discountOrZeroIfTooHigh} from './typedDiscount';
import {warnOfWaivedDelivery} from './warnOfWaivedDelivery';

/**
 * Deducts the delivery fee from the agent's earnings, and the discount from the price. Resets the discount to 0 if it
 * is too high.
 * @param price delivery fee in baht; the standard fee if missing
 */
export function applyAgentDiscountAndDeliveryFee(
  change: PaymentChange,
  {earns}: Commission,
  earned: number,
  warn: Warn,
  price?: number,
) {
  const {candidate, key} = change;
  const isFree = candidate.chanel_trans === 'ปกติ';
  const discountLimit = {
    earns,
    earned: earningsAfterDelivery(earned, {isFree, price}).total,
    refusal: 'ส่วนลดเกินค่าคอมที่ได้รับ',
  };
  const discount = discountOrZeroIfTooHigh(change, parseBaht(candidate.discount), discountLimit, warn);
  const {isWaived, fee, total} = earningsAfterDelivery(earned, {isFree, discount, price});
  const lowEarningsMessage = key === 'discount' ? undefined : 'ค่าคอมที่ได้รับ น้อยกว่าค่าจัดส่ง';
  if (isWaived) warnOfWaivedDelivery(change, earns, lowEarningsMessage, warn);
  const patch: Partial<PaymentRecord> = {amount_pay: priceAfterReductions(candidate.amount_inc_prb, discount)};
  if (isWaived) patch.chanel_trans = 'ปกติ';
  // Overwrites the typed discount only if it is refused.
  if (discount !== parseBaht(candidate.discount)) patch.discount = '0';
  return {fee, total, discount, patch};
}
