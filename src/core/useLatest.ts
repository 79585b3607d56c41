import {useCallback, useRef} from 'react';

/**
 * One function for all draws that does what `action` of the latest draw does, for effects, timers and listeners. React's
 * `useEffectEvent` keeps the first draw's action wherever `memo` or `observer` is around the component (19.2).
 */
export function useLatest<Args extends unknown[], Result>(action: (...args: Args) => Result) {
  const latest = useRef(action);
  latest.current = action;
  return useCallback((...args: Args): Result => latest.current(...args), []);
}
