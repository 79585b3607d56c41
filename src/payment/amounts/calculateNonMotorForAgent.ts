import {isUnknownChannel} from '@/core/lib/payment/channels';
import {CARD_INSTALL_DEDUCTION, type Commission, isInstalmentCount, parseCommission} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import {adjustPaymentMethod, type PayTerms} from './adjustPaymentMethod';
import {applyAgentDiscountAndDeliveryFee} from './applyAgentDiscountAndDeliveryFee';
import type {PaymentChange, Warn} from './calPayment';
import {healthCommissionOrInfinity, limitNonMotorInstalments, nonMotorEarnings} from './nonMotor';
import {sharedAmounts} from './sharedAmounts';

/** Returns what a customer pays for non-motor insurance, and what the agent earns. */
export function calculateNonMotorForAgent(change: PaymentChange, warn: Warn): Partial<PaymentRecord> {
  const {candidate} = change;
  const commission = parseCommission(candidate);
  const method = allowedPayTerms(change, commission, warn);
  const {earnings, tax, earned, figures} = nonMotorEarnings(change, commission, method);
  const {patch, ...balance} = applyAgentDiscountAndDeliveryFee(change, commission, earned, warn);

  return {
    ...sharedAmounts(change, method, {earnings, tax, ...balance}),
    ...figures,
    ...patch,
  };
}

/** Returns how the sale is paid, after correcting choices that the sale or its commission doesn't allow. */
function allowedPayTerms(change: PaymentChange, commission: Commission, warn: Warn): PayTerms {
  const {candidate: sale} = change;
  const remainingPercent = (count: number) => healthCommissionOrInfinity(sale, commission, count);
  const isCovered = (count: number) => !commission.earns || remainingPercent(count) > 0;
  const limitInstalments = (requestedCount: number) => {
    const offered = limitNonMotorInstalments(requestedCount, sale);
    if (!offered.count || isCovered(offered.count)) return offered;
    return {count: 0, warnings: [...offered.warnings, 'ไม่สามารถผ่อนได่']};
  };

  const method = adjustPaymentMethod(change, {limitInstalments}, warn);
  if (isUnknownChannel(method.chanel_main)) return method;

  const isByCard = isInstalmentCount(method.count) && method.chanel === 'ผ่อนบัตร';
  if (!isByCard || remainingPercent(method.count) > CARD_INSTALL_DEDUCTION) return method;
  warn('% ค่าคอมไม่พอ สำหรับการผ่อนบัตร');
  return {chanel_main: 'ผ่อนชำระ', chanel: 'ผ่อนโอน', count: isCovered(6) ? 6 : method.count};
}
