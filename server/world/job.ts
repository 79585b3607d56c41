import {share} from '@/core/lib/payment/figures';
import {amountNonVat} from '@/core/lib/payment/money';
import type {OpenRecord} from '@/core/types/records';
import type {Account} from './account';
import {officerPremium} from './fund';
import type {SaleRecord} from './jobRecord';
import {amountOf, baht, beforeTax} from './money';

/** One insurer's offer within a quotation. */
export interface Plan extends OpenRecord {
  p_name: string;
  company: string;
  company_url: string;
  assured_insurance_capital1: number;
  amount_inc: number;
  amount_prb: number;
  deductible: number;
}

/**
 * A sale from the saved quotation to the issued policy. Most endpoints tell the whole record; it holds the
 * names under which any of them knows a value.
 */
export interface Job extends SaleRecord {
  quo_num: string;
  /** Whose job it is. */
  cuscode: string;
  flow: string;
  type_insure: string;
  type_status: string;
  status: string;
  /** Handed in; it then stands in the follow-up list and no longer in the waiting list. */
  submitted: boolean;
  datestart: string;
  name: string;
  tel: string;
  plans: Plan[];
  /** Steps reached after it was handed in. */
  timeline: {title: string; description: string}[];
}

const PERCENT_COMPULSORY = 12;
/** The commission on a line of insurance. That on health is little enough that not every instalment plan can be had. */
export const percentOf = (flow: string) => (flow === 'HEALTH' ? 7 : 18);

/** What the customer pays: the premium, that of the compulsory cover if it is bought, and both together. */
export function priceOf({amount_inc, amount_prb, prb}: OpenRecord) {
  const price = {amount_inc: amountOf(amount_inc), priceprb: prb === 'no' ? 0 : amountOf(amount_prb)};
  return {...price, total: baht(price.amount_inc + price.priceprb)};
}

/** What the seller earns on a job and what the customer pays. */
export function figures(job: OpenRecord, {profile}: Account) {
  const {amount_inc, priceprb, total} = priceOf(job);
  // Accident insurance bears the stamp duty alone. What is paid several times a year earns on the whole year's premium.
  const amount = job.flow === 'PA' ? amountOf(amountNonVat(amount_inc)) : beforeTax(job.total_premium ?? amount_inc);
  const prb_before_vat = beforeTax(priceprb);
  // A member buys through an agent, whose commission the app gives back as a discount.
  const rank_type = profile.type_agent === 'buy' ? '2' : profile.rank_type;
  const earns = rank_type !== '0';
  const percent = percentOf(job.flow) + amountOf(job.com_sp);
  return {
    amount_inc,
    amount,
    amount_before_vat: amount,
    priceprb,
    prb_before_vat,
    amount_inc_prb: total.toFixed(2),
    percent,
    percent_prb: PERCENT_COMPULSORY,
    com_insurance: earns ? share(amount, percent) : 0,
    com_prb: earns ? share(prb_before_vat, PERCENT_COMPULSORY) : 0,
    com_plus_new: 0,
    rank_type,
  };
}

/** Settles on one plan of a quotation. The others can still be chosen until it's paid. */
export function choosePlan(job: Job, plan: Plan, account: Account) {
  const {tanachart_customize, ...chosen} = plan;
  Object.assign(job, chosen, {tanachart_customize: Number(tanachart_customize ? 1 : 0)});
  if (job.is_government_officer) job.amount_inc = officerPremium(plan.amount_inc);
  Object.assign(job, figures(job, account));
}
