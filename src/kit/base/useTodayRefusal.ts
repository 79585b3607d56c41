import {useEffect, useState} from 'react';
import {currentTime} from '@/core/clock';
import type {HolidayResponse, HolidayText} from '@/core/lib/dates/coverDates';
import {dateText, isToday} from '@/core/lib/dates/dates';

/**
 * Returns the server's reason why cover can't start today, if there is one. Calls `checkDay` only once, when the field
 * is mounted.
 */
export function useTodayRefusal(checkDay?: (full_day: string) => Promise<HolidayResponse>) {
  const [refusal, setRefusal] = useState<{day: string; record: HolidayText}>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: sends one request each time the field is mounted
  useEffect(() => {
    let isShown = true;
    const day = dateText(currentTime());
    const handleResponse = ({success, result}: HolidayResponse) => {
      if (isShown && success && result?.text_holiday?.type) setRefusal({day, record: result.text_holiday});
    };
    checkDay?.(day).then(handleResponse, (failure) => {
      if (__DEV__) console.warn(failure);
    });
    return () => {
      isShown = false;
    };
  }, []);

  return refusal && isToday(refusal.day) ? refusal.record : undefined;
}
