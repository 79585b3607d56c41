import {useMemo, useRef} from 'react';
import {useLoad} from '@/components/screen/useLoad';
import type {FollowItem} from '@/core/records/job';
import {askJob, type JobAnswers, jobRecord} from './jobRecord';

/** Milliseconds that give the server time to take in what was changed on the screens above. */
const PAUSE = 500;

/** Loads a followed job, and loads it again each time its screen comes back into view. */
export function useFollowedJob(item: FollowItem) {
  const known = useRef<JobAnswers>(undefined);
  const {result, isLoading, hasFailed, load} = useLoad<JobAnswers>(
    // What is refused stays as it was.
    async () => ({success: true, result: {...known.current, ...(await askJob(item.quo_num))}, message: ''}),
    {
      onFocus: PAUSE,
      take(answers) {
        known.current = answers;
      },
    },
  );
  const job = useMemo(() => jobRecord(item, {...result}), [item, result]);
  return {job, isLoading, hasFailed: hasFailed || result?.isWhole === false, load};
}
