import {useCallback, useEffect, useRef} from 'react';
import {getCurrentUserCode} from '@/core/session/currentUser';

/**
 * Returns a function to call at the start of each request. That function returns another one, which tells after each
 * `await` whether the response is still needed. It isn't after a newer request, after the screen has unmounted, or
 * after the user has signed out or another one has signed in. `useLoad` and `useRequest` already do this.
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
