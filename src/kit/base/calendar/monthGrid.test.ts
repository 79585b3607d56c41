/*
 * Checks the month grid at its edges: the days of neighbouring months that fill up the weeks, the
 * days that time limits disable, and the matching of holidays. Cells are compared as text made
 * through `cellDate`, so the month indexes -1 and 12 must also lead to the right year.
 */
import {dateText} from '@/core/lib/dates/dates';
import {cellDate, holidayKeys, monthGrid} from './monthGrid';

const texts = (cells: ReturnType<typeof monthGrid>) => cells.map((cell) => dateText(cellDate(cell)));

// March 2025 has six days before it: 6 + 31 = 37 cells, rounded up to six weeks, or 42.
test.each([
  ['a February with exactly four weeks', 2026, 1, 28, '2026-02-01', '2026-02-28'],
  ['a month with 31 days that starts on a Saturday', 2025, 2, 42, '2025-02-23', '2025-04-05'],
  ['a January', 2025, 0, 35, '2024-12-29', '2025-02-01'],
  ['a December', 2024, 11, 35, '2024-12-01', '2025-01-04'],
])('returns whole weeks for %s', (_, year, month, count, first, last) => {
  const days = texts(monthGrid(year, month));
  expect(days).toHaveLength(count);
  expect([days[0], days.at(-1)]).toEqual([first, last]);
});

test('disables days that begin before the first or after the last allowed time', () => {
  // Midnight of 10 May is before 14:00, so this limit excludes the 10th as `first` but keeps it as
  // `last`.
  const limit = new Date(2024, 4, 10, 14).getTime();
  const enabled = (first?: number, last?: number) =>
    monthGrid(2024, 4, first, last).flatMap((cell) => (cell.disabled ? [] : dateText(cellDate(cell))));
  expect(enabled(limit)[0]).toBe('2024-05-11');
  expect(enabled(undefined, limit).at(-1)).toBe('2024-05-10');
});

test('marks holidays after `holidayKeys` has removed the leading zeros from their dates', () => {
  const marked = (holidays: string[]) =>
    monthGrid(2024, 4, undefined, undefined, holidays, true).flatMap(({holiday, date}) => (holiday ? date : []));
  // The grid looks for "2024-5-6", which doesn't equal "2024-05-06".
  expect(marked(['2024-5-1', '2024-05-06'])).toEqual([1]);
  expect(marked(holidayKeys(['2024-05-01', '2024-05-06']))).toEqual([1, 6]);
});
