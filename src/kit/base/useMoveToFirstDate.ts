import {useEffect, useRef, useState} from 'react';
import {dateText, toDate} from '@/core/lib/dates/dates';
import {shiftDate} from './dateLimits';

const JOURNEY_DAYS = 3;

/**
 * Calls `onMove` with the first allowed date (`first`) if the answer of a date field is two or more days earlier.
 * Doesn't repeat the call if the screen ignores it. If the start of a journey is moved, its end is moved too.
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
    // Runs after the next render, as the screen could otherwise overwrite the new start date with the old one.
    if (movedStart) onMove('end_date', shiftDate(movedStart, JOURNEY_DAYS));
  }, [movedStart]);
}
