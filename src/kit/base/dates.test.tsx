/*
 * Checks how the date limits of a field are parsed relative to a fixed time, and when a date
 * before the first allowed one is reported for replacement.
 */
import {renderHook} from '@testing-library/react-native';
import {dateText} from '@/core/lib/dates/dates';
import {parseDateLimits, shiftDate} from './dateLimits';
import {useMoveToFirstDate} from './useMoveToFirstDate';

const now = new Date(2024, 10, 30, 15, 30);
const form = 'YYYY-MM-DD HH:mm';

// Three months after 30 November would be 30 February, which overflows into March and is moved
// back to 28 February. Ninety days lead to the same date by plain counting: 31 in December, 31 in
// January and 28 in February.
test.each([
  ['2023-01-01', '2023-12-31', '2023-01-01 00:00', '2023-12-31 00:00'],
  [new Date(2024, 0, 5, 9), undefined, '2024-01-05 09:00', undefined],
  ['travelStart', 'travelEnd3month', '2024-12-03 15:30', '2025-02-28 15:30'],
  ['travelStart', 'travelEnd24month', '2024-12-03 15:30', '2026-11-30 15:30'],
  ['travelStart', 'travelEnd90days', '2024-12-03 15:30', '2025-02-28 15:30'],
])('parses the date limits %s and %s', (firstDate, lastDate, first, last) => {
  const limits = parseDateLimits({firstDate, lastDate}, now);
  expect([limits.first, limits.last].map((date) => date && dateText(date, form))).toEqual([first, last]);
});

test('replaces a date that is two days too early with the first allowed date', () => {
  const report = jest.fn();
  const first = new Date(2024, 4, 10, 8);
  const {rerender} = renderHook(
    ({value, from}: {value: unknown; from: Date}) => useMoveToFirstDate('date_exp', value, from, report),
    {
      initialProps: {value: undefined as unknown, from: first},
    },
  );
  // One day too early is still tolerated, whatever the time of day, and text that isn't a date is
  // ignored.
  for (const value of ['2024-05-10', '2024-05-09', new Date(2024, 4, 9, 23), 'ไม่ระบุ']) rerender({value, from: first});
  expect(report).not.toHaveBeenCalled();

  // The same day in another form doesn't cause a second report.
  for (const value of ['2024-05-08', new Date(2024, 4, 8, 12), '2024-05-08']) rerender({value, from: first});
  expect(report.mock.calls).toEqual([['date_exp', first]]);

  // A new first date makes the unchanged value count as too early again.
  rerender({value: '2024-05-08', from: shiftDate(first, 1)});
  expect(report).toHaveBeenCalledTimes(2);
});
