import {currentTime} from '@/core/clock';
import {addDays, addYears, toDate} from '@/core/lib/dates/dates';
import type {FormField} from '@/core/types/form';

/** A date moved by days, months or years. A day that the new month doesn't have becomes its last one. */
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

/** The first and the last date of a field. Those of a journey count from now: "travelStart", "travelEnd3month". */
export function parseDateLimits({firstDate, lastDate}: FormField, now = currentTime()): DateLimits {
  if (firstDate !== 'travelStart') return {first: toDate(firstDate) ?? undefined, last: toDate(lastDate) ?? undefined};
  const [, count, unit] = /^travelEnd(\d+)(\D+)$/.exec(String(lastDate)) ?? [];
  return {
    first: shiftDate(now, 3),
    last: count ? shiftDate(now, Number(count), unit) : (toDate(lastDate) ?? undefined),
  };
}
