import {sessionStore} from '@/core/session/sessionStore';
import type {ValueMap} from '@/core/types/form';

/** The form that was left last. There are ID numbers in it, so it stays in memory and with the user who typed them. */
let left: {quo_num: string; token: string | null; changed: ValueMap} | undefined;

/** Remembers what was changed in the form of a job, for a user who comes back to it from the payment. */
export function leaveAnswers(quo_num: string, start: ValueMap, answers: ValueMap) {
  const changed = Object.entries(answers).filter(([key, answer]) => answer !== start[key]);
  left = {quo_num, token: sessionStore.returnToken, changed: Object.fromEntries(changed)};
}

export const answersLeft = (quo_num: string): ValueMap =>
  left?.quo_num === quo_num && left.token === sessionStore.returnToken ? left.changed : {};
