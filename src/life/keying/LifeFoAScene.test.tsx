/*
 * Fills in the request form as a user would and checks what is posted, which messages appear and
 * whether the screen closes. `open` supplies working answers for each endpoint, which a test can
 * override at the start or change later through `answers`. `fill` leaves the phone number
 * incomplete, so each test has to finish it before it can send.
 */
import {openScreen} from '@test/openScreen';
import {fireEvent, screen} from '@testing-library/react-native';
import {ScrollView} from 'react-native';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import LifeFoAScene from './LifeFoAScene';

const INSURERS = '/life/get-life-company-key';
const DATES = '/covid/getDefault';
const PLANS = '/default/key-packages-life';
const SAVE = '/system/save-plan-life-foa';
const options = (...labels: string[]) => labels.map((label) => ({label, value: label}));
const MISSING = /กรุณากรอกข้อมูลให้ครบถ้วน/;

async function open(answers: OpenRecord = {}) {
  // Set before the screen opens, because the initial answers take `id_cus` from the session.
  sessionStore.set({cuscode: 'KV1'});
  const app = await openScreen(LifeFoAScene, {
    answers: {
      [INSURERS]: ['รุ่งอรุณ', 'สายธาร'].map((company) => ({company, logo_path: ''})),
      [DATES]: {data_day: options('5'), data_month: options('9'), data_year: options('2533')},
      // Puts the requested company into the labels, so that a plan shows which insurer it was
      // loaded for.
      [PLANS]: ({company}: OpenRecord) => ({main: options(`ออม ${company}`, `บำนาญ ${company}`), additional: []}),
      [SAVE]: {},
      ...answers,
    },
  });
  const fill = async () => {
    await app.type('ชื่อ-นามสกุล', 'มานี มีนา-สุข');
    await app.type('อาชีพ', 'ค้าขาย');
    for (const [label, option] of [
      ['วัน', '5'],
      ['เดือน', '9'],
      ['ปีเกิด', '2533'],
    ])
      await app.pick(label, option);
    // Nine digits, one short of a complete number.
    await app.type('เบอร์โทร', '081234567');
    await app.pick('บริษัทประกันชีวิตที่สนใจ', 'รุ่งอรุณ');
  };
  // Filters the requests anew on each call, so it also counts those sent after `open` returned.
  return {...app, fill, saved: () => app.requests.filter(({path}) => path === SAVE).map(({body}) => body)};
}

test('requires a complete phone number', async () => {
  const {answers, fill, messages, moves, press, saved, settle, type} = await open({
    [SAVE]: {success: false, message: 'ไม่พบรหัสผู้แนะนำ'},
  });
  const scrollTo = jest.spyOn(ScrollView.prototype as never as {scrollTo: () => void}, 'scrollTo').mockReturnValue();
  await fill();
  expect(screen.getByRole('button', {name: 'ยืนยัน'})).toBeDisabled();
  await press(MISSING);
  expect(scrollTo).toHaveBeenCalled();
  // `splice(0)` also empties the list, so the later checks see only newer messages.
  expect(messages.splice(0)).toEqual(['กรอกเบอร์โทร 10 หลัก']);
  // The first number is complete. The eleventh digit and the letter that follow must not change
  // it, as `tel` in the request below shows.
  for (const typed of ['0812345678', '08123456789', '0812345678ก']) await type('เบอร์โทร', typed);
  expect(screen.queryByText(MISSING)).toBeNull();

  await press('ยืนยัน');
  // A refused request shows the server's message and leaves the screen open with its answers.
  expect([messages, moves]).toEqual([['ไม่พบรหัสผู้แนะนำ'], []]);
  answers[SAVE] = {};
  // Pressed twice without waiting in between, which must send a single request.
  fireEvent.press(screen.getByRole('button', {name: 'ยืนยัน'}));
  fireEvent.press(screen.getByRole('button', {name: 'ยืนยัน'}));
  await settle();
  // The year 2533 of the Buddhist era becomes 2533 - 543 = 1990, and month and day get no leading
  // zero. `planpackage` holds the insurer's first plan, although the test never picked one.
  const request = {
    birthDate: '1990-9-5',
    name: 'มานี มีนา-สุข',
    career: 'ค้าขาย',
    tel: '0812345678',
    email: '',
    company: 'รุ่งอรุณ',
    planpackage: 'ออม รุ่งอรุณ',
    amount: '',
    tunprakan: '',
    id_cus: 'KV1',
    detail: '',
  };
  // One request is from the refused attempt, the other from the double press.
  expect(saved()).toEqual([request, request]);
  expect(messages[1]).toBe('บันทึกข้อมูลเรียบร้อยแล้ว');
  expect(moves).toEqual([['goBack']]);
});

test('warns the user that a request without a response may have arrived', async () => {
  const {answers, fill, messages, moves, press, saved, type} = await open({[SAVE]: 'NETWORK_ERROR'});
  await fill();
  await type('เบอร์โทร', '0812345678');
  await press('ยืนยัน');
  expect(screen.getByText(/อาจได้รับคำขอแล้ว/)).toBeTruthy();
  await press('ปิด');
  answers[SAVE] = {};
  // The warning doesn't stop the user from sending again, so two requests are counted.
  await press('ยืนยัน');
  expect([saved().length, messages, moves]).toEqual([2, ['บันทึกข้อมูลเรียบร้อยแล้ว'], [['goBack']]]);
});

test('offers only the plans of the selected insurer', async () => {
  const {answers, fill, pick, press, type} = await open();
  // No insurer is chosen yet, so this field has no options to offer.
  await press('แบบประกันที่สนใจ');
  await fill();
  await type('เบอร์โทร', '0812345678');
  await pick('แบบประกันที่สนใจ', 'บำนาญ รุ่งอรุณ');
  // Picking the same insurer again must keep the chosen plan, which isn't the preselected first
  // one.
  await pick('บริษัทประกันชีวิตที่สนใจ', 'รุ่งอรุณ');
  expect(screen.getByText('บำนาญ รุ่งอรุณ')).toBeTruthy();

  const plans = answers[PLANS];
  // With the plans of the new insurer failing to load, the old plan must be gone and the form
  // incomplete, or a plan of one insurer could be sent with the name of another.
  answers[PLANS] = 'NETWORK_ERROR';
  await pick('บริษัทประกันชีวิตที่สนใจ', 'สายธาร');
  expect(screen.queryByText('บำนาญ รุ่งอรุณ')).toBeNull();
  expect(screen.getByRole('button', {name: 'ยืนยัน'})).toBeDisabled();
  answers[PLANS] = plans;
  // The retry loads the plans and preselects the first, which completes the form again.
  await press('ลองอีกครั้ง');
  expect(screen.getByText('ออม สายธาร')).toBeTruthy();
  expect(screen.getByRole('button', {name: 'ยืนยัน'})).toBeEnabled();
});
