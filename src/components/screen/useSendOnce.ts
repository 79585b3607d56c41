import {useRef} from 'react';
import {newSending, type Rules, type ServerCheck, sendOnce, type Upload} from '@/core/net/sendOnce';

/**
 * Returns a function that calls `sendOnce` for data which must not reach the server twice. Consecutive calls with an
 * equal `body` are treated as attempts to send the same data.
 */
export function useSendOnce() {
  const last = useRef({...newSending(), content: ''});
  return <T, Found>(body: object, upload: Upload<T>, hasArrived: ServerCheck<Found>, rules?: Rules) => {
    const content = JSON.stringify(body);
    if (last.current.content !== content) last.current = {...newSending(), content};
    return sendOnce(last.current, upload, hasArrived, rules);
  };
}
