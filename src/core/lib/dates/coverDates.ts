import {currentTime} from '@/core/clock';
import {sessionStore} from '@/core/session/sessionStore';
import type {ResponseEnvelope, ServerFlag} from '@/core/types/records';
import {addDays, dateText} from './dates';

/** Reason why cover can't start on a day. */
export type CoverDateCode =
  'holiday' | 'sunday' | 'sunday_warn' | 'over16' | 'over18' | 'over20' | 'overRange' | (string & {});

/** The server's reply on whether cover can start on a day. */
export interface HolidayText {
  /** Missing or empty if cover can start on the day. */
  type?: CoverDateCode;
  /** The cut-off time that has passed, such as "18:00", if it is too late for cover to start on the day. */
  time?: string;
}

/** The response to the holiday check. */
export type HolidayResponse = ResponseEnvelope<{status_holiday?: ServerFlag; text_holiday?: HolidayText}>;

/** Days on which the office closes early. */
const earlyClosing = ['2022-12-24'];
/**
 * The New Year holidays, between `after` and `before`, when the office is closed. Cover that is requested during this
 * time can start on `firstDay` at the earliest.
 */
const newYear = {after: new Date(2022, 11, 30), before: new Date(2023, 0, 2), firstDay: new Date(2023, 0, 3)};

const SUNDAY = 0;
const SATURDAY = 6;

/** Returns the time from which cover can no longer start on the same day. */
const cutOff = (day: string) => (earlyClosing.includes(day) ? '16:00' : '18:00');
const isPast = (time: string, now: Date) => dateText(now, 'HH:mm') >= time;

/**
 * Returns the reason why cover can't start today: a company holiday, a Sunday, or a cut-off time that has passed.
 * Returns `undefined` if it can. `date` has to be today, as the weekday and the time of day are taken from `now`.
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
 * Returns the first day on which cover can start. Ignores company holidays, except for those in `newYear`. The result
 * can have any time of day.
 */
export function calOverWarrantyNew(now: Date = currentTime()): Date {
  if (now > newYear.after && now < newYear.before) return new Date(newYear.firstDay);
  if (now.getDay() === SUNDAY) return addDays(now, 1);
  if (!isPast(cutOff(dateText(now)), now)) return new Date(now);
  return addDays(now, now.getDay() === SATURDAY ? 2 : 1);
}

/**
 * Whether it is too late for travel or COVID cover to start on `date` ("DD-MM-YYYY", by default today). Cover can start
 * on the same day until 17:00.
 */
export const calOverWarrantyCovid = (date?: string, now: Date = currentTime()): boolean =>
  (date ?? dateText(now, 'DD-MM-YYYY')) === dateText(now, 'DD-MM-YYYY') && now.getHours() >= 17;

/** Whether the higher withholding tax applies, which was introduced on 4 January 2021. */
export const afterDay4 = (now: Date = currentTime()): boolean => dateText(now) >= '2021-01-04';
