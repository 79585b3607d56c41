import {useCallback, useEffect, useRef} from 'react';
import {getCurrentUserCode} from '@/core/session/currentUser';

/**
 * Of several answers to one question only the newest counts, and none once the screen has left or another user has
 * signed in. Call the result when a question is asked; what it returns tells, after each wait, whether the answer still
 * counts. `useLoad` and `useRequest` do all this.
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
