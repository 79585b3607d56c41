import {day, now} from '../clock';

/** The holidays that fall on the same day each year, as "MM-DD". */
const fixed = '01-01 04-06 04-13 04-14 04-15 05-01 05-04 06-03 07-28 08-12 10-13 10-23 12-05 12-10 12-31'.split(' ');

/** The broker's holidays of this year and the next. */
export const holidays = (year = now().getFullYear()): string[] =>
  [year, year + 1].flatMap((each) => fixed.map((date) => `${each}-${date}`));

/** Why no cover starts on a date, or the empty text. */
export function closedOn(date: string): '' | 'holiday' | 'sunday' {
  if (holidays().includes(date)) return 'holiday';
  return new Date(`${date}T00:00`).getDay() === 0 ? 'sunday' : '';
}

/** The first day, so many days from now or later, on which cover can start. */
export const openDay = (days: number): string => (closedOn(day(days)) ? openDay(days + 1) : day(days));
