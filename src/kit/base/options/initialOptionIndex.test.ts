/*
 * Checks where option lists open, comparing the value of the top option with a fixed clock in June
 * 2026.
 */
import {initialOptionIndex} from './initialOptionIndex';

const from = (start: number, step: number, count = 100) =>
  Array.from({length: count}, (_, place) => ({label: `${start + step * place}`, value: start + step * place}));
const open = (options: ReturnType<typeof from>, answer?: unknown, ref = 'year') =>
  options[initialOptionIndex(options, answer, ['label', 'value'], {ref}, new Date(2026, 5, 1))].value;

test('an option list opens scrolled to a few rows above the selected option', () => {
  const years = from(2026, -1);
  // 2022 is at index 4, so the list stays at the top. '2010' moves from index 16 to 13, and 1927
  // from 99 to the limit of 100 - 7 = 93.
  expect([undefined, 2022, '2010', 1927].map((answer) => open(years, answer))).toEqual([2026, 2026, 2013, 1933]);
  expect(open(from(2026, -1, 3), 2024)).toBe(2026);
});

test('a list of birth years opens near the most likely year if none is selected', () => {
  const ref = 'driver2_birth_year';
  // The likely year is 2569 - 40 = 2529; three rows above it is 2532 or 2526, depending on the
  // order.
  expect([open(from(2569, -1), '', ref), open(from(2469, 1), '', ref)]).toEqual([2532, 2526]);
  expect(open(from(2569, -1), '2569', ref)).toBe(2569);
  // A named driver's age band may end before the most likely year. The list then opens at the nearest year.
  expect(open(from(2515, -1), '', ref)).toBe(2515);
});
