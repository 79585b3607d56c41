import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {delay} from '@/core/clock';
import type {ResponseEnvelope} from '@/core/types/records';
import {useNewest} from './useNewest';

interface LoadOptions {
  /** Milliseconds that give the server time to take in what was sent before. */
  pause?: number;
  /** Loads anew each time the screen comes into view again. */
  onFocus?: boolean;
}

interface LoadState<T> {
  /** What the server sent last. It stays while it is loaded anew, and after a failure. */
  result?: T;
  isLoading: boolean;
  /** The last load brought nothing. */
  hasFailed: boolean;
}

const useNothing = () => {};

/**
 * Loads what a screen shows, at once and again by `load`, without covering the screen: it has a place for what is
 * loading and for a failure.
 */
export function useLoad<T>(ask: () => Promise<ResponseEnvelope<T>>, {pause = 0, onFocus = false}: LoadOptions = {}) {
  const [state, setState] = useState<LoadState<T>>({isLoading: true, hasFailed: false});
  const begin = useNewest();
  const newest = useRef(ask);
  newest.current = ask;

  const load = useCallback(async () => {
    const isNewest = begin();
    setState((before) => (before.isLoading ? before : {...before, isLoading: true}));
    if (pause) await delay(pause);
    const answer = await newest.current().catch(() => null);
    if (!isNewest()) return;
    setState(({result}) => ({
      result: answer?.success ? answer.result : result,
      isLoading: false,
      hasFailed: !answer?.success,
    }));
  }, [begin, pause]);

  useEffect(() => {
    void load();
  }, [load]);
  // A screen may be drawn before it is seen; then what it shows is there at once.
  const hasOpened = useRef(false);
  const useReturn = onFocus ? useFocusEffect : useNothing;
  useReturn(
    useCallback(() => {
      if (hasOpened.current) void load();
      hasOpened.current = true;
    }, [load]),
  );
  /** Lays what the user has just done over what is shown, until the next load. */
  const change = useCallback(
    (next: (result: T) => T) =>
      setState((before) => (before.result === undefined ? before : {...before, result: next(before.result)})),
    [],
  );
  return {...state, load, change};
}
