import {weekOfYear} from '@/core/lib/dates/weeks';
import {day, now} from '../clock';

const DAY = 86_400_000;

/** Returns the number of the calendar week that is `ahead` weeks from now. */
export const weekOf = (ahead = 0) => weekOfYear(new Date(now().getTime() + ahead * 7 * DAY));

/** Returns the date on which a commission is paid: two weeks after the date on which it was earned. */
export const payDay = (date: string) => day(14, new Date(date));
export const payWeek = (date: string) => weekOfYear(new Date(payDay(date)));

/** Returns the week in which an unpaid commission will be paid, which is the current week at the earliest. */
export const dueWeek = (date: string) => payWeek(date < day(-14) ? day(-14) : date);

/** Returns the year to which the week of a date belongs: the year of the week's Saturday. */
export const yearOfWeek = (date: string) => Number(day(6 - new Date(date).getDay(), new Date(date)).slice(0, 4));
