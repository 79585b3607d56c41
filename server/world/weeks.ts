import {now} from '../clock';

/** Week of the year; weeks begin on Sunday, and the first holds 1 January. */
export function weekOf(date: Date = now()): number {
  const start = new Date(date.getFullYear(), 0, 1);
  const days = Math.floor((date.getTime() - start.getTime()) / 86_400_000);
  return Math.floor((days + start.getDay()) / 7) + 1;
}

/** Commission is paid in the week after next. */
export const payWeek = (date: string) => weekOf(new Date(Date.parse(date) + 14 * 86_400_000));
