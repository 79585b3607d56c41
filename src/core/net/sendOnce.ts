import type {ResponseEnvelope} from '@/core/types/records';
import {isUnanswered} from './request';

/** How sending something has gone so far. */
export interface Sending {
  /** The last upload brought no answer. It may have arrived all the same. */
  isUncertain: boolean;
  isSent: boolean;
}

const arrived: ResponseEnvelope<unknown> = {success: true, result: {}, message: ''};

/** Uploads what must not arrive twice. `hasArrived` asks the server whether it is there. */
export async function sendOnce(
  past: Sending,
  upload: () => Promise<ResponseEnvelope<unknown>>,
  hasArrived: () => Promise<boolean>,
): Promise<ResponseEnvelope<unknown>> {
  if (past.isUncertain && !past.isSent)
    past.isSent = await hasArrived().catch((failure) => {
      // As long as nobody can be asked, it isn't sent again.
      if (isUnanswered(failure)) throw failure;
      return false;
    });
  if (past.isSent) return arrived;
  const answer = await upload().catch((failure) => failure);
  past.isUncertain = isUnanswered(answer);
  past.isSent = answer.success || (await hasArrived().catch(() => false));
  return past.isSent ? arrived : answer;
}
