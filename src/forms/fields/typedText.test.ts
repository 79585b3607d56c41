/*
 * Checks the limits on typed text against real job forms, and the length check for formatted
 * numbers. With only digits allowed, " 10400" passes only because its space is removed before the
 * check, while the "x" of "12x" stays and fails. The 99 digits pass as `lastname` sets no maximum
 * length.
 */
import {form_address_1, form_work_1} from '@/forms/jobs/job';
import {findField, hasLength, isTextAllowed} from './typedText';

test.each([
  ['tel', '0812345678', true],
  ['tel', '081-234-5678', true],
  ['tel', '081 234 5678', true],
  ['tel', '08123456789', false],
  ['tel', '081 234 5678 x', true],
  ['tel', '', true],
  ['zipcode_new', ' 10400', true],
  ['zipcode_new', '104001', false],
  ['lastname', '1'.repeat(99), true],
  ['lastname', '12x', false],
])('if only digits are allowed, the field %s accepts the text "%s": %s', (ref, text, taken) => {
  expect(isTextAllowed(findField([...form_work_1, ...form_address_1], ref), text, true)).toBe(taken);
});

test('hasLength ignores the dashes of a formatted phone number', () => {
  expect(hasLength('081-234-5678', 10)).toBe(true);
  expect(hasLength('081-234-567', 10)).toBe(false);
  expect(hasLength(undefined, 10)).toBe(false);
});
