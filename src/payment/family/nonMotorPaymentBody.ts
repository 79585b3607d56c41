import {parseBaht} from '@/core/lib/payment/figures';
import type {PaymentRecord, SentChoices} from '@/core/records/payment';
import type {QuotedFigures} from '../amounts/calPayment';
import {agentPaymentBody} from './agentPaymentBody';

/** Keys of a non-motor payment, in the order in which they are sent. */
const keys = [
  'flow',
  'quo_num',
  'show_discount_ins',
  'show_price_ins',
  'cal_com_ins',
  'show_com_ins',
  'distax',
  'show_ems_type',
  'show_ems_price',
  'chanel_main',
  'chanel',
  'comcheck',
  'type_pay',
  'percent',
  'com_final',
  'coupon_addon',
  'code_show',
  'com_plus_new',
  'date_warranty',
  'type_insure',
  'discom',
] as const satisfies readonly (keyof SentChoices)[];

/** Returns the choices and amounts to save on the server for a non-motor payment. */
export function nonMotorPaymentBody(values: PaymentRecord, quotedFigures: QuotedFigures): SentChoices {
  const {flow, type_insure} = values;
  const body: SentChoices = {...agentPaymentBody(values, quotedFigures), flow, type_insure};
  return Object.fromEntries(keys.map((key) => [key, body[key]]));
}

/**
 * Like `nonMotorPaymentBody`, for members. The status of the commission (`comcheck`) is always "success", as members
 * get the commission as a discount.
 */
export const nonMotorMemberPaymentBody = (values: PaymentRecord, quotedFigures: QuotedFigures): SentChoices => ({
  ...nonMotorPaymentBody(values, quotedFigures),
  comcheck: 'success',
});

/** Like `nonMotorPaymentBody`, for life insurance. Leaves out `type_insure`, and sends missing amounts as 0. */
export function lifePaymentBody(values: PaymentRecord, quotedFigures: QuotedFigures): SentChoices {
  const {type_insure: _, ...body} = nonMotorPaymentBody(values, quotedFigures);
  const discount = parseBaht(values.discount);
  return {
    ...body,
    show_discount_ins: discount && String(discount),
    distax: parseBaht(values.discount_com).toFixed(2),
    com_final: parseBaht(values.com_final),
  };
}
