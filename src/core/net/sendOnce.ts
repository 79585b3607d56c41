import {delay} from '@/core/clock';
import {currentUser} from '@/core/session/currentUser';
import type {ResponseEnvelope} from '@/core/types/records';
import {isAnswerLost} from './request';

/** How sending something has gone so far. */
export interface Sending {
  /** An upload brought no answer, or none yet. It may have arrived all the same. */
  isUncertain: boolean;
  isSent: boolean;
  /** The last upload was refused, as somebody else had sent it. Known of what is shared. */
  isThere?: boolean;
  /** When its answer was missed. Nothing as long as one is awaited, and 0 where nothing is on its way. */
  missedAt?: number;
}

/** What to begin with. */
export const notSent = (): Sending => ({isUncertain: false, isSent: false});

/** Has the server asked first: it may have been sent long ago, or from elsewhere. Nothing of it is on its way. */
export const mayBeSent = (past: Sending) => void Object.assign(past, {isUncertain: true, isSent: false, missedAt: 0});

interface Rules {
  /** How long it may still arrive after a lost answer, in milliseconds. */
  latest?: number;
  /** Somebody else may send it, too. After a refusal the server is asked whether they have. */
  isShared?: boolean;
  /** Asks whether what was sent is still there, and fails when nobody answers. Where others have deleted it, it is sent anew. */
  isKept?: Question;
}

type Upload = () => Promise<ResponseEnvelope<unknown>>;
type Question = () => Promise<boolean>;

const arrived: ResponseEnvelope<unknown> = {success: true, result: {}, message: ''};

/** A server may still work on what a gateway has given up. After this time it has finished. Nobody waits longer. */
const PATIENCE = 15_000;
const pauses = [5000, 5000, 5000];
/** An upload may take any time. After so long without an answer the server is asked, and another try begins. */
const LONGEST_UPLOAD = 60_000;

/** Nobody can tell yet whether it arrives. */
const undecided = {success: false, message: 'TIMEOUT_ERROR'};

/** Whether it is there. Fails when nobody can be asked; a server that refuses to tell doesn't have it. */
export const isThere = (hasArrived: Question) =>
  hasArrived().catch((failure) => {
    if (isAnswerLost(failure)) throw failure;
    return false;
  });

/** Asks until it is there, or can't arrive any more. Fails when that would take too long, or nobody can be asked. */
async function arrives({missedAt = 0}: Sending, hasArrived: Question, latest: number) {
  // The clock may have been moved back since.
  const timeLeft = () => latest - Math.abs(Date.now() - missedAt);
  if (await isThere(hasArrived)) return true;
  if (timeLeft() > PATIENCE) throw undecided;
  for (const pause of pauses) {
    if (timeLeft() <= 0) return false;
    await delay(pause);
    if (await isThere(hasArrived)) return true;
  }
  return false;
}

async function send(past: Sending, upload: Upload, hasArrived: Question, rules: Rules) {
  const {latest = PATIENCE, isShared, isKept} = rules;
  past.isThere = false;
  if (past.isSent && isKept && !(await isKept())) Object.assign(past, notSent());
  // A slow gateway may let it in even after it was looked for in vain.
  const wasMissed = past.isUncertain;
  // As long as nobody can be asked, it isn't sent again.
  if (wasMissed && !past.isSent) past.isSent = await arrives(past, hasArrived, latest);
  if (past.isSent) return arrived;
  const answering = answerTo(upload(), hasArrived);
  // Also for who doesn't wait for the answer any longer.
  Object.assign(past, {isUncertain: true, missedAt: undefined});
  const answer = await answering;
  if (!answer.success && isAnswerLost(answer)) {
    past.missedAt = Date.now();
    past.isSent = await arrives(past, hasArrived, latest).catch(() => false);
    return past.isSent ? arrived : answer;
  }
  if (answer.success) past.isSent = true;
  // It may have been refused for the earlier one, which has arrived after all.
  else if (wasMissed) past.isSent = await isThere(hasArrived);
  else if (isShared) past.isThere = await isThere(hasArrived).catch(() => false);
  Object.assign(past, {isUncertain: false, missedAt: undefined});
  return past.isSent ? arrived : answer;
}

/** The answer to an upload. Where it gets lost without a sign, the server tells that the upload has arrived. */
const answerTo = (upload: ReturnType<Upload>, hasArrived: Question): ReturnType<Upload> =>
  new Promise((resolve) => {
    const end = (answer: ResponseEnvelope<unknown>) => {
      clearInterval(asking);
      resolve(answer);
    };
    const ask = () =>
      hasArrived().then(
        (isThere) => isThere && end(arrived),
        () => {},
      );
    const asking = setInterval(ask, LONGEST_UPLOAD);
    upload.then(end, end);
  });

/** What is on its way. The screen that sent it may have been left, and opened again. */
const running = new WeakMap<Sending, Promise<unknown>>();

/** Ends with what is on its way, unless that hangs. */
export async function whenFree(past: Sending) {
  const work = running.get(past);
  if (work) await Promise.race([Promise.allSettled([work]), delay(LONGEST_UPLOAD)]);
}

/** Has the next upload wait for this work, too. */
export const holdUp = (past: Sending, work: Promise<unknown>) =>
  void running.set(past, Promise.allSettled([whenFree(past), work]));

/** Nothing is asked or sent in the name of who has signed in since. */
function ofThisUser<T>(ask: () => Promise<T>) {
  const user = currentUser();
  return async () => {
    if (currentUser() !== user) throw undecided;
    return ask();
  };
}

/**
 * Uploads what must not arrive twice. `hasArrived` asks the server whether it is there, whoever has sent it. So a refusal
 * is a refusal, unless an earlier upload of one's own had no answer.
 */
export function sendOnce(past: Sending, upload: Upload, hasArrived: Question, rules: Rules = {}) {
  const [ownUpload, ownQuestion] = [ofThisUser(upload), ofThisUser(hasArrived)];
  const sending = whenFree(past).then(() => send(past, ownUpload, ownQuestion, rules));
  running.set(past, sending);
  return sending;
}
