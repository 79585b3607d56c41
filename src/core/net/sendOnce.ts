import {delay} from '@/core/clock';
import {getCurrentUserCode} from '@/core/session/currentUser';
import type {ResponseEnvelope} from '@/core/types/records';
import {isResponseLost} from './request';
import {catchFailure} from './response';

/** What is known about sending something. As a part of a begun job, it is also stored on the device. */
export interface Sending {
  /** Whether the server may have received an upload although its response hasn't arrived. */
  isUncertain: boolean;
  /** Whether the server is known to have what was sent. */
  isSent: boolean;
  /**
   * Whether the last upload was refused and the server already has the same from somebody else. Can only be `true` with
   * `isShared`.
   */
  isOnServer?: boolean;
  /**
   * Timestamp at which the last upload ended without a response; `undefined` in all other cases, also while an upload
   * is pending. 0 means that something was possibly uploaded long ago (`markPossiblySent`).
   */
  missedAt?: number;
}

/** Returns the state of something that hasn't been sent yet. */
export const newSending = (): Sending => ({isUncertain: false, isSent: false});

/**
 * Marks something as possibly sent, long ago or from another device. `sendOnce` then asks the server before it uploads.
 */
export const markPossiblySent = (sending: Sending) =>
  void Object.assign(sending, {isUncertain: true, isSent: false, missedAt: 0});

interface Rules {
  /**
   * For how long an upload may still arrive after it has ended without a response, in milliseconds. Default: 15
   * seconds.
   */
  arrivalLimitMs?: number;
  /**
   * Whether others may send the same. After a refusal, `sendOnce` then asks the server whether they have, and sets
   * `isOnServer`.
   */
  isShared?: boolean;
  /**
   * Asks the server whether it still has what was sent, as others may have deleted it. If not, it is uploaded again.
   * Has to reject if the server can't be asked: then `sendOnce` rejects, too.
   */
  isStillOnServer?: ServerCheck;
}

type Response = ResponseEnvelope<unknown>;
type Upload = () => Promise<Response>;
type ServerCheck = () => Promise<boolean>;

/** Default for `arrivalLimitMs`. A server may continue to process an upload after a gateway has given up waiting. */
const PROCESSING_TIME = 15_000;
/**
 * An upload may take any time. While it is pending, the server is asked at this interval whether it has arrived. The
 * next upload waits no longer than this for the pending one.
 */
const RESPONSE_TIME = 60_000;
/**
 * The maximum time that the user waits to find out whether an upload has arrived, and the interval at which the server
 * is asked.
 */
const LONGEST_WAIT = 15_000;
const POLL_INTERVAL = 5000;

const successResponse: Response = {success: true, result: {}, message: ''};
/** Thrown if nothing may be uploaded, because an earlier upload may still arrive or the user is no longer signed in. */
const undecidedFailure = {success: false, message: 'TIMEOUT_ERROR'};

/**
 * Uploads something that must arrive only once, such as a payment. All attempts have to pass the same `sending`, which
 * stores what is known so far. `hasArrived` asks the server whether it has what is to be uploaded, no matter who sent
 * it.
 *
 * Guarantees:
 * - Uploads for the same `Sending` run one after the other, even if different screens start them. An upload that blocks
 *   the next one for a minute is assumed to hang. The server is then asked, and if it has nothing, the next upload
 *   starts.
 * - After a success, nothing is uploaded again, unless `isStillOnServer` resolves to `false`.
 * - After an upload that ended without a response, the server is asked whether it has arrived. The next upload only
 *   starts when the first can no longer arrive. If that takes too long, or if the server can't be asked, the call
 *   rejects without uploading anything.
 * - If the server refuses an upload that follows one without a response, the result is still a success if the server
 *   has the data.
 * - Nothing is uploaded once the user who made the call is no longer signed in.
 *
 * Resolves to a success, or to the failed response of the upload.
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
  // Set before the response arrives, as the user may leave the screen or the OS may end the app in the meantime.
  Object.assign(sending, {isUncertain: true, missedAt: undefined});
  const response = await pending;

  if (!response.success && isResponseLost(response)) {
    sending.missedAt = Date.now();
    sending.isSent = await waitForArrival(sending, hasArrived, arrivalLimitMs).catch(() => false);
    return sending.isSent ? successResponse : response;
  }
  if (response.success) sending.isSent = true;
  // The server may have refused this upload because the earlier one has arrived after all.
  else if (wasUncertain) sending.isSent = await isThere(hasArrived);
  else if (isShared) sending.isOnServer = await isThere(hasArrived).catch(() => false);
  Object.assign(sending, {isUncertain: false, missedAt: undefined});
  return sending.isSent ? successResponse : response;
}

/**
 * Resolves to the response of an upload, or to a success as soon as the server has the data. If a connection breaks
 * without an error, no response ever arrives.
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
 * Asks the server repeatedly until an upload without a response has arrived (`true`) or no longer can (`false`). Throws
 * if the user would have to wait too long, or if the server can't be asked.
 */
async function waitForArrival(
  {missedAt = 0}: Sending,
  hasArrived: ServerCheck,
  arrivalLimitMs: number,
): Promise<boolean> {
  // Uses the absolute difference, as the device's clock may have been set back in the meantime.
  const timeLeft = () => arrivalLimitMs - Math.abs(Date.now() - missedAt);
  if (await isThere(hasArrived)) return true;
  if (timeLeft() > LONGEST_WAIT) throw undecidedFailure;
  for (let waited = 0; waited < LONGEST_WAIT && timeLeft() > 0; waited += POLL_INTERVAL) {
    await delay(POLL_INTERVAL);
    if (await isThere(hasArrived)) return true;
  }
  return false;
}

/**
 * Returns the result of a check on the server. If the server refuses the check, the result is `false`. Throws if there
 * is no response.
 */
export const isThere = (hasArrived: ServerCheck) =>
  hasArrived().catch((failure) => {
    if (isResponseLost(failure)) throw failure;
    return false;
  });

/** The pending work for each `Sending`. It may have been started on an earlier visit to the same screen. */
const running = new WeakMap<Sending, Promise<unknown>>();

/** Waits until no work is pending for a `Sending`, but no longer than a minute, as the work may hang. */
export async function waitForSending(sending: Sending) {
  const work = running.get(sending);
  if (work) await Promise.race([Promise.allSettled([work]), delay(RESPONSE_TIME)]);
}

/** Makes `sendOnce` and `waitForSending` wait for other work, too. */
export const holdSendingUntil = (sending: Sending, work: Promise<unknown>) =>
  void running.set(sending, Promise.allSettled([waitForSending(sending), work]));

/** Wraps a request so that it throws, instead of being sent, once the current user is no longer signed in. */
function forCurrentUser<T>(request: () => Promise<T>) {
  const user = getCurrentUserCode();
  return async () => {
    if (getCurrentUserCode() !== user) throw undecidedFailure;
    return request();
  };
}
