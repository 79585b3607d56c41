/*
 * Checks both directions between a stored value and its text: display through `convertStrToFormat`
 * and `phoneText`, input through `textCheckFormat`. Tables feed most of the assertions, so a new
 * case is usually one new row. Two tests between them pin down which values `toDate` parses, as
 * the date formats show the raw text when it returns null.
 */
import {dateText, toDate} from '@/core/lib/dates/dates';
import type {FormField} from '@/core/types/form';
import {convertFormatToStr, convertStrToFormat, phoneText, textCheckFormat} from './formats';

/**
 * The keys are format names, and each pair holds a value and its displayed text. The number 0
 * gives an empty string because it is falsy, but "0" reaches the formatter. -0.001 rounds to 0 and
 * therefore loses its sign. The year 2567 has no 29 February: `date` keeps the day because it adds
 * 543 to the year number alone, whereas `datetime` moves the whole date and lands on the 28th. In
 * `date_or`, 17:00 UTC on 30 April is already 1 May in Thailand.
 */
const cases: Record<string, [unknown, string][]> = {
  money: [
    [1500, '1,500'],
    ['1500.5', '1,500.50'],
    ['1,234,567.891', '1,234,567.89'],
    [1.005, '1.01'],
    [999.999, '1,000'],
    [0, ''],
    ['0', '0'],
    ['ติดต่อ', '0'],
    [-645.21, '-645.21'],
    ['-645.21', '-645.21'],
    [-0.001, '0'],
    ['พ.ร.บ. 645.21 บาท', '645.21'],
    ['๑,๕๐๐', '1,500'],
    ['5,000-8,000', '5,000-8,000'],
  ],
  money_digit: [[1500, '1,500.00']],
  phone_number: [
    ['0812345678', '081-234-5678'],
    ['021234567', '021234567'],
    ['081-234-5678', '081-234-5678'],
    ['0812345678 ต่อ 12', '081-234-5678 ต่อ 12'],
  ],
  id_card: [['1234567890123', '1-2345-67890-12-3']],
  passport: [['AB1234567', 'AB-1234567']],
  credit: [['4111111111111111', '4111-1111-1111-1111']],
  idcar: [
    ['1กข1234', '1กข-1234'],
    ['กข-1234', 'กข-1234'],
    ['70-1234', '701234'],
    ['ป้ายแดง', 'ป้ายแดง'],
  ],
  date: [
    ['2024-02-29', '29-02-2567'],
    ['2024-12-31 23:59:59', '31-12-2567'],
    ['0000-00-00', '0000-00-00'],
  ],
  date_war: [['2024-05-01', '01-05-2567']],
  date_or: [
    ['2024-05-01', '01-05-2024'],
    ['2024-04-30T17:00:00.000Z', '01-05-2024'],
  ],
  datetime: [['2024-02-29 08:05:00', '28-02-2567 08:05:00']],
  birthday: [
    ['2563-05-09', '2020-05-09'],
    ['2563-02-29', '2020-02-29'],
  ],
  yes_no: [
    ['yes', 'มี'],
    ['no', 'ไม่มี'],
    ['', ''],
  ],
  pay_method: [['success', 'จ่ายหักผลตอบแทน']],
  return_str: [
    ['new', 'งานใหม่'],
    ['ems', 'ems'],
  ],
  line: [['abc', 'abc']],
};

// Each key becomes the `format` of a group, and its pairs become the rows of the inner table.
describe.each(Object.entries(cases))('in the format %s', (format, values) => {
  test.each(values)('%j is displayed as %j', (value, shown) => expect(convertStrToFormat(value, format)).toBe(shown));
});

test('parses the same day from every format of a date', () => {
  // Months count from 0, so 11 is December. A day above 12 can't be mistaken for a month.
  const day = new Date(2026, 11, 25);
  // In Thai time, `toISOString` gives 17:00 on 24 December, so cutting the date out of that string
  // would yield the wrong day.
  for (const value of [day, '2026-12-25', String(day), day.toISOString(), convertFormatToStr(day)]) {
    expect(dateText(toDate(value) as Date)).toBe('2026-12-25');
  }
});

// The `Date` constructor rolls 31 February 2026 over to 3 March when given numbers, so `toDate`
// has to reject such days itself, with or without a time.
test.each(['2026-02-31', '2026-02-31T08:00:00Z', '0000-00-00T00:00:00Z'])('%s is not a date', (value) =>
  expect(toDate(value)).toBeNull(),
);

