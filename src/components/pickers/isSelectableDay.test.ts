/*
 * Checks which of six days around a first day, the 10th, and a last day, the 20th, each calendar
 * type leaves selectable.
 */
import {isSelectableDay} from './isSelectableDay';

/**
 * The limits fall at noon but the tested days at midnight, so the 10th passes only if times are
 * ignored.
 */
const noon = (date: number) => new Date(2024, 4, date, 12);
const picked = (type?: string, last?: Date | string) =>
  [9, 10, 11, 19, 20, 21].filter((date) => isSelectableDay(new Date(2024, 4, date), type, noon(10), last));

test.each([
  ['date_start', noon(20), [9, 10, 11, 19, 20]],
  ['date_start', '20-05-2024', [9, 10, 11, 19, 20]],
  ['date_start', undefined, [9, 10, 11, 19, 20, 21]],
  ['date_end', noon(20), [10, 11, 19, 20, 21]],
  ['end_date', noon(20), [10, 11, 19, 20, 21]],
  ['between', noon(20), [10, 11, 19, 20]],
  ['other', noon(20), [9, 10, 11, 19, 20, 21]],
  [undefined, noon(20), [9, 10, 11, 19, 20, 21]],
])('with the type %s and the last day %s, the user can select the days %j', (type, last, days) => {
  expect(picked(type, last)).toEqual(days);
});
