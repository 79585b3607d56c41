import {dateText, toDate} from '@/core/lib/dates/dates';
import {convertFormatToStr, convertStrToFormat, textCheckFormat} from './formats';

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

describe.each(Object.entries(cases))('%s', (format, values) => {
  test.each(values)('%j reads %j', (value, shown) => expect(convertStrToFormat(value, format)).toBe(shown));
});

test('a date keeps its day through every form in which answers hold it', () => {
  const day = new Date(2026, 11, 25);
  for (const value of [day, '2026-12-25', String(day), day.toISOString(), convertFormatToStr(day)]) {
    expect(dateText(toDate(value) as Date)).toBe('2026-12-25');
  }
});

test.each([
  ['tel', '081-234-5678', undefined, '0812345678'],
  ['tel', '081 234 5678', 'phone_number', '0812345678'],
  ['discount', '1,000 ', 'money', '1000'],
  ['number_car', '1กข 1234', 'idcar', '1กข1234'],
  ['amount', '1,500', undefined, '1500'],
  ['amount', 0, undefined, ''],
  ['house_number', '99/1-3', undefined, '99/1-3'],
  ['house_no', '99/1-2', undefined, '99/1-2'],
  ['soi_new', 'สุขสวัสดิ์ 3-5', undefined, 'สุขสวัสดิ์ 3-5'],
  ['occupation_road', 'พระราม 2, ช่องทางคู่ขนาน', undefined, 'พระราม 2, ช่องทางคู่ขนาน'],
  ['p_house_no2', '1,3', undefined, '1,3'],
  ['truck_6_detail', '1,000', undefined, '1000'],
  ['email', 'a-b@c-d.co', undefined, 'a-b@c-d.co'],
  ['customer_email', 'a-b@c-d.co', undefined, 'a-b@c-d.co'],
  ['contact', 'a-b@c-d.co', 'email', 'a-b@c-d.co'],
])('a typed %s of %j (%s) is stored as %j', (ref, typed, format, stored) => {
  expect(textCheckFormat(ref, typed, format)).toBe(stored);
});
