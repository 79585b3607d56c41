import {currentTime} from '@/core/clock';
import {dateText, toDate} from './dates';

const DAY = 86_400_000;

/** How far ahead a cover starts: fewer than 30 days, 30 to 59, or more. */
export type LeadTime = 'over' | 'over30' | 'over60';

const midnight = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate()).getTime();

/** Whether a due date ("YYYY-MM-DD") has passed. An empty one has. */
export const checkOverTime = (date: string, now: Date = currentTime()): boolean => dateText(now) > date;

/** Whole days since a date; none also on the day before it, and fewer than none earlier. */
export function getOverTime(value: unknown, now: Date = currentTime()): number {
  const date = toDate(value);
  return date ? Math.trunc((now.getTime() - midnight(date)) / DAY) || 0 : Number.NaN;
}

/** The lead time of a cover's first day; nothing for a text that is no date. */
export function checkOverInstall(value: unknown, now: Date = currentTime()): LeadTime | undefined {
  const date = toDate(value);
  if (!date) return undefined;
  const days = Math.round((midnight(date) - midnight(now)) / DAY);
  if (days < 30) return 'over';
  return days < 60 ? 'over30' : 'over60';
}
