import {action, observable, reaction} from 'mobx';
import {newSending, type Sending} from '@/core/net/sendOnce';
import type {MoneyValue, SelfPayMethod} from '@/core/records/payment';
import type {ValueMap} from '@/core/types/form';
import {sessionStore} from './sessionStore';

/**
 * The data that a user has entered for a job, and what the server has received of it.
 *
 * Make new fields optional, as jobs that an earlier version of the app has stored on the device lack them. If
 * `restorePersistedJobs` fails to read a missing field, it discards all stored jobs.
 */
export interface BegunJob {
  /** The answers to restore in each form, keyed by the step of the job or by a name, such as "corrections". */
  forms: Record<number | string, ValueMap | undefined>;
  /** The state of the final request of the payment. */
  payment: Sending & {
    /** The amount that the customer was last asked to pay, by payment method. */
    asked: Partial<Record<SelfPayMethod, MoneyValue>>;
  };
  /** The state of submitting the job. */
  submission: Sending & {
    /** Whether the user has earned a play in the reward games with this job. */
    luckyPoint: boolean;
  };
  /** The state of recording the payment of each instalment, by instalment number. */
  instalments: Record<number, Sending | undefined>;
}

/**
 * The objects in `BegunJob.forms` with answers that haven't been sent to the server yet. Only includes forms that use
 * `useJobForm`. In browsers, `useJobForm` warns the user before such answers are lost with the page.
 */
export const unsentAnswers = new WeakSet<ValueMap>();

const jobs = new Map<string, BegunJob>();
let owner = sessionStore.cuscode;
reaction(
  () => sessionStore.cuscode,
  (user) => {
    // Clears the jobs when another user signs in, as they contain customers' ID card numbers. Keeps them while nobody
    // is signed in (`null`), as the same user may sign in again.
    if (user === null || user === owner) return;
    jobs.clear();
    owner = user;
  },
);

/**
 * Returns the job that the user has begun for a quotation, or an empty one. Doesn't store jobs without a quotation
 * number. Otherwise, the next customer's form could show the answers of the previous customer.
 */
export function getOrCreateBegunJob(quo_num: string): BegunJob {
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

/**
 * Returns how many instalments of a contract are recorded as paid, as far as this device knows. Screens reload the
 * contract when this number changes.
 */
export const countRecordedInstalments = (quo_num: string) =>
  Object.values(getOrCreateBegunJob(quo_num).instalments).filter((sending) => sending?.isSent || sending?.isOnServer)
    .length;

/**
 * Copies the form answers of a quotation to its corrected version, which has a new number. Forms that already have
 * answers in the corrected version stay as they are.
 */
export function copyMissingBegunForms(from: string, to: string) {
  const target = getOrCreateBegunJob(to);
  target.forms = {...getOrCreateBegunJob(from).forms, ...target.forms};
}

/** The number of job submissions since the app was started. */
export const submittedCount = observable.box(0);

/**
 * Clears the answers of a submitted job. Replaces the whole `forms` object, so that answers which an open form stores
 * later are discarded, too.
 */
export const clearSubmittedJobAnswers = action((quo_num: string) => {
  getOrCreateBegunJob(quo_num).forms = {};
  submittedCount.set(submittedCount.get() + 1);
});

/** Whether `forms` still belongs to a job. Submitting the job or signing out replaces its `forms` with a new object. */
export const isJobUnfinished = (forms: BegunJob['forms']) => [...jobs.values()].some((job) => job.forms === forms);

/**
 * Clears all form answers when the user signs out. The state of submissions and payments, and the amounts that
 * customers were asked to pay, stay in memory until another user signs in.
 */
export function clearBegunForms() {
  for (const job of jobs.values()) job.forms = {};
}

/** Forgets that a job was submitted, so that it can be submitted again if the staff return it. */
export function forgetSubmission(quo_num: string) {
  const begun = getOrCreateBegunJob(quo_num);
  begun.submission = {...newSending(), luckyPoint: false};
  // Also clears the amounts that the customer was asked to pay, as a submitted job no longer waits for a payment.
  begun.payment.asked = {};
}

const openForms = new Set<() => void>();

/**
 * Registers a function that stores the answers of an open form in its job. The function is called whenever the jobs are
 * persisted, so that they include the latest answers. Returns a function that unregisters it.
 */
export function onBeforePersistingJobs(storeAnswers: () => void) {
  openForms.add(storeAnswers);
  return () => void openForms.delete(storeAnswers);
}

/** Returns all begun jobs, including the latest answers of open forms. */
export function collectBegunJobs() {
  for (const storeAnswers of openForms) storeAnswers();
  return [...jobs];
}

/**
 * Adds the jobs that `user` had begun before the app was ended. Jobs that are already in memory aren't replaced. If
 * another user signs in later, all jobs are cleared.
 */
export function mergeBegunJobs(user: string, begun: readonly [string, BegunJob][]) {
  owner = user;
  for (const [quo_num, job] of begun) if (!jobs.has(quo_num)) jobs.set(quo_num, job);
}

/**
 * Returns the paths of the files that no begun job uses. Searches the answers for the last two parts of each path, such
 * as `png/1767225600000` for a signature, as the number alone could also be part of another answer.
 */
export function pickUnusedFiles(paths: readonly string[]) {
  const answers = JSON.stringify([...jobs.values()].map(({forms}) => forms));
  return paths.filter((path) => !answers.includes(path.split('/').slice(-2).join('/')));
}
