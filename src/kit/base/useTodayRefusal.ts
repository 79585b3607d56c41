import {useEffect, useState} from 'react';
import {currentTime} from '@/core/clock';
import {dateText, isToday} from '@/core/lib/dates/dates';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';

/**
 * Why cover can't start today, if the server says so. It is asked once, and a failure leaves the calendar without. Its
 * answer holds on that day only. Without `checkDay` nothing is asked.
 */
export function useTodayRefusal(checkDay?: (full_day: string) => Promise<ResponseEnvelope>) {
  const [answer, setAnswer] = useState<{day: string; record: OpenRecord}>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once for each appearance of the field
  useEffect(() => {
    let isShown = true;
    const day = dateText(currentTime());
    const handleResponse = ({success, result}: ResponseEnvelope) => {
      if (isShown && success && result?.text_holiday?.type) setAnswer({day, record: result.text_holiday});
    };
    checkDay?.(day).then(handleResponse, (failure) => {
      if (__DEV__) console.warn(failure);
    });
    return () => {
      isShown = false;
    };
  }, []);

  return answer && isToday(answer.day) ? answer.record : undefined;
}
