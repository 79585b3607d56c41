import {useRef} from 'react';
import {newSending, type Rules, type ServerCheck, sendOnce, type Upload} from '@/core/net/sendOnce';

/**
 * Returns a function that sends data which must not reach the server twice. `body` identifies the data. If the same
 * data is sent again after a lost response, the function first checks whether the data has arrived.
 */
export function useSendOnce() {
  const last = useRef({...newSending(), content: ''});
  return <T, Found>(body: object, upload: Upload<T>, hasArrived: ServerCheck<Found>, rules?: Rules) => {
    const content = JSON.stringify(body);
    if (last.current.content !== content) last.current = {...newSending(), content};
    return sendOnce(last.current, upload, hasArrived, rules);
  };
}
