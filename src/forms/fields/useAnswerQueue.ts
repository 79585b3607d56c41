import {useCallback, useRef, useState} from 'react';
import {ListNotReady} from '@/core/forms/handlers/engine';
import type {ValueMap} from '@/core/types/form';

/**
 * Returns the answers that change when the user enters an answer, including the new answer itself. Throws
 * `ListNotReady` if it has to wait for a list, such as the postcode table. It is then called again later.
 */
type AnswerRule = (answers: ValueMap) => ValueMap | undefined;

/** An answer whose rule still has to run. Meanwhile, the answer is displayed as entered. */
interface PendingAnswer {
  ref: string;
  value: unknown;
  applyRule: AnswerRule;
}

/**
 * Stores the answers of a form, and runs a rule for each new answer. If a rule has to wait for a list, such as the
 * postcode table, the rules of later answers wait, too, as they use its results.
 */
export function useAnswerQueue(initial: ValueMap | (() => ValueMap)) {
  const [values, setValues] = useState(initial);
  const [isSettled, setSettled] = useState(true);
  // Stored in a ref, as answers can change several times before the next render.
  const queue = useRef({
    /** All answers except the pending ones, with the results of the rules that have run. */
    settled: values,
    pending: [] as PendingAnswer[],
    /** The settled answers, overridden by the pending ones. */
    shown: values,
  }).current;

  const getLatest = useCallback(() => queue.shown, [queue]);

  /** Runs the rules of the pending answers in order, until one of them needs a list that isn't ready yet. */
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
    setValues(queue.shown);
    setSettled(pending.length === 0);
  }, [queue]);

  /** Merges values into the answers. Answers that are still pending override the new values. */
  const set = useCallback(
    (patch: ValueMap) => {
      queue.settled = {...queue.settled, ...patch};
      runRules();
    },
    [queue, runRules],
  );

  const enter = (ref: string, value: unknown, applyRule: AnswerRule) => {
    // Replaces the last pending answer if it belongs to the same field, for example while the user is typing.
    if (queue.pending.at(-1)?.ref === ref) queue.pending.pop();
    queue.pending.push({ref, value, applyRule});
    runRules();
  };

  const isPending = useCallback((ref: string) => queue.pending.some((answer) => answer.ref === ref), [queue]);

  return {values, isSettled, getLatest, set, enter, isPending, runRules};
}
