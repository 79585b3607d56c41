import {currentTime} from '@/core/clock';
import {calOverWarrantyNew} from '@/core/lib/dates/coverDates';
import {toDate} from '@/core/lib/dates/dates';
import {isByInstalments} from '@/core/lib/payment/channels';
import {isInstalmentCount, parseBaht} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import type {FieldOption, FormField} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import {coverDate} from '@/forms/fields/entries';
import {readOnly} from '@/forms/fields/fields';
import {data_type3_installment} from '@/forms/payment/payment';
import {shiftDate} from '@/kit/base/dateLimits';
import type {PaymentChange} from './calPayment';

export const getFieldOptions = (field: FormField | null | undefined) => (field?.data ?? []) as readonly FieldOption[];

/** Returns the field with only those options for which `passes` returns `true`. */
export const filterOptions = (field: FormField, passes: (option: FieldOption) => boolean): FormField => ({
  ...field,
  data: getFieldOptions(field).filter(passes),
});

/** Returns the field for the payment method, without instalments if compulsory cover is sold alone. */
export const channelField = (field: FormField, {prb}: PaymentRecord) =>
  prb === 'yeson' ? filterOptions(field, ({value}) => !isByInstalments(value)) : field;

/** Returns the field for the instalment condition, with equal instalments as the only option. */
export const equalInstalmentsField = () => copyForm(data_type3_installment);

/** Returns the field for the instalment condition without the remarks about when the commission is paid. */
export const withoutRemarks = (field: FormField): FormField => ({
  ...field,
  data: getFieldOptions(field).map((option) => ({...option, sub_title: ''})),
});

/**
 * Returns the quoted instalment condition if it should be preselected after a change. Otherwise, returns an empty
 * string for the first available condition, or `undefined` if the change doesn't require another condition.
 */
export function findQuotedCondition({candidate, key, quotedFigures}: PaymentChange): string | undefined {
  const {quoted_condition_install, quoted_type_pay} = quotedFigures;
  const count = parseBaht(candidate.type_pay);
  if (key !== 'type_pay') return (!isInstalmentCount(count) && quoted_condition_install) || undefined;
  return count === quoted_type_pay || !candidate.took_quoted_condition ? quoted_condition_install : '';
}

/** Returns the condition if the field offers it, otherwise the first offered condition. Empty if there is none. */
export function pickOfferedCondition(field: FormField, condition?: string): string {
  const codes = getFieldOptions(field).flatMap(({value, hidden}) => (hidden ? [] : String(value)));
  return condition && codes.includes(condition) ? condition : (codes[0] ?? '');
}

/**
 * Returns the field for the first day of cover. Once the sale is paid or a payment is pending, a selected day can't be
 * changed.
 * @param year "2022" or "2023" if the cover can only start in that year
 */
export function coverDateField(sale: PaymentRecord, now = currentTime(), year?: string): FormField {
  const {date_warranty, isPay} = sale;
  const firstDate = year === '2023' ? new Date(2023, 0, 1) : calOverWarrantyNew(now);
  const lastDate =
    year === '2022' ? new Date(2022, 11, 31) : shiftDate(year === '2023' && !isPay ? firstDate : now, 3, 'month');
  // The calendar opens at the day that the server has refused (`closed_day`), unless that is out of range.
  const closed = toDate(sale.closed_day);
  const initialDate = closed && closed > firstDate && closed <= lastDate ? closed : undefined;
  return {...coverDate(3), firstDate, lastDate, initialDate, ...(isPay && date_warranty && {inputProp: readOnly})};
}
