import {isCardInstalments} from '@/core/lib/payment/channels';
import {
  CARD_INSTALL_DEDUCTION,
  type Commission,
  isInstalmentCount,
  parseBaht,
  parseCommission,
} from '@/core/lib/payment/figures';
import {allowsOnlyEqualParts, TEN_INSTALMENTS_REFUSED} from '@/core/lib/payment/instalmentConditions';
import {comTop, getTypePayCredit} from '@/core/lib/payment/money';
import type {PaymentRecord} from '@/core/records/payment';
import type {FormField} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import {data_installment_member, data_installments_member, form_payment_1_member} from '@/forms/payment/payment';
import {form_payment_3_member} from '@/forms/payment/paymentRows';
import type {PaymentChange, Warn} from './calPayment';
import {deductMemberDeliveryFee} from './deductMemberDeliveryFee';
import {earningRows} from './earningRows';
import {motorEarnings} from './motorEarnings';
import {limitMotorInstalments} from './motorInstalments';
import {
  channelField,
  coverDateField,
  equalInstalmentsField,
  findQuotedCondition,
  pickOfferedCondition,
  withoutRemarks,
} from './optionFields';
import {type AllowedInstalments, payTerms} from './payTerms';
import {sharedAmounts} from './sharedAmounts';

/** Returns what a member pays for motor insurance: the price minus what a seller would earn after tax and delivery. */
export function calculateMotorForMember(change: PaymentChange, warn: Warn): Partial<PaymentRecord> {
  const {candidate, key} = change;
  const commission = parseCommission(candidate);
  const limits = {
    canBeNet: commission.earns,
    limitInstalments: (requestedCount: number) => limitInstalments(requestedCount, change, commission),
    offered: data_installments_member,
  };
  const method = payTerms(change, limits, warn);
  const {count} = method;
  const terms = isInstalmentCount(count) ? instalmentTerms(change, count) : undefined;

  const deduction = commission.instalmentDeduction(count);
  const deductions = {deduction, cardDeduction: CARD_INSTALL_DEDUCTION};
  const {earnings, tax, earned, figures} = motorEarnings(change, commission, method, deductions);
  const lowEarningsMessage = 'ส่วนลดที่ได้รับ น้อยกว่าค่าจัดส่ง';
  const {patch, ...balance} = deductMemberDeliveryFee(change, commission, earned, lowEarningsMessage, warn);

  return {
    ...sharedAmounts(change, method, {earnings, tax, ...balance}),
    ...figures,
    ...patch,
    condition_install: terms?.condition_install ?? '',
    ...(terms && key === 'type_pay' && {took_quoted_condition: true}),
    percent_install: deduction,
    show_com_top: comTop(commission.amount, commission.compulsory),
    choice_fields: memberChoiceFields(change, terms?.field),
    earning_rows: earningRows(form_payment_3_member, change, method, deduction),
  };
}

/** Returns the requested number of instalments, or a lower number that the sale and its commission allow. */
function limitInstalments(requestedCount: number, change: PaymentChange, commission: Commission): AllowedInstalments {
  const {candidate: sale, before} = change;
  const {percent, instalmentDeduction} = commission;
  const isByCard = isCardInstalments(sale.chanel_main);
  const previous = parseBaht(before.type_pay);
  return limitMotorInstalments(requestedCount, sale, {
    forLargeVehicle: {
      count: isInstalmentCount(previous) && previous < 10 ? previous : 3,
      warnings: [sale.text_installment || TEN_INSTALMENTS_REFUSED],
    },
    isCovered: (count) => !isByCard || percent - instalmentDeduction(count) > CARD_INSTALL_DEDUCTION,
    usualMaximum: getTypePayCredit(percent),
    uncoveredWarnings: (requestedCount) => [`%ส่วนลดไม่พอ สำหรับการผ่อน${requestedCount}งวด`],
  });
}

/** Returns the field for the instalment condition, and the selected condition. */
function instalmentTerms(change: PaymentChange, count: number) {
  const {candidate, key} = change;
  const conditions: FormField | undefined = candidate.data_type_installment ?? undefined;
  const isEqual = allowsOnlyEqualParts(candidate.detail, count, true);
  const field = withoutRemarks(isEqual || !conditions?.data?.length ? equalInstalmentsField() : copyForm(conditions));
  const isNew = ['type_pay', 'chanel_main'].includes(key) || isEqual;
  const condition_install = isNew
    ? pickOfferedCondition(field, findQuotedCondition(change))
    : candidate.condition_install;
  return {field, condition_install};
}

/**
 * Returns the fields for the payment, the delivery and the first day of cover. Once the sale is paid or a payment is
 * pending, only the first day of cover is left.
 */
function memberChoiceFields({candidate, now}: PaymentChange, condition: FormField | undefined): FormField[] {
  const cover = coverDateField(candidate, now);
  if (candidate.isPay) return [cover];
  const [channels, delivery] = copyForm(form_payment_1_member);
  const instalments = condition ? [...copyForm(data_installment_member), condition] : [];
  return [channelField(channels, candidate), ...instalments, delivery, cover];
}
