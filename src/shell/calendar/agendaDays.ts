import {currentTime} from '@/core/clock';
import {addDays, dateText, toDate} from '@/core/lib/dates/dates';
import type {CalendarEventItem} from '@/core/records/home';

/** Number of months that the calendar offers before and after the current month. */
const MONTHS_BEFORE = 5;
const MONTHS_AFTER = 12;

/** Returns the first day of each month that the calendar offers. */
export const reachableMonths = (now: Date = currentTime()): Date[] =>
  Array.from(
    {length: MONTHS_BEFORE + 1 + MONTHS_AFTER},
    (_, index) => new Date(now.getFullYear(), now.getMonth() + index - MONTHS_BEFORE, 1),
  );

export const isSameMonth = (one: Date, other: Date) => dateText(one, 'YYYY-MM') === dateText(other, 'YYYY-MM');

/** Returns all days from `first` up to, but not including, `end`. */
export function listDays(first: Date, end: Date): Date[] {
  const days: Date[] = [];
  for (let day = first; day < end; day = addDays(day, 1)) days.push(day);
  return days;
}

/** Groups events by the day on which they start, in the server's order. Skips events without a valid date. */
export function groupEventsByDay(events: readonly CalendarEventItem[]): Map<string, CalendarEventItem[]> {
  const days = new Map<string, CalendarEventItem[]>();
  for (const event of events) {
    const start = toDate(event.date_start);
    if (!start) continue;
    const key = dateText(start);
    days.set(key, [...(days.get(key) ?? []), event]);
  }
  return days;
}
