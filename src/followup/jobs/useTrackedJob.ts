import {useMemo} from 'react';
import {useLoad} from '@/components/screen/useLoad';
import {animationSlide} from '@/core/lib/animationSlide';
import type {FollowItem} from '@/core/records/job';
import type {ResponseEnvelope} from '@/core/types/records';
import {fetchJob, fetchPastJob, fetchPolicy, type JobResponses, jobRecord} from './jobRecord';

/** Delay before a reload in milliseconds, which gives the server time to process changes made on other screens. */
const PAUSE = 500;

interface JobOptions {
  reloadOnFocus?: number;
  onLoaded?: () => void;
}

function useLoadJob(item: FollowItem, fetchAnswers: typeof fetchPolicy, options?: JobOptions) {
  const {quo_num} = item;
  const loaded = useLoad(
    // A part whose response was unsuccessful keeps its previous data.
    async (): Promise<ResponseEnvelope<JobResponses>> => ({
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

/** Loads a tracked job, and reloads it each time the screen regains focus. */
export const useTrackedJob = (item: FollowItem) => useLoadJob(item, fetchJob, {reloadOnFocus: PAUSE});

/**
 * Loads a past job, and reloads it each time the screen regains focus, as endorsements can be requested and instalments
 * paid from there.
 */
export const usePastJob = (item: FollowItem) =>
  useLoadJob(item, fetchPastJob, {reloadOnFocus: PAUSE, onLoaded: animationSlide});

/** Loads a member's policy. Doesn't reload it when the screen regains focus. */
export const usePolicy = (item: FollowItem) => useLoadJob(item, fetchPolicy);
