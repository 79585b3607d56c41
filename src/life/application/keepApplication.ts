import {isPaidStatus} from '@/core/lib/jobs/status';
import {hasStatus} from '@/core/lib/payment/hasStatus';
import {GET_DETAIL_PLAN_LIFE} from '@/core/net/endpoints';
import {begunJob, keepForms} from '@/core/session/begunJob';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';

export interface SavedPlan {
  quo_num: string;
  plan: OpenRecord;
  /** The plan for which its application was begun. */
  begunFor: OpenRecord;
}

/** The plans that were saved on the way on which the user is, the newest last. */
let saved: readonly SavedPlan[] = [];

/** Stands for the number of a plan that has none yet, where what was typed for it is kept. */
export const NEW_PLAN = 'new life plan';

/** A package is opened or a plan keyed in: it may be for another customer than the one before. */
export function beginPlan() {
  saved = [];
  begunJob(NEW_PLAN).forms = {};
}

const same = (one: OpenRecord, other: OpenRecord, ...facts: string[]) =>
  facts.every((fact) => one[fact] === other[fact]);
const hasNameOf = (one: OpenRecord, other: OpenRecord) => same(one, other, 'name') || same(one, other, 'lastname');
const isNamesake = (one: OpenRecord, other: OpenRecord) => same(one, other, 'name', 'lastname');
/** A keyed plan knows no birth date, only an age that was typed. */
const isBornAlike = (one: OpenRecord, other: OpenRecord) =>
  same(one, other, 'sex', 'age', 'birth_day', 'birth_month', 'birth_year');

/**
 * Whether a plan insures the same person with the same insurer as the one before: two of three facts are the same, and
 * the third one was corrected. One correction after the other may still make a son of his father, who share a phone number.
 * Who has neither name in common with the first is somebody else: agents may give their own number for each customer.
 */
function isSamePerson({plan, begunFor}: SavedPlan, next: OpenRecord) {
  const alike = [isNamesake(plan, next), same(plan, next, 'tel'), isBornAlike(plan, next)];
  const isKnown = isNamesake(begunFor, next) || isBornAlike(begunFor, next);
  return isKnown && hasNameOf(begunFor, next) && same(plan, next, 'company') && alike.filter(Boolean).length > 1;
}

/**
 * A corrected plan gets a quotation of its own. What was answered for the one before goes on there, unless the plan is
 * for somebody else by now. What the plan itself settles is no answer of the application.
 */
export function keepApplication(quo_num: string, plan: OpenRecord) {
  const before = saved.at(-1);
  const own = {quo_num, plan, begunFor: plan};
  saved = [...saved.filter((other) => other.quo_num !== quo_num), own];
  const isBegun = before && Object.keys(begunJob(before.quo_num).forms).length > 0;
  if (!isBegun || !isSamePerson(before, plan)) return;
  own.begunFor = before.begunFor;
  if (before.quo_num !== quo_num) keepForms(before.quo_num, quo_num);
}

/** Not when it was never saved, or was deleted since. */
const wasPaid = ({quo_num}: SavedPlan) => hasStatus(GET_DETAIL_PLAN_LIFE(quo_num), isPaidStatus);

/**
 * The plan that is to be saved, the one before or one that it had corrected, if the customer has paid it. Of another one
 * that is told once: the next plan is new.
 * @param own the number of the plan that is to be saved, where it has one
 */
export async function paidPlan(own?: string): Promise<ResponseEnvelope<SavedPlan | undefined>> {
  const isOwn = ({quo_num}: SavedPlan) => quo_num === own;
  const asked = saved;
  const answers = await Promise.all(asked.map(wasPaid));
  const paid = asked.filter((_, i) => answers[i]);
  const result = paid.find(isOwn) ?? paid.at(-1);
  if (result && !isOwn(result)) saved = saved.filter((plan) => isOwn(plan) || !asked.includes(plan));
  return {success: true, message: '', result};
}
