/*
 * Runs the application screen against canned server answers and checks what the user sees, what is
 * sent and where the app goes next. `open` starts the screen and returns helpers; `fill` completes
 * the form, after which a test changes the answers it is about. Tests can replace entries of
 * `app.answers` while the screen is open to change later responses.
 */
import {openScreen} from '@test/openScreen';
import {postalTable} from '@test/postalTable';
import {fireEvent, screen, within} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import LifePersonalInfoScene from './LifePersonalInfoScene';

// Sets the text that fills in the form when it is typed as an email address. The other settings
// stay real.
jest.mock('@/core/config', () => {
  const {settings} = jest.requireActual('@/core/config');
  return {settings: {...settings, lifeTestTrigger: 'fill'}};
});

/** The titles of the headings that were rendered. */
const mockDrawn: string[] = [];
// Jest moves this call above the imports and lets the factory use `mockDrawn` because of its
// `mock` prefix. The array is first read when a heading renders, by which time it exists.
jest.mock('@/components/headers/HeadLine', () => {
  const {HeadLine} = jest.requireActual('@/components/headers/HeadLine');
  return {
    HeadLine(props: {title?: string}) {
      if (props.title) mockDrawn.push(props.title);
      return HeadLine(props);
    },
  };
});

const SAVE = '/system/save-information-life';
const INFORMATION = '/system/get_information_life_by_quonum';

/**
 * Builds options whose label and value are equal: `one('01')` gives `[{label: '01', value:
 * '01'}]`.
 */
const one = (...labels: string[]) => labels.map((label) => ({label, value: label}));
const person = {assuredTitle: 'นาย', assuredName: 'วิชัย', assuredLastname: 'พูนผล', assuredTel: '0812345678', age: 36};
const information = {isAdult: true, birthDate: '1990-05-17', questionList: [], questionList_payer: [], type_status: ''};

// Answers are stored by quotation number, so each test uses its own number.
let quo_num = '';
// Gives `Q`, `QQ` and so on, so no number repeats.
beforeEach(() => {
  quo_num += 'Q';
});
// The session store outlives a test, so a member's session would otherwise carry over to the next
// one.
afterEach(() => sessionStore.set({isMember: false}));

/**
 * `more` changes single values of the application data, while `answers` replaces whole responses
 * by path.
 */
async function open(more: OpenRecord = {}, answers: OpenRecord = {}) {
  const item = {...person, quo_num, fullName: 'วิชัย พูนผล', gender: 'ชาย', DetailObj: {}};
  const app = await openScreen(LifePersonalInfoScene, {
    params: {item, header: 'กรอกรายละเอียด'},
    answers: {
      '/default/work1': {data_title: one('นาย', 'นาง')},
      '/covid/getDefault': {
        address: postalTable(['ก', 'เมือง', 'บางนา', '10002'], ['ข', 'ท่า', 'ใน', '20001']),
        data_day: one('01', '29'),
        data_month: one('02'),
        data_year: one('2530', '2575'),
        personal: one('บุตร'),
      },
      [INFORMATION]: {...information, ...more},
      [SAVE]: {},
      ...answers,
    },
  });
  // Searches within the question, as several questions have the same choices.
  const choose = async (question: string, answer: string) => {
    fireEvent.press(within(screen.getByLabelText(question)).getByRole('radio', {name: answer}));
    await app.settle();
  };
  return {
    ...app,
    item,
    choose,
    /** Fills in the form without naming any beneficiaries or, for an adult, a separate payer. */
    async fill() {
      fireEvent.changeText(screen.getAllByLabelText('อีเมล')[0], 'fill');
      // A minor's form doesn't ask this question, so looking for it would fail.
      if (more.isAdult !== false) await choose('มีผู้ชำระเบี้ยหรือไม่', 'ไม่มี');
      await choose('มีผู้รับผลประโยชน์หรือไม่', 'ไม่มี');
      await app.pick(/สัญชาติ ประเทศที่เกิด/, 'ไม่มี');
      await app.pick(/Green card/, 'ไม่เป็น');
      await app.pick(/หน้าที่เสียภาษี/, 'ไม่มี');
      await app.pick(/183 วัน/, 'ไม่มี');
    },
    // Includes requests that the server refused, in the order they were sent.
    saved: () => app.requests.filter(({path}) => path === SAVE).map(({body}) => body),
  };
}

