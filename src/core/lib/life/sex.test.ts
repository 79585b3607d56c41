/*
 * Checks titles against sex and age, including the limit between 14 and 15, an unknown sex or age,
 * and a rank that fits anyone.
 */
import {isTitleValidFor} from './sex';

test.each([
  ['นาย', 'ชาย', 44, true],
  ['นาง', 'ชาย', 44, false],
  ['นางสาว', 'หญิง', 15, true],
  ['เด็กชาย', 'ชาย', 14, true],
  ['เด็กชาย', 'ชาย', 15, false],
  ['นาง', 'หญิง', 5, false],
  ['นาง', 'หญิง', undefined, true],
  ['นาง', '', 44, true],
  ['ว่าที่ร้อยตรี', 'หญิง', 44, true],
])('the form of address %s is valid for the sex "%s" and the age %s: %s', (title, sex, age, isOwn) => {
  expect(isTitleValidFor(title, sex, age)).toBe(isOwn);
});
