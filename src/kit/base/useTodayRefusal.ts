import {useEffect, useState} from 'react';
import {currentTime} from '@/core/clock';
import {dateText, isToday} from '@/core/lib/dates/dates';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';

/**
 * Returns the server's reason why cover can't start today, or `undefined` if there is none or the request fails. Sends
 * a single request, or none without `checkDay`. The reason is only returned on the day of the request.
 */
export function useTodayRefusal(checkDay?: (full_day: string) => Promise<ResponseEnvelope>) {
  const [answer, setAnswer] = useState<{day: string; record: OpenRecord}>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: sends one request each time the field is mounted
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
