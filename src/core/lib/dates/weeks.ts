import {currentTime} from '@/core/clock';
import {addDays, countDaysBetween} from './dates';

const WEEK = 7;

/** Returns the week of the year. Weeks start on Sunday, and week 1 contains 1 January. */
export function weekOfYear(date: Date): number {
  const saturday = addDays(date, WEEK - 1 - date.getDay());
  const dayOfYear = countDaysBetween(new Date(saturday.getFullYear(), 0, 1), saturday) + 1;
  return Math.ceil(dayOfYear / WEEK);
}

/**
 * Returns the week whose commissions are being paid. In the afternoon (from 13:00) of each day from Tuesday to
 * Saturday, this is the previous calendar week. At all other times, it is the week before that. The weeks before week 1
 * are counted back from 53, even after a year with 52 weeks. `year` is always the current year.
 */
export function calWeekNum(now: Date = currentTime()): {week: number; year: number} {
  const isBeforeChange = now.getDay() <= 1 || now.getHours() < 13;
  const week = weekOfYear(now) - (isBeforeChange ? 2 : 1);
  return {week: week > 0 ? week : week + 53, year: now.getFullYear()};
}
