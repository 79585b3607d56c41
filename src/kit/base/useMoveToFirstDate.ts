import {useEffect, useRef, useState} from 'react';
import {dateText, toDate} from '@/core/lib/dates/dates';
import {shiftDate} from './dateLimits';

const JOURNEY_DAYS = 3;

/**
 * Calls `onMove` with the first date if the answer is two or more days earlier. Does so only once for each combination
 * of answer and first date, as the screen may leave the answer unchanged. If the start of a journey is moved, its end
 * is moved too.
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each moved start date
  useEffect(() => {
    // Delayed by one render: a screen may save all its answers as of its last render, and would undo the change of the
    // start.
    if (movedStart) onMove('end_date', shiftDate(movedStart, JOURNEY_DAYS));
  }, [movedStart]);
}
