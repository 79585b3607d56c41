import {type Commission, earningsAfterDelivery, parseBaht, priceAfterReductions} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import type {PaymentChange, Warn} from './calPayment';
import {acceptedDiscount} from './typedDiscount';
import {warnOfWaivedDelivery} from './warnOfWaivedDelivery';

/**
 * What is left of a sale's earnings for an agent, and what their customer pays: the price less the agent's discount.
 * @param price baht that a delivery costs, where it isn't the usual amount
 */
export function agentBalance(change: PaymentChange, {earns}: Commission, earned: number, warn: Warn, price?: number) {
  const {candidate, key} = change;
  const isFree = candidate.chanel_trans === 'ปกติ';
  const room = {
    earns,
    earned: earningsAfterDelivery(earned, isFree, 0, price).total,
    refusal: 'ส่วนลดเกินค่าคอมที่ได้รับ',
  };
  const discount = acceptedDiscount(change, parseBaht(candidate.discount), room, warn);
  const {isWaived, fee, total} = earningsAfterDelivery(earned, isFree, discount, price);
  const lowEarningsMessage = key === 'discount' ? undefined : 'ค่าคอมที่ได้รับ น้อยกว่าค่าจัดส่ง';
  if (isWaived) warnOfWaivedDelivery(change, earns, lowEarningsMessage, warn);
  const patch: Partial<PaymentRecord> = {
    amount_pay: priceAfterReductions(candidate.amount_inc_prb, discount),
    ...(isWaived && {chanel_trans: 'ปกติ'}),
    // What is typed stays as it is, unless it was too much.
    ...(discount !== parseBaht(candidate.discount) && {discount: '0'}),
  };
  return {fee, total, discount, patch};
}
