/*
 * Runs the screen for the insured's details against mocked server answers and checks the requests,
 * the messages and the navigation. `open` builds the route parameters from a fixed plan and
 * numbers the issued quotations KV1, KV2 and so on, so an expected number tells which issue
 * request it came from. The tests cover an agent who gets a quotation, a member whose plan is
 * saved directly, and a name that is kept between visits. Saved plans outlive a screen and are
 * therefore reset before each test.
 */
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import {getOrCreateBegunJob} from '@/core/session/begunJob';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {options} from '@/forms/fields/fields';
import {resetSavedPlans} from '../application/savedPlans';
import LifeDetailScene from './LifeDetailScene';

const ISSUE = '/quotation/generate_pdf_life';
const SAVE = '/system/save-plan-life';
const PLAN = '/system/get_detailplan_life_by_quonum';
const plan = {
  set_package_name: 'ชุด',
  company: 'ก',
  age: 35,
  sex: 'M',
  pay_period: 'รายปี',
  total_premium: '11,200',
  main: {company: 'ก', logo_path: 'logo', name_package: 'หลัก', sum_insured: 300_000, premium: 10_000},
  additional: [{company: 'ก', name_package: 'รักษา', option: 1_000_000, premium: 1200, premium_after_discount: 1200}],
};
const insured = {title: 'นาย', name: 'สมชาย', lastname: 'ใจดี', tel: '0812345678'};
const birth = {birth_day: '09', birth_month: '05', birth_year: '2533'};

/**
 * `typed` is spread after the birth date and the plan, so it can replace either, such as `sex` or
 * `birth_day`. The premium per period comes last and stays fixed.
 */
async function open(typed: OpenRecord, answers: OpenRecord = {}) {
  // Counts within one `open` call. A test that swaps the answer for a fixed failure doesn't
  // advance it, so the first success is still KV1.
  let issued = 0;
  const item = {
    fullName: '',
    summaryObj: plan,
    DetailObj: {...birth, ...plan, ...typed, total_premium_per_period: 11_200},
  };
  const app = await openScreen(LifeDetailScene, {
    params: {flow: 'LIFE', item, header: 'ออกใบเสนอราคา'},
    answers: {
      '/default/work1': {data_title: options('นาย', 'นาง')},
      [ISSUE]: () => ({url: 'https://a.b/q.pdf', quo_num: `KV${++issued}`, filename: 'q.pdf'}),
      [SAVE]: {quo_num: ''},
      [PLAN]: {status: 'wait-info'},
      ...answers,
    },
  });
  return {...app, sent: (path: string) => app.requests.filter((sent) => sent.path === path).map(({body}) => body)};
}
beforeEach(resetSavedPlans);

/**
 * Tells whether the button can be pressed. A button without an accessibility state counts as
 * enabled.
 */
const isOpen = (name: string) => !screen.getByRole('button', {name}).props.accessibilityState?.disabled;

test('issues the quotation for an agent without saving the plan', async () => {
  sessionStore.set({isMember: false, card_ins_type_life: 'A'});
  const {press, sent, moves, messages, answers, type} = await open(insured);
  // Keeps the numbering function, which is put back after the simulated failure.
  const issue = answers[ISSUE];
  // The message is empty, so the screen has to show its own fallback text.
  answers[ISSUE] = {success: false, result: null, message: ''};
  await press('ออกใบเสนอราคา');
  expect([messages, moves]).toEqual([['กรุณาลองอีกครั้ง'], []]);

  answers[ISSUE] = issue;
  await type('นามสกุล', 'ใจดี-รักดี');
  await press('ออกใบเสนอราคา');
  // Stands for an application begun with the first quotation, whose answers should later turn up
  // under KV2.
  getOrCreateBegunJob('KV1').forms = {4: {email: 'a@b.th'}};
  // Empties the array in place, because `moves` is the same array that the app keeps filling. The
  // later check then sees just the second quotation.
  moves.length = 0;
  // The trailing space must be gone in the request and in the next screen's item.
  await type('ชื่อ', 'สมศักดิ์ ');
  await press('ออกใบเสนอราคา');
  // `age` is sent as text, although the plan holds the number 35 and the next screen's item keeps
  // it as a number.
  const body = {
    ...insured,
    name: 'สมศักดิ์',
    lastname: 'ใจดี-รักดี',
    ...birth,
    ...plan,
    age: '35',
    total_premium_per_period: 11_200,
  };
  expect(sent(ISSUE).at(-1)).toEqual(body);
  expect(sent(SAVE)).toEqual([]);
  // `PDFObj` repeats the request body, while `SaveOBJ` is a reduced form for saving. Its birth
  // date uses the Gregorian year: 2533 - 543 = 1990. In `additional`, the company is left out and
  // the premium 1200 becomes text.
  const item = expect.objectContaining({
    assuredTitle: 'นาย',
    assuredName: 'สมศักดิ์',
    assuredNameLastname: 'สมศักดิ์ ใจดี-รักดี',
    fullName: 'สมศักดิ์ ใจดี-รักดี',
    assuredTel: '0812345678',
    gender: 'ชาย',
    age: 35,
    quo_url: 'https://a.b/q.pdf',
    quo_num: 'KV2',
    filename: 'q.pdf',
    name: 'สมศักดิ์',
    PDFObj: body,
    SaveOBJ: {
      title: 'นาย',
      name: 'สมศักดิ์',
      lastname: 'ใจดี-รักดี',
      tel: '0812345678',
      age: '35',
      sex: 'M',
      birthDate: '1990-05-09',
      quo_num: 'KV2',
      set_package_name: 'ชุด',
      company: 'ก',
      pay_period: 'รายปี',
      total_premium_per_period: 11_200,
      main: {name_package: 'หลัก', sum_insured: 300_000, premium: 10_000},
      additional: [{option: 1_000_000, name_package: 'รักษา', premium: '1200'}],
    },
  });
  expect(moves).toEqual([['route', 'LifeQuotationScene', {flow: 'LIFE', item, header: 'ใบเสนอราคา'}]]);
  // The answers of the begun application are carried over to the corrected quotation.
  expect(getOrCreateBegunJob('KV2').forms).toEqual({4: {email: 'a@b.th'}});
  // The answers aren't carried over to another customer.
  await type('ชื่อ', 'วิชัย');
  await type('เบอร์โทรศัพท์ 10 หลัก', '0899999999');
  await press('ออกใบเสนอราคา');
  // Four requests were sent: the failed one and those for KV1, KV2 and KV3. The new customer
  // starts with no forms.
  expect([sent(ISSUE).length, getOrCreateBegunJob('KV3').forms]).toEqual([4, {}]);
});

