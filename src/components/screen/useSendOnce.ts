import {useRef} from 'react';
import {notSent, sendOnce} from '@/core/net/sendOnce';
import type {ResponseEnvelope} from '@/core/types/records';

/**
 * Sends what the server takes only once. After a lost answer `hasArrived` asks whether it is there, and again before a
 * user sends the same anew. `what` tells it from anything else.
 */
export function useSendOnce() {
  const last = useRef({...notSent(), content: ''});
  return (
    what: object,
    upload: () => Promise<ResponseEnvelope<unknown>>,
    hasArrived: () => Promise<boolean>,
    latest?: number,
  ) => {
    const content = JSON.stringify(what);
    if (last.current.content !== content) last.current = {...notSent(), content};
    return sendOnce(last.current, upload, hasArrived, latest);
  };
}
