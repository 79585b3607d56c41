import {isUnanswered} from '@/core/net/request';
import {type Sending, sendOnce} from '@/core/net/sendOnce';
import type {ResponseEnvelope} from '@/core/types/records';

/** How long a request without an answer may still arrive. */
export const LATEST = 60_000;

export const notSent = (): Sending => ({isUncertain: false, isSent: false});

/** Whether what was sent then may still be on its way. A clock that was moved keeps nobody waiting. */
export const mayArrive = (sentAt = 0) => Math.abs(Date.now() - sentAt) < LATEST;

const unknown = {success: false, message: 'TIMEOUT_ERROR'};

/**
 * Sends what must not arrive twice, however late it arrives. As long as the server doesn't have it but may still get it,
 * or can't tell, this ends like a request without an answer. Never fails.
 */
export const sendLate = (
  past: Sending,
  send: () => Promise<ResponseEnvelope<unknown>>,
  isThere: () => Promise<boolean>,
): Promise<ResponseEnvelope<unknown>> =>
  sendOnce(past, send, async () => {
    const hasArrived = await isThere().catch((failure) => {
      throw isUnanswered(failure) ? failure : unknown;
    });
    if (!hasArrived && mayArrive(past.missedAt)) throw unknown;
    return hasArrived;
  }).catch((failure) => failure);
