import {useCallback, useEffect, useRef} from 'react';
import {getCurrentUserCode} from '@/core/session/currentUser';

/**
 * Detects responses that are no longer needed, because a newer request was started, the screen has unmounted, or the
 * user has signed out or changed. `useLoad` and `useRequest` already use this hook.
 *
 * Call the returned function at the start of each request. It returns a function `isLatest`. Call `isLatest` after each
 * `await`, and ignore the response if it returns `false`.
 */
export function useLatestRequest(): () => () => boolean {
  const state = useRef({requestCount: 0, hasLeft: false}).current;
  useEffect(() => {
    state.hasLeft = false;
    return () => {
      state.hasLeft = true;
    };
  }, [state]);
  return useCallback(() => {
    const request = ++state.requestCount;
    const user = getCurrentUserCode();
    return () => request === state.requestCount && !state.hasLeft && user === getCurrentUserCode();
  }, [state]);
}
