import {isHandedIn, PAID} from '@/core/lib/jobs/status';
import {GET_DETAIL_PLAN_LIFE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {begunJob, keepForms} from '@/core/session/begunJob';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';

interface SavedPlan {
  quo_num: string;
  plan: OpenRecord;
}

/** The plan that was saved last on the way on which the user is. */
let last: SavedPlan | undefined;

/** Stands for the number of a plan that has none yet, where what was typed for it is kept. */
export const NEW_PLAN = 'new life plan';

/** A package is opened or a plan keyed in: it may be for another customer than the one before. */
export function beginPlan() {
  last = undefined;
  begunJob(NEW_PLAN).forms = {};
}

/**
 * Whether two plans insure one person with one insurer: two of three facts are the same, and the third one was corrected.
 * A keyed plan knows no birth date, only an age that was typed.
 */
function isSamePerson(one: OpenRecord, other: OpenRecord) {
  const same = (...facts: string[]) => facts.every((fact) => one[fact] === other[fact]);
  const alike = [same('name', 'lastname'), same('tel'), same('sex', 'age', 'birth_day', 'birth_month', 'birth_year')];
  return same('company') && alike.filter(Boolean).length > 1;
}

/**
 * A corrected plan gets a quotation of its own. What was answered for the one before goes on there, unless the plan is
 * for somebody else by now. What the plan itself settles is no answer of the application.
 */
export function keepApplication(quo_num: string, plan: OpenRecord) {
  if (last && last.quo_num !== quo_num && isSamePerson(last.plan, plan)) keepForms(last.quo_num, quo_num);
  last = {quo_num, plan};
}

/** The plan that was saved last, if the customer has paid it. That is told once: from then on the next one is new. */
export async function paidPlan(): Promise<ResponseEnvelope<SavedPlan | undefined>> {
  const before = last;
  const held = before && (await GET(GET_DETAIL_PLAN_LIFE(before.quo_num)));
  const {status} = (held?.success && held.result) || {};
  const isPaid = status === PAID || isHandedIn(status);
  if (isPaid) last = undefined;
  return {success: true, message: '', result: isPaid ? before : undefined};
}
