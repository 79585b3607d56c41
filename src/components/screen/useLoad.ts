import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {delay} from '@/core/clock';
import type {ResponseEnvelope} from '@/core/types/records';
import {useNewest} from './useNewest';

interface LoadOptions {
  /** Milliseconds that give the server time to take in what was sent before. */
  pause?: number;
  /** Loads anew each time the screen comes into view. */
  onFocus?: boolean;
}

interface LoadState<T> {
  /** What the server sent last. It stays while it is loaded anew, and after a failure. */
  result?: T;
  isLoading: boolean;
  /** The last load brought nothing. */
  hasFailed: boolean;
}

const useOpening = (effect: () => void) => useEffect(effect, [effect]);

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
    setState((before) => ({...before, isLoading: true}));
    if (pause) await delay(pause);
    const answer = await newest.current().catch(() => null);
    if (!isNewest()) return;
    setState(({result}) => ({
      result: answer?.success ? answer.result : result,
      isLoading: false,
      hasFailed: !answer?.success,
    }));
  }, [begin, pause]);

  const useMoment = onFocus ? useFocusEffect : useOpening;
  useMoment(
    useCallback(() => {
      void load();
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
