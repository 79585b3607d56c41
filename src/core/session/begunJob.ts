import {action, observable, reaction} from 'mobx';
import {newSending, type Sending} from '@/core/net/sendOnce';
import type {MoneyValue, SelfPayMethod} from '@/core/records/payment';
import type {ValueMap} from '@/core/types/form';
import {sessionStore} from './sessionStore';

/** What a user has done of a job that isn't handed in yet. */
export interface BegunJob {
  /** What they changed in the forms that they left, by step or name. */
  forms: Record<number | string, ValueMap | undefined>;
  /** How ending its payment has gone so far. Of cards and slips nothing is kept. */
  payment: Sending & {
    /** How much the customer was asked for last, by the way on which they can pay it. */
    asked: Partial<Record<SelfPayMethod, MoneyValue>>;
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
export const unsentAnswers = new WeakSet<ValueMap>();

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
export function getBegunJob(quo_num: string): BegunJob {
  const isKept = sessionStore.cuscode !== null && quo_num !== '';
  const begun = (isKept && jobs.get(quo_num)) || {
    forms: {},
    payment: {...newSending(), asked: {}},
    submission: {...newSending(), luckyPoint: false},
    instalments: {},
  };
  if (isKept) jobs.set(quo_num, begun);
  return begun;
}

/** How many instalments of a contract were recorded from here. With another one, what was loaded before no longer holds. */
export const countRecordedInstalments = (quo_num: string) =>
  Object.values(getBegunJob(quo_num).instalments).filter((sending) => sending?.isSent || sending?.isOnServer).length;

/** What was typed for a quotation goes on under the number of the one that corrects it, as far as nothing stands there. */
export function copyBegunForms(from: string, to: string) {
  const target = getBegunJob(to);
  target.forms = {...getBegunJob(from).forms, ...target.forms};
}

/** How many jobs were handed in since the app started. */
export const submittedCount = observable.box(0);

/** A job is handed in, and what was typed for it no longer needed. The forms that are still open end with it. */
export const markJobSubmitted = action((quo_num: string) => {
  getBegunJob(quo_num).forms = {};
  submittedCount.set(submittedCount.get() + 1);
});

/** Whether a job still needs these forms: it isn't handed in, and its user hasn't signed out. */
export const isJobUnfinished = (forms: BegunJob['forms']) => [...jobs.values()].some((job) => job.forms === forms);

/**
 * Forgets what a user has typed, as they sign out. What was sent without an answer, and what customers were asked for, stays
 * until somebody else signs in.
 */
export function clearBegunForms() {
  for (const job of jobs.values()) job.forms = {};
}

/**
 * That a job was handed in isn't remembered once its user knows: the staff may set it back, and then it is handed in anew.
 */
export function forgetSubmission(quo_num: string) {
  const begun = getBegunJob(quo_num);
  begun.submission = {...newSending(), luckyPoint: false};
  // Nor does anybody wait for the customer's money any more.
  begun.payment.asked = {};
}

const openForms = new Set<() => void>();

/** Has an open form lay its answers in here when the app may end. Gives what takes that back. */
export function onAppMayEnd(storeAnswers: () => void) {
  openForms.add(storeAnswers);
  return () => void openForms.delete(storeAnswers);
}

/** All jobs that are begun, also in the forms that are open. */
export function collectBegunJobs() {
  for (const storeAnswers of openForms) storeAnswers();
  return [...jobs];
}

/** Takes up what a user had begun before the app was ended. They may still have to sign in. */
export function mergeBegunJobs(user: string, begun: readonly [string, BegunJob][]) {
  owner = user;
  for (const [quo_num, job] of begun) if (!jobs.has(quo_num)) jobs.set(quo_num, job);
}

/** Of these files those that no kept answer names. The name of their folder counts, too: a signature's is but a number. */
export function pickUnusedFiles(paths: readonly string[]) {
  const answers = JSON.stringify([...jobs.values()].map(({forms}) => forms));
  return paths.filter((path) => !answers.includes(path.split('/').slice(-2).join('/')));
}
