import {weekOfYear} from '@/core/lib/dates/weeks';
import {day, now} from '../clock';

const DAY = 86_400_000;

/** Week of the year, some weeks ahead. */
export const weekOf = (ahead = 0) => weekOfYear(new Date(now().getTime() + ahead * 7 * DAY));

/** Commission is paid two weeks after what earns it. */
export const payDay = (date: string) => day(14, new Date(date));
export const payWeek = (date: string) => weekOfYear(new Date(payDay(date)));
/** The year of that week, which is its Saturday's. */
export function payYear(date: string): string {
  const due = new Date(payDay(date));
  return day(6 - due.getDay(), due).slice(0, 4);
}
