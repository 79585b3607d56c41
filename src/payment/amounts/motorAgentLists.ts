import {isSet} from '@/core/forms/given';
import type {Commission} from '@/core/lib/payment/figures';
import {allowsOnlyEqualParts, changeDataInstallment} from '@/core/lib/payment/instalmentConditions';
import type {PaymentRecord} from '@/core/records/payment';
import type {FormField} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import {data_chanel_trans, data_chanel_trans_policy, data_installments, form_payment_1} from '@/forms/payment/payment';
import type {PaymentChange} from './calPayment';
import {
  channelField,
  coverDateField,
  equalInstalmentsField,
  filterOptions,
  findQuotedCondition,
  getFieldOptions,
  pickOfferedCondition,
  withoutRemarks,
} from './optionFields';

/** The conditions on which a number of instalments is paid. */
interface InstalmentTerms {
  field: FormField;
  /** Percentage points that the instalments take from the commission. */
  deduction: number;
  /** The condition that holds. The server's ones keep what a number of instalments has changed in them. */
  choices: Pick<PaymentRecord, 'condition_install' | 'data_type_installment' | 'took_quoted_condition'>;
}

/** A quarter of the premium with the first instalment. */
const QUARTER_FIRST = '257502';
/** With these conditions the commission is paid late, and in full. */
const LATE_COMMISSION = [4, 5];

/** Returns the percentage points that instalments take from the commission under a condition. */
function commissionDeduction(sale: PaymentRecord, {costOf}: Commission, count: number, condition: string) {
  if (condition === QUARTER_FIRST && count >= 10) return count === 10 ? 8 : 8.5;
  if (isSet(sale.status_install) || LATE_COMMISSION.includes(Number(condition))) return 0;
  return costOf(count);
}

/** Returns the conditions for a number of instalments, and the one that is selected. */
export function instalmentTerms(change: PaymentChange, commission: Commission, count: number): InstalmentTerms {
  const {candidate, key, isKVX} = change;
  /** Sellers without commission aren't told when it is paid. */
  const withAllowedRemarks = (field: FormField) => (commission.earns ? field : withoutRemarks(field));

  if (
    allowsOnlyEqualParts(candidate.detail, count, false) ||
    !getFieldOptions(candidate.data_type_installment).length
  ) {
    const field = withAllowedRemarks(equalInstalmentsField());
    const condition_install = pickOfferedCondition(field);
    const deduction = commissionDeduction(candidate, commission, count, condition_install);
    return {field, deduction, choices: {condition_install}};
  }
  const data_type_installment = copyForm(candidate.data_type_installment);
  const field = withAllowedRemarks(changeDataInstallment({...candidate, data_type_installment}, count, isKVX));
  const saved = findQuotedCondition(change);
  const condition_install =
    saved === undefined ? (candidate.condition_install ?? '') : pickOfferedCondition(field, saved);
  const deduction = commissionDeduction(candidate, commission, count, condition_install);
  const choices = {condition_install, data_type_installment, ...(key === 'type_pay' && {took_quoted_condition: true})};
  return {field, deduction, choices};
}

/** The numbers of instalments to choose from. */
export const instalmentCountOptions = ({status_install11}: PaymentRecord) =>
  data_installments.filter(({value}) => value !== 11 || isSet(status_install11));

/** How the sale is paid and delivered, and when its cover starts. Once it is paid, only the day is left. */
export function agentChoiceFields({candidate, isKVX, now}: PaymentChange, condition: FormField | undefined) {
  const cover = coverDateField(candidate, now, candidate.year_warranty);
  if (candidate.isPay) return [cover];
  const [channels, pattern, delivery] = copyForm(form_payment_1);
  return [
    channelField(channels, candidate),
    ...(condition
      ? [{...pattern, type: 'DROPDOWN', data: instalmentCountOptions(candidate)}, condition]
      : // Tele-sales staff can't set off their commission.
        [isKVX ? filterOptions(pattern, ({value}) => value !== 1) : pattern]),
    {...delivery, data: isSet(candidate.show_policy) ? data_chanel_trans_policy : data_chanel_trans},
    cover,
  ];
}
