import {useCallback, useEffect, useRef, useState} from 'react';
import {getFailureMessage} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import type {ResponseEnvelope} from '@/core/types/records';
import {useLatestRequest} from './useLatestRequest';

interface ChosenState<Choice, T> {
  /** The displayed result and its choice. Both stay until the next result arrives. */
  shown?: {choice: Choice; result: T};
  latestChoice?: Choice;
  isLoading: boolean;
  hasFailed: boolean;
  message?: string;
}

const replaceResult = <T>(_shown: T | undefined, loaded: T) => loaded;

/**
 * Loads the data for the user's choice, such as the figures of a year. Only the response to the latest choice is used.
 * Without an `initialChoice`, nothing is loaded until `choose` is called.
 *
 * If a request fails, the previous result stays, and `choice` is reset to match it. `load` repeats the failed request.
 * @param mergeResult combines the shown result with a new one. Default: the new result replaces the shown one.
 */
export function useLoadByChoice<Choice, T>(
  fetch: (choice: Choice) => Promise<ResponseEnvelope<T>>,
  initialChoice?: Choice,
  mergeResult: (shown: T | undefined, loaded: T) => T = replaceResult,
) {
  const [state, setState] = useState<ChosenState<Choice, T>>({
    latestChoice: initialChoice,
    isLoading: initialChoice !== undefined,
    hasFailed: false,
  });
  const startRequest = useLatestRequest();
  const latest = useRef({fetch, mergeResult, choice: initialChoice});
  latest.current.fetch = fetch;
  latest.current.mergeResult = mergeResult;

  const choose = useCallback(
    async (choice: Choice) => {
      const isLatest = startRequest();
      latest.current.choice = choice;
      setState((before) => {
        // The error message stays until the response to the retry has arrived.
        const isRetry = before.hasFailed && before.latestChoice === choice;
        if (isRetry) return {...before, isLoading: true};
        return {shown: before.shown, latestChoice: choice, isLoading: true, hasFailed: false};
      });
      const response = await catchFailure(latest.current.fetch(choice));
      if (!isLatest()) return;
      setState(({shown}) => {
        if (!response?.success)
          return {shown, latestChoice: choice, isLoading: false, hasFailed: true, message: getFailureMessage(response)};
        const result = latest.current.mergeResult(shown?.result, response.result);
        return {shown: {choice, result}, latestChoice: choice, isLoading: false, hasFailed: false};
      });
    },
    [startRequest],
  );
  const load = useCallback(async () => {
    const {choice} = latest.current;
    if (choice !== undefined) await choose(choice);
  }, [choose]);

  useEffect(() => {
    void load();
  }, [load]);

  const {shown, latestChoice, isLoading, hasFailed, message} = state;
  return {
    choice: hasFailed && !isLoading && shown ? shown.choice : latestChoice,
    result: shown?.result,
    /** The choice that the result belongs to. */
    shownChoice: shown?.choice,
    /** Whether a new choice is loading while the result of the previous one is shown. */
    isChanging: isLoading && !!shown && shown.choice !== latestChoice,
    isLoading,
    hasFailed,
    message,
    choose,
    load,
  };
}
