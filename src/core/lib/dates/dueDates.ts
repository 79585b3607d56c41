import {currentTime} from '@/core/clock';
import {countDaysBetween, dateText, toDate} from './dates';

const DAY = 86_400_000;

/** Time until cover starts: fewer than 30 days (`over`), 30 to 59 days (`over30`), or 60 days and more (`over60`). */
export type LeadTime = 'over' | 'over30' | 'over60';

/** Whether a due date ("YYYY-MM-DD") has passed. Also true for an empty string. */
export const checkOverTime = (date: string, now: Date = currentTime()): boolean => dateText(now) > date;

/**
 * Returns how many days ago a date was, or a negative number for a future date. Only counts full days, so the result is
 * 0 for both today and tomorrow. Returns `NaN` for an invalid date.
 */
export function getOverTime(value: unknown, now: Date = currentTime()): number {
  const date = toDate(value);
  if (!date) return Number.NaN;
  const midnight = new Date(date.getFullYear(), date.getMonth(), date.getDate());
  return Math.trunc((now.getTime() - midnight.getTime()) / DAY) || 0;
}

/** Returns the lead time of cover that starts on the given day, or `undefined` for an invalid date. */
export function checkOverInstall(value: unknown, now: Date = currentTime()): LeadTime | undefined {
  const date = toDate(value);
  if (!date) return undefined;
  const days = countDaysBetween(now, date);
  if (days < 30) return 'over';
  return days < 60 ? 'over30' : 'over60';
}
