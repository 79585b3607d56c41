import {day, now} from '../clock';

/** Holidays that fall on the same date every year, as "MM-DD". */
const fixed = '01-01 04-06 04-13 04-14 04-15 05-01 05-04 06-03 07-28 08-12 10-13 10-23 12-05 12-10 12-31'.split(' ');

/** Returns the broker's holidays in `year` and in the year after. */
export const holidays = (year = now().getFullYear()): string[] =>
  [year, year + 1].flatMap((each) => fixed.map((date) => `${each}-${date}`));

/** Returns "holiday" or "sunday" if the broker is closed on the date, otherwise an empty string. */
export function closedOn(date: string): '' | 'holiday' | 'sunday' {
  if (holidays().includes(date)) return 'holiday';
  return new Date(`${date}T00:00`).getDay() === 0 ? 'sunday' : '';
}

/** Returns the first date, at least `days` days from today, on which the broker is open. */
export const openDay = (days: number): string => (closedOn(day(days)) ? openDay(days + 1) : day(days));
