/*
 * Checks which questions count as numeric, and how their answers look during typing and
 * afterwards.
 */
import {formatFinishedNumber, formatTypedNumber, isNumericQuestion} from './numericAnswer';

test('a question is numeric if its label contains a unit', () => {
  expect(isNumericQuestion('น้ำหนัก (ก.ก.)')).toBe(true);
  expect(isNumericQuestion('ชื่อโรค')).toBe(false);
});

test.each([
  ['65.5', '65.5', '65.50'],
  ['1500', '1,500', '1,500'],
  ['๖๕.๕', '65.5', '65.50'],
  ['12', '12', '12'],
  ['5-10', '5-10', '5-10'],
  ['๑๕๐๐ - 2000.5', '1,500-2,000.5', '1,500-2,000.50'],
  ['5.-', '5.-', '5'],
  ['', '', ''],
])('shows %j as %j while the user is typing', (keys, typed, finished) => {
  // Replays the input one character at a time. A rejected character returns null and leaves the
  // answer as it was, so the space after "1,500" is ignored until the dash arrives.
  const answer = [...keys].reduce((before, key) => formatTypedNumber(before + key) ?? before, '');
  expect([answer, formatFinishedNumber(answer)]).toEqual([typed, finished]);
});

test.each(['1a', '6..5', '-1', '5-10-', '5 10'])('rejects %j, which is neither a number nor a range', (text) =>
  expect(formatTypedNumber(text)).toBeNull(),
);

test('keeps the zeros of a number while the user replaces its first digits', () => {
  // Deleting the 1 of "1,000" leaves ",000". Its zeros must survive so that typing 45 in front
  // gives "45,000".
  expect([',000', '45,000'].map(formatTypedNumber)).toEqual(['000', '45,000']);
  expect(formatFinishedNumber('000')).toBe('0');
});
