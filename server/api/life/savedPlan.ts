/*
 * Turns a requested life plan into job fields and writes them to a new or an existing job. The
 * premiums are converted to numbers first, because the totals, the plan and the job fields are all
 * derived from them. A new job goes through `saveQuotation`, while an existing one is updated in
 * place and then passed to `choosePlan`.
 */
import type {LifeCover, SaveLifePlanRequest} from '@/core/records/life';
import {Refusal} from '../../http/refusal';
import type {SignedCall} from '../../http/routes';
import {lifeInsurers, logo} from '../../seed/insurers';
import {choosePlan, type Job, type Plan} from '../../world/job';
import {perPeriod} from '../../world/lifePremium';
import {amountOf, sum} from '../../world/money';
import {saveQuotation} from '../system/savedQuotation';

/**
 * Saves a life insurance plan as a new job, or in the existing job whose number is in the request. Throws if the
 * existing job has already been paid or submitted.
 */
export function createOrUpdateLifeJob(call: SignedCall<SaveLifePlanRequest>, type_status: string) {
  const {body, world, user} = call;
  const {main, additional, quo_num} = body;
  const {name_package = ''} = main;
  const pay_period = body.pay_period ?? 'รายปี';
  const company = body.company ?? main.company ?? lifeInsurers[0].name;
  // The company follows the spread, so riders take the plan's company even if they name another.
  const withPremium = (cover: SaveLifePlanRequest['main']): LifeCover => ({
    ...cover,
    premium: amountOf(cover.premium),
    company,
    logo_path: logo(company),
  });
  const covers = [main, ...additional].map(withPremium);
  const total_premium = sum(covers, 'premium');
  // A missing or zero amount is computed from the yearly total: premiums of 12000 and 3000 give
  // 15000, which `perPeriod` converts for the chosen period.
  const total_premium_per_period = amountOf(body.total_premium_per_period) || perPeriod(total_premium, pay_period);
  const plan: Plan = {
    p_name: name_package,
    company,
    company_url: logo(company),
    assured_insurance_capital1: amountOf(main.sum_insured),
    amount_inc: total_premium_per_period,
    amount_prb: 0,
    deductible: 0,
  };
  const planFields: Partial<Job> = {
    main: covers[0],
    additional: covers.slice(1),
    total_premium,
    total_premium_per_period,
    pay_period,
    name_package,
    cusnop: name_package,
    type_status,
    prb: 'no',
    firstname: body.name,
    name: [body.name, body.lastname].filter(Boolean).join(' '),
  };
  // A number without a job is one that was printed but not yet saved, so the job is created under
  // it.
  const isSaved = quo_num && world.jobs.some((job) => job.quo_num === quo_num);
  if (!isSaved)
    return saveQuotation(call, 'LIFE', [plan], {...planFields, ...(quo_num && {quo_num}), status: 'wait-info'});

  const job = world.jobOf(quo_num, user);
  // Checked before the assignment below, so a refused job keeps its old plan.
  if (job.submitted || job.status === 'tran-succ') throw new Refusal('ใบเสนอราคานี้ชำระเงินแล้ว');
  // `planFields` comes after `body`, so the converted covers and totals replace the raw ones.
  Object.assign(job, body, planFields, {plans: [plan]});
  choosePlan(job, plan, user);
  return {quo_num};
}
