/*
 * Takes a quotation from saving to the choice of a plan, and lists or deletes jobs that aren't
 * submitted yet. The saving routes hand the request to the functions of `savedQuotation`, which
 * put a new job into `world.jobs`. If that job has several plans, `selectPlan` must follow to
 * choose one. Payment ends both choosing and deleting, but a paid job stays in the list until it
 * is submitted.
 */
import {
  DELETE_WAIT,
  GET_4_PLANAUTO,
  GET_4_PLANPRB,
  GET_NON_PLANAUTO,
  GET_WAIT_ALL,
  SAVE_PLAN_AUTO,
  SAVE_PLAN_HEALTH,
  SAVE_PLAN_HOME,
  SAVE_PLAN_KEY,
  SAVE_PLAN_KEY_NON,
  SAVE_PLAN_MISCELL,
  SAVE_PLAN_PA,
  SAVE_PLAN_TRANS,
  SAVE_PLAN_TRAVEL,
  SELECT_PLAN,
  SELECT_PLAN_NON,
  UPDATE_CUSTOMER_LOGS,
} from '@/core/net/endpoints';
import type {ComparedFlow} from '@/core/records/nonMotor';
import type {PlanChoice} from '@/core/records/quotation';
import {notFound, Refusal} from '../../http/refusal';
import {get, post, type Route, type SignedCall} from '../../http/routes';
import {choosePlan} from '../../world/job';
import {view} from '../../world/jobView';
import {QUOTATION, requestedJob} from '../requestedJob';
import {saveComparedMotor, saveEnteredMotor, saveNonMotor} from './savedQuotation';

const plansOf = (call: SignedCall) => view(requestedJob(call));

function selectPlan({body, world, user}: SignedCall<PlanChoice>) {
  const job = world.saleOf(body.quo_num, user);
  if (job.status === 'tran-succ') throw new Refusal('ใบเสนอราคานี้ชำระเงินแล้ว');
  // The insurer must match, and `cusnop` narrows the search to one plan if it is sent. Both
  // numbers are compared as text, so 2 finds a plan whose `p_name` is "2". Without `cusnop`, the
  // insurer's first plan is chosen.
  const plan = job.plans.find(
    ({p_name, company}) =>
      company === body.company && (body.cusnop === undefined || String(p_name) === String(body.cusnop)),
  );
  if (!plan) throw notFound('แผนประกันที่เลือก');
  choosePlan(job, plan, user);
  return {quo_num: job.quo_num};
}

/**
 * The keys are also the lines of business that are passed to `saveNonMotor` when the routes are
 * built below. `satisfies` makes the compiler reject the table if a `ComparedFlow` has no path.
 */
const comparedPaths = {
  HOME: SAVE_PLAN_HOME,
  PA: SAVE_PLAN_PA,
  HEALTH: SAVE_PLAN_HEALTH,
  TRANS: SAVE_PLAN_TRANS,
  TRAVEL: SAVE_PLAN_TRAVEL,
  MISCELL: SAVE_PLAN_MISCELL,
} satisfies Record<ComparedFlow, string>;

/** Endpoints for saving quotations, for choosing one of their plans, and for the waiting list. */
export const waiting: Route[] = [
  get(GET_WAIT_ALL, ({world, user}) =>
    world
      .jobsOf(user)
      .filter(({submitted}) => !submitted)
      .map(view),
  ),
  get(
    DELETE_WAIT,
    ({query, world, user}) => {
      const job = world.jobOf(query.quo_num, user);
      if (job.submitted || job.status === 'tran-succ') throw new Refusal('รายการนี้ชำระเงินแล้ว ไม่สามารถลบได้');
      // Finds the job by identity, so `jobOf` has to return the very object in `world.jobs`. For a
      // copy, `indexOf` would give -1, and `splice` would remove the last job instead.
      world.jobs.splice(world.jobs.indexOf(job), 1);
      return {};
    },
    QUOTATION,
  ),
  get(GET_4_PLANAUTO, plansOf, QUOTATION),
  get(GET_4_PLANPRB, plansOf, QUOTATION),
  post(GET_NON_PLANAUTO, plansOf, QUOTATION),
  post(SELECT_PLAN, selectPlan, {...QUOTATION, company: 'บริษัทประกัน'}),
  post(SELECT_PLAN_NON, selectPlan, {...QUOTATION, company: 'บริษัทประกัน'}),
  post(SAVE_PLAN_AUTO, saveComparedMotor, {plans: 'แผนประกัน'}),
  post(SAVE_PLAN_KEY, saveEnteredMotor, {company: 'บริษัทประกัน'}),
  ...Object.entries(comparedPaths).map(([flow, path]) =>
    post(path, (call) => saveNonMotor(call, flow), {plans: 'แผนประกัน'}),
  ),
  post(SAVE_PLAN_KEY_NON, (call) => saveNonMotor(call, call.body.flow), {company: 'บริษัทประกัน', flow: 'ประเภทประกัน'}),
  post(UPDATE_CUSTOMER_LOGS, () => ({}), {selected: 'แผนที่เลือก'}),
];
