import {useRef} from 'react';
import {newSending, sendOnce} from '@/core/net/sendOnce';

type Rest = Parameters<typeof sendOnce> extends [unknown, ...infer Others] ? Others : never;

/**
 * Returns a function that sends data which must not reach the server twice. `body` identifies the data. If the same
 * data is sent again after a lost response, the function first checks whether the data has arrived.
 */
export function useSendOnce() {
  const last = useRef({...newSending(), content: ''});
  return (body: object, ...rest: Rest) => {
    const content = JSON.stringify(body);
    if (last.current.content !== content) last.current = {...newSending(), content};
    return sendOnce(last.current, ...rest);
  };
}
