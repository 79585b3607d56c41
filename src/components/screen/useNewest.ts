import {useCallback, useEffect, useRef} from 'react';

/**
 * Of several answers to one question only the newest counts, and none once the screen has left. Call the result when
 * a question is asked; what it returns tells, after each wait, whether the answer still counts.
 *
 *     const isNewest = begin();
 *     const answer = await GET(path);
 *     if (isNewest()) setList(answer.result);
 */
export function useNewest(): () => () => boolean {
  const state = useRef({asked: 0, hasLeft: false}).current;
  useEffect(() => {
    state.hasLeft = false;
    return () => {
      state.hasLeft = true;
    };
  }, [state]);
  return useCallback(() => {
    const question = ++state.asked;
    return () => question === state.asked && !state.hasLeft;
  }, [state]);
}
