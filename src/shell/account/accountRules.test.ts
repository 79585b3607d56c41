/*
 * Checks the account rules at their limits, without rendering a screen.
 */
import {getReadingProgress, hasEqualPasswords, maskedPhone} from './accountRules';

// "12345" is shorter than the six masked characters, so the mask ends with the number.
test.each([
  ['0812345678', 'xxxxxx5678'],
  ['12345', 'xxxxx'],
  ['', ''],
])('masks the phone number %j as %j', (tel, shown) => expect(maskedPhone(tel)).toBe(shown));

test('accepts a new password only if both entries match', () => {
  expect(hasEqualPasswords({password: 'a', confirm_password: 'a'})).toBe(true);
  expect(hasEqualPasswords({password: 'a', confirm_password: 'a '})).toBe(false);
  expect(hasEqualPasswords({password: '', confirm_password: ''})).toBe(false);
});

// The end counts as reached from 980 (1000 less 20): 480 + 500 just meets it. The hint needs an
// offset above 120, so 121 is the first whole number to show it.
test.each([
  [100, {isAtEnd: false, showsHint: false}],
  [121, {isAtEnd: false, showsHint: true}],
  [480, {isAtEnd: true, showsHint: false}],
])(
  'with 500 of 1000 points of a text visible, scrolling by %d points results in the reading progress %j',
  (offset, reading) => expect(getReadingProgress(offset, 500, 1000)).toEqual(reading),
);
