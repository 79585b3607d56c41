import {currentTime} from '@/core/clock';
import {sessionStore} from '@/core/session/sessionStore';
import {addDays, dateText} from './dates';

/** Why a cover can't start on a day, or what the user has to know about it. */
export type CoverDateCode =
  'holiday' | 'sunday' | 'sunday_warn' | 'over16' | 'over18' | 'over20' | 'overRange' | (string & {});

/** What the server says about a day. */
export interface HolidayText {
  /** Missing or empty when a cover may start on the day. */
  type?: CoverDateCode;
  /** The time of day that has passed, such as "18:00". */
  time?: string;
}

/** Days on which the office closes early. */
const earlyClosing = ['2022-12-24'];
/** No cover starts before the given day while the office is closed over the new year. */
const newYear = {after: new Date(2022, 11, 30), before: new Date(2023, 0, 2), firstDay: new Date(2023, 0, 3)};

const SUNDAY = 0;
const SATURDAY = 6;

/** From this time on, a cover can't start on the same day. */
const cutOff = (day: string) => (earlyClosing.includes(day) ? '16:00' : '18:00');
const isPast = (time: string, now: Date) => dateText(now, 'HH:mm') >= time;

/** Why no cover can start on a day any more. Callers ask about today. */
export function footerWarranty(date?: string, now: Date = currentTime()): CoverDateCode | undefined {
  const day = date ?? dateText(now);
  // A profile without holidays leaves none in the store.
  if (sessionStore.holiday?.includes(day)) return 'holiday';
  if (now.getDay() === SUNDAY) return 'sunday';
  const end = cutOff(day);
  if (!isPast(end, now)) return undefined;
  return end === '16:00' ? 'over16' : 'over18';
}

/** The first day on which a cover can start. Its time of day means nothing. */
export function calOverWarrantyNew(now: Date = currentTime()): Date {
  if (now > newYear.after && now < newYear.before) return new Date(newYear.firstDay);
  if (now.getDay() === SUNDAY) return addDays(now, 1);
  if (!isPast(cutOff(dateText(now)), now)) return new Date(now);
  return addDays(now, now.getDay() === SATURDAY ? 2 : 1);
}

/** Whether it is too late today for a travel or COVID cover that starts today. The date is written "DD-MM-YYYY". */
export const calOverWarrantyCovid = (date?: string, now: Date = currentTime()): boolean =>
  (date ?? dateText(now, 'DD-MM-YYYY')) === dateText(now, 'DD-MM-YYYY') && now.getHours() >= 17;

/** Whether the higher withholding tax of 2021 applies. */
export const afterDay4 = (now: Date = currentTime()): boolean => dateText(now) >= '2021-01-04';