/**
 * Looks the button up on each call, so a test sees its current state.
 */
const next = () => screen.getByRole('button', {name: 'ถัดไป'});

test('opens the signing screen once the server has accepted the application', async () => {
  const app = await open({}, {[SAVE]: {success: false}});
  expect(next()).toBeDisabled();
  await app.fill();
  await app.press('ถัดไป');
  // After a refusal, the user gets a message and stays on the form.
  expect([app.messages, app.moves]).toEqual([['กรุณาลองอีกครั้ง'], []]);

  app.answers[SAVE] = {};
  await app.press('ถัดไป');
  const record = {quo_num, name: 'วิชัย', sex: 'M', pay_period: 'รายปี', email: 'test@example.com', beneficiary: []};
  // Two requests: the refused one and the repeated one, both with the complete record.
  expect(app.saved()).toEqual([expect.objectContaining(record), expect.objectContaining(record)]);
  expect(app.moves).toEqual([
    ['route', 'LifeSignScene', {item: expect.objectContaining(record), header: 'ลงลายมือชื่อ', flow: undefined}],
  ]);
});

const questions = {questionList: ['Q1'], questionList_payer: ['Q4']};

// The columns are the test's name, changes to the application data, whether the user is a member,
// the next screen, its parameters and the number of save requests. Manually entered plans are
// saved right away, even with health questions in the data. Otherwise the questions come first and
// nothing is saved yet.
test.each<[string, OpenRecord, boolean, string, OpenRecord, number]>([
  [
    'the payment screen for a manually entered plan',
    {type_status: 'key', ...questions},
    false,
    'PaymentLifeScene',
    {header: 'ชำระเงิน'},
    1,
  ],
  [
    "the members' payment screen for a member's manually entered plan",
    {type_status: 'key'},
    true,
    'PaymentMemberLifeScene',
    {flow: 'LIFE'},
    1,
  ],
  [
    "the insured's health questions before the payer's",
    questions,
    false,
    'LifeQuestionScene',
    {header: 'แบบสอบถาม'},
    0,
  ],
  [
    "the payer's health questions if the insured has none",
    {questionList_payer: ['Q4'], questionList: null, isAdult: false},
    false,
    'LifePayerQuestionScene',
    {item: expect.objectContaining({question: {}, questionList_payer: ['Q4'], payer_birthDate: '1982-01-01'})},
    0,
  ],
])('the application form is followed by %s', async (_, more, isMember, target, params, saves) => {
  sessionStore.set({isMember});
  const app = await open(more);
  await app.fill();
  await app.press('ถัดไป');
  expect(app.moves).toEqual([['route', target, expect.objectContaining(params)]]);
  expect(app.saved()).toHaveLength(saves);
});

test('locks the answers from the quotation, but lets the user enter a missing date of birth', async () => {
  const app = await open();
  // Takes the first match, as labels such as the first name can occur again further down the form.
  const isLocked = (label: string) => screen.getAllByLabelText(label)[0].props.editable === false;
  expect(['ชื่อ', 'นามสกุล', 'เบอร์โทรศัพท์มือถือ 10 หลัก', 'อายุ'].map(isLocked)).toEqual([true, true, true, true]);
  expect(screen.getByRole('button', {name: 'คำนำหน้าชื่อ'})).toBeDisabled();
  expect(screen.getByRole('button', {name: 'ปีเกิด'})).toBeDisabled();
  expect(screen.getByRole('radio', {name: 'หญิง'})).toBeDisabled();
  app.unmount();

  // Another number, so the second form doesn't start with the answers of the first.
  quo_num += 'Q';
  const keyed = await open({birthDate: ''});
  // The date of birth picked below is 1 February 2530, which is 1987. On 31 January 2027 the 40th
  // birthday is still a day away, so the age has to be 39.
  jest.setSystemTime(new Date(2027, 0, 31));
  await keyed.pick('วันเกิด', '01');
  await keyed.pick('เดือนเกิด', '02');
  await keyed.pick('ปีเกิด', '2530');
  expect(screen.getByLabelText('อายุ')).toHaveDisplayValue('39');
});

