import {useRef} from 'react';
import {newSending, sendOnce} from '@/core/net/sendOnce';

type Rest = Parameters<typeof sendOnce> extends [unknown, ...infer Others] ? Others : never;

/**
 * Sends what the server takes only once. `what` tells it from anything else: sent again after a lost answer, it is first
 * looked for.
 */
export function useSendOnce() {
  const last = useRef({...newSending(), content: ''});
  return (body: object, ...rest: Rest) => {
    const content = JSON.stringify(body);
    if (last.current.content !== content) last.current = {...newSending(), content};
    return sendOnce(last.current, ...rest);
  };
}
