import {QR_IN_CAR, type QrRow} from '@/constants/payment/qrRows';
import {findTypeFile, isImage, objToformData} from '@/core/lib/files';
import {getDetailRender} from '@/core/lib/payment/qrText';
import {appendFile} from '@/platform/formFiles';
import {normalizeLines, normalizeThaiText, removeChar, uniqueKey} from './text';

jest.mock('@/platform/formFiles');

// A lone mark, as in "อรหํ", stays as it is, since sorting starts at two marks in a row. The
// joiner inside an emoji is kept, but the one after "ก" is removed.
test.each([
  ['\u0E40\u0E40ดง', 'แดง'],
  ['ส\u0E4D\u0E32ลี', 'สำลี'],
  ['น\u0E4D\u0E49\u0E32', 'น้ำ'],
  ['น\u0E49\u0E4D\u0E32', 'น้ำ'],
  ['น\u0E33\u0E49', 'น้ำ'],
  ['ที\u0E35\u0E48\u0E48', 'ที่'],
  ['ผ\u0E49\u0E39', 'ผู้'],
  ['ศักด\u0E4C\u0E34ส\u0E34\u0E17\u0E18\u0E34\u0E4C', 'ศักดิ์สิทธิ์'],
  ['ท\u0E48\u0E35', 'ที่'],
  ['\uFEFFสม\u200Bชาย\u00A0\t \u2060ใจดี\u200E ', 'สมชาย ใจดี'],
  ['อรหํ ๆ', 'อรหํ ๆ'],
  ['👩🏽\u200D💻 ❤\uFE0F\u200B 1\uFE0F\u20E3 ก\u200D', '👩🏽\u200D💻 ❤\uFE0F 1\uFE0F\u20E3 ก'],
])('normalises %j to %j', (text, read) => {
  // The second value checks that normalising a normalised text changes nothing.
  expect([normalizeThaiText(text), normalizeThaiText(read)]).toEqual([read, read]);
});

test('normalises each line of a text, and keeps the line breaks', () => {
  // The empty line in the middle stays, while the one at the end is removed.
  expect(normalizeLines(' \u0E40\u0E40ก้ที่อยู่  ใหม่ \r\n\n99/1\n')).toBe('แก้ที่อยู่ ใหม่\n\n99/1');
});

test('splits the label of an instalment plan into its amounts', () => {
  // `removeChar` drops the piece after the last space, so the label must end with a space and its
  // unit. Without the unit, the last amount would be lost.
  expect(removeChar('(2,000*1)+(1,600*5) บาท')).toEqual(['2,000*1', '1,600*5']);
  expect(removeChar('((5,000*1)+(2,500*2) บาท)')).toEqual(['5,000*1', '2,500*2']);
});

test('formats the payment details below a QR code', () => {
  const instalment = QR_IN_CAR.find((row) => row.subvalue);
  expect(instalment && getDetailRender(instalment, {index: 2, numpay: 6})).toBe('งวดที่ 2 / 6');
  const amount: QrRow = {value: 'amount', label: '', unit: 'บาท'};
  expect(getDetailRender(amount, {amount: '1500'})).toBe('1,500 บาท');
  // An amount of 0 is shown as "0", whereas a missing value is shown as a dash.
  expect(getDetailRender(amount, {amount: 0})).toBe('0 บาท');
  expect(getDetailRender({value: 'name', label: ''}, {})).toBe('-');
});

test('recognises images by their file extension', () => {
  // The dot in the folder "a.b" doesn't start an extension, so a name without one is returned
  // whole.
  expect(findTypeFile('https://files/a.b/scan')).toBe('scan');
  expect(findTypeFile('https://files/a.b/scan.PDF')).toBe('PDF');
  expect([isImage('a/IMG.PNG'), isImage('a/scan.pdf'), isImage('')]).toEqual([true, false, false]);
});

test('removes options whose value has already occurred in the list', () => {
  const options = [{value: 'A', n: 1}, {value: 1}, {value: 'A', n: 2}, {value: '1'}];
  // The first "A" is kept. The number 1 and the string "1" both stay, because a `Set` compares
  // without converting types, unlike `filterRowsBy`.
  expect(uniqueKey('value', options)).toEqual([options[0], options[1], options[3]]);
});

test('converts a record to a multipart form', () => {
  const file = {uri: 'file:///a.png', name: 'a.png', type: 'image/png'};
  // The empty implementation keeps the values out of the real form, so the test can compare the
  // recorded calls.
  const append = jest.spyOn(FormData.prototype, 'append').mockImplementation(() => {});
  const form = objToformData({
    name: 'ก',
    amount: 0,
    absent: undefined,
    none: null,
    slip: file,
    drivers: [{name: 'ข', card: file}, {name: 'ค'}],
  });
  // Undefined values are left out, but null is sent as an empty string and 0 as "0".
  expect(append.mock.calls).toEqual([
    ['name', 'ก'],
    ['amount', '0'],
    ['none', ''],
    ['drivers[0][name]', 'ข'],
    ['drivers[1][name]', 'ค'],
  ]);
  // Files bypass `append` and go to `appendFile` with the same form, under the same nested names.
  expect(jest.mocked(appendFile).mock.calls).toEqual([
    [form, 'slip', file],
    [form, 'drivers[0][card]', file],
  ]);
  // The spy sits on the shared prototype, so it would otherwise stay active for later tests in
  // this run.
  append.mockRestore();
});
