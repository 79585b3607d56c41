import {reaction} from 'mobx';
import {AppState, Platform} from 'react-native';
import {settings} from '@/core/config';
import {deserializeFromEngine, serializeForEngine} from '@/core/forms/handlers/serialization';
import type {PickedFile} from '@/core/types/files';
import type {ValueMap} from '@/core/types/form';
import {isRecord} from '@/core/types/records';
import {fileCopies} from '@/platform/fileCopies';
import {windowStore} from '@/platform/keyValueStore';
import {type BegunJob, collectBegunJobs, mergeBegunJobs, submittedCount, unsentAnswers} from './begunJob';
import {sessionStore} from './sessionStore';

/*
 * How long the app keeps begun jobs, i.e. the answers that a user has entered, and the state of submissions and
 * payments:
 * - When the user leaves a screen, or has to sign in again because the session has ended, everything stays in memory.
 * - When the user submits a job, its answers are cleared.
 * - When the user signs out, all answers are cleared, and the stored copy is removed. The state of submissions and
 *   payments stays in memory.
 * - When another user signs in, everything is cleared.
 * - When the app or the page ends, only the copy that was stored last remains (`persistJobsWhenAway`). Each job is
 *   restored from this copy for a day after its last change:
 *   - In the phone app, jobs are restored even if the user has to sign in again.
 *   - In browsers, jobs are only restored while the session lasts, and without picked files. Each tab has its own copy,
 *     which is deleted with the tab.
 *   - Browsers on phones also store a copy that all tabs share, as the OS may end the whole browser.
 * Jobs with an empty `quo_num` aren't stored at all (`getOrCreateBegunJob`).
 */

const KEY = `${settings.storageKey}_jobs`;
const DAY = 24 * 60 * 60 * 1000;

interface StoredJob {
  quo_num: string;
  /** The serialised `BegunJob`. */
  job: string;
  /** Timestamp of the last change to the job. */
  at: number;
}

/** The jobs as they were last stored or restored. */
let lastStored: readonly StoredJob[] = [];

/**
 * Returns the pass phrase for the stored jobs. In browsers, it contains the session token, so that nobody can read the
 * jobs after the session has ended, for example on a shared computer.
 */
const currentPassPhrase = () => settings.storagePassPhrase + (Platform.OS === 'web' ? sessionStore.returnToken : '');

/** Whether a job has to survive a restart: it has answers, or the outcome of an upload or payment is still unknown. */
const needsPersisting = ({forms, payment, submission, instalments}: BegunJob) =>
  Object.values(forms).some((answers) => Object.keys(answers ?? {}).length) ||
  Object.values(instalments).some((sending) => sending?.isUncertain) ||
  (!submission.isSent && (submission.isUncertain || payment.isUncertain || Object.keys(payment.asked).length));

/** Serialises a job. `unsent` lists the forms that are in `unsentAnswers`. */
const serializeJob = (begun: BegunJob) => {
  const isUnsent = (step: string) => unsentAnswers.has(begun.forms[step] ?? {});
  return serializeForEngine({...begun, unsent: Object.keys(begun.forms).filter(isUnsent)}, () => undefined);
};

/** Returns a job as it is stored. An unchanged job keeps the timestamp of its last change. */
function toStoredJob(quo_num: string, begun: BegunJob): StoredJob {
  const job = serializeJob(begun);
  const unchanged = lastStored.find((stored) => stored.quo_num === quo_num && stored.job === job);
  return unchanged ?? {quo_num, job, at: Date.now()};
}

