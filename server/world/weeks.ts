import {weekOfYear} from '@/core/lib/dates/weeks';
import {day, now} from '../clock';

const DAY = 86_400_000;

/** Week of the year, some weeks ahead. */
export const weekOf = (ahead = 0) => weekOfYear(new Date(now().getTime() + ahead * 7 * DAY));

/** Commission is paid two weeks after what earns it. */
export const payDay = (date: string) => day(14, new Date(date));
export const payWeek = (date: string) => weekOfYear(new Date(payDay(date)));

/** The same for what may be late: it is paid this week at the earliest. */
export const dueWeek = (date: string) => payWeek(date < day(-14) ? day(-14) : date);

/** The year to which a day's week counts: that of its Saturday. */
export const yearOfWeek = (date: string) => Number(day(6 - new Date(date).getDay(), new Date(date)).slice(0, 4));
