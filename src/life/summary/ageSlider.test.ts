/*
 * Checks the slider's conversions between drag distance, age and bar position, and its parsing of
 * typed ages.
 */
import {clampAge, getValue, parseAge, positionOnBar} from './ageSlider';

const range = {min: 30, max: 99};

test('a drag starts from the last position of the slider', () => {
  const first = clampAge(30 + getValue(70, 140, range), range);
  expect(Math.round(first)).toBe(65);
  // 64.5 + 69 * 10 / 140 is about 69.43, so 69; continuing from the rounded 65 would give 70.
  expect(Math.round(first + getValue(10, 140, range))).toBe(69);
  expect(positionOnBar(first, 140, range)).toBe(70);
});

test('keeps the age within the range of the slider', () => {
  expect(clampAge(30 + getValue(500, 140, range), range)).toBe(99);
  expect(getValue(70, 0, range)).toBe(0);
  expect(positionOnBar(30, 140, {min: 30, max: 30})).toBe(0);
});

test.each([
  ['4', undefined],
  ['45', 45],
  ['45.', 45],
  ['45.5', undefined],
  ['100', undefined],
  ['-', undefined],
  ['', undefined],
])('parses the typed age "%s" as %j', (text, age) => {
  expect(parseAge(text, range)).toBe(age);
});
