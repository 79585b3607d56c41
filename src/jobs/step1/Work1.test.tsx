/*
 * Tests the first step of a paid motor job through the rendered screen, with prepared server
 * answers for each path. A typical test opens the screen, types or picks answers, presses the next
 * button and checks the record handed to the second step. Typed answers outlive a screen, so the
 * quotation number keeps the tests apart.
 */
import {openScreen} from '@test/openScreen';
import {jobDetail, paidRecord as state} from '@test/paidJob';
import {postalTable} from '@test/postalTable';
import {fireEvent, screen} from '@testing-library/react-native';
import {onPickerPicture} from '@/core/device/pictures';
import {getOrCreateBegunJob} from '@/core/session/begunJob';
import type {OpenRecord} from '@/core/types/records';
import {usePageCloseWarning} from '@/platform/usePageEnd';
import Work1 from './Work1';

// The picture picker is a mock, so a test that scans must first say which picture it yields.
jest.mock('@/core/device/pictures');
jest.mock('@/platform/usePageEnd');

const DETAIL = '/system/get_detailwork_by_quonum';
const LISTS = '/default/work1';
const OCR = '/ocr/idcard-ocr';
const picture = {name: 'card.png', file: 'image', type: 'image/png', uri: 'file:///card.png'};

/**
 * `one('01')` gives `[{label: '01', value: '01'}]`.
 */
const one = (...labels: string[]) => labels.map((label) => ({label, value: label}));
const titles = [
  {label: 'นางสาว', value: '1', type: 'บุคคลทั่วไป'},
  {label: 'นาย', value: '2', type: 'บุคคลทั่วไป'},
  {label: 'บริษัท', value: '3', type: 'นิติบุคคล'},
];
/**
 * Each postcode has a single row, so typing 20001 is enough to determine province, amphoe and
 * district.
 */
const detail = {
  ...jobDetail,
  arr_address: postalTable(['ก', 'เมือง', 'บางนา', '10002'], ['ข', 'ท่า', 'ใน', '20001']),
};
/**
 * The years are in the Buddhist Era: 2530 is 1987 and 2545 is 2002.
 */
const lists = {data_title: titles, data_day: one('01'), data_month: one('02'), data_year: one('2530', '2545')};

// What is typed in a job's form is stored with the job, so each test has a job of its own.
let quo_num = '';
// Gives 'Q', 'QQ', 'QQQ' and so on. The number only grows, so it never repeats within this run of
// the tests.
beforeEach(() => {
  quo_num += 'Q';
});

/**
 * `more` replaces whole parameters. A test that passes its own `state` must therefore spread the
 * shared one and repeat `quo_num`. `answers` replaces the server's answer path by path.
 */
const open = (more: OpenRecord = {}, answers: OpenRecord = {}) =>
  openScreen(Work1, {
    params: {item: {quo_num}, state: {...state, quo_num}, ...more},
    answers: {[DETAIL]: detail, [LISTS]: lists, ...answers},
  });
type App = Awaited<ReturnType<typeof open>>;

/**
 * Reads the parameters of the last move, so a test can call it several times. Without a move it
 * returns an empty object, and the checks on its content fail.
 */
const handedOn = async (app: App): Promise<OpenRecord> => {
  await app.press('ถัดไป');
  return app.moves.at(-1)?.[2] ?? {};
};

test('passes all answers to the second step', async () => {
  const app = await open({flow: 'AUTO'});
  // The job and the option lists are the only requests made while the screen opens.
  expect(app.requests.map(({path}) => path)).toEqual([`${DETAIL}?quo_num=${quo_num}`, `${LISTS}?company=`]);
  await app.type('นามสกุล', 'มีชัย');
  await app.pick('คำนำหน้าชื่อ', 'นาย');
  await app.type('เลขตัวถัง', 'ab-12');
  // Only the postcode is typed. The other three parts of the address below come from the row of
  // 20001.
  await app.type('รหัสไปรษณีย์', '20001');
  const {item, flow, state: job} = await handedOn(app);
  expect([app.moves[0][1], item, flow]).toEqual(['Work2', {quo_num}, 'AUTO']);
  // The chassis number 'ab-12' is handed on as 'AB12', in capitals and without the hyphen.
  expect(job).toMatchObject({title: 'นาย', name: 'มานี', lastname: 'มีชัย', id_motor2: 'AB12', birthDate: '1990-05-07'});
  expect(job).toMatchObject({province: 'ข', amphoe: 'ท่า', district: 'ใน', zipcode: '20001'});
});

test('asks a company for its tax number', async () => {
  // The birth date is blank, yet a company can still go on to the second step.
  const app = await open({state: {...state, quo_num, birthDate: ''}});
  await app.press('นิติบุคคล');
  expect(screen.queryByLabelText('นามสกุล')).toBeNull();
  await app.type('ชื่อบริษัท', 'เอ บี จำกัด');
  await app.type('เลขประจำตัวผู้เสียภาษี', '0105500000001');
  const {state: job, flow} = await handedOn(app);
  expect([job.type_holder, job.name, job.lastname, flow]).toEqual(['นิติบุคคล', 'เอ บี จำกัด', undefined, undefined]);
});

