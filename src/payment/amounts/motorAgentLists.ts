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

/** The terms for a certain number of instalments. */
interface InstalmentTerms {
  field: FormField;
  /** Percentage points by which the instalments reduce the commission. */
  deduction: number;
  /** Values to store in the payment record. */
  choices: Pick<PaymentRecord, 'condition_install' | 'data_type_installment' | 'took_quoted_condition'>;
}

/** Code of the condition with a first instalment of 25 % of the premium, or of 2,500 baht for taxis. */
const QUARTER_FIRST = '257502';
/** Codes of the conditions under which the commission is paid late, but isn't reduced. */
const LATE_COMMISSION = [4, 5];

/** Returns by how many percentage points an instalment condition reduces the commission. */
function commissionDeduction(
  sale: PaymentRecord,
  {earns, instalmentDeduction}: Commission,
  count: number,
  condition: string,
) {
  if (!earns) return 0;
  if (condition === QUARTER_FIRST && count >= 10) return count === 10 ? 8 : 8.5;
  if (isSet(sale.status_install) || LATE_COMMISSION.includes(Number(condition))) return 0;
  return instalmentDeduction(count);
}

type OfferedConditions = Pick<InstalmentTerms, 'field' | 'choices'>;

/** Returns equal instalments as the only instalment condition, and as the selected one. */
function equalInstalments(): OfferedConditions {
  const field = equalInstalmentsField();
  return {field, choices: {condition_install: pickOfferedCondition(field)}};
}

/** Returns the server's conditions for a number of instalments, and the selected one. */
function serverConditions(change: PaymentChange, count: number): OfferedConditions {
  const {candidate, key, isKVX} = change;
  // Copied, as `changeDataInstallment` modifies the options. The modified copy is stored for the next change.
  const data_type_installment = copyForm(candidate.data_type_installment);
  const field = changeDataInstallment({...candidate, data_type_installment}, count, isKVX);
  const quoted = findQuotedCondition(change);
  const condition_install =
    quoted === undefined ? (candidate.condition_install ?? '') : pickOfferedCondition(field, quoted);
  const choices = {condition_install, data_type_installment};
  return {field, choices: key === 'type_pay' ? {...choices, took_quoted_condition: true} : choices};
}

/** Returns the field for the instalment condition, the selected condition, and its deduction from the commission. */
export function instalmentTerms(change: PaymentChange, commission: Commission, count: number): InstalmentTerms {
  const {candidate} = change;
  const hasServerConditions = getFieldOptions(candidate.data_type_installment).length > 0;
  const isEqual = !hasServerConditions || allowsOnlyEqualParts(candidate.detail, count, false);
  const {field, choices} = isEqual ? equalInstalments() : serverConditions(change, count);
  return {
    // Sellers without commission don't see the remarks, which say when the commission is paid.
    field: commission.earns ? field : withoutRemarks(field),
    choices,
    deduction: commissionDeduction(candidate, commission, count, choices.condition_install ?? ''),
  };
}

/** Returns the available numbers of instalments. Only some sales offer 11. */
export const instalmentCountOptions = ({status_install11}: PaymentRecord) =>
  data_installments.filter(({value}) => value !== 11 || isSet(status_install11));

/**
 * Returns the fields for the payment, the delivery and the first day of cover. Once the sale is paid or a payment is
 * pending, only the first day of cover is left.
 */
export function agentChoiceFields({candidate, isKVX, now}: PaymentChange, condition: FormField | undefined) {
  const cover = coverDateField(candidate, now, candidate.year_warranty);
  if (candidate.isPay) return [cover];
  const [channels, typePay, delivery] = copyForm(form_payment_1);
  return [
    channelField(channels, candidate),
    ...(condition
      ? [{...typePay, type: 'DROPDOWN', data: instalmentCountOptions(candidate)}, condition]
      : // Tele-sales staff can't choose payment net of commission.
        [isKVX ? filterOptions(typePay, ({value}) => value !== 1) : typePay]),
    {...delivery, data: isSet(candidate.show_policy) ? data_chanel_trans_policy : data_chanel_trans},
    cover,
  ];
}
