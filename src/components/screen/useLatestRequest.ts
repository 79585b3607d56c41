import {useCallback, useEffect, useRef} from 'react';
import {getCurrentUserCode} from '@/core/session/currentUser';

/**
 * Returns a function that has to be called at the start of each request. It returns `isLatest`, which has to be called
 * after each `await`. `isLatest` returns `false` if the response is no longer needed, because a newer request was
 * started, the screen has unmounted, or the user has signed out or changed. `useLoad` and `useRequest` already do this.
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
