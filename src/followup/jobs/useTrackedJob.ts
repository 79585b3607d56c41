import {useMemo} from 'react';
import {useLoad} from '@/components/screen/useLoad';
import {animationSlide} from '@/core/lib/animationSlide';
import type {FollowItem} from '@/core/records/job';
import type {ResponseEnvelope} from '@/core/types/records';
import {fetchJob, fetchPastJob, fetchPolicy, type JobResponses, jobRecord} from './jobRecord';

interface JobOptions {
  reloadOnFocus?: boolean;
  focusDelayMs?: number;
  onLoaded?: () => void;
}

/**
 * Options for reloading a job each time its screen regains focus. The delay gives the server time to process changes
 * made on other screens.
 */
const focusReload = {reloadOnFocus: true, focusDelayMs: 500};

function useLoadJob(item: FollowItem, fetchResponses: typeof fetchPolicy, options?: JobOptions) {
  const {quo_num} = item;
  const loaded = useLoad(
    // Keeps the previously loaded parts of the job that the server doesn't return this time.
    async (): Promise<ResponseEnvelope<JobResponses>> => ({
      success: true,
      result: {...loaded.result, ...(await fetchResponses(quo_num))},
      message: '',
    }),
    options,
  );
  const {result, isLoading, load} = loaded;
  const job = useMemo(() => jobRecord(item, {...result}), [item, result]);
  const hasFailed = loaded.hasFailed || result?.isComplete === false;
  return {job, responses: result, isLoading, hasFailed, message: loaded.message ?? result?.message, load};
}

/** Loads a tracked job, and reloads it each time the screen regains focus. */
export const useTrackedJob = (item: FollowItem) => useLoadJob(item, fetchJob, focusReload);

/**
 * Loads a past job, and reloads it each time the screen regains focus, as the user may have requested an endorsement or
 * paid an instalment.
 */
export const usePastJob = (item: FollowItem) =>
  useLoadJob(item, fetchPastJob, {...focusReload, onLoaded: animationSlide});

/** Loads a member's policy. Doesn't reload it when the screen regains focus. */
export const usePolicy = (item: FollowItem) => useLoadJob(item, fetchPolicy);
