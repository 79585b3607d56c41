import {delay} from '@/core/clock';
import {getCurrentUserCode} from '@/core/session/currentUser';
import type {ResponseEnvelope} from '@/core/types/records';
import {isResponseLost} from './request';
import {catchFailure} from './response';

/** The state of data that `sendOnce` sends to the server, such as a payment. Persisted on the device for begun jobs. */
export interface Sending {
  /** Whether the server may already have the data. If so, `sendOnce` checks this before the next upload. */
  isUncertain: boolean;
  /** Whether the server is known to have the data. */
  isSent: boolean;
  /**
   * Whether the server refused the last upload, but already has the job or payment, for example from another device.
   * Only checked if `Rules.isShared` is set.
   */
  isOnServer?: boolean;
  /**
   * Timestamp at which `Rules.arrivalLimitMs` starts, usually when the last upload ended without a response. 0 if the
   * time is unknown.
   */
  missedAt?: number;
}

/** Returns the state of data that hasn't been sent yet. */
export const newSending = (): Sending => ({isUncertain: false, isSent: false});

/**
 * Marks data as possibly sent long ago or from another device. The next `sendOnce` first asks the server whether it has
 * the data.
 */
export const markPossiblySent = (sending: Sending) =>
  void Object.assign(sending, {isUncertain: true, isSent: false, missedAt: 0});

export interface Rules {
  /** Time in milliseconds after which an upload without a response is considered lost. Default: 15 seconds. */
  arrivalLimitMs?: number;
  /** Whether another user or device may also send the job or payment. Required for `Sending.isOnServer`. */
  isShared?: boolean;
  /**
   * Asks the server whether it still has the data that was sent before. If not, `sendOnce` uploads the data again. The
   * promise must reject, not resolve to `false`, if the server doesn't respond.
   */
  isStillOnServer?: () => Promise<boolean>;
}

export type Upload<T> = () => Promise<ResponseEnvelope<T>>;
/**
 * A function that looks for the data on the server. Resolves to a truthy value, such as the record, if it finds the
 * data.
 */
export type ServerCheck<Found> = () => Promise<Found | false | undefined>;

/** Default for `arrivalLimitMs`: time for the server to process an upload after a gateway has timed out. */
const PROCESSING_TIME = 15_000;
/**
 * Time in milliseconds after which an upload may be hanging. `sendOnce` then asks the server whether it has the data,
 * and no longer makes the next upload wait.
 */
const RESPONSE_TIME = 60_000;
/**
 * Maximum time in milliseconds that the user waits until the app knows whether an upload has arrived. The app asks the
 * server every `POLL_INTERVAL`.
 */
const LONGEST_WAIT = 15_000;
const POLL_INTERVAL = 5000;

const successResponse = <T>(result: T): ResponseEnvelope<T> => ({success: true, result, message: ''});
/** Thrown instead of uploading, if an earlier upload may still arrive or the user is no longer signed in. */
const undecidedFailure = {success: false, message: 'TIMEOUT_ERROR'};

/**
 * Uploads data that should arrive only once, such as a payment. All attempts have to pass the same `sending`, which
 * stores their state. `hasArrived` asks the server whether it already has the data, no matter who sent it.
 *
 * Rules:
 * - Calls for the same `Sending` run one after the other, even if different screens make them.
 * - A call waits up to a minute for the previous one, which may be hanging. It then uploads the data, unless the server
 *   already has it. If the hanging upload still arrives later, the server receives the data twice.
 * - After a success, the data isn't uploaded again, unless `isStillOnServer` resolves to `false`.
 * - After an upload without a response, the next call first asks the server whether it has the data. If not, the data
 *   is uploaded again once `arrivalLimitMs` have passed. The call rejects if the user would have to wait too long, or
 *   if the server doesn't respond.
 * - If the server refuses an upload because an earlier one has arrived after all, the call still succeeds.
 * - Nothing is uploaded once the user who made the call is no longer signed in.
 *
 * Resolves to the response of the upload, or to a success with what `hasArrived` has found. The result is `undefined`
 * if an earlier call has already succeeded.
 */
export function sendOnce<T, Found>(
  sending: Sending,
  upload: Upload<T>,
  hasArrived: ServerCheck<Found>,
  rules: Rules = {},
): Promise<ResponseEnvelope<T | Found | undefined>> {
  const ownUpload = forCurrentUser(upload);
  const ownCheck = forCurrentUser(hasArrived);
  const work = waitForSending(sending).then(() => send(sending, ownUpload, ownCheck, rules));
  running.set(sending, work);
  return work;
}

