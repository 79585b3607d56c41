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
 * Returns the week whose commissions are being paid: last week from 13:00 to midnight on each day from Tuesday to
 * Saturday, and the week before last at all other times. In early January, this can be week 53 even if the previous
 * year had only 52. `year` is always the current year.
 */
export function calWeekNum(now: Date = currentTime()): {week: number; year: number} {
  const isBeforeChange = now.getDay() <= 1 || now.getHours() < 13;
  const week = weekOfYear(now) - (isBeforeChange ? 2 : 1);
  return {week: week > 0 ? week : week + 53, year: now.getFullYear()};
}
