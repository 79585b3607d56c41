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

const KEY = `${settings.storageKey}_jobs`;
const DAY = 24 * 60 * 60 * 1000;

interface KeptJob {
  quo_num: string;
  job: string;
  /** When anything of it was last changed. */
  at: number;
}

/** What was stored last. */
let last: readonly KeptJob[] = [];

/** Computers are shared: what a browser keeps can't be read any more once the session has ended, in whatever tab. */
const currentPassPhrase = () => settings.storagePassPhrase + (Platform.OS === 'web' ? sessionStore.returnToken : '');

const hasBegun = ({forms, payment, submission, instalments}: BegunJob) =>
  Object.values(forms).some((answers) => Object.keys(answers ?? {}).length) ||
  Object.values(instalments).some((sending) => sending?.isUncertain) ||
  (!submission.isSent && (submission.isUncertain || payment.isUncertain || Object.keys(payment.asked).length));

/** What is written of a job, with the forms that hold something unsent. */
const serializeJob = (begun: BegunJob) => {
  const isUnsent = (step: string) => unsentAnswers.has(begun.forms[step] ?? {});
  return serializeForEngine({...begun, unsent: Object.keys(begun.forms).filter(isUnsent)}, () => undefined);
};

/** Keeps what the user has begun. It is encrypted as the session is. */
export async function persistBegunJobs() {
  const {cuscode, returnToken} = sessionStore;
  if (!cuscode || returnToken === null) return;
  const jobs = collectBegunJobs()
    .filter(([, job]) => hasBegun(job))
    .map(([quo_num, begun]) => {
      const job = serializeJob(begun);
      return last.find((kept) => kept.quo_num === quo_num && kept.job === job) ?? {quo_num, job, at: Date.now()};
    });
  // Also where nothing has changed: on phones another tab may have kept its own since.
  if (!jobs.length && !last.length) return;
  const key = currentPassPhrase();
  // A page that ends waits for nothing. The cipher is there by then: it has opened the session.
  const {encryptRecord} = await import('./sessionRecord');
  try {
    await windowStore.write(KEY, encryptRecord({cuscode, jobs}, key));
    last = jobs;
  } catch {
    // Without free storage it stays in memory alone.
  }
}

/**
 * Phones end apps and pages in the background, also while the camera or a bank's app is open. The app may be ended while
 * somebody looks for their password, too.
 */
export function persistJobsWhenAway() {
  AppState.addEventListener('change', (state) => state !== 'active' && persistBegunJobs());
  reaction(
    () => sessionStore.ended,
    (ended) => ended && persistBegunJobs(),
  );
  // Who has left the app while a job was uploaded may not come back before it is ended.
  reaction(() => submittedCount.get(), persistBegunJobs);
}

/** Removes it, as the user signs out. */
export async function removePersistedJobs() {
  last = [];
  await windowStore.remove(KEY);
}

/** Takes up what was begun when the app was ended. Of another user, and after a day, nothing is left. */
export async function restorePersistedJobs() {
  // The sign-in screen, which may come next, lets go of the session.
  const key = currentPassPhrase();
  try {
    const sealed = await windowStore.read(KEY);
    if (!sealed) return;
    const {decryptRecord} = await import('./sessionRecord');
    const {cuscode, jobs} = decryptRecord(sealed, key) as {cuscode: string; jobs: KeptJob[]};
    const isOwn = !sessionStore.cuscode || sessionStore.cuscode === cuscode;
    const current = jobs.filter(({at}) => isOwn && Math.abs(Date.now() - at) < DAY);
    if (!current.length) return await removePersistedJobs();
    mergeBegunJobs(cuscode, await Promise.all(current.map(restoreJob)));
    last = jobs;
  } catch {
    // What can't be read is of no use to anybody.
    await removePersistedJobs().catch(() => {});
  }
}

/** Returns a job as it was begun, from what was stored of it. */
async function restoreJob({quo_num, job}: KeptJob): Promise<[string, BegunJob]> {
  const {unsent: steps = [], ...begun} = deserializeFromEngine(job) as BegunJob & {unsent?: string[]};
  for (const sending of [begun.payment, begun.submission, ...Object.values(begun.instalments)]) {
    // The server may still be processing what arrived before the app was ended.
    if (sending?.isUncertain) sending.missedAt ??= Date.now();
  }
  for (const answers of Object.values(begun.forms)) if (answers) await updateFilePaths(answers);
  for (const step of steps) {
    const answers = begun.forms[step] ?? {};
    // If the form held nothing but images, all of them may have been deleted.
    if (Object.values(answers).some(Boolean)) unsentAnswers.add(answers);
  }
  return [quo_num, begun];
}

/** Updates the paths of a form's files. The OS deletes files when it needs the space: their answers are cleared. */
async function updateFilePaths(answers: ValueMap) {
  for (const [ref, answer] of Object.entries(answers)) {
    if (!isOwnFile(answer)) continue;
    const uri = await fileCopies.find(answer.uri);
    // An empty string also replaces the file that the server has, as the user didn't want that one any more.
    answers[ref] = uri ? {...answer, uri} : '';
  }
}

const isOwnFile = (answer: unknown): answer is PickedFile =>
  isRecord(answer) && /^(file:|blob:|\/)/.test(String(answer.uri));
