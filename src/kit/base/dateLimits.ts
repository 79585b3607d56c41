import {currentTime} from '@/core/clock';
import {addDays, addYears, toDate} from '@/core/lib/dates/dates';
import type {FormField} from '@/core/types/form';

/** Shifts a date by days, months or years. If the target month doesn't have that day, returns the month's last day. */
export function shiftDate(date: Date, count: number, unit = 'day'): Date {
  if (unit.startsWith('day')) return addDays(date, count);
  if (unit.startsWith('year')) return addYears(date, count);
  const moved = new Date(date);
  moved.setMonth(date.getMonth() + count);
  if (moved.getDate() !== date.getDate()) moved.setDate(0);
  return moved;
}

export interface DateLimits {
  first?: Date;
  last?: Date;
}

/**
 * Parses the first and last date of a field. The dates of a journey are relative to now: "travelStart" is in three
 * days, "travelEnd3month" in three months.
 */
export function parseDateLimits({firstDate, lastDate}: FormField, now = currentTime()): DateLimits {
  if (firstDate !== 'travelStart') return {first: toDate(firstDate) ?? undefined, last: toDate(lastDate) ?? undefined};
  const [, count, unit] = /^travelEnd(\d+)(\D+)$/.exec(String(lastDate)) ?? [];
  return {
    first: shiftDate(now, 3),
    last: count ? shiftDate(now, Number(count), unit) : (toDate(lastDate) ?? undefined),
  };
}
