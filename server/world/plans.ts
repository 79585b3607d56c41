import type {MoneyValue} from '@/core/records/payment';
import type {MotorPlan, PlanPackage} from '@/core/records/plan';
import type {Covers} from '@/core/records/policy';
import type {QuotationRequest} from '@/core/records/quotation';
import {logo} from '../seed/insurers';
import type {Plan} from './job';
import {amountOf} from './money';
import {termsOf} from './motorPrices';

/** Converts a plan's covers to the format of a policy, which lists driver and passengers separately. */
export const soldCovers = (plan: Covers) => ({
  respon1: plan.protect1,
  respon2: plan.protect2,
  respon3: plan.protect3,
  respon4: plan.protect4,
  respon5: plan.protect4,
  respon6: plan.protect5,
  respon7: plan.protect6,
});

/** A plan from a price comparison. Its premium is a string if the plan comes from a request. */
interface ComparedPlan {
  company_name: string;
  data: Omit<MotorPlan['data'], 'amount_inc'> & {amount_inc: MoneyValue};
}

/** Converts a plan from a price comparison to the format in which a quotation stores it. */
export const toPlan = ({data, company_name}: ComparedPlan): Plan => ({
  p_name: String(data.no),
  company: company_name,
  company_url: logo(company_name),
  assured_insurance_capital1: amountOf(data.assured_insurance_capital1),
  // Deducts the discount that depends on the driver.
  amount_inc: amountOf(data.amount_inc) - amountOf(data.discount_customize),
  amount_prb: amountOf(data.amount_prb),
  deductible: amountOf(data.deduct),
  coverage_id: data.coverage_id,
  tanachart_customize: amountOf(data.discount_customize) ? 1 : 0,
  com_sp: amountOf(data.com_sp),
  ...soldCovers(data),
});

/** Creates a plan with compulsory motor cover only. */
export const compulsoryPlan = (company: string, amount_prb?: MoneyValue): Plan => ({
  p_name: 'พรบ',
  company,
  company_url: logo(company),
  assured_insurance_capital1: 0,
  amount_inc: 0,
  amount_prb: amountOf(amount_prb),
  deductible: 0,
});

/** Creates the plan of a quotation that is entered manually, or made from a price check or a renewal offer. */
export const keyedPlan = (
  {company = '', ...offer}: Pick<QuotationRequest, keyof Covers | 'company' | 'amount_inc'>,
  amount_prb?: MoneyValue,
): Plan => ({
  p_name: 'คีย์มือ',
  company,
  company_url: logo(company),
  assured_insurance_capital1: amountOf(offer.assured_insurance_capital1 ?? offer.tunprakun),
  amount_inc: amountOf(offer.amount_inc),
  amount_prb: amountOf(amount_prb),
  deductible: amountOf(offer.deductible),
});

/** Returns the details of a plan from the list `chosen`, or an empty object if the plan isn't listed. */
const detailsOf = ([no, company_name]: readonly string[], chosen: readonly PlanPackage[]): Partial<PlanPackage> =>
  chosen.find((each) => String(each.no) === no && each.company_name === company_name) ?? {};

/** Creates a plan from the comma-separated string in a request and the plan's details in the list `chosen`. */
export function planOfText(text: string, chosen: readonly PlanPackage[], amount_prb: number): Plan {
  const parts = text.split(',');
  const [no, company_name, assured_insurance_capital1, premium, , coverage_id] = parts;
  const details = detailsOf(parts, chosen);
  // Prefers `details.amount_inc`, as `premium` includes what the pension fund pays for government officers.
  const amount_inc = details.amount_inc ?? premium;
  return toPlan({
    company_name,
    data: {...termsOf(company_name), ...details, no, assured_insurance_capital1, amount_inc, coverage_id, amount_prb},
  });
}
