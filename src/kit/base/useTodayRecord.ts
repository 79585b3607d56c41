import {useEffect, useState} from 'react';
import {currentTime} from '@/core/clock';
import {dateText} from '@/core/lib/dates/dates';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';

/**
 * Why cover can't start today, if the server says so. It is asked once, and a failure leaves the calendar without.
 * Without `checkDay` nothing is asked.
 */
export function useTodayRecord(checkDay?: (full_day: string) => Promise<ResponseEnvelope>) {
  const [record, setRecord] = useState<OpenRecord>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once for each appearance of the field
  useEffect(() => {
    let isShown = true;
    checkDay?.(dateText(currentTime())).then(
      ({success, result}) => isShown && success && result?.text_holiday?.type && setRecord(result.text_holiday),
      (failure) => __DEV__ && console.warn(failure),
    );
    return () => {
      isShown = false;
    };
  }, []);

  return record;
}
