import {isCardInstalments} from '@/core/lib/payment/channels';
import {CARD_INSTALL_DEDUCTION, type Commission, parseCommission} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import type {FormField} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import {data_installment_member, form_payment_1_member} from '@/forms/payment/payment';
import {form_payment_non3_mem} from '@/forms/payment/paymentRows';
import type {PaymentChange, Warn} from './calPayment';
import {earningRows} from './earningRows';
import {memberBalance} from './memberBalance';
import {limitInstalmentCount, noInstalmentsMessage, nonMotorEarnings, remainingCommissionPercent} from './nonMotor';
import {coverDateField} from './optionFields';
import {type PayTerms, payTerms} from './payTerms';
import {sharedAmounts} from './sharedAmounts';

/** Returns what a member pays for non-motor insurance: the price minus everything that a seller would earn. */
export function calculateNonMotorForMember(change: PaymentChange, warn: Warn): Partial<PaymentRecord> {
  const commission = parseCommission(change.candidate);
  const method = payTerms(change, false, (asked) => allowedCount(asked, change, commission, warn), warn);
  const {earnings, tax, earned, figures} = nonMotorEarnings(change, commission, method);
  const lowEarningsMessage = 'ค่าคอมที่ได้รับ น้อยกว่าค่าจัดส่ง';
  const {patch, ...balance} = memberBalance(change, commission, earned, lowEarningsMessage, warn);

  return {
    ...sharedAmounts(change, method, {earnings, tax, ...balance}),
    ...figures,
    ...patch,
    choice_fields: memberChoiceFields(change, method),
    earning_rows: earningRows(form_payment_non3_mem, change, method, method.count),
  };
}

/** Returns the requested number of instalments, or a lower number that the commission covers; 0 if it covers none. */
function allowedCount(asked: number, {candidate: sale}: PaymentChange, commission: Commission, warn: Warn): number {
  const offered = limitInstalmentCount(asked, sale, warn);
  const isByCard = isCardInstalments(sale.chanel_main);
  const leastByTransfer = commission.earns ? 0 : Number.NEGATIVE_INFINITY;
  const least = isByCard ? CARD_INSTALL_DEDUCTION : leastByTransfer;
  const isCovered = (count: number) => remainingCommissionPercent(sale, commission, count) > least;
  if (!offered || isCovered(offered)) return offered;
  if (offered <= 3 || !isCovered(3)) {
    warn(noInstalmentsMessage(sale));
    return 0;
  }
  const isCardTooDear = isByCard && remainingCommissionPercent(sale, commission, offered) > 0;
  warn(isCardTooDear ? '% ค่าคอมไม่พอ สำหรับการผ่อนบัตร' : 'ผ่อนได้สูงสุด 3 งวด');
  return 3;
}

/**
 * Returns the fields for the payment, the delivery and the first day of cover. Once the sale is paid or a payment is
 * pending, only the first day of cover is left.
 */
function memberChoiceFields({candidate, now}: PaymentChange, {count}: PayTerms): FormField[] {
  const cover = coverDateField(candidate, now);
  if (candidate.isPay) return [cover];
  const [channels, delivery] = copyForm(form_payment_1_member);
  return [channels, ...(count < 3 ? [] : copyForm(data_installment_member)), delivery, cover];
}
