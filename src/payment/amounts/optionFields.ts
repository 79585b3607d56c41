import {currentTime} from '@/core/clock';
import {calOverWarrantyNew} from '@/core/lib/dates/coverDates';
import {toDate} from '@/core/lib/dates/dates';
import {isByInstalments} from '@/core/lib/payment/channels';
import {parseBaht} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import type {FieldOption, FormField} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import {coverDate} from '@/forms/fields/entries';
import {readOnly} from '@/forms/fields/fields';
import {data_type3_installment} from '@/forms/payment/payment';
import {shiftDate} from '@/kit/base/dateLimits';
import type {PaymentChange} from './calPayment';

export const getFieldOptions = (field: FormField | null | undefined) => (field?.data ?? []) as readonly FieldOption[];

/** A field with those of its options that pass. */
export const filterOptions = (field: FormField, passes: (option: FieldOption) => boolean): FormField => ({
  ...field,
  data: getFieldOptions(field).filter(passes),
});

/** The payment channels. Compulsory insurance alone can't be paid by instalments. */
export const channelField = (field: FormField, {prb}: PaymentRecord) =>
  prb === 'yeson' ? filterOptions(field, ({value}) => !isByInstalments(value)) : field;

/** Equal instalments as the only condition. */
export const equalInstalmentsField = () => copyForm(data_type3_installment);

/** Conditions without the remark that tells when the commission is paid. */
export const withoutRemarks = (field: FormField): FormField => ({
  ...field,
  data: getFieldOptions(field).map((option) => ({...option, sub_title: ''})),
});

/**
 * The condition that was quoted, where a choice begins with it: instalments after a full payment, the quoted number of
 * them, and once any other number. Nothing where the present one stays.
 */
export function findQuotedCondition({candidate, key, loaded}: PaymentChange): string | undefined {
  const {quoted_condition_install, quoted_type_pay} = loaded;
  const count = parseBaht(candidate.type_pay);
  if (key !== 'type_pay') return (count < 3 && quoted_condition_install) || undefined;
  return count === quoted_type_pay || !candidate.took_quoted_condition ? quoted_condition_install : '';
}

/** A condition when the field offers it, otherwise the field's first one. */
export function pickOfferedCondition(field: FormField, condition?: string): string {
  const codes = getFieldOptions(field).flatMap(({value, hidden}) => (hidden ? [] : String(value)));
  return condition && codes.includes(condition) ? condition : (codes[0] ?? '');
}

/**
 * The first day of cover. Some quotations hold for one year only. Once the sale is paid, the day stays. Where the proposed
 * day is closed, the calendar opens there.
 */
export function coverDateField(sale: PaymentRecord, now = currentTime(), year?: string): FormField {
  const {date_warranty, isPay} = sale;
  const firstDate = year === '2023' ? new Date(2023, 0, 1) : calOverWarrantyNew(now);
  const lastDate =
    year === '2022' ? new Date(2022, 11, 31) : shiftDate(year === '2023' && !isPay ? firstDate : now, 3, 'month');
  const closed = toDate(sale.closed_day);
  const initialDate = closed && closed > firstDate && closed <= lastDate ? closed : undefined;
  return {...coverDate(3), firstDate, lastDate, initialDate, ...(isPay && date_warranty && {inputProp: readOnly})};
}
