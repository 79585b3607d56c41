import {useMemo, useRef} from 'react';
import {useLoad} from '@/components/screen/useLoad';
import type {FollowItem} from '@/core/records/job';
import {askJob, type JobAnswers, jobRecord} from './jobRecord';

/** Milliseconds that give the server time to take in what was changed on the screens above. */
const PAUSE = 500;

interface FollowedJobOptions {
  ask?: typeof askJob;
  /** Loads the job again each time its screen comes back into view. */
  onFocus?: boolean;
}

/** Loads a handed-in job. */
export function useFollowedJob(item: FollowItem, {ask = askJob, onFocus = true}: FollowedJobOptions = {}) {
  const known = useRef<JobAnswers>(undefined);
  const {result, isLoading, hasFailed, load} = useLoad<JobAnswers>(
    // What is refused stays as it was.
    async () => ({success: true, result: {...known.current, ...(await ask(item.quo_num))}, message: ''}),
    {
      onFocus: onFocus && PAUSE,
      take(answers) {
        known.current = answers;
      },
    },
  );
  const job = useMemo(() => jobRecord(item, {...result}), [item, result]);
  return {
    job,
    /** More is known than what the list told. */
    isKnown: !!(result?.detail ?? result?.history),
    isLoading,
    hasFailed: hasFailed || result?.isWhole === false,
    load,
  };
}
