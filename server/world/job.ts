import {percentageOf} from '@/core/lib/payment/figures';
import {amountNonVat} from '@/core/lib/payment/money';
import type {PaymentDetail} from '@/core/records/payment';
import type {PolicyFacts} from '@/core/records/policy';
import type {SavedPlan} from '@/core/records/quotation';
import type {Account} from './account';
import {assignFields} from './assignFields';
import {fullPremiumFromOfficerPrice} from './fund';
import type {SaleRecord} from './jobRecord';
import {amountOf, baht, beforeTax} from './money';

type RequiredPlanKey =
  'p_name' | 'company' | 'company_url' | 'assured_insurance_capital1' | 'amount_inc' | 'amount_prb' | 'deductible';

/** One insurer's offer within a quotation. Plans from a price comparison have codes (`plan`, `coverage_id`). */
export type Plan = PolicyFacts &
  Required<Pick<SavedPlan, RequiredPlanKey>> &
  Pick<SavedPlan, 'tanachart_customize'> &
  Pick<SaleRecord, 'plan' | 'coverage_id' | 'com_sp'>;

/** A sale with the fields that the mock server always sets. */
type CompleteSale = SaleRecord &
  Required<Pick<PaymentDetail, 'quo_num' | 'flow' | 'type_status' | 'status' | 'tel'>> &
  Required<Pick<PolicyFacts, 'datestart'>>;

/**
 * A sale, from the saved quotation to the issued policy. Some values are stored under several names, because the
 * endpoints use different ones.
 */
export interface Job extends CompleteSale {
  name: NonNullable<PaymentDetail['name']>;
  type_insure: NonNullable<PolicyFacts['type_insure']>;
  /** Code of the user to whom the job belongs. */
  cuscode: string;
  /** Whether the job has been submitted. Submitted jobs are in the tracking list, all others in the waiting list. */
  submitted: boolean;
  plans: Plan[];
  /** Stages that the job has reached since it was submitted. */
  timeline: {title: string; description: string}[];
}

const PERCENT_COMPULSORY = 12;
/**
 * Returns the commission rate of a line of business, in per cent. Instalments reduce the commission, so the low rate
 * for health insurance doesn't allow six instalments by card.
 */
export const percentOf = (flow?: string) => (flow === 'HEALTH' ? 7 : 18);

type Price = Pick<SaleRecord, 'amount_inc' | 'amount_prb' | 'prb'>;

/** Returns the premium, the price of compulsory cover (`amount_prb`) unless `prb` is "no", and the total. */
export function priceOf({amount_inc, amount_prb, prb}: Price) {
  const price = {amount_inc: amountOf(amount_inc), priceprb: prb === 'no' ? 0 : amountOf(amount_prb)};
  return {...price, total: baht(price.amount_inc + price.priceprb)};
}

/** Calculates the price of a job before discounts, and the seller's commission before deductions. */
export function listPriceAndGrossCommission(
  job: Price & Partial<Pick<Job, 'flow' | 'total_premium' | 'com_sp'>>,
  {profile}: Account,
) {
  const {amount_inc, priceprb, total} = priceOf(job);
  // The commission is based on the premium before taxes, which for accident insurance only include stamp duty. For life
  // insurance, it is based on the yearly premium (`total_premium`), even if the customer pays several times a year.
  const amount = job.flow === 'PA' ? amountOf(amountNonVat(amount_inc)) : beforeTax(job.total_premium ?? amount_inc);
  const prb_before_vat = beforeTax(priceprb);
  // Calculates a commission for members, too. The app deducts it from their price, except for life insurance.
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
    com_insurance: earns ? percentageOf(amount, percent) : 0,
    com_prb: earns ? percentageOf(prb_before_vat, PERCENT_COMPULSORY) : 0,
    com_plus_new: 0,
    rank_type,
  } satisfies Partial<Job>;
}

/** Copies the chosen plan of a quotation to the job. */
export function choosePlan(job: Job, plan: Plan, account: Account) {
  const {tanachart_customize, ...chosen} = plan;
  Object.assign(job, chosen, {tanachart_customize: Number(tanachart_customize ? 1 : 0)});
  if (job.is_government_officer) job.amount_inc = fullPremiumFromOfficerPrice(plan.amount_inc);
  assignFields(job, listPriceAndGrossCommission(job, account));
}
