/*
 * Tests the first step of a paid group job, from the opened screen to the record that `Work2Non`
 * receives. The prepared answers contain a user profile with an address of its own, so the tests
 * can tell the policyholder's address from the delivery address. Each test uses a new quotation
 * number, because typed answers are stored with the job.
 */
import {openScreen} from '@test/openScreen';
import {jobDetail} from '@test/paidJob';
import {postalTable} from '@test/postalTable';
import {screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import Work1Non from './Work1Non';

const one = (...labels: string[]) => labels.map((label) => ({label, value: label}));
/**
 * The profile's `district` and `province` are empty, while `district_profile` and
 * `province_profile` are filled. The delivery address must take the latter. Postcode 20001 has two
 * districts, so a choice between them is needed as well.
 */
const answers = {
  '/system/get_detailwork_by_quonum': {
    ...jobDetail,
    arr_address: postalTable(['ก', 'เมือง', 'ใน', '10001'], ['ข', 'ท่า', 'เหนือ', '20001'], ['ข', 'ท่า', 'ใต้', '20001']),
    profile: {
      address: '5',
      city: 'ท่า',
      district: '',
      district_profile: 'เหนือ',
      province: '',
      province_profile: 'ข',
      postcode: '20001',
    },
    type: 'another',
  },
  '/default/work1': {
    data_title: [
      {label: 'นาง', type: 'บุคคลทั่วไป'},
      {label: 'นาย', type: 'บุคคลทั่วไป'},
      {label: 'บริษัท', type: 'นิติบุคคล'},
    ],
    data_day: one('01'),
    data_month: one('02'),
    data_year: one('2530'),
  },
};
/**
 * `name` contains the last name, too. For a person the form splits it off: 'มานี มีนา' with the
 * last name 'มีนา' becomes 'มานี'.
 */
const record = {
  title: 'นาง',
  name: 'มานี มีนา',
  lastname: 'มีนา',
  birthDate: '1990-05-07',
  type: 'GROUP',
  tel: '0812345678',
  idcard: '1234567890123',
  address: '9',
  province: 'ก',
  amphoe: 'เมือง',
  district: 'ใน',
  zipcode: '10001',
};

// What is typed in a job's form is stored with the job, so each test has a job of its own.
let quo_num = '';
beforeEach(() => {
  quo_num += 'Q';
});
/**
 * `changes` overrides single fields of the record, but `quo_num` comes last and stays that of the
 * test.
 */
const open = (changes: OpenRecord = {}, more: OpenRecord = {}) =>
  openScreen(Work1Non, {
    params: {item: {quo_num}, flow: 'GROUP', state: {...record, ...changes, quo_num}},
    answers: {...answers, ...more},
  });
type App = Awaited<ReturnType<typeof open>>;
/**
 * Expects exactly one move, so it can be used once per opened screen.
 */
const handedOn = async (app: App): Promise<OpenRecord> => {
  await app.press('ถัดไป');
  expect(app.moves.map(([, name]) => name)).toEqual(['Work2Non']);
  return app.moves[0][2] ?? {};
};

test('opens the second step of the job form with the entered answers', async () => {
  const app = await open();
  await app.type('นามสกุล', 'มีชัย');
  await app.press('คำนำหน้าชื่อ');
  await app.press('นาย');
  // Eleven digits are typed. The eleventh is dropped and the rest grouped, which gives
  // 081-234-5678.
  await app.type('เบอร์โทรศัพท์ 10 หลัก', '08123456789');
  // Both rows of this postcode share province and amphoe. The district becomes that of the first
  // row, 'เหนือ'.
  await app.type('รหัสไปรษณีย์', '20001');
  const {state, ...more} = await handedOn(app);
  expect(more).toEqual({item: {quo_num}, flow: 'GROUP', formOBJ: {}});
  expect(state).toMatchObject({
    title: 'นาย',
    name: 'มานี',
    lastname: 'มีชัย',
    tel: '081-234-5678',
    type: 'GROUP',
    province: 'ข',
    amphoe: 'ท่า',
    district: 'เหนือ',
    quetions1: 'ไม่เคยทำประกัน',
  });
  // The option lists serve only the form and must not travel on with the answers.
  expect(Object.keys(state).filter((key) => /^data_(title|day|provinces|districts)$/.test(key))).toEqual([]);
});

test('clears the last name if the policyholder is a company', async () => {
  // The title alone makes the policyholder a company. Its name is kept whole, and the last name
  // from the record is emptied.
  const app = await open({title: 'บริษัท', name: 'บริษัท เอ บี จำกัด', lastname: 'เอ'});
  expect(screen.getByLabelText('ชื่อบริษัท')).toHaveDisplayValue('บริษัท เอ บี จำกัด');
  expect(screen.getByLabelText('เลขประจำตัวผู้เสียภาษี')).toBeTruthy();
  const {state} = await handedOn(app);
  expect([state.name, state.lastname, state.type_holder]).toEqual(['บริษัท เอ บี จำกัด', '', 'นิติบุคคล']);
});

test('records a customer who renews a policy as previously insured', async () => {
  // `type_work` of the record decides this answer. Without it, the first test gets the value for a
  // customer who was never insured.
  const {state} = await handedOn(await open({type_work: 'งานต่ออายุ'}));
  expect(state.quetions1).toBe('เคยทำประกันแล้ว');
});

test.each(['AB1234567', '123456789'])('accepts the passport number %s from the payment record', async (idcard) => {
  const app = await open({idcard});
  expect((await handedOn(app)).state.id_card).toBe(idcard);
});

test('requires a company title instead of Mr or Mrs when the policyholder changes to a company', async () => {
  const app = await open();
  // Going to a company and back leaves a valid form, so the personal title is usable again.
  await app.press('นิติบุคคล');
  await app.press('บุคคลทั่วไป');
  expect(screen.getByRole('button', {name: 'ถัดไป'})).toBeEnabled();
  await app.press('นิติบุคคล');
  expect(screen.getByRole('button', {name: 'ถัดไป'})).toBeDisabled();
  await app.press('คำนำหน้าชื่อ');
  await app.press('บริษัท');
  await app.type('เลขประจำตัวผู้เสียภาษี', '0105500000001');
  const {state} = await handedOn(app);
  // A company's name isn't split, so the full 'มานี มีנา' returns and the last name is empty.
  expect(state).toMatchObject({title: 'บริษัท', id_card: '0105500000001', name: 'มานี มีนา', lastname: ''});
});

test("prefills a separate delivery address with the user's name and phone number", async () => {
  // Set before the screen opens, since the recipient's name and phone number are prefilled from
  // the session.
  sessionStore.fullname = 'ผู้ขาย';
  sessionStore.tel = '0899999999';
  const app = await open();
  await app.press('ที่อยู่อื่น');
  expect(screen.getByLabelText('ชื่อผู้รับ')).toHaveDisplayValue('ผู้ขาย');
  await app.type('ชื่อผู้รับ', '');
  expect(screen.getByRole('button', {name: 'ถัดไป'})).toBeDisabled();
  await app.type('ชื่อผู้รับ', 'ลูกค้า');
  const {state} = await handedOn(app);
  // The address is that of the profile, not the policyholder's '9' in 10001. The phone number is
  // grouped like a typed one.
  expect(state).toMatchObject({
    sendtype: 'ที่อยู่ใหม่',
    name_new: 'ลูกค้า',
    tel_new: '089-999-9999',
    address_new: '5',
    province_new: 'ข',
    amphoe_new: 'ท่า',
    district_new: 'เหนือ',
    zipcode_new: '20001',
  });
});

test('offers a retry if the option lists fail to load', async () => {
  // Only the lists fail here, yet the whole page counts as failed and shows the server's message.
  const app = await open({}, {'/default/work1': {success: false, message: 'ระบบปิดปรับปรุง'}});
  expect(screen.getByText('ระบบปิดปรับปรุง')).toBeTruthy();
  Object.assign(app.answers, answers);
  await app.press('ลองอีกครั้ง');
  expect(screen.getByRole('button', {name: 'ถัดไป'})).toBeEnabled();
});
