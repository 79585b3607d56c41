import {parseBaht} from '@/core/lib/payment/figures';
import {getTypePay} from '@/core/lib/payment/money';
import type {CommissionDetail} from '@/core/records/payment';
import type {FormField, ValueMap} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import {form_payment_1} from '@/forms/payment/payment';
import type {PaymentRow} from '@/forms/payment/paymentRows';
import {
  afterCardCostRow,
  cardFeeRow,
  form_payment_2,
  form_payment_3,
  form_payment_4,
  form_payment_5,
} from '@/forms/payment/paymentRows';
import {type CalComAnswers, getInstalmentOptions, isByCard} from './commission';

/** The values that decide which rows the commission has. */
interface ShownDeductions extends Partial<Pick<CalComAnswers, 'chanel_main' | 'type_pay' | 'per_install'>> {
  commissionDetail?: Pick<CommissionDetail, 'percent'>;
}

/**
 * Returns the fields for the payment, the delivery and the start of the cover. The start date is optional, as it
 * doesn't affect the amounts.
 */
export function paymentFields(values: CalComAnswers): FormField[] {
  const [channel, pattern, delivery, cover] = copyForm(form_payment_1);
  return [
    channel,
    {...pattern, data: getInstalmentOptions(values) ?? pattern.data},
    delivery,
    {...cover, isRequire: false},
  ];
}

/**
 * Returns the row for the commission that remains after the deduction for instalments. The label shows a lower
 * percentage if the commission doesn't cover the deduction.
 */
function afterInstalmentCostRow({type_pay = 0, per_install, commissionDetail}: ShownDeductions): PaymentRow {
  const cost = per_install?.[type_pay] ?? type_pay;
  const percent = parseBaht(commissionDetail?.percent);
  const shownCost = commissionDetail && percent <= cost ? getTypePay(percent) : cost;
  return {ref: 'vat_installment', label: `หักค่าผ่อน  ${shownCost}% เหลือ`, format: 'money'};
}

/** Returns the rows of the commission calculator in groups: price, commission, net amounts, and the amount to pay. */
export function commissionRows(values: ShownDeductions): (readonly PaymentRow[])[] {
  const [premium, compulsory, ...deductions] = form_payment_3;
  const earned = [premium, compulsory];
  if (getInstalmentOptions(values))
    earned.push(afterInstalmentCostRow(values), ...(isByCard(values) ? [afterCardCostRow] : []), ...deductions);
  else earned.push(...deductions, ...(isByCard(values) ? [cardFeeRow] : []));
  return [form_payment_2, earned, form_payment_4, form_payment_5];
}

/**
 * Returns the amounts for `commissionRows`. Until the server has responded, only the premium has an amount. The zeros
 * hide rows that would otherwise show "-".
 */
export const commissionFigures = ({commissionDetail, ...values}: CalComAnswers): ValueMap => ({
  com_cheer: 0,
  show_price_transfer: 0,
  show_price_customer: 0,
  ...(commissionDetail ? {...commissionDetail, ...values} : {amount_inc: values.amount_inc}),
});
