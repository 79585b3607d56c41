import {useEffect, useRef, useState} from 'react';
import {dateText, toDate} from '@/core/lib/dates/dates';
import {laterDate} from './dateLimits';

const JOURNEY_DAYS = 3;

/**
 * Reports the first date in place of an answer that lies two or more days before it. Once for each pair of days: a
 * screen may keep its answer. When the start of a journey moves, its end moves with it.
 */
export function useFirstDay(
  ref: string,
  value: unknown,
  first: Date | undefined,
  report: (ref: string, date: Date) => void,
) {
  const reported = useRef(new Set<string>()).current;
  const [movedStart, setMovedStart] = useState<Date>();

  useEffect(() => {
    const date = toDate(value);
    if (!date || !first || dateText(laterDate(date, 1)) >= dateText(first)) return;
    const pair = `${dateText(date)} ${dateText(first)}`;
    if (reported.has(pair)) return;
    reported.add(pair);
    report(ref, first);
    if (ref === 'start_date') setMovedStart(first);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each start that was moved
  useEffect(() => {
    // One draw later, as a screen may write all its answers as it knew them when it was drawn.
    if (movedStart) report('end_date', laterDate(movedStart, JOURNEY_DAYS));
  }, [movedStart]);
}
