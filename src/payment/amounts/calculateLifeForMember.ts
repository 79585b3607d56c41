import {parseBaht, parseCommission} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import {adjustLifePaymentMethod} from './adjustLifePaymentMethod';
import {applyMemberDiscountAndDeliveryFee} from './applyMemberDiscountAndDeliveryFee';
import type {PaymentChange, Warn} from './calPayment';
import {nonMotorEarnings} from './nonMotor';
import {sharedAmounts} from './sharedAmounts';

/**
 * Returns what members and general users pay for life insurance: the full premium. The seller's earnings aren't shown,
 * only sent to the server.
 */
export function calculateLifeForMember(change: PaymentChange, warn: Warn): Partial<PaymentRecord> {
  const {candidate} = change;
  const commission = parseCommission(candidate);
  // Hides the only possible warning for a transfer in full, or without a payment method: that the commission can't be
  // deducted from the price. Members don't know about commissions.
  const warnsMember = !['', 'โอนเงิน'].includes(candidate.chanel_main ?? '');
  const method = adjustLifePaymentMethod(change, warnsMember ? warn : () => {});
  const {earnings, tax, earned, figures} = nonMotorEarnings(change, commission, method, {instalmentCost: 0});
  const lowEarningsMessage = 'จัดส่งได้เพียงรูปแบบปกติเท่านั้น';
  const {patch, ...balance} = applyMemberDiscountAndDeliveryFee(change, commission, earned, lowEarningsMessage, warn);

  return {
    ...sharedAmounts(change, method, {earnings, tax, ...balance}),
    ...figures,
    ...patch,
    amount_pay: parseBaht(candidate.amount_inc_prb),
  };
}
