import {reaction} from 'mobx';
import {AppState, Platform} from 'react-native';
import {settings} from '@/core/config';
import {receivedValue, written} from '@/core/forms/handlers/copies';
import type {PickedFile} from '@/core/types/files';
import {isRecord} from '@/core/types/records';
import {fileCopies} from '@/platform/fileCopies';
import {windowStore} from '@/platform/keyValueStore';
import {type BegunJob, begunJobs, handedIn, takeUp, unsent} from './begunJob';
import {sessionStore} from './sessionStore';

const KEY = `${settings.storageKey}_jobs`;
const DAY = 24 * 60 * 60 * 1000;

interface KeptJob {
  quo_num: string;
  job: string;
  /** When anything of it was last changed. */
  at: number;
}

/** What is stored, and what opens it. */
let last: {jobs: readonly KeptJob[]; key?: string} = {jobs: []};

/** Computers are shared: what a browser keeps can't be read any more once the session has ended, in whatever tab. */
const keyNow = () => settings.storagePassPhrase + (Platform.OS === 'web' ? sessionStore.returnToken : '');

const hasBegun = ({forms, payment, submission, instalments}: BegunJob) =>
  Object.values(forms).some((answers) => Object.keys(answers ?? {}).length) ||
  Object.values(instalments).some((sending) => sending?.isUncertain) ||
  (!submission.isSent && (submission.isUncertain || payment.isUncertain || Object.keys(payment.asked).length));

/** What is written of a job, with the forms that hold something unsent. */
const textOf = (begun: BegunJob) => {
  const isUnsent = (step: string) => unsent.has(begun.forms[step] ?? {});
  return written({...begun, unsent: Object.keys(begun.forms).filter(isUnsent)}, () => undefined);
};

/** What is stored of this session and this day. The tabs of a phone's browser share it. */
async function storedJobs(key: string): Promise<{cuscode: string; jobs: KeptJob[]} | undefined> {
  const sealed = await windowStore.read(KEY);
  if (!sealed) return undefined;
  const {openRecord} = await import('./sessionRecord');
  const {cuscode, jobs} = openRecord(sealed, key) as {cuscode: string; jobs: KeptJob[]};
  return {cuscode, jobs: jobs.filter(({at}) => Math.abs(Date.now() - at) < DAY)};
}

/** Lays what has changed here over what is stored: another tab may have changed or ended the rest. */
async function laidOver(own: readonly KeptJob[], cuscode: string, key: string) {
  // What can't be read is of an earlier session.
  const stored = await storedJobs(key).catch(() => undefined);
  if (stored?.cuscode !== cuscode) return own;
  const isIn = (jobs: readonly KeptJob[], {quo_num}: KeptJob) => jobs.some((job) => job.quo_num === quo_num);
  const changed = key === last.key ? own.filter((job) => !last.jobs.includes(job)) : own;
  const ended = last.jobs.filter((job) => !isIn(own, job));
  return [...stored.jobs.filter((job) => !isIn([...changed, ...ended], job)), ...changed];
}

/** Keeps what the user has begun. It is encrypted as the session is. */
export async function keepJobs() {
  const {cuscode, returnToken} = sessionStore;
  if (!cuscode || returnToken === null) return;
  const jobs = begunJobs()
    .filter(([, job]) => hasBegun(job))
    .map(([quo_num, begun]) => {
      const job = textOf(begun);
      return last.jobs.find((kept) => kept.quo_num === quo_num && kept.job === job) ?? {quo_num, job, at: Date.now()};
    });
  const key = keyNow();
  if (JSON.stringify(jobs) === JSON.stringify(last.jobs) && (key === last.key || !jobs.length)) return;
  // A page that ends waits for nothing. The cipher is there by then: it has opened the session.
  const {sealRecord} = await import('./sessionRecord');
  try {
    await windowStore.write(KEY, sealRecord({cuscode, jobs: await laidOver(jobs, cuscode, key)}, key));
    last = {jobs, key};
  } catch {
    // Without free storage it stays in memory alone.
  }
}

/**
 * Phones end apps and pages in the background, also while the camera or a bank's app is open. The app may be ended while
 * somebody looks for their password, too.
 */
export function keepWhileAway() {
  AppState.addEventListener('change', (state) => state !== 'active' && keepJobs());
  reaction(
    () => sessionStore.ended,
    (ended) => ended && keepJobs(),
  );
  // Who has left the app while a job was uploaded may not come back before it is ended.
  reaction(() => handedIn.get(), keepJobs);
}

/** Removes it, as the user signs out. */
export async function dropJobs() {
  last = {jobs: []};
  await windowStore.remove(KEY);
}

/** Takes up what was begun when the app was ended. Of another user, and after a day, nothing is left. */
export async function takeUpJobs() {
  try {
    const key = keyNow();
    const stored = await storedJobs(key);
    if (!stored) return;
    const {cuscode, jobs} = stored;
    const isOwn = !sessionStore.cuscode || sessionStore.cuscode === cuscode;
    if (!isOwn || !jobs.length) return await dropJobs();
    takeUp(cuscode, await Promise.all(jobs.map(begunAgain)));
    last = {jobs, key};
  } catch {
    // What can't be read is of no use to anybody.
    await dropJobs().catch(() => {});
  }
}

async function begunAgain({quo_num, job}: KeptJob): Promise<[string, BegunJob]> {
  const {unsent: steps = [], ...begun} = receivedValue(job) as BegunJob & {unsent?: string[]};
  for (const sending of [begun.payment, begun.submission, ...Object.values(begun.instalments)]) {
    // The server may still work on what arrived before the app was ended.
    if (sending?.isUncertain) sending.missedAt ??= Date.now();
  }
  for (const answers of Object.values(begun.forms))
    for (const [ref, answer] of Object.entries(answers ?? {}))
      if (answers && isOwnFile(answer)) {
        const uri = await fileCopies.find(answer.uri);
        // The system clears pictures away when it needs the room.
        if (uri) answers[ref] = {...answer, uri};
        // The one that the server has is no longer meant.
        else answers[ref] = '';
      }
  for (const step of steps) {
    const answers = begun.forms[step] ?? {};
    // Of pictures alone nothing may be left.
    if (Object.values(answers).some(Boolean)) unsent.add(answers);
  }
  return [quo_num, begun];
}

const isOwnFile = (answer: unknown): answer is PickedFile =>
  isRecord(answer) && /^(file:|blob:|\/)/.test(String(answer.uri));
