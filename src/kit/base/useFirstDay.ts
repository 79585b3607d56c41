import {useEffect, useRef} from 'react';
import {dateText, toDate} from '@/core/lib/dates';
import {later} from './dateLimits';

/**
 * Reports the first date in place of an answer that lies two or more days before it. Once for each pair of days: a
 * screen may keep its answer.
 */
export function useFirstDay(value: unknown, first: Date | undefined, report: (first: Date) => void) {
  const reported = useRef(new Set<string>()).current;

  useEffect(() => {
    const date = toDate(value);
    if (!date || !first || dateText(later(date, 1)) >= dateText(first)) return;
    const pair = `${dateText(date)} ${dateText(first)}`;
    if (reported.has(pair)) return;
    reported.add(pair);
    report(first);
  });
}
