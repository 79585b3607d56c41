import type {PaymentDetail, PaymentRecord, SentChoices} from '@/core/records/payment';
import {begunJob} from '@/core/session/begunJob';
import {isOtherPlan} from '../askPlan';
import {paidState} from './loadPayment';

/** What is chosen, under the names by which the server keeps it. */
const choices = [
  'chanel_main',
  'chanel',
  'type_pay',
  'condition_install',
  'show_ems_type',
  'show_discount_ins',
  'coupon_addon',
  'code_show',
  'product_addon',
] as const satisfies readonly (keyof SentChoices)[];

/** Keeps what was chosen for a payment until it is saved, for who leaves the screen before. */
export function keepChoices(values: PaymentRecord, body: SentChoices) {
  const {quo_num, company, plan, amount_inc_prb, date_warranty, select_coupon, select_product} = values;
  begunJob(quo_num).forms.payment = {
    plan: {company, plan, amount_inc_prb},
    chosen: {
      ...Object.fromEntries(choices.filter((key) => body[key] !== undefined).map((key) => [key, body[key]])),
      // A day that can't be had any more was none.
      ...(date_warranty && {date_warranty}),
      condition_map: {label: select_coupon},
      proc_name: select_product,
    },
  };
}

export const forgetChoices = (quo_num: string) => {
  delete begunJob(quo_num).forms.payment;
};

/** What the server holds of a payment, with what was chosen since, unless that was for another plan. */
export function withChoices(detail: PaymentDetail, quo_num: string, flow?: string): PaymentDetail {
  const begun = begunJob(quo_num).forms.payment;
  const counts = begun && !paidState(detail, flow) && !isOtherPlan(begun.plan, detail);
  return counts ? {...detail, ...begun.chosen} : detail;
}
