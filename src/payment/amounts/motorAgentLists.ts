import {isSet} from '@/core/forms/given';
import type {Commission} from '@/core/lib/payment/figures';
import {changeDataInstallment, isOnlyEqual} from '@/core/lib/payment/instalmentConditions';
import type {PaymentRecord} from '@/core/records/payment';
import type {FormField} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import {data_chanel_trans, data_chanel_trans_policy, data_installments, form_payment_1} from '@/forms/payment/payment';
import type {PaymentChange} from './calPayment';
import {
  channelField,
  coverField,
  equalInstalments,
  offeredCondition,
  ownOptions,
  savedCondition,
  withOptions,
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

export function instalmentTerms(change: PaymentChange, {earns, costOf}: Commission, count: number): InstalmentTerms {
  const {candidate, key, isKVX} = change;
  const deductionFor = (condition: string) => {
    if (condition === '257502' && count >= 10) return count === 10 ? 8 : 8.5;
    // With these conditions the commission is paid late, and in full.
    return isSet(candidate.status_install) || [4, 5].includes(Number(condition)) ? 0 : costOf(count);
  };
  /** Who earns no commission isn't told when it is paid. */
  const remarked = (field: FormField) => (earns ? field : withoutRemarks(field));
  if (isOnlyEqual(candidate.detail, count, false) || !ownOptions(candidate.data_type_installment).length) {
    const field = remarked(equalInstalments());
    const condition_install = offeredCondition(field);
    return {field, deduction: deductionFor(condition_install), choices: {condition_install}};
  }
  const data_type_installment = copyForm(candidate.data_type_installment);
  const field = remarked(changeDataInstallment({...candidate, data_type_installment}, count, isKVX));
  const saved = savedCondition(change);
  const condition_install = saved === undefined ? (candidate.condition_install ?? '') : offeredCondition(field, saved);
  const choices = {condition_install, data_type_installment, ...(key === 'type_pay' && {took_quoted_condition: true})};
  return {field, deduction: deductionFor(condition_install), choices};
}

/** The numbers of instalments to choose from. */
export const offeredCounts = ({status_install11}: PaymentRecord) =>
  data_installments.filter(({value}) => value !== 11 || isSet(status_install11));

/** How the sale is paid and delivered, and when its cover starts. Once it is paid, only the day is left. */
export function agentForm({candidate, isKVX, now}: PaymentChange, condition: FormField | undefined) {
  const cover = coverField(candidate, now, candidate.year_warranty);
  if (candidate.isPay) return [cover];
  const [channels, pattern, delivery] = copyForm(form_payment_1);
  return [
    channelField(channels, candidate),
    ...(condition
      ? [{...pattern, type: 'DROPDOWN', data: offeredCounts(candidate)}, condition]
      : // Tele-sales staff can't set off their commission.
        [isKVX ? withOptions(pattern, ({value}) => value !== 1) : pattern]),
    {...delivery, data: isSet(candidate.show_policy) ? data_chanel_trans_policy : data_chanel_trans},
    cover,
  ];
}
