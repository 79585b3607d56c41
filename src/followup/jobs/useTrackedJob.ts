import {useMemo} from 'react';
import {useLoad} from '@/components/screen/useLoad';
import {animationSlide} from '@/core/lib/animationSlide';
import type {FollowItem} from '@/core/records/job';
import type {ResponseEnvelope} from '@/core/types/records';
import {fetchJob, fetchPastJob, fetchPolicy, type JobAnswers, jobRecord} from './jobRecord';

/** Milliseconds that give the server time to take in what was changed on the screens above. */
const PAUSE = 500;

interface JobOptions {
  reloadOnFocus?: number;
  onLoaded?: () => void;
}

function useLoadJob(item: FollowItem, fetchAnswers: typeof fetchPolicy, options?: JobOptions) {
  const {quo_num} = item;
  const loaded = useLoad(
    // What is refused stays as it was.
    async (): Promise<ResponseEnvelope<JobAnswers>> => ({
      success: true,
      result: {...loaded.result, ...(await fetchAnswers(quo_num))},
      message: '',
    }),
    options,
  );
  const {result, isLoading, load} = loaded;
  const job = useMemo(() => jobRecord(item, {...result}), [item, result]);
  const hasFailed = loaded.hasFailed || result?.isWhole === false;
  return {job, answers: result, isLoading, hasFailed, message: loaded.message ?? result?.message, load};
}

/** Loads a followed job, and loads it again each time its screen comes back into view. */
export const useTrackedJob = (item: FollowItem) => useLoadJob(item, fetchJob, {reloadOnFocus: PAUSE});

/** The same for a past job: its changes can be asked for from there, and its instalments be paid. */
export const usePastJob = (item: FollowItem) =>
  useLoadJob(item, fetchPastJob, {reloadOnFocus: PAUSE, onLoaded: animationSlide});

/** Loads a member's policy, once. */
export const usePolicy = (item: FollowItem) => useLoadJob(item, fetchPolicy);
