import {delay} from '@/core/clock';
import {getCurrentUserCode} from '@/core/session/currentUser';
import type {ResponseEnvelope} from '@/core/types/records';
import {isResponseLost} from './request';
import {catchFailure} from './response';

/** How far the sending of something has got. The device stores it for jobs that the user has begun. */
export interface Sending {
  /** An upload has no response, or none yet. It may have arrived all the same. */
  isUncertain: boolean;
  isSent: boolean;
  /** The last upload was refused because somebody else had already sent the same. Only set with `isShared`. */
  isOnServer?: boolean;
  /** When an upload failed without a response, as a timestamp. `undefined` while it is pending, 0 if none was made. */
  missedAt?: number;
}

/** Returns the state of something that hasn't been sent. */
export const newSending = (): Sending => ({isUncertain: false, isSent: false});

/** Marks something as possibly sent, long ago or from another device: the server is asked before the next upload. */
export const markPossiblySent = (sending: Sending) =>
  void Object.assign(sending, {isUncertain: true, isSent: false, missedAt: 0});

interface Rules {
  /** How long an upload without a response may still arrive, in milliseconds. 15 seconds by default. */
  arrivalLimitMs?: number;
  /** Others may send the same. After a refusal, the server is asked whether they have, and `isThere` tells. */
  isShared?: boolean;
  /**
   * Asks the server whether it still has what was sent, which others may have deleted. If not, it is uploaded again.
   * Rejects if the server can't be asked.
   */
  isStillOnServer?: ServerCheck;
}

type Response = ResponseEnvelope<unknown>;
type Upload = () => Promise<Response>;
type ServerCheck = () => Promise<boolean>;

/** A server may still be processing an upload that a gateway has given up. After this time it has finished. */
const PROCESSING_TIME = 15_000;
/** An upload may take any time. After this time without a response, the server is asked, and another upload can begin. */
const RESPONSE_TIME = 60_000;
/** The longest that the user waits for an upload without a response to arrive, and how often the server is asked. */
const LONGEST_WAIT = 15_000;
const POLL_INTERVAL = 5000;

const successResponse: Response = {success: true, result: {}, message: ''};
/** Thrown as long as an upload may or may not arrive. */
const undecidedFailure = {success: false, message: 'TIMEOUT_ERROR'};

/**
 * Uploads what must arrive only once, such as a payment. `hasArrived` asks the server whether it has what is uploaded,
 * whoever sent it. This is guaranteed:
 * - One upload at a time runs for a `Sending`, whichever screen starts it. It blocks the next for a minute at most.
 * - After a success nothing is uploaded again, unless `isKept` says that the server no longer has it.
 * - After an upload without a response, the next upload waits until the first has arrived or no longer can. The promise
 *   rejects, and nothing is uploaded, if that takes too long or the server can't be asked.
 * - A refusal after an upload without a response is a success if that upload has arrived.
 * - Nothing is uploaded for a user who has signed in since.
 *
 * Resolves to a success, or to the response that failed. `sending` holds what is known, for the next call.
 */
export function sendOnce(
  sending: Sending,
  upload: Upload,
  hasArrived: ServerCheck,
  rules: Rules = {},
): Promise<Response> {
  const ownUpload = forCurrentUser(upload);
  const ownCheck = forCurrentUser(hasArrived);
  const work = waitForSending(sending).then(() => send(sending, ownUpload, ownCheck, rules));
  running.set(sending, work);
  return work;
}

async function send(sending: Sending, upload: Upload, hasArrived: ServerCheck, rules: Rules): Promise<Response> {
  const {arrivalLimitMs = PROCESSING_TIME, isShared, isStillOnServer} = rules;
  sending.isOnServer = false;
  if (sending.isSent && isStillOnServer && !(await isStillOnServer())) Object.assign(sending, newSending());

  const wasUncertain = sending.isUncertain;
  if (wasUncertain && !sending.isSent) sending.isSent = await waitForArrival(sending, hasArrived, arrivalLimitMs);
  if (sending.isSent) return successResponse;

  const pending = responseOrArrival(upload(), hasArrived);
  // Not left until the response: by then the user may have left the screen or the OS ended the app.
  Object.assign(sending, {isUncertain: true, missedAt: undefined});
  const response = await pending;

  if (!response.success && isResponseLost(response)) {
    sending.missedAt = Date.now();
    sending.isSent = await waitForArrival(sending, hasArrived, arrivalLimitMs).catch(() => false);
    return sending.isSent ? successResponse : response;
  }
  if (response.success) sending.isSent = true;
  // The server may have refused it because the earlier upload has arrived after all.
  else if (wasUncertain) sending.isSent = await isThere(hasArrived);
  else if (isShared) sending.isOnServer = await isThere(hasArrived).catch(() => false);
  Object.assign(sending, {isUncertain: false, missedAt: undefined});
  return sending.isSent ? successResponse : response;
}

/**
 * Resolves to the response of an upload, or to a success once the server has what was uploaded: a connection can break
 * without an error, so that no response ever comes.
 */
function responseOrArrival(upload: Promise<Response>, hasArrived: ServerCheck): Promise<Response> {
  return new Promise((resolve) => {
    const finish = (response: Response) => {
      clearInterval(polling);
      resolve(response);
    };
    const poll = async () => {
      if (await hasArrived().catch(() => false)) finish(successResponse);
    };
    const polling = setInterval(poll, RESPONSE_TIME);
    void catchFailure(upload).then(finish);
  });
}

/**
 * Polls until an upload without a response has arrived (`true`) or no longer can (`false`). Throws if the user would have
 * to wait too long for that, or the server can't be asked.
 */
async function waitForArrival(
  {missedAt = 0}: Sending,
  hasArrived: ServerCheck,
  arrivalLimitMs: number,
): Promise<boolean> {
  // The device's clock may have been set back since.
  const timeLeft = () => arrivalLimitMs - Math.abs(Date.now() - missedAt);
  if (await isThere(hasArrived)) return true;
  if (timeLeft() > LONGEST_WAIT) throw undecidedFailure;
  for (let waited = 0; waited < LONGEST_WAIT && timeLeft() > 0; waited += POLL_INTERVAL) {
    await delay(POLL_INTERVAL);
    if (await isThere(hasArrived)) return true;
  }
  return false;
}

/** Whether the server has it. A server that refuses to tell doesn't; throws if there is no response. */
export const isThere = (hasArrived: ServerCheck) =>
  hasArrived().catch((failure) => {
    if (isResponseLost(failure)) throw failure;
    return false;
  });

/** What is running for each `Sending`. The screen that started it may have been left and opened again. */
const running = new WeakMap<Sending, Promise<unknown>>();

/** Resolves when nothing is running for a `Sending`, or what runs seems to hang. */
export async function waitForSending(sending: Sending) {
  const work = running.get(sending);
  if (work) await Promise.race([Promise.allSettled([work]), delay(RESPONSE_TIME)]);
}

/** Makes the next upload wait for other work, too. */
export const holdSendingUntil = (sending: Sending, work: Promise<unknown>) =>
  void running.set(sending, Promise.allSettled([waitForSending(sending), work]));

/** Returns a request that throws instead of running once another user has signed in. */
function forCurrentUser<T>(request: () => Promise<T>) {
  const user = getCurrentUserCode();
  return async () => {
    if (getCurrentUserCode() !== user) throw undecidedFailure;
    return request();
  };
}
