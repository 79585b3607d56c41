import {isPaidStatus} from '@/core/lib/jobs/status';
import {hasSaleStatus} from '@/core/lib/payment/hasSaleStatus';
import {GET_DETAIL_PLAN_LIFE} from '@/core/net/endpoints';
import {copyMissingBegunForms, getOrCreateBegunJob} from '@/core/session/begunJob';
import type {ResponseEnvelope} from '@/core/types/records';

/** The data of a plan that shows whether a later plan is for the same person, with the same insurer. */
type PlanIdentity = Partial<
  Record<'company' | 'name' | 'lastname' | 'tel' | 'sex' | 'age' | 'birth_day' | 'birth_month' | 'birth_year', string>
>;

export interface SavedPlan {
  quo_num: string;
  plan: PlanIdentity;
  /** The plan for which the application was started, without later corrections. */
  originalPlan: PlanIdentity;
}

/** The plans that were quoted or saved in the current user flow, newest last. */
let savedPlans: readonly SavedPlan[] = [];

/** The key for a member's answers until the plan has a quotation number. */
export const NEW_PLAN_KEY = 'new life plan';

/**
 * Clears `savedPlans`, and the answers about a plan without a quotation number. Call this when the user opens a life
 * package or the screen for entering a plan manually, as the next plan may be for another customer.
 */
export function resetSavedPlans() {
  savedPlans = [];
  getOrCreateBegunJob(NEW_PLAN_KEY).forms = {};
}

const areEqual = (one: PlanIdentity, other: PlanIdentity, ...keys: (keyof PlanIdentity)[]) =>
  keys.every((key) => one[key] === other[key]);
const sharesFirstOrLastName = (one: PlanIdentity, other: PlanIdentity) =>
  areEqual(one, other, 'name') || areEqual(one, other, 'lastname');
const hasSameName = (one: PlanIdentity, other: PlanIdentity) => areEqual(one, other, 'name', 'lastname');
/** Also compares the age, as a manually entered plan has no birth date. */
const hasSameBirthData = (one: PlanIdentity, other: PlanIdentity) =>
  areEqual(one, other, 'sex', 'age', 'birth_day', 'birth_month', 'birth_year');

/**
 * Whether `next` is for the same person as the previous plan, with the same insurer. The full name, the phone number or
 * the birth data may differ, as the user may have corrected one of them.
 *
 * `next` must also resemble `originalPlan`, as several corrections in a row could otherwise lead to another person.
 * This comparison ignores the phone number, as agents may enter their own for every customer.
 */
function isSamePerson({plan, originalPlan}: SavedPlan, next: PlanIdentity) {
  const matches = [hasSameName(plan, next), areEqual(plan, next, 'tel'), hasSameBirthData(plan, next)].filter(Boolean);
  const resemblesOriginal =
    sharesFirstOrLastName(originalPlan, next) &&
    (hasSameName(originalPlan, next) || hasSameBirthData(originalPlan, next));
  return areEqual(plan, next, 'company') && resemblesOriginal && matches.length >= 2;
}

const isBegun = ({quo_num}: SavedPlan) => Object.keys(getOrCreateBegunJob(quo_num).forms).length > 0;

/**
 * Records a plan that was quoted or saved. If it corrects the previous plan, the answers in the application form are
 * copied to the new quotation number.
 */
export function recordSavedPlan(quo_num: string, plan: PlanIdentity) {
  const previous = savedPlans.at(-1);
  const corrected = previous && isBegun(previous) && isSamePerson(previous, plan) ? previous : undefined;
  const others = savedPlans.filter((other) => other.quo_num !== quo_num);
  savedPlans = [...others, {quo_num, plan, originalPlan: corrected?.originalPlan ?? plan}];
  if (corrected && corrected.quo_num !== quo_num) copyMissingBegunForms(corrected.quo_num, quo_num);
}

/** Whether the customer has paid for a plan. Resolves to `false` if the plan was never saved or has been deleted. */
const wasPaid = ({quo_num}: SavedPlan) => hasSaleStatus(GET_DETAIL_PLAN_LIFE(quo_num), isPaidStatus);

/**
 * Resolves to a plan of this user flow that the customer has already paid for, if any. Prefers the plan that is about
 * to be saved. An earlier plan is returned only once: after the user has been told about it, the new plan can be saved.
 * @param currentNumber the quotation number of the plan that is about to be saved, if it has one
 */
export async function fetchPaidPlan(currentNumber?: string): Promise<ResponseEnvelope<SavedPlan | undefined>> {
  const isCurrent = ({quo_num}: SavedPlan) => quo_num === currentNumber;
  const checkedPlans = savedPlans;
  const arePaid = await Promise.all(checkedPlans.map(wasPaid));
  const paid = checkedPlans.filter((_, i) => arePaid[i]);
  const result = paid.find(isCurrent) ?? paid.at(-1);
  if (result && !isCurrent(result))
    savedPlans = savedPlans.filter((plan) => isCurrent(plan) || !checkedPlans.includes(plan));
  return {success: true, message: '', result};
}
