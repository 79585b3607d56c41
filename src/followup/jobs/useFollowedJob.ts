import {useMemo} from 'react';
import {useLoad} from '@/components/screen/useLoad';
import {animationSlide} from '@/core/lib/animationSlide';
import type {FollowItem} from '@/core/records/job';
import {askJob, askPastJob, askPolicy, type JobAnswers, jobRecord} from './jobRecord';

/** Milliseconds that give the server time to take in what was changed on the screens above. */
const PAUSE = 500;

function useJob(item: FollowItem, ask: typeof askPolicy, onFocus: number | false) {
  const {quo_num} = item;
  const {result, isLoading, hasFailed, message, load} = useLoad<JobAnswers>(
    // What is refused stays as it was.
    async (shown) => ({success: true, result: {...shown, ...(await ask(quo_num))}, message: ''}),
    {onFocus, about: quo_num},
  );
  const job = useMemo(() => jobRecord(item, {...result}), [item, result]);
  return {job, answers: result, isLoading, hasFailed: hasFailed || result?.isWhole === false, message, load};
}

/** Loads a followed job, and loads it again each time its screen comes back into view. */
export const useFollowedJob = (item: FollowItem) => useJob(item, askJob, PAUSE);

async function slideIn(quo_num: string) {
  const answers = await askPastJob(quo_num);
  animationSlide();
  return answers;
}

/** Loads a past job, once. */
export const usePastJob = (item: FollowItem) => useJob(item, slideIn, false);

/** Loads a member's policy, once. */
export const usePolicy = (item: FollowItem) => useJob(item, askPolicy, false);
