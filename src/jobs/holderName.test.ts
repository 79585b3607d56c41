/*
 * Checks how a policyholder's whole name is split into title, first name and last name, and how
 * the name changes with the holder type. The cases share one list of titles, whose `type`
 * separates those of persons from that of a company, and no case changes it.
 */
import {splitHolderName, typedOrRecordedName} from './holderName';

const titles = [
  ...['นาย', 'นาง', 'นางสาว', 'เด็กชาย', 'เด็กหญิง', 'ว่าที่ ร.ต.'].map((label) => ({label, type: 'บุคคลทั่วไป'})),
  {label: 'บริษัท', type: 'นิติบุคคล'},
];

// The longest matching title wins if a word can start after it. In "นางสาวิตรี", "นางสาว" would
// leave a rest that begins with a vowel sign, so the shorter "นาง" is taken.
test.each([
  ['นายธีรพงษ์ วงศ์สวัสดิ์', 'นาย', 'ธีรพงษ์', 'วงศ์สวัสดิ์'],
  ['นาง  สมศรี ทองดี', 'นาง', 'สมศรี', 'ทองดี'],
  ['นางสาวมานี ณ อยุธยา', 'นางสาว', 'มานี', 'ณ อยุธยา'],
  ['น.ส. มานี มีนา', 'นางสาว', 'มานี', 'มีนา'],
  ['นส.มานี มีนา', 'นางสาว', 'มานี', 'มีนา'],
  ['น.ส มานี มีนา', 'นางสาว', 'มานี', 'มีนา'],
  ['นส มานี มีนา', 'นางสาว', 'มานี', 'มีนา'],
  ['น.สมชาย ดี', '', 'น.สมชาย', 'ดี'],
  ['ด.ช.สมชาย ดี', 'เด็กชาย', 'สมชาย', 'ดี'],
  ['ด.ญ. มานี มีนา', 'เด็กหญิง', 'มานี', 'มีนา'],
  ['Mr. John Smith', 'นาย', 'John', 'Smith'],
  ['MR JOHN SMITH', 'นาย', 'JOHN', 'SMITH'],
  ['Mrs.Jane Smith', 'นาง', 'Jane', 'Smith'],
  ['Ms. Jane Smith', 'นางสาว', 'Jane', 'Smith'],
  ['Miss Jane Smith', 'นางสาว', 'Jane', 'Smith'],
  ['Missy Smith', '', 'Missy', 'Smith'],
  ['นางสาวิตรี ทองดี', 'นาง', 'สาวิตรี', 'ทองดี'],
  ['ว่าที่ ร.ต. สมชาย ดี', 'ว่าที่ ร.ต.', 'สมชาย', 'ดี'],
  ['เด็กหญิงมานี มีนา', '', 'เด็กหญิงมานี', 'มีนา'],
  ['คุณสมศรี ทองดี', '', 'สมศรี', 'ทองดี'],
  ['คุณากร ทองดี', '', 'คุณากร', 'ทองดี'],
  ['นาย', 'นาย', '', ''],
  ['บริษัท เอ บี จำกัด', '', 'บริษัท', 'เอ บี จำกัด'],
])('splits "%s" into the title "%s", first name "%s" and last name "%s"', (whole, title, name, lastname) =>
  expect(splitHolderName({name: whole, title: null}, false, titles)).toEqual({title, name, lastname}),
);

test('removes the title from the name', () => {
  // The last name is in both fields here, so it must also be cut from the end of `name`.
  const twice = {title: 'นางสาว', name: 'นางสาวมานี มีนา', lastname: 'มีนา'};
  expect(splitHolderName(twice, false, titles)).toEqual({title: 'นางสาว', name: 'มานี', lastname: 'มีนา'});
  const whole = {name: 'นายเรศ ดี', lastname: 'ดี'};
  // The record's title differs from the "นาย" found in the name, so those letters stay part of the
  // name.
  expect(splitHolderName({...whole, title: 'พระ'}, false, titles)).toEqual({
    title: 'พระ',
    name: 'นายเรศ',
    lastname: 'ดี',
  });
  // Without a list of titles, "นาย" is still cut off, but it isn't returned, as the form doesn't
  // offer it.
  expect(splitHolderName(whole, false, [])).toEqual({title: '', name: 'เรศ', lastname: 'ดี'});
});

test('when the policyholder becomes a company, restores a name whose beginning was taken for a title', () => {
  // Split as a person's name, this gives the title "นาง" and the first name "รองการค้า". A current
  // name equal to that counts as not typed by the user.
  const shop = {name: 'นางรองการค้า จำกัด'};
  expect(typedOrRecordedName(shop, 'รองการค้า', true, titles)).toBe(shop.name);
  expect(typedOrRecordedName(shop, shop.name, false, titles)).toBe('รองการค้า');
  expect(typedOrRecordedName(shop, 'ที่พิมพ์เอง', true, titles)).toBe('ที่พิมพ์เอง');
});
