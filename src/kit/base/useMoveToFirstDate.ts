import {useEffect, useRef, useState} from 'react';
import {dateText, toDate} from '@/core/lib/dates/dates';
import {shiftDate} from './dateLimits';

const JOURNEY_DAYS = 3;

/**
 * Reports the first date in place of an answer that lies two or more days before it. Once for each pair of days: a
 * screen may keep its answer. When the start of a journey moves, its end moves with it.
 */
export function useMoveToFirstDate(
  ref: string,
  value: unknown,
  first: Date | undefined,
  onMove: (ref: string, date: Date) => void,
) {
  const reported = useRef(new Set<string>()).current;
  const [movedStart, setMovedStart] = useState<Date>();

  useEffect(() => {
    const date = toDate(value);
    if (!date || !first || dateText(shiftDate(date, 1)) >= dateText(first)) return;
    const pair = `${dateText(date)} ${dateText(first)}`;
    if (reported.has(pair)) return;
    reported.add(pair);
    onMove(ref, first);
    if (ref === 'start_date') setMovedStart(first);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each start that was moved
  useEffect(() => {
    // One draw later, as a screen may write all its answers as it knew them when it was drawn.
    if (movedStart) onMove('end_date', shiftDate(movedStart, JOURNEY_DAYS));
  }, [movedStart]);
}