test('offers a retry if the server returns no application data', async () => {
  // A successful response without a result is treated like a failed one.
  const app = await open({}, {[INFORMATION]: {success: true, result: null}});
  app.answers[INFORMATION] = information;
  await app.press('ลองอีกครั้ง');
  expect(next()).toBeDisabled();
});

test('rejects an impossible expiry date of an ID card', async () => {
  const app = await open();
  await app.choose('ประเภทบัตร', 'บัตรประชาชน');
  await app.pick('วันหมดอายุ', '29');
  await app.pick('เดือนหมดอายุ', '02');
  // 2574 is 2031, which has no 29 February. 2575 is 2032, a leap year, so the same day and month
  // are accepted below.
  await app.type('ปีหมดอายุ', '2574');
  expect(app.messages).toEqual(['ไม่มีวันที่ 29 กุมภาพันธ์ 2574']);
  expect(screen.getByLabelText('ปีหมดอายุ')).toHaveDisplayValue('');
  await app.type('ปีหมดอายุ', '2575');
  expect(screen.getByLabelText('ปีหมดอายุ')).toHaveDisplayValue('2575');
});

test('asks for the parents and the payer if the insured is a minor', async () => {
  await open({isAdult: false});
  // The payer's form is shown without asking, since a minor needs a payer.
  expect(screen.queryByText('มีผู้ชำระเบี้ยหรือไม่')).toBeNull();
  expect(screen.getByText('กรอกข้อมูลผู้ชำระเบี้ยประกัน')).toBeTruthy();
  expect(screen.getByLabelText('อาชีพของบิดา')).toBeTruthy();
  // The payer's occupation. A minor isn't asked for one.
  expect(screen.getAllByLabelText('อาชีพประจำ')).toHaveLength(1);
});

test("copies the insured's address to the payer", async () => {
  const app = await open({isAdult: false});
  fireEvent.changeText(screen.getAllByLabelText('รหัสไปรษณีย์')[0], '10002');
  await app.press('คัดลอกที่อยู่จากผู้เอาประกัน');
  const districts = screen.getAllByRole('button', {name: 'เขต/อำเภอ'});
  // The postcode fills in the insured's district, and copying gives the payer the same one. The
  // third address stays empty.
  expect(districts.map(({props}) => props.accessibilityValue.text)).toEqual(['เมือง', 'เมือง', '']);
  fireEvent.press(districts[1]);
  await app.settle();
  // Two buttons and one option in the sheet: the payer's choices follow from the copied address
  // too.
  expect(screen.getAllByText('เมือง')).toHaveLength(3);
});

test('requires the full name of each partly entered beneficiary', async () => {
  const app = await open();
  await app.fill();
  await app.choose('มีผู้รับผลประโยชน์หรือไม่', 'มี');
  expect(next()).toBeEnabled();
  // The insured has a field with this label as well. The beneficiary's is the last one.
  const firstName = () => screen.getAllByLabelText('ชื่อ').at(-1)!;
  const tapGrey = () => app.press('ดูว่ายังขาดอะไร');

  await app.choose('คนที่', '3');
  await app.press('ล้างข้อมูล');
  // Beneficiary 3 now has a first name but no title or surname, which makes the entry incomplete
  // even while beneficiary 1 is displayed.
  fireEvent.changeText(firstName(), 'สมใจ');
  await app.choose('คนที่', '1');
  expect(screen.getByText('ผู้รับผลประโยชน์คนที่ 3 ยังไม่ได้กรอกคำนำหน้าชื่อ นามสกุล')).toBeTruthy();
  expect(next()).toBeDisabled();
  await tapGrey();
  // Tapping the disabled button has brought beneficiary 3 back.
  expect(firstName()).toHaveDisplayValue('สมใจ');

  await app.press('ล้างข้อมูล');
  // An empty beneficiary is allowed, but the remaining shares are 5, 5 and 80, which is 90 in
  // total.
  expect(next()).toBeDisabled();
  await tapGrey();
  // Nobody is incomplete now, so the first beneficiary is displayed, whose share can be corrected.
  expect(firstName()).toHaveDisplayValue('หนึ่ง');

  // The share of the cleared beneficiary has to be given to another beneficiary.
  expect(screen.getByText('เปอร์เซ็นต์แบ่งของทุกคนรวมกันได้ 90% ต้องเท่ากับ 100%')).toBeTruthy();
  expect(next()).toBeDisabled();
  // Raises the first share from 5 to 15, which brings the total to 100.
  await app.type('เปอร์เซ็นต์แบ่ง (1-100)', '15');
  expect(screen.queryByText(/ทุกคนรวมกันได้/)).toBeNull();
  await app.press('ถัดไป');
  // The cleared third beneficiary is left out, and the others keep their order.
  expect(app.saved()[0].beneficiary.map(({name, percent}: OpenRecord) => [name, percent])).toEqual([
    ['หนึ่ง', '15'],
    ['สอง', '5'],
    ['สี่', '80'],
  ]);
});

