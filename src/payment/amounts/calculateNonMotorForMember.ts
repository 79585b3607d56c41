import {isCardInstalments} from '@/core/lib/payment/channels';
import {CARD_INSTALL_DEDUCTION, type Commission, parseCommission} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import {type AllowedInstalments, adjustPaymentMethod, noInstalmentsMessage} from './adjustPaymentMethod';
import {applyMemberDiscountAndDeliveryFee} from './applyMemberDiscountAndDeliveryFee';
import type {PaymentChange, Warn} from './calPayment';
import {healthCommissionOrInfinity, limitNonMotorInstalments, nonMotorEarnings} from './nonMotor';
import {sharedAmounts} from './sharedAmounts';

/** Returns what a member pays for non-motor insurance: the price minus a seller's earnings after tax and delivery. */
export function calculateNonMotorForMember(change: PaymentChange, warn: Warn): Partial<PaymentRecord> {
  const {candidate} = change;
  const commission = parseCommission(candidate);
  const limits = {
    limitInstalments: (requestedCount: number) => limitInstalments(requestedCount, candidate, commission),
  };
  const method = adjustPaymentMethod(change, limits, warn);
  const {earnings, tax, earned, figures} = nonMotorEarnings(change, commission, method);
  const lowEarningsMessage = 'ค่าคอมที่ได้รับ น้อยกว่าค่าจัดส่ง';
  const {patch, ...balance} = applyMemberDiscountAndDeliveryFee(change, commission, earned, lowEarningsMessage, warn);

  return {
    ...sharedAmounts(change, method, {earnings, tax, ...balance}),
    ...figures,
    ...patch,
  };
}

/** Returns the requested number of instalments, or a lower number that the sale and its commission allow. */
function limitInstalments(requestedCount: number, sale: PaymentRecord, commission: Commission): AllowedInstalments {
  const isByCard = isCardInstalments(sale.chanel_main);
  const remainingPercent = (count: number) => healthCommissionOrInfinity(sale, commission, count);
  const isCovered = (count: number) =>
    isByCard ? remainingPercent(count) > CARD_INSTALL_DEDUCTION : !commission.earns || remainingPercent(count) > 0;

  const offered = limitNonMotorInstalments(requestedCount, sale);
  if (!offered.count || isCovered(offered.count)) return offered;
  if (offered.count <= 3 || !isCovered(3))
    return {count: 0, warnings: [...offered.warnings, noInstalmentsMessage(sale)]};

  const isCardTooExpensive = isByCard && remainingPercent(offered.count) > 0;
  const reason = isCardTooExpensive ? '% ค่าคอมไม่พอ สำหรับการผ่อนบัตร' : 'ผ่อนได้สูงสุด 3 งวด';
  return {count: 3, warnings: [...offered.warnings, reason]};
}
