import {currentTime} from '@/core/clock';

const toTwoDigits = (n: number) => String(n).padStart(2, '0');
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

const plainDate = /^(\d{4})-(\d{1,2})-(\d{1,2})(?:[ T](\d{1,2}):(\d{2})(?::(\d{2})(?:\.\d+)?)?)?$/;
const zonedDate = /^\d{4}-\d{2}-\d{2}T\d{2}:\d{2}(:\d{2}(\.\d+)?)?(Z|[+-]\d{2}:?\d{2})$/;
/** The format of `String(date)`. Some form answers contain dates in this format. */
const stringifiedDate = /^\w{3} (\w{3}) (\d{2}) (\d{4})(?: (\d{2}):(\d{2}):(\d{2}))?/;

/**
 * Parses a date string. An ISO string with a time zone is converted to local time. All others are read as local time,
 * because `new Date('YYYY-MM-DD')` would use UTC and could shift the day. Returns `null` for text that isn't a date,
 * and for dates that don't exist, such as 31 February.
 */
export function toDate(value: unknown): Date | null {
  if (value instanceof Date) return Number.isNaN(value.getTime()) ? null : value;
  const text = String(value ?? '').trim();
  // Depending on the engine, `new Date` turns a date that doesn't exist into another one, so the day is checked first.
  if (zonedDate.test(text)) return toDate(text.split('T')[0]) && toDate(new Date(text));
  const stringified = stringifiedDate.exec(text);
  const parts = stringified
    ? [stringified[3], months.indexOf(stringified[1]) + 1, stringified[2], ...stringified.slice(4)]
    : plainDate.exec(text)?.slice(1);
  if (!parts) return null;
  const [year, month, day, hour, minute, second] = parts.map((part) => Number(part ?? 0));
  const date = new Date(year, month - 1, day, hour, minute, second);
  return date.getMonth() === month - 1 && date.getDate() === day ? date : null;
}

/** Number of years by which the Buddhist era is ahead of the common era. */
export const BUDDHIST_ERA = 543;

/** Returns a day of the month as an English ordinal: 1st, 22nd, 13th. */
const ordinal = (day: number) => {
  const isTeen = day > 10 && day < 14;
  return `${day}${(!isTeen && ['th', 'st', 'nd', 'rd'][day % 10]) || 'th'}`;
};

/**
 * Formats a date in local time. `format` can contain YYYY, YY, MM, MMM, DD, Do, HH, mm and ss, and BB for the last two
 * digits of the year in the Buddhist era.
 */
export function dateText(date: Date, format = 'YYYY-MM-DD'): string {
  const parts: Record<string, string> = {
    YYYY: String(date.getFullYear()).padStart(4, '0'),
    YY: toTwoDigits(date.getFullYear() % 100),
    BB: toTwoDigits((date.getFullYear() + BUDDHIST_ERA) % 100),
    MM: toTwoDigits(date.getMonth() + 1),
    MMM: months[date.getMonth()],
    DD: toTwoDigits(date.getDate()),
    Do: ordinal(date.getDate()),
    HH: toTwoDigits(date.getHours()),
    mm: toTwoDigits(date.getMinutes()),
    ss: toTwoDigits(date.getSeconds()),
  };
  return format.replace(/YYYY|YY|BB|MMM|MM|DD|Do|HH|mm|ss/g, (part) => parts[part]);
}

/** Returns the date that is `days` days later, at the same time of day. */
export function addDays(date: Date, days: number): Date {
  const later = new Date(date);
  later.setDate(date.getDate() + days);
  return later;
}

const DAY = 24 * 60 * 60 * 1000;

/** Returns the number of calendar days from one date to another, regardless of their times of day. */
export function countDaysBetween(start: Date, end: Date): number {
  // Calculates in UTC, as local days can be longer or shorter than 24 hours when the clocks change.
  const toUtcMidnight = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
  return (toUtcMidnight(end) - toUtcMidnight(start)) / DAY;
}

/** Returns the same day a number of years later. 29 February becomes 28 February if that year isn't a leap year. */
export function addYears(date: Date, years: number): Date {
  const later = new Date(date);
  later.setFullYear(date.getFullYear() + years);
  if (later.getMonth() !== date.getMonth()) later.setDate(0);
  return later;
}

/** Formats a date and time for display, in UTC. Returns an empty string for an invalid date. */
export function setFormatDateTime(value: unknown): string {
  const date = toDate(value);
  if (!date) return '';
  const utc = new Date(date.getTime() + date.getTimezoneOffset() * 60_000);
  return `วันที่ ${dateText(utc, 'DD/MM/YYYY HH:mm')} น.`;
}

/** Formats a date and time, by default the current time, as "YYYY-MM-DD HH:mm:ss". */
export const getTime = (now: Date = currentTime()): string => dateText(now, 'YYYY-MM-DD HH:mm:ss');

export const isToday = (value: unknown, now: Date = currentTime()): boolean => {
  const date = toDate(value);
  return date !== null && dateText(date) === dateText(now);
};

/** Whether a date is at least two calendar days ago. */
export const is2day = (value: unknown, now: Date = currentTime()): boolean => {
  const date = toDate(value);
  return date !== null && dateText(addDays(date, 2)) <= dateText(now);
};
