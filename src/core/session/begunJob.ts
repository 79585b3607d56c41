import {action, observable, reaction} from 'mobx';
import {notSent, type Sending} from '@/core/net/sendOnce';
import type {MoneyValue, OwnWay} from '@/core/records/payment';
import type {ValueMap} from '@/core/types/form';
import {sessionStore} from './sessionStore';

/** What a user has done of a job that isn't handed in yet. */
export interface BegunJob {
  /** What they changed in the forms that they left, by step or name. */
  forms: Record<number | string, ValueMap | undefined>;
  /** How ending its payment has gone so far. Of cards and slips nothing is kept. */
  payment: Sending & {
    /** How much the customer was asked for last, by the way on which they can pay it. */
    asked: Partial<Record<OwnWay, MoneyValue>>;
  };
  /** How handing it in has gone so far. */
  submission: Sending & {
    /** The seller has earned a play for it. */
    luckyPoint: boolean;
  };
  /** How recording each instalment that was paid has gone so far, by its number. */
  instalments: Record<number, Sending | undefined>;
}

/** Of the answers that are kept, those with something that was typed and the server doesn't have. */
export const unsent = new WeakSet<ValueMap>();

const jobs = new Map<string, BegunJob>();
let owner = sessionStore.cuscode;
reaction(
  () => sessionStore.cuscode,
  (user) => {
    // Between signing out and in there is nobody for a moment.
    if (user === null || user === owner) return;
    jobs.clear();
    owner = user;
  },
);

/**
 * A job as its user left it. There are ID numbers in it, so it is there only until another user signs in: who has to sign
 * in again finds it. Of a sale without a quotation nothing is kept: the next one may be another customer's.
 */
export function begunJob(quo_num: string): BegunJob {
  const isKept = sessionStore.cuscode !== null && quo_num !== '';
  const begun = (isKept && jobs.get(quo_num)) || {
    forms: {},
    payment: {...notSent(), asked: {}},
    submission: {...notSent(), luckyPoint: false},
    instalments: {},
  };
  if (isKept) jobs.set(quo_num, begun);
  return begun;
}

/** How many instalments of a contract were recorded from here. With another one, what was loaded before no longer holds. */
export const recordedFor = (quo_num: string) =>
  Object.values(begunJob(quo_num).instalments).filter((past) => past?.isSent || past?.isThere).length;

/** What was typed for a quotation goes on under the number of the one that corrects it, as far as nothing stands there. */
export function keepForms(from: string, to: string) {
  const corrected = begunJob(to);
  corrected.forms = {...begunJob(from).forms, ...corrected.forms};
}

/** How many jobs were handed in since the app started. */
export const handedIn = observable.box(0);

/** A job is handed in, and what was typed for it no longer needed. The forms that are still open end with it. */
export const endForms = action((quo_num: string) => {
  begunJob(quo_num).forms = {};
  handedIn.set(handedIn.get() + 1);
});

/** Whether a job still needs these forms: it isn't handed in, and its user hasn't signed out. */
export const isNeeded = (forms: BegunJob['forms']) => [...jobs.values()].some((job) => job.forms === forms);

/**
 * Forgets what a user has typed, as they sign out. What was sent without an answer, and what customers were asked for, stays
 * until somebody else signs in.
 */
export function dropForms() {
  for (const job of jobs.values()) job.forms = {};
}

/**
 * That a job was handed in isn't remembered once its user knows: the staff may set it back, and then it is handed in anew.
 */
export function forgetSubmission(quo_num: string) {
  const begun = begunJob(quo_num);
  begun.submission = {...notSent(), luckyPoint: false};
  // Nor does anybody wait for the customer's money any more.
  begun.payment.asked = {};
}

const openForms = new Set<() => void>();

/** Has an open form lay its answers in here when the app may end. Gives what takes that back. */
export function onEnding(lay: () => void) {
  openForms.add(lay);
  return () => void openForms.delete(lay);
}

/** All jobs that are begun, also in the forms that are open. */
export function begunJobs() {
  for (const lay of openForms) lay();
  return [...jobs];
}

/** Takes up what a user had begun before the app was ended. They may still have to sign in. */
export function takeUp(user: string, begun: readonly [string, BegunJob][]) {
  owner = user;
  for (const [quo_num, job] of begun) if (!jobs.has(quo_num)) jobs.set(quo_num, job);
}

/** Of these files those that no kept answer names. The name of their folder counts, too: a signature's is but a number. */
export function notKept(paths: readonly string[]) {
  const answers = JSON.stringify([...jobs.values()].map(({forms}) => forms));
  return paths.filter((path) => !answers.includes(path.split('/').slice(-2).join('/')));
}
