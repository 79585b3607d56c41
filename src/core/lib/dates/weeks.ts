import {currentTime} from '@/core/clock';
import {addDays} from './dates';

const WEEK = 7;

/** The week of the year. Weeks begin on Sunday, and week 1 is the one with 1 January. */
export function weekOfYear(date: Date): number {
  const saturday = addDays(date, WEEK - 1 - date.getDay());
  const year = saturday.getFullYear();
  const dayOfYear = (Date.UTC(year, saturday.getMonth(), saturday.getDate()) - Date.UTC(year, 0, 1)) / 86_400_000 + 1;
  return Math.ceil(dayOfYear / WEEK);
}

/**
 * The week of the commissions that are being paid. It is a week behind the calendar; on Sundays, on Mondays and before
 * 13:00 it is two.
 * The first weeks of a year count back into the one before, whose last week is 53.
 */
export function calWeekNum(now: Date = currentTime()): {week: number; year: number} {
  const isBeforeChange = now.getDay() <= 1 || now.getHours() < 13;
  const week = weekOfYear(now) - (isBeforeChange ? 2 : 1);
  return {week: week > 0 ? week : week + 53, year: now.getFullYear()};
}
