import {getReadingProgress, hasEqualPasswords, maskedPhone} from './accountRules';

test.each([
  ['0812345678', 'xxxxxx5678'],
  ['12345', 'xxxxx'],
  ['', ''],
])('%j is shown as %j', (tel, shown) => expect(maskedPhone(tel)).toBe(shown));

test('a new password counts only when both entries are equal to the letter', () => {
  expect(hasEqualPasswords({password: 'a', confirm_password: 'a'})).toBe(true);
  expect(hasEqualPasswords({password: 'a', confirm_password: 'a '})).toBe(false);
  expect(hasEqualPasswords({password: '', confirm_password: ''})).toBe(false);
});

test.each([
  [100, {isAtEnd: false, showsHint: false}],
  [121, {isAtEnd: false, showsHint: true}],
  [480, {isAtEnd: true, showsHint: false}],
])('scrolled %d points down a notice of 1000 in a window of 500', (offset, reading) =>
  expect(getReadingProgress(offset, 500, 1000)).toEqual(reading),
);