test("reuses the quotation number of a member's plan after a lost response", async () => {
  sessionStore.set({isMember: true});
  const {press, pick, type, sent, moves, answers, messages} = await open({}, {[SAVE]: 'TIMEOUT_ERROR'});
  await pick(/^คำนำหน้า/, 'นาย');
  await type('ชื่อ', 'สมชาย');
  await type('นามสกุล', 'ใจดี');
  // Nine digits are one too few, so the button must stay disabled.
  await type('เบอร์โทรศัพท์ 10 หลัก', '081234567');
  expect(isOpen('ดำเนินการต่อ')).toBe(false);
  await type('เบอร์โทรศัพท์ 10 หลัก', '0812345678');
  // The title doesn't match the sex for which the premium was calculated.
  await pick(/^คำนำหน้า/, 'นาง');
  expect(isOpen('ดำเนินการต่อ')).toBe(false);
  await pick(/^คำนำหน้า/, 'นาย');
  await press('ดำเนินการต่อ');
  expect(moves).toEqual([]);

  answers[SAVE] = {};
  await press('ดำเนินการต่อ');
  // The second press sends KV1 again, so the lost response didn't use up a new number.
  expect(sent(SAVE).map(({quo_num}) => quo_num)).toEqual(['KV1', 'KV1']);
  const item = expect.objectContaining({quo_num: 'KV1', assuredName: 'สมชาย'});
  expect(moves).toEqual([['route', 'LifePersonalInfoScene', {item, header: 'กรอกรายละเอียด'}]]);

  answers[SAVE] = {success: false, result: null, message: 'ใบเสนอราคาหมดอายุ'};
  await press('ดำเนินการต่อ');
  // The server doesn't store a plan that it has rejected.
  answers[PLAN] = async () => {
    // From here on, looking up a plan fails with 404. The last press is expected to save under KV3
    // instead of repeating KV2.
    throw {success: false, message: 'ไม่พบใบเสนอราคา KV2', httpStatus: 404};
  };
  await press('ดำเนินการต่อ');
  expect(messages.at(-1)).toBe('ใบเสนอราคาหมดอายุ');
  expect(sent(SAVE).map(({quo_num}) => quo_num)).toEqual(['KV1', 'KV1', 'KV2', 'KV3']);
});

test('keeps the entered name when the birth date changes', async () => {
  sessionStore.set({isMember: true, cuscode: 'KV50001'});
  // Opens the screen for the given choices, reads the name it starts with and unmounts it, so that
  // the next call begins with a new screen.
  const shownFor = async (chosen: OpenRecord) => {
    const {unmount} = await open(chosen);
    const {value} = screen.getByLabelText('ชื่อ').props;
    unmount();
    return value;
  };
  const {type, unmount} = await open({});
  await type('ชื่อ', 'สมชัย');
  unmount();
  expect(await shownFor({birth_day: '10'})).toBe('สมชัย');
  // A different sex starts with an empty name, unlike the changed birth day above.
  expect(await shownFor({sex: 'F'})).toBe('');
  resetSavedPlans();
  // With the original choices, the name is gone after the reset, so it was kept with the saved
  // plans and not in the screen.
  expect(await shownFor({})).toBe('');
});
