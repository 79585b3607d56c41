import {useRef} from 'react';
import {isAnswerLost} from '@/core/net/request';
import {notSent, sendOnce} from '@/core/net/sendOnce';
import type {ResponseEnvelope} from '@/core/types/records';

/**
 * Sends what the server takes only once. After a lost answer, and only then, `hasArrived` asks whether it is there, and
 * again before a user sends the same anew. `what` tells it from anything else.
 */
export function useSendOnce() {
  const last = useRef({...notSent(), content: '', wasLost: false});
  return (
    what: object,
    upload: () => Promise<ResponseEnvelope<unknown>>,
    hasArrived: () => Promise<boolean>,
    latest?: number,
  ) => {
    const content = JSON.stringify(what);
    if (last.current.content !== content) last.current = {...notSent(), content, wasLost: false};
    const past = last.current;
    const ownUpload = () =>
      upload().catch((failure) => {
        past.wasLost ||= isAnswerLost(failure);
        throw failure;
      });
    return sendOnce(past, ownUpload, async () => past.wasLost && hasArrived(), latest);
  };
}
