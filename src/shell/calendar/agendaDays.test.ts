/*
 * Checks how events are assigned to days and which months the calendar offers.
 */
import {dateText} from '@/core/lib/dates/dates';
import type {CalendarEventItem} from '@/core/records/home';
import {groupEventsByDay, reachableMonths} from './agendaDays';

const event = (topic: string, date_start: string, date_end = date_start) =>
  ({topic, date_start, date_end}) as CalendarEventItem;

test('groups events by their first day in Thai time', () => {
  const days = groupEventsByDay([
    event('บ่าย', '2026-03-14T13:00:00+07:00', '2026-03-16T13:00:00+07:00'),
    event('คืนก่อน', '2026-03-13T18:30:00Z'),
    event('ไม่มีวัน', ''),
  ]);
  // 18:30 UTC on 13 March is 01:30 on 14 March in Thailand. That event still comes second, as
  // events aren't sorted by time.
  expect([...days].map(([day, events]) => [day, events.map(({topic}) => topic)])).toEqual([
    ['2026-03-14', ['บ่าย', 'คืนก่อน']],
  ]);
});

test('offers the months from 5 months ago to 12 months ahead', () => {
  // The 31st shows that month lengths don't matter, as months are counted from their first day.
  const months = reachableMonths(new Date(2026, 2, 31)).map((month) => dateText(month));
  expect([months[0], months[5], months.at(-1)]).toEqual(['2025-10-01', '2026-03-01', '2027-03-01']);
});
