import {currentTime} from '@/core/clock';
import {addDays, dateText, toDate} from '@/core/lib/dates/dates';
import type {CalendarEventItem} from '@/core/records/home';

/** The months before and after the current one that can be reached. */
const MONTHS_BEFORE = 5;
const MONTHS_AFTER = 12;

/** The first days of all months that can be reached. */
export const reachableMonths = (now: Date = currentTime()): Date[] =>
  Array.from(
    {length: MONTHS_BEFORE + 1 + MONTHS_AFTER},
    (_, index) => new Date(now.getFullYear(), now.getMonth() + index - MONTHS_BEFORE, 1),
  );

export const isSameMonth = (one: Date, other: Date) => dateText(one, 'YYYY-MM') === dateText(other, 'YYYY-MM');

/** All days from one up to another, which is left out. */
export function daysBetween(first: Date, end: Date): Date[] {
  const days: Date[] = [];
  for (let day = first; day < end; day = addDays(day, 1)) days.push(day);
  return days;
}

/** The events under the days on which they start, in the server's order. */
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
