import {useCallback, useEffect, useRef, useState} from 'react';
import {messageOf} from '@/core/net/request';
import type {ResponseEnvelope} from '@/core/types/records';
import {useLatestRequest} from './useLatestRequest';

interface ChosenState<Choice, T> {
  /** The choice whose result came last, and stays until the next one comes. */
  shown?: {choice: Choice; result: T};
  /** What was asked for last. */
  wanted?: Choice;
  isLoading: boolean;
  hasFailed: boolean;
  message?: string;
}

/**
 * Loads what belongs to a choice, say the figures of a year. Only the newest choice's answer counts. When it brings
 * nothing, the choice goes back to the one whose result is shown; `load` then asks for the newest one again. Without a
 * `first` choice nothing is asked until there is one.
 */
export function useLoadByChoice<Choice, T>(ask: (choice: Choice) => Promise<ResponseEnvelope<T>>, first?: Choice) {
  const [state, setState] = useState<ChosenState<Choice, T>>({
    wanted: first,
    isLoading: first !== undefined,
    hasFailed: false,
  });
  const startRequest = useLatestRequest();
  const newest = useRef({ask, wanted: first});
  newest.current.ask = ask;

  const choose = useCallback(
    async (choice: Choice) => {
      const isLatest = startRequest();
      newest.current.wanted = choice;
      setState((before) =>
        // Why it failed stands until the answer is there.
        before.hasFailed && before.wanted === choice
          ? {...before, isLoading: true}
          : {shown: before.shown, wanted: choice, isLoading: true, hasFailed: false},
      );
      const answer = await newest.current.ask(choice).catch((failure: ResponseEnvelope<T>) => failure);
      if (!isLatest()) return;
      setState(({shown}) =>
        answer?.success
          ? {shown: {choice, result: answer.result}, wanted: choice, isLoading: false, hasFailed: false}
          : {shown, wanted: choice, isLoading: false, hasFailed: true, message: messageOf(answer)},
      );
    },
    [startRequest],
  );
  const load = useCallback(async () => {
    const {wanted} = newest.current;
    if (wanted !== undefined) await choose(wanted);
  }, [choose]);

  useEffect(() => {
    void load();
  }, [load]);

  const {shown, wanted, isLoading, hasFailed, message} = state;
  return {
    choice: hasFailed && !isLoading && shown ? shown.choice : wanted,
    result: shown?.result,
    /** The choice that the result belongs to. */
    shownChoice: shown?.choice,
    /** The result is still that of the choice before. */
    isChanging: isLoading && !!shown && shown.choice !== wanted,
    isLoading,
    hasFailed,
    message,
    choose,
    load,
  };
}