/**
 * The keyboard is the last thing `findCleaner` looks at. With the same settings, "numbookbank"
 * loses its dashes because of its name, while "smoke_year" keeps its range and unit.
 */
const numberPad = {inputProp: {keyboardType: 'numeric'}} as const;

// Each row holds the field name, the typed text, the field settings and the stored text. For "+66
// (0)2-123-4567", the digits are 66021234567; the leading 660 is replaced by 0, which gives
// 021234567. A salary that ends in a dash after a digit stays as typed, so a half-typed range
// isn't reduced to its first amount.
test.each<[string, string, FormField, string]>([
  ['tel', '081-234 5678', {format: 'phone_number'}, '0812345678'],
  ['tel', '๐๘๑ จๅ/ถุึคตจภ', {format: 'phone_number'}, '081'],
  ['tel', '+66 81 234 5678', {format: 'phone_number'}, '0812345678'],
  ['tel', '+66 (0)2-123-4567', {format: 'phone_number'}, '021234567'],
  ['id_card', '1-2345-67890-12-3', {format: 'id_card'}, '1234567890123'],
  ['id_card', 'AB-123 4567', {format: 'passport'}, 'AB1234567'],
  ['id_card', 'กAB๑23/4567', {format: 'passport'}, 'AB1234567'],
  ['number_car', '1กข-1234 ', {format: 'idcar'}, '1กข1234'],
  ['id_motor2', 'MR0 53 ', {}, 'MR053'],
  ['occupation_email', 'sunee.p @gmail.com', {format: 'email'}, 'sunee.p@gmail.com'],
  ['email', '-', {}, '-'],
  ['discount', '1,000 ', {format: 'money'}, '1000'],
  ['amount_inc', '๑๒,๕๐๐.- บาท', {format: 'money'}, '12500'],
  ['amount_inc', 'พ.ร.บ. 645.21 บ.', {format: 'money'}, '645.21'],
  ['amount_inc', '12,500 บ.', {format: 'money'}, '12500'],
  ['amount_inc', '645.', {format: 'money'}, '645'],
  ['amount_inc', '100,000.00', {format: 'money'}, '100000'],
  ['amount_inc', 'ไม่มี', {format: 'money'}, ''],
  ['salary', '15,000 บาท', {format: 'money'}, '15000'],
  ['salary', '15,000-', {format: 'money'}, '15,000-'],
  ['salary', '15,000-20,000', {format: 'money'}, '15,000-20,000'],
  ['sum', '1,500 000 บาท', {type: 'NUMERIC'}, '1500000'],
  ['numbookbank', '012-3-45678-9', numberPad, '0123456789'],
  ['smoke_year', '๕-๑๐ ปี', numberPad, '5-10 ปี'],
  ['driver1_driverLicense', '65-001 234', numberPad, '65001234'],
  ['benefit_postcode', '10-400.', {}, '10400'],
  ['name', 'บริษัท ไทย-เยอรมัน จำกัด', {}, 'บริษัท ไทย-เยอรมัน จำกัด'],
  ['disease_detail', 'มะเร็ง,โรคหัวใจ', {type: 'INPUT'}, 'มะเร็ง,โรคหัวใจ'],
  // The answers of these fields are stored as typed, whatever the format or the keyboard of the field.
  ['other_income', '5,000-8,000', {format: 'money'}, '5,000-8,000'],
  ['p_house_no2', '99/1-3', numberPad, '99/1-3'],
  ['soi_new', '3-5', numberPad, '3-5'],
])('in the field %s, the input %j with the field settings %j is stored as %j', (ref, typed, field, stored) => {
  expect(textCheckFormat(ref, typed, field)).toBe(stored);
});

// Ten digits are grouped by the `phone_number` format. Nine digits pass through it unchanged and
// get their dashes from the landline pattern, which needs an unbroken run of digits, so
// "02-123-4567" isn't split again.
test.each([
  ['0812345678', '081-234-5678'],
  ['021234567', '02-123-4567'],
  ['053123456', '053-123-456'],
  ['02-123-4567', '02-123-4567'],
  ['1584', '1584'],
  [null, ''],
])('the phone number %j is displayed as %s', (tel, text) => expect(phoneText(tel)).toBe(text));
