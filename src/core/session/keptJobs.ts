import {settings} from '@/core/config';
import {receivedValue, written} from '@/core/forms/handlers/copies';
import type {PickedFile} from '@/core/types/files';
import {isRecord} from '@/core/types/records';
import {fileCopies} from '@/platform/fileCopies';
import {keyValueStore} from '@/platform/keyValueStore';
import {type BegunJob, begunJobs, takeUp} from './begunJob';
import {sessionStore} from './sessionStore';

const KEY = `${settings.storageKey}_jobs`;
const DAY = 24 * 60 * 60 * 1000;

interface KeptJob {
  quo_num: string;
  forms: string;
  sendings: string;
  /** When its forms were last changed. */
  at: number;
}

interface KeptJobs {
  cuscode: string;
  jobs: KeptJob[];
  at: number;
}

let last: readonly KeptJob[] = [];

const textOf = (value: unknown) => written(value, () => undefined);

const hasBegun = ({forms, payment, submission, instalments}: BegunJob) => {
  const sendings = [payment, submission, ...Object.values(instalments)];
  const isOnItsWay = Object.keys(payment.asked).length || sendings.some((sending) => sending?.isUncertain);
  return (
    Object.values(forms).some((answers) => Object.keys(answers ?? {}).length) || (isOnItsWay && !submission.isSent)
  );
};

/**
 * Keeps what the user has begun where the system ends apps in the background: phones do so while the camera or a bank's
 * app is open. It is encrypted as the session is.
 */
export async function keepJobs() {
  const {cuscode} = sessionStore;
  if (!cuscode) return;
  const now = Date.now();
  const jobs = begunJobs()
    .filter(([, job]) => hasBegun(job))
    .map(([quo_num, {forms: answers, ...sendings}]) => {
      const forms = textOf(answers);
      const before = last.find((kept) => kept.quo_num === quo_num && kept.forms === forms);
      return {quo_num, forms, sendings: textOf(sendings), at: before?.at ?? now};
    });
  if (JSON.stringify(jobs) === JSON.stringify(last)) return;
  const {sealRecord} = await import('./sessionRecord');
  try {
    await keyValueStore.write(KEY, sealRecord({cuscode, jobs, at: now}, settings.storagePassPhrase));
    last = jobs;
  } catch {
    // Without free storage it stays in memory alone.
  }
}

/** Removes it, as the user signs out. */
export function dropJobs() {
  last = [];
  return keyValueStore.remove(KEY);
}

/** Takes up what was begun when the app was ended. Of another user, and after a day, nothing is left. */
export async function takeUpJobs() {
  try {
    const sealed = await keyValueStore.read(KEY);
    if (!sealed) return;
    const {openRecord} = await import('./sessionRecord');
    const {cuscode, jobs, at: end} = openRecord(sealed, settings.storagePassPhrase) as KeptJobs;
    if (sessionStore.cuscode && sessionStore.cuscode !== cuscode) return await dropJobs();
    last = jobs.filter(({at}) => Math.abs(Date.now() - at) < DAY);
    takeUp(cuscode, await Promise.all(last.map((job) => begunAgain(job, end))));
  } catch {
    // What can't be read is of no use to anybody.
    await dropJobs().catch(() => {});
  }
}

async function begunAgain({quo_num, ...texts}: KeptJob, end: number): Promise<[string, BegunJob]> {
  const forms = receivedValue(texts.forms) as BegunJob['forms'];
  const sendings = receivedValue(texts.sendings) as Omit<BegunJob, 'forms'>;
  for (const sending of [sendings.payment, sendings.submission, ...Object.values(sendings.instalments)]) {
    if (!sending) continue;
    delete sending.running;
    // The server may still work on what arrived before the app was ended.
    if (sending.isUncertain) sending.missedAt ??= end;
  }
  // The system clears pictures away when it needs the room.
  for (const answers of Object.values(forms))
    for (const [ref, answer] of Object.entries(answers ?? {}))
      if (isOwnFile(answer) && !(await fileCopies.has(answer.uri))) delete answers?.[ref];
  return [quo_num, {forms, ...sendings}];
}

const isOwnFile = (answer: unknown): answer is PickedFile => isRecord(answer) && /^(file:|\/)/.test(String(answer.uri));
