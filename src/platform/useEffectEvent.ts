import {useCallback, useInsertionEffect, useRef} from 'react';

/**
 * A function for effects to call, which always runs the newest `action` and sets off no effect. In components wrapped by
 * `observer` or `memo`, React's own hook of this name (19.2) goes on running the first.
 */
export function useEffectEvent<Args extends unknown[], Result>(action: (...args: Args) => Result) {
  const newest = useRef(action);
  useInsertionEffect(() => {
    newest.current = action;
  });
  return useCallback((...args: Args) => newest.current(...args), []);
}
