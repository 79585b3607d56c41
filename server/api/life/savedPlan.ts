import type {OpenRecord} from '@/core/types/records';
import type {SignedCall} from '../../http/routes';
import {lifeInsurers, logo} from '../../seed/insurers';
import {choosePlan} from '../../world/job';
import {amountOf} from '../../world/money';
import {saveQuotation} from '../system/savedQuotation';

/** Saves a life plan; the quotation may have been issued under a number before. */
export function savePlan(call: SignedCall, type_status: string) {
  const {body, world} = call;
  const {main = {}, additional = []} = body;
  const riders = (additional as OpenRecord[]).reduce((sum, {premium}) => sum + amountOf(premium), 0);
  const company = body.company ?? main.company ?? lifeInsurers[0].name;
  const plan = {
    p_name: main.name_package,
    company,
    company_url: logo(company),
    assured_insurance_capital1: amountOf(main.sum_insured),
    amount_inc: amountOf(body.total_premium_per_period) || amountOf(main.premium) + riders,
    amount_prb: 0,
    deductible: 0,
  };
  const own = {name_package: main.name_package, cusnop: main.name_package, type_status, prb: 'no', status: 'wait-info'};
  const known = world.jobs.find(({quo_num}) => quo_num === body.quo_num);
  if (known) {
    choosePlan(known, plan, call.user);
    return {quo_num: known.quo_num};
  }
  return saveQuotation(call, 'LIFE', [plan], {...own, ...(body.quo_num ? {quo_num: body.quo_num} : {})});
}