// Follows one job through two visits: the record's passport number, a replacement, then a Thai ID
// number and finally a change to a company.
test('a foreigner can change the passport number', async () => {
  const foreigner = {state: {...state, quo_num, idcard: 'AB1234567'}};
  const app = await open(foreigner);
  expect((await handedOn(app)).state.id_card).toBe('AB1234567');
  const passport = 'เลขบัตรประชาชน/หนังสือเดินทาง';
  await app.type(passport, '');
  await app.type(passport, 'CD7654321');
  app.unmount();

  const again = await open(foreigner);
  // The record still contains AB1234567, so this shows that the stored answer takes precedence
  // over it.
  expect((await handedOn(again)).state.id_card).toBe('CD7654321');
  // After a leading 1 the field is found under the label that no longer mentions a passport.
  await again.type(passport, '1');
  await again.type('เลขบัตรประชาชน', '1100200300405');
  expect((await handedOn(again)).state.id_card).toBe('1100200300405');
  await again.press('นิติบุคคล');
  // The ID number typed for a person isn't carried over as the company's tax number.
  expect(screen.getByLabelText('เลขประจำตัวผู้เสียภาษี')).toHaveDisplayValue('');
});

// Each row has a name, the ID number in the record and the number that the customer types. The
// rows cover passport numbers with and without letters, and a Thai ID number of 13 digits.
test.each([
  ['John', '', 'AB1234567'],
  ['John', '', '123456789'],
  ['Urs', '', 'X1234567'],
  ['Malee', '', '1100200300405'],
  // The record lacks the letters of the passport number, as manually entered quotations only contain its digits.
  ['John', '1234567', 'AB1234567'],
  ['John', '12345678', 'E12345678'],
])('a customer named %s with the stored ID number "%s" can enter the number %s', async (name, idcard, typed) => {
  const app = await open({state: {...state, quo_num, name, idcard}});
  const field = 'เลขบัตรประชาชน/หนังสือเดินทาง';
  // Even the rows with a stored number start with an empty field, so an incomplete number from the
  // record isn't displayed.
  expect(screen.getByLabelText(field)).toHaveDisplayValue('');
  // Seven characters are too few in each row: 'X1234567' is cut to 'X123456', which keeps the
  // button disabled.
  await app.type(field, typed.slice(0, 7));
  expect(screen.getByRole('button', {name: 'ถัดไป'})).toBeDisabled();
  await app.type(field, typed);
  expect((await handedOn(app)).state.id_card).toBe(typed);
});

// The shared record has a Thai name. Typing 'John' alone changes the label of the ID field,
// without reopening the screen.
test('accepts a passport number as soon as the name is in Latin letters', async () => {
  const app = await open();
  await app.type('ชื่อ', 'John');
  const field = 'เลขบัตรประชาชน/หนังสือเดินทาง';
  // An ID number that lacks a digit isn't accepted as a passport number.
  await app.type(field, '110020030040');
  expect(screen.getByRole('button', {name: 'ถัดไป'})).toBeDisabled();
  await app.type(field, 'AB1234567');
  expect((await handedOn(app)).state.id_card).toBe('AB1234567');
});

test('restores the typed answers when the user returns to the form', async () => {
  const app = await open();
  await app.type('ที่อยู่', '99/9');
  app.unmount();
  await open();
  expect(screen.getByLabelText('ที่อยู่')).toHaveDisplayValue('99/9');
  screen.unmount();
  const first = quo_num;
  // Opens a second job, whose address is still the record's '9'. Since `quo_num` itself grows, the
  // next test can't meet this job again.
  quo_num += 'Q';
  await open();
  expect(screen.getByLabelText('ที่อยู่')).toHaveDisplayValue('9');
  screen.unmount();
  await open({state: {...state, quo_num: first}});
  expect(screen.getByLabelText('ที่อยู่')).toHaveDisplayValue('99/9');
});

test('scanning another ID card replaces the previous image', async () => {
  const {forms} = getOrCreateBegunJob(quo_num);
  // `forms[2]` holds the answers of the second step. It starts with two images, so the test can
  // tell the removal of one from the loss of both.
  forms[2] = {img_idcard: {...picture, name: 'older.png'}, img_copy_car: picture};
  const app = await open({}, {[OCR]: {}});
  // Passes the picture straight to the form's callback, along with the field that asked for it.
  jest.mocked(onPickerPicture).mockImplementation(async (info, onPicked) => onPicked?.(picture, info as never));
  await app.pick('สแกนหรืออัพโหลดบัตรประชาชน', 'เลือกภาพ');
  expect(forms[2]).toEqual({img_copy_car: picture});
});

test('asks for the postcode before the district', async () => {
  const app = await open();
  // Four digits match no row of the postal table, so there are no districts to offer and pressing
  // the field gives the warning.
  await app.type('รหัสไปรษณีย์', '1000');
  await app.press('เขต/อำเภอ');
  expect(app.messages).toEqual(['กรุณากรอกรหัสไปรษณีย์ให้ถูกต้องก่อน']);
});

