import {useCallback, useRef, useState} from 'react';
import {ListNotReady} from '@/core/forms/handlers/engine';
import type {ValueMap} from '@/core/types/form';

/**
 * Returns all answers that change with an entered one, itself included. Throws `NotYet` if it needs a list that is still
 * being copied for the server's handlers; then it is called again later.
 */
type AnswerRule = (answers: ValueMap) => ValueMap | undefined;

/** An answer whose rule hasn't run yet. Until then it is shown as it was entered. */
interface PendingAnswer {
  ref: string;
  value: unknown;
  applyRule: AnswerRule;
}

/**
 * Holds the answers of a form whose rules may have to wait. The rules run one after the other, in the order in which the
 * answers were entered, each with the results of the previous ones.
 */
export function useAnswerQueue(initial: ValueMap | (() => ValueMap)) {
  const [{values, isSettled}, render] = useState(() => ({
    values: typeof initial === 'function' ? initial() : initial,
    isSettled: true,
  }));
  // Answers can change several times before the next render.
  const queue = useRef({
    /** The results of all rules that have run. */
    settled: values,
    pending: [] as PendingAnswer[],
    /** The settled answers with the pending ones on top. */
    shown: values,
  }).current;

  const getLatest = useCallback(() => queue.shown, [queue]);

  /** Runs the rules of the pending answers, up to the first that has to wait. */
  const runRules = useCallback(() => {
    const {pending} = queue;
    for (let next = pending.shift(); next; next = pending.shift()) {
      try {
        queue.settled = {...queue.settled, ...next.applyRule(queue.settled)};
      } catch (failure) {
        if (!(failure instanceof ListNotReady)) throw failure;
        pending.unshift(next);
        break;
      }
    }
    const entered = Object.fromEntries(pending.map(({ref, value}) => [ref, value]));
    queue.shown = {...queue.settled, ...entered};
    render({values: queue.shown, isSettled: pending.length === 0});
  }, [queue]);

  /** Merges values into the answers, below the pending ones. */
  const set = useCallback(
    (patch: ValueMap) => {
      queue.settled = {...queue.settled, ...patch};
      runRules();
    },
    [queue, runRules],
  );

  const enter = (ref: string, value: unknown, applyRule: AnswerRule) => {
    // While the rules wait, only the last state of a text that is being typed is of interest.
    if (queue.pending.at(-1)?.ref === ref) queue.pending.pop();
    queue.pending.push({ref, value, applyRule});
    runRules();
  };

  const isPending = useCallback((ref: string) => queue.pending.some((answer) => answer.ref === ref), [queue]);

  return {values, isSettled, getLatest, set, enter, isPending, runRules};
}
