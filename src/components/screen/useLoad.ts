import {useCallback, useEffect, useRef, useState} from 'react';
import {delay} from '@/core/clock';
import type {ResponseEnvelope} from '@/core/types/records';
import {useNewest} from './useNewest';

interface LoadState<T> {
  /** What the server sent last. It stays while it is loaded anew, and after a failure. */
  result?: T;
  isLoading: boolean;
  /** The last load brought nothing. */
  hasFailed: boolean;
}

/**
 * Loads what a screen shows, at once and again by `load`, without covering the screen: it has a place for what is
 * loading and for a failure. `pause` gives the server time to take in what was sent before.
 */
export function useLoad<T>(ask: () => Promise<ResponseEnvelope<T>>, pause = 0) {
  const [state, setState] = useState<LoadState<T>>({isLoading: true, hasFailed: false});
  const begin = useNewest();
  const newest = useRef({ask, pause});
  newest.current = {ask, pause};

  const load = useCallback(async () => {
    const isNewest = begin();
    setState((before) => ({...before, isLoading: true}));
    if (newest.current.pause) await delay(newest.current.pause);
    const answer = await newest.current.ask().catch(() => null);
    if (!isNewest()) return;
    setState(({result}) => ({
      result: answer?.success ? answer.result : result,
      isLoading: false,
      hasFailed: !answer?.success,
    }));
  }, [begin]);

  useEffect(() => {
    void load();
  }, [load]);
  return {...state, load};
}