test('requires a complete delivery address', async () => {
  const app = await open();
  await app.press('ที่อยู่อื่น');
  expect(screen.getByText('กรอกที่อยู่ใหม่')).toBeTruthy();
  // The new address fields are still empty, and each of them is required.
  expect(screen.getByRole('button', {name: 'ถัดไป'})).toBeDisabled();
});

test('offers a retry if the job fails to load', async () => {
  const app = await open({}, {[DETAIL]: 'NETWORK_ERROR'});
  expect(screen.queryByText('ถัดไป')).toBeNull();
  // The retry reads the replaced answer, so the second load succeeds.
  app.answers[DETAIL] = detail;
  await app.press('ลองอีกครั้ง');
  expect(screen.getByRole('button', {name: 'ถัดไป'})).toBeEnabled();
});

describe('scanning a document', () => {
  const scan = async (app: App, tile: string) => {
    jest.mocked(onPickerPicture).mockImplementation(async (info, onPicked) => onPicked?.(picture, info as never));
    await app.pick(tile, 'เลือกภาพ');
  };

  test.each([
    ['สแกนหรืออัพโหลดบัตรประชาชน', 'img_idcard', 'idcard'],
    ['สแกนหรืออัพโหลดสมุดรถ', 'img_copy_car', 'bookcar'],
  ])('scanning a document with "%s" fills in the form and attaches the image', async (tile, ref, ocr_type) => {
    // `extra` shows that a value from the scan reaches the second step even if the form has no
    // field for it.
    const app = await open({}, {[OCR]: {birth_day: '09', carprovince: 'ข', extra: 1}});
    await scan(app, tile);
    // The first two requests loaded the page, so the scan is the third. Comparing entries instead
    // of the object also checks their order.
    expect(Object.entries(app.requests[2].body)).toEqual([
      ['quo_num', quo_num],
      [ref, 'card.png'],
      ['ocr_type', ocr_type],
    ]);
    expect(jest.mocked(onPickerPicture).mock.lastCall?.[0]).toMatchObject({take: true});
    // A browser warns the user before it closes the page.
    expect(jest.mocked(usePageCloseWarning).mock.lastCall?.[0]()).toBe(true);
    const {state: job} = await handedOn(app);
    expect(job).toMatchObject({birth_day: '09', carprovince: 'ข', extra: 1, [ref]: picture});
  });

  // The server's own message is shown if it has one. An empty message and a server error share a
  // default text, while a lost connection has its own.
  test.each([
    [{success: false, message: 'ภาพไม่ชัด'}, 'ภาพไม่ชัด'],
    [{success: false, message: ''}, 'ความละเอียดภาพไม่ชัดเจน!'],
    ['SERVER_ERROR', 'ความละเอียดภาพไม่ชัดเจน!'],
    ['NETWORK_ERROR', 'เชื่อมต่อระบบไม่ได้ กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง'],
  ])('keeps the typed answers if scanning the ID card fails (response %j)', async (answer, message) => {
    const app = await open({}, {[OCR]: answer});
    await app.type('นามสกุล', 'มีชัย');
    await scan(app, 'สแกนหรืออัพโหลดบัตรประชาชน');
    expect(app.messages).toEqual([message]);
    const {state: job} = await handedOn(app);
    // A failed scan leaves the image unattached, so the form doesn't keep a picture that couldn't
    // be read.
    expect([job.lastname, job.img_idcard]).toEqual(['มีชัย', undefined]);
  });
});

test('asks for all details of each named driver', async () => {
  // The record holds the drivers as JSON text, which the screen parses before it renders their
  // cards.
  const drivers = [
    {idx: 1, birthDate: '1987-01-01'},
    {idx: 2, birthDate: '2005-01-01'},
  ];
  const app = await open({state: {...state, quo_num, drivers: JSON.stringify(drivers)}});
  expect(screen.getAllByText(/^ระบุผู้ขับขี่ /)).toHaveLength(2);
  expect(screen.getByRole('button', {name: 'ถัดไป'})).toBeDisabled();
  await app.press('ปีเกิด');
  expect(screen.getByRole('button', {name: '2545'})).toBeTruthy();
  expect(screen.queryByRole('button', {name: '2530'})).toBeNull();
  // The name fields are those of the policyholder, driver 1 and driver 2, so index 2 is the second
  // driver.
  fireEvent.changeText(screen.getAllByLabelText('ชื่อ')[2], 'John');
  await app.type('เลขบัตรประชาชน/หนังสือเดินทาง', 'AB1234567');
  expect(screen.getByLabelText('เลขบัตรประชาชน/หนังสือเดินทาง')).toHaveDisplayValue('AB1234567');
  // Only the driver with the Latin name may enter a passport number. The policyholder and the
  // first driver keep the plain ID field.
  expect(screen.getAllByLabelText('เลขบัตรประชาชน')).toHaveLength(2);
});
