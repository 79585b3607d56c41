import {currentTime} from '@/core/clock';
import {sessionStore} from '@/core/session/sessionStore';
import {addDays, dateText} from './dates';

/** Reason why cover can't start on a day. */
export type CoverDateCode =
  'holiday' | 'sunday' | 'sunday_warn' | 'over16' | 'over18' | 'over20' | 'overRange' | (string & {});

/** The server's reply on whether cover can start on a day. */
export interface HolidayText {
  /** Missing or empty if cover can start on the day. */
  type?: CoverDateCode;
  /** If it is too late for cover to start on the day, the cut-off time that has passed, such as "18:00". */
  time?: string;
}

/** Days on which the office closes early. */
const earlyClosing = ['2022-12-24'];
/**
 * While the office is closed over New Year (between `after` and `before`), cover can start on `firstDay` at the
 * earliest.
 */
const newYear = {after: new Date(2022, 11, 30), before: new Date(2023, 0, 2), firstDay: new Date(2023, 0, 3)};

const SUNDAY = 0;
const SATURDAY = 6;

/** Returns the time from which cover can no longer start on the same day. */
const cutOff = (day: string) => (earlyClosing.includes(day) ? '16:00' : '18:00');
const isPast = (time: string, now: Date) => dateText(now, 'HH:mm') >= time;

/**
 * Returns the reason why cover can't start on a day: a company holiday, a Sunday, or a cut-off time that has passed.
 * Otherwise returns `undefined`. Only call this function for today: it takes the weekday and the time of day from
 * `now`.
 */
export function footerWarranty(date?: string, now: Date = currentTime()): CoverDateCode | undefined {
  const day = date ?? dateText(now);
  if (sessionStore.holiday?.includes(day)) return 'holiday';
  if (now.getDay() === SUNDAY) return 'sunday';
  const end = cutOff(day);
  if (!isPast(end, now)) return undefined;
  return end === '16:00' ? 'over16' : 'over18';
}

/**
 * Returns the first day on which cover can start, without regard to company holidays. The time of day of the result has
 * no meaning.
 */
export function calOverWarrantyNew(now: Date = currentTime()): Date {
  if (now > newYear.after && now < newYear.before) return new Date(newYear.firstDay);
  if (now.getDay() === SUNDAY) return addDays(now, 1);
  if (!isPast(cutOff(dateText(now)), now)) return new Date(now);
  return addDays(now, now.getDay() === SATURDAY ? 2 : 1);
}

/**
 * Whether it is too late for travel or COVID cover to start on `date`, i.e. `date` is today and it is 17:00 or later.
 * `date` has the format "DD-MM-YYYY" and defaults to today.
 */
export const calOverWarrantyCovid = (date?: string, now: Date = currentTime()): boolean =>
  (date ?? dateText(now, 'DD-MM-YYYY')) === dateText(now, 'DD-MM-YYYY') && now.getHours() >= 17;

/** Whether the higher withholding tax applies, which was introduced on 4 January 2021. */
export const afterDay4 = (now: Date = currentTime()): boolean => dateText(now) >= '2021-01-04';
