import {CARD_INSTALL_DEDUCTION, type Commission, isInstalmentCount, parseCommission} from '@/core/lib/payment/figures';
import {getTypePayNon} from '@/core/lib/payment/money';
import type {PaymentRecord} from '@/core/records/payment';
import type {FormField} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import {data_installments_non, form_payment_1_non} from '@/forms/payment/payment';
import {form_payment_non3, form_payment_non3_rank1} from '@/forms/payment/paymentRows';
import type {PaymentChange, Warn} from './calPayment';
import {deductAgentDeliveryFee} from './deductAgentDeliveryFee';
import {earningRows} from './earningRows';
import {limitNonMotorInstalments, nonMotorEarnings, remainingCommissionPercent} from './nonMotor';
import {coverDateField} from './optionFields';
import {type PayTerms, payTerms} from './payTerms';
import {sharedAmounts} from './sharedAmounts';

/** Returns what a customer pays for non-motor insurance, and what the agent earns. */
export function calculateNonMotorForAgent(change: PaymentChange, warn: Warn): Partial<PaymentRecord> {
  const {candidate} = change;
  const commission = parseCommission(candidate);
  const {percent} = commission;
  const method = allowedPayTerms(change, commission, warn);
  const {earnings, tax, earned, figures} = nonMotorEarnings(change, commission, method);
  const {patch, ...balance} = deductAgentDeliveryFee(change, commission, earned, warn);

  const rows = String(candidate.rank_type) === '1' ? form_payment_non3_rank1 : form_payment_non3;
  return {
    ...sharedAmounts(change, method, {earnings, tax, ...balance}),
    ...figures,
    ...patch,
    choice_fields: agentChoiceFields(change, method),
    earning_rows: earningRows(rows, change, method, percent > method.count ? method.count : getTypePayNon(percent)),
  };
}

/** Returns how the sale is paid, after correcting choices that the sale or its commission doesn't allow. */
function allowedPayTerms(change: PaymentChange, commission: Commission, warn: Warn): PayTerms {
  const {candidate: sale} = change;
  const remainingPercent = (count: number) => remainingCommissionPercent(sale, commission, count);
  const isCovered = (count: number) => !commission.earns || remainingPercent(count) > 0;
  const limitInstalments = (requestedCount: number) => {
    const offered = limitNonMotorInstalments(requestedCount, sale);
    if (!offered.count || isCovered(offered.count)) return offered;
    return {count: 0, warnings: [...offered.warnings, 'ไม่สามารถผ่อนได่']};
  };

  const method = payTerms(change, {limitInstalments}, warn);
  const isByCard = isInstalmentCount(method.count) && method.chanel === 'ผ่อนบัตร';
  if (!isByCard || remainingPercent(method.count) > CARD_INSTALL_DEDUCTION) return method;
  warn('% ค่าคอมไม่พอ สำหรับการผ่อนบัตร');
  return {chanel_main: 'ผ่อนชำระ', chanel: 'ผ่อนโอน', count: isCovered(6) ? 6 : method.count};
}

/**
 * Returns the fields for the payment, the delivery and the first day of cover. Once the sale is paid or a payment is
 * pending, only the first day of cover is left.
 */
function agentChoiceFields({candidate, now}: PaymentChange, {count}: PayTerms): FormField[] {
  const cover = coverDateField(candidate, now);
  if (candidate.isPay) return [cover];
  const [channels, typePay, delivery] = copyForm(form_payment_1_non);
  return [channels, isInstalmentCount(count) ? {...typePay, data: data_installments_non} : typePay, delivery, cover];
}