async function send<T, Found>(
  sending: Sending,
  upload: Upload<T>,
  hasArrived: ServerCheck<Found>,
  rules: Rules,
): Promise<ResponseEnvelope<T | Found | undefined>> {
  const {arrivalLimitMs = PROCESSING_TIME, isShared, isStillOnServer} = rules;
  sending.isOnServer = false;
  if (sending.isSent && isStillOnServer && !(await isStillOnServer())) Object.assign(sending, newSending());

  /** What `hasArrived` has found on the server, if anything. */
  let found: Found | undefined;
  const wasUncertain = sending.isUncertain;
  if (wasUncertain && !sending.isSent) {
    found = await waitForArrival(sending, hasArrived, arrivalLimitMs);
    sending.isSent = Boolean(found);
  }
  if (sending.isSent) return successResponse(found);

  const pending = responseOrArrival(upload(), hasArrived);
  // Marks the upload as uncertain right away, as the app may be closed before the response arrives.
  Object.assign(sending, {isUncertain: true, missedAt: undefined});
  const response = await pending;

  if (!response.success && isResponseLost(response)) {
    sending.missedAt = Date.now();
    found = await waitForArrival(sending, hasArrived, arrivalLimitMs).catch(() => undefined);
    sending.isSent = Boolean(found);
    return sending.isSent ? successResponse(found) : response;
  }
  if (response.success) {
    sending.isSent = true;
  } else if (wasUncertain) {
    // The server may have refused this upload because the earlier one has arrived after all.
    found = (await catchRefusal(hasArrived)) || undefined;
    sending.isSent = Boolean(found);
  } else if (isShared) {
    sending.isOnServer = Boolean(await catchRefusal(hasArrived).catch(() => false));
  }
  Object.assign(sending, {isUncertain: false, missedAt: undefined});
  // A refusal is treated as a success if the server has the data: from an earlier upload, or from another call that
  // succeeded while this one was hanging.
  return sending.isSent && !response.success ? successResponse(found) : response;
}

/**
 * Resolves to the response of an upload, or to a success as soon as `hasArrived` finds the data on the server. On a
 * broken connection, the user would otherwise wait minutes for a response that never arrives.
 */
function responseOrArrival<T, Found>(
  upload: Promise<ResponseEnvelope<T>>,
  hasArrived: ServerCheck<Found>,
): Promise<ResponseEnvelope<T | Found>> {
  return new Promise((resolve) => {
    const finish = (response: ResponseEnvelope<T | Found>) => {
      clearInterval(polling);
      resolve(response);
    };
    const poll = async () => {
      const found = await hasArrived().catch(() => undefined);
      if (found) finish(successResponse(found));
    };
    const polling = setInterval(poll, RESPONSE_TIME);
    void catchFailure(upload).then(finish);
  });
}

/**
 * Waits until an upload without a response has arrived, and returns what `hasArrived` has found. Returns `undefined` if
 * the upload is assumed to be lost. Throws if the user would have to wait too long, or if the server doesn't respond.
 */
async function waitForArrival<Found>(
  {missedAt = 0}: Sending,
  hasArrived: ServerCheck<Found>,
  arrivalLimitMs: number,
): Promise<Found | undefined> {
  // Uses the absolute difference, as the device's clock may have been set back in the meantime.
  const timeLeft = () => arrivalLimitMs - Math.abs(Date.now() - missedAt);
  let found = await catchRefusal(hasArrived);
  if (found) return found;
  if (timeLeft() > LONGEST_WAIT) throw undecidedFailure;
  for (let waited = 0; waited < LONGEST_WAIT && timeLeft() > 0; waited += POLL_INTERVAL) {
    await delay(POLL_INTERVAL);
    found = await catchRefusal(hasArrived);
    if (found) return found;
  }
  return undefined;
}

/** Calls `hasArrived`, and returns `false` if the server refuses the request. Throws if there is no response. */
export const catchRefusal = <T>(hasArrived: () => Promise<T>): Promise<T | false> =>
  hasArrived().catch((failure) => {
    if (isResponseLost(failure)) throw failure;
    return false;
  });

/** The latest promise from `sendOnce` or `holdSendingUntil` for each `Sending`. */
const running = new WeakMap<Sending, Promise<unknown>>();

/** Waits for the pending requests that belong to a `Sending`, but no longer than a minute, as a request may hang. */
export async function waitForSending(sending: Sending) {
  const work = running.get(sending);
  if (work) await Promise.race([Promise.allSettled([work]), delay(RESPONSE_TIME)]);
}

/** Makes `sendOnce` and `waitForSending` also wait for another request, such as one that saves the payment method. */
export const holdSendingUntil = (sending: Sending, work: Promise<unknown>) =>
  void running.set(sending, Promise.allSettled([waitForSending(sending), work]));

/** Returns a function that sends a request, or throws if the user has signed out in the meantime. */
function forCurrentUser<T>(request: () => Promise<T>) {
  const user = getCurrentUserCode();
  return async () => {
    if (getCurrentUserCode() !== user) throw undecidedFailure;
    return request();
  };
}
