import {parseBaht} from '@/core/lib/payment/figures';
import {getTypePay} from '@/core/lib/payment/money';
import type {FormField, ValueMap} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import {form_payment_1} from '@/forms/payment/payment';
import type {PaymentRow} from '@/forms/payment/paymentRows';
import {
  cardFeeRow,
  cardRow,
  form_payment_2,
  form_payment_3,
  form_payment_4,
  form_payment_5,
} from '@/forms/payment/paymentRows';
import {getInstalmentOptions, isByCard} from './commission';

/** How a sale can be paid and delivered. The start of its cover changes no figure, so it can be left out. */
export function paymentFields(values: ValueMap): FormField[] {
  const [channel, pattern, delivery, cover] = copyForm(form_payment_1);
  return [
    channel,
    {...pattern, data: getInstalmentOptions(values) ?? pattern.data},
    delivery,
    {...cover, isRequire: false},
  ];
}

/** What the instalments take, or as many of them as the commission bears. */
function instalmentRow({type_pay, per_install, commissionDetail}: ValueMap): PaymentRow {
  const cost = per_install?.[type_pay] ?? type_pay;
  const percent = parseBaht(commissionDetail?.percent);
  const shown = commissionDetail && percent <= cost ? getTypePay(percent) : cost;
  return {ref: 'vat_installment', label: `หักค่าผ่อน  ${shown}% เหลือ`, format: 'money'};
}

/** The figures: the price, the commission, the net figures, and what is to be paid. */
export function commissionRows(values: ValueMap): (readonly PaymentRow[])[] {
  const [premium, compulsory, ...deductions] = form_payment_3;
  const earned = [premium, compulsory];
  if (getInstalmentOptions(values))
    earned.push(instalmentRow(values), ...(isByCard(values) ? [cardRow] : []), ...deductions);
  else earned.push(...deductions, ...(isByCard(values) ? [cardFeeRow] : []));
  return [form_payment_2, earned, form_payment_4, form_payment_5];
}

/**
 * What they show. As long as the server hasn't answered, nothing is known but the premium. Three of them have a row only
 * when there is something to tell.
 */
export const commissionFigures = ({commissionDetail, ...values}: ValueMap): ValueMap => ({
  com_cheer: 0,
  show_price_transfer: 0,
  show_price_customer: 0,
  ...(commissionDetail ? {...commissionDetail, ...values} : {amount_inc: values.amount_inc}),
});