/** Encrypts and stores the jobs that the signed-in user has begun. */
export async function persistBegunJobs() {
  const {cuscode, returnToken} = sessionStore;
  if (!cuscode || returnToken === null) return;
  const jobs = collectBegunJobs()
    .filter(([, job]) => needsPersisting(job))
    .map(([quo_num, job]) => toStoredJob(quo_num, job));
  if (!jobs.length && !lastStored.length) return;
  const key = currentPassPhrase();
  // Already loaded for the session record. A download would fail while the page is being closed.
  const {encryptRecord} = await import('./sessionRecord');
  try {
    // Also writes unchanged jobs. In phone browsers, all tabs share a copy, which another tab may have overwritten.
    await windowStore.write(KEY, encryptRecord({cuscode, jobs}, key));
    lastStored = jobs;
  } catch {
    // If the jobs can't be stored, for example for lack of space, the latest changes only stay in memory.
  }
}

/**
 * Stores the begun jobs when the user leaves the app, as phones may end it in the background, for example while the
 * camera or a banking app is open. Also stores them when the session ends, as the user may then leave the app to look
 * up their password.
 */
export function persistJobsWhenAway() {
  AppState.addEventListener('change', (state) => state !== 'active' && persistBegunJobs());
  reaction(
    () => sessionStore.ended,
    (ended) => ended && persistBegunJobs(),
  );
  // Also stores the jobs after each submission, as it may finish in the background, where the OS may end the app.
  reaction(() => submittedCount.get(), persistBegunJobs);
}

/** Removes the stored jobs, for example when the user signs out. */
export async function removePersistedJobs() {
  lastStored = [];
  await windowStore.remove(KEY);
}

/**
 * Restores the jobs that were begun before the app was ended, except those of another user and those that haven't
 * changed for a day.
 */
export async function restorePersistedJobs() {
  // Determined before anything is awaited, as the sign-in screen may open in the meantime and clear the token.
  const key = currentPassPhrase();
  try {
    const encrypted = await windowStore.read(KEY);
    if (!encrypted) return;
    const {decryptRecord} = await import('./sessionRecord');
    const {cuscode, jobs} = decryptRecord<{cuscode: string; jobs: StoredJob[]}>(encrypted, key);
    const isOwn = !sessionStore.cuscode || sessionStore.cuscode === cuscode;
    const recent = jobs.filter(({at}) => isOwn && Math.abs(Date.now() - at) < DAY);
    if (!recent.length) return await removePersistedJobs();
    mergeBegunJobs(cuscode, await Promise.all(recent.map(restoreJob)));
    lastStored = jobs;
  } catch {
    // Removes jobs that can't be read. In browsers, they may come from an earlier session.
    await removePersistedJobs().catch(() => {});
  }
}

/** Deserialises a stored job and updates its file paths. */
async function restoreJob({quo_num, job}: StoredJob): Promise<[string, BegunJob]> {
  const {unsent: steps = [], ...begun} = deserializeFromEngine(job) as BegunJob & {unsent?: string[]};
  for (const sending of [begun.payment, begun.submission, ...Object.values(begun.instalments)]) {
    // Starts the time limit for an upload that was pending when the app was ended, as the server may still process it.
    if (sending?.isUncertain) sending.missedAt ??= Date.now();
  }
  for (const answers of Object.values(begun.forms)) if (answers) await updateFilePaths(answers);
  for (const step of steps) {
    const answers = begun.forms[step] ?? {};
    // Skips forms that are empty now because their only answers were files that no longer exist.
    if (Object.values(answers).some(Boolean)) unsentAnswers.add(answers);
  }
  return [quo_num, begun];
}

/**
 * Updates the paths of a form's files, which may have moved. Clears the answers whose file no longer exists: the OS
 * deletes files when it needs the space, and browsers lose them with the page.
 */
async function updateFilePaths(answers: ValueMap) {
  for (const [ref, answer] of Object.entries(answers)) {
    if (!isOwnFile(answer)) continue;
    const uri = await fileCopies.find(answer.uri);
    // The empty string keeps the field empty. Otherwise, the form would show the server's earlier file, which the user
    // had replaced.
    answers[ref] = uri ? {...answer, uri} : '';
  }
}

const isOwnFile = (answer: unknown): answer is PickedFile =>
  isRecord(answer) && /^(file:|blob:|\/)/.test(String(answer.uri));