test('typing re-renders only the card that contains the field', async () => {
  const app = await open({isAdult: false});
  // Discards the headings of the first render. The array is emptied in place, as the mock holds on
  // to the same one.
  mockDrawn.length = 0;
  await app.type('ชื่อ-นามสกุลของบิดา', 'ก');
  // The father's name belongs to the insured's card, so this heading has to be drawn again. It
  // also proves that the recording works.
  expect(mockDrawn).toContain('กรอกข้อมูลผู้เอาประกัน');
  expect(mockDrawn).not.toContain('กรอกข้อมูลผู้ชำระเบี้ยประกัน');
  expect(mockDrawn).not.toContain('การรับรองสถานะ (FATCA)');
});

test('restores the entered answers when the user returns to the form', async () => {
  const app = await open();
  await app.type('อาชีพประจำ', 'ครู-อาจารย์');
  await app.choose('อาชีพอื่นๆ', 'มี');
  // The second income field exists once the user has stated another occupation.
  const otherIncome = () => screen.getAllByLabelText('รายได้ต่อปี')[1];
  fireEvent.changeText(otherIncome(), '120,000 - 200,000');
  // Leaving the field must not strip the commas or the range from the text.
  fireEvent(otherIncome(), 'blur');
  expect(otherIncome()).toHaveDisplayValue('120,000 - 200,000');
  app.unmount();
  // Opens the form with the same quotation number, which is how it finds the stored answers.
  await open();
  expect(screen.getAllByLabelText('อาชีพประจำ')[0]).toHaveDisplayValue('ครู-อาจารย์');
  expect(otherIncome()).toHaveDisplayValue('120,000 - 200,000');
});

test('does not send a current address that is the same as the registered address', async () => {
  const app = await open();
  await app.fill();
  const sameAddress = 'ที่อยู่ปัจจุบันตามทะเบียนบ้าน';
  // The second of three addresses: registered, current and work address.
  const road = () => screen.getAllByLabelText('ถนน')[1];
  await app.choose(sameAddress, 'ไม่ใช่');
  fireEvent.changeText(road(), 'เพชรเกษม');
  // Hides the current address again, although its road has been entered.
  await app.choose(sameAddress, 'ใช่');
  await app.press('ถัดไป');
  const sent = Object.keys(app.saved()[0]);
  expect(sent).toContain('road');
  // The payer's answers are left out for the same reason: `fill` states that there is no separate
  // payer.
  expect(sent.filter((key) => /^(current|payer)_/.test(key))).toEqual([]);
  await app.choose(sameAddress, 'ไม่ใช่');
  // The hidden road was left out of the request but not deleted, so it reappears with the address.
  expect(road()).toHaveDisplayValue('เพชรเกษม');
});

test('offers a retry if the application fails to load', async () => {
  const app = await open({}, {[INFORMATION]: {success: false, message: 'ไม่พบใบเสนอราคา'}});
  expect(screen.getByText('ไม่พบใบเสนอราคา')).toBeTruthy();
  // Without loaded data there is no form, just the server's message and the retry button.
  expect(screen.queryByText('ถัดไป')).toBeNull();
  app.answers[INFORMATION] = information;
  await app.press('ลองอีกครั้ง');
  expect(next()).toBeDisabled();
});
