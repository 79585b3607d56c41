/*
 * Operates both questionnaire screens through their Thai labels and checks messages, save requests
 * and navigation. `open` mounts a screen with a prepared answer for each request path, and a test
 * can replace such an answer later to let a retry succeed. Entered answers outlive an unmount,
 * which the test about corrections relies on by opening the screens repeatedly with the same
 * quotation number.
 */
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import LifePayerQuestionScene from './LifePayerQuestionScene';
import LifeQuestionScene from './LifeQuestionScene';

const SAVE = '/system/save-information-life';
const SAVED = '/system/get_information_life_by_quonum';
const options = (...labels: string[]) => labels.map((label) => ({label, value: label}));
/**
 * Day 30 with the months 02 and 09 lets a test choose a date that doesn't exist and repair it by
 * changing only the month.
 */
const dates = {data_day: options('30'), data_month: options('02', '09'), data_year: options('2567')};
/**
 * The number 'KV1' differs from the one sent, which shows that the payment screen gets the record
 * that was read back after saving.
 */
const saved = {quo_num: 'KV1', name: 'มานี', lastname: 'ใจดี', age: '35', sex: 'F', total_premium: 12500};

// Answers are stored by quotation number, so each test uses its own number.
let quo_num = '';
beforeEach(() => {
  // Gives 'Q' in the first test, 'QQ' in the second and so on, so no number repeats.
  quo_num += 'Q';
});

async function open(item: OpenRecord, Screen = LifeQuestionScene, answers: OpenRecord = {}) {
  // The test's `item` and `answers` are spread after the defaults, so they can replace the
  // quotation number or a single path.
  const app = await openScreen(Screen, {
    params: {header: 'แบบสอบถาม', item: {quo_num, name: 'มานี', ...item}},
    answers: {'/default/work1': {}, '/covid/getDefault': dates, [SAVE]: {}, [SAVED]: saved, ...answers},
  });
  // `sent` is a function so that it sees the requests made up to the call. Failed saves are
  // included, in order.
  return {...app, sent: () => app.requests.filter(({path}) => path === SAVE).map(({body}) => body)};
}
/**
 * Throws if there is no such button, so `false` means that it exists but is disabled.
 */
const isReady = (name: string) => !screen.getByRole('button', {name}).props.accessibilityState?.disabled;
const NEXT = 'ข้อต่อไป';
const FINISH = 'ถัดไป';

// The session store is shared by the tests, so a membership left on would change the route in
// later ones.
afterEach(() => sessionStore.set({isMember: false}));

test('keeps the answers when the user switches between questions', async () => {
  const {press, type, sent, moves} = await open({questionList: ['Q1', 'Q3']});
  // Fills in one whole company. The 1000000 typed here is expected as '1,000,000' in the request.
  const tell = async (company: string) => {
    await type('ชื่อบริษัทประกัน', company);
    await type('ทุนประกันชีวิต (บาท)', '1000000');
    for (const label of ['ทุนประกันอุบัติเหตุ (บาท)', 'ทุนประกันโรคร้ายแรง (บาท)', 'ค่าชดเชยรายวัน (บาทต่อวัน)'])
      await type(label, '0');
    await press('ไม่มี');
  };
  const name = () => screen.getByLabelText('ชื่อบริษัทประกัน').props.value;

  await press('มี');
  await tell('ก');
  await press('2');
  expect([name(), isReady(NEXT)]).toEqual(['', false]);
  await tell('ข');
  await press('1');
  expect(name()).toBe('ก');
  // Goes to Q3 and back, to check that both companies also survive a change of question.
  await press(NEXT);
  await press('ไม่เคย');
  await press('ข้อก่อนหน้า');
  await press('2');
  expect(name()).toBe('ข');

  // Emptying only the name leaves company 2 partly filled in, which blocks both buttons although
  // company 1, now shown, is complete.
  await type('ชื่อบริษัทประกัน', '');
  await press('1');
  expect(screen.getByText('บริษัทที่ 2 ยังกรอกไม่ครบ')).toBeOnTheScreen();
  expect([isReady(NEXT), isReady(FINISH)]).toEqual([false, false]);
  await press('2');
  await press('ไม่มีบริษัทที่ 2');
  expect(name()).toBe('ก');
  // Q3 was answered earlier, so the questionnaire can be finished from the first question.
  await press(FINISH);
  const {detail} = sent()[0].question.Q1;
  // The removed company must not be sent as an empty second entry.
  expect(detail).toHaveLength(1);
  expect(detail[0]).toMatchObject({company: 'ก', life_sum_insured: '1,000,000', compensation: '0', is_effected: 'ไม่มี'});
  expect(sent()[0]).toMatchObject({name: 'มานี', questionList: ['Q1', 'Q3'], question: {Q3: {answer: 'ไม่เคย'}}});
  expect(moves).toEqual([
    ['route', 'LifeSignScene', {header: 'ลงลายมือชื่อ', item: {quo_num, name: 'มานี', questionList: ['Q1', 'Q3']}}],
  ]);
});

test('accepts details only for ticked illnesses', async () => {
  const {press, pick, type, messages, sent} = await open({questionList: ['Q12']});
  await press('เคย');
  // The choices of this field are the ticked illnesses. None is ticked yet, so a message appears
  // instead of a list.
  await press('โรคหรือภาวะที่เป็น');
  expect(messages).toEqual(['กรุณาเลือกโรคหรือภาวะที่เป็นจากรายการด้านบนก่อน']);
  await press('เบาหวาน');
  await pick('โรคหรือภาวะที่เป็น', 'เบาหวาน');
  await pick('วันที่รักษา', '30');
  await pick('เดือนที่รักษา', '02');
  expect(messages.slice(1)).toEqual(['ไม่มีวันที่ 30 กุมภาพันธ์']);
  // The refused month leaves the list open, so the other month can be pressed directly. The date
  // becomes 30-09-2567.
  await press('09');
  await pick('ปีที่รักษา', '2567');
  for (const label of ['วิธีการรักษา', 'อาการปัจจุบัน']) await type(label, 'กินยา');
  expect(isReady(FINISH)).toBe(false);
  await type('สถานพยาบาล', 'ศิริราช');
  await press(FINISH);
  const {symptom, detail} = sent()[0].question.Q12;
  expect(symptom).toEqual({เบาหวาน: true});
  expect(detail[0]).toMatchObject({disease: 'เบาหวาน', date: '30-09-2567', medthod: 'กินยา', hospital: 'ศิริราช'});
});

test("continues with the payer's questions after the insured's", async () => {
  const item = {questionList: ['Q3'], questionList_payer: ['Q7']};
  const insured = await open(item);
  await insured.press('ไม่เคย');
  await insured.press(FINISH);
  const question = {Q3: {answer: 'ไม่เคย'}};
  // Nothing is saved yet: the insured's answers travel in the route parameters and are saved
  // together with the payer's.
  expect(insured.sent()).toEqual([]);
  expect(insured.moves).toEqual([
    [
      'route',
      'LifePayerQuestionScene',
      {header: 'แบบสอบถามของผู้ชำระเบี้ย', item: {quo_num, name: 'มานี', ...item, question}},
    ],
  ]);
  // Removes the first screen, so that the queries below can only find the payer's fields.
  insured.unmount();

  const payer = await open({...item, question}, LifePayerQuestionScene, {[SAVE]: {success: false, message: ''}});
  await payer.type('ส่วนสูง (ซ.ม.)', '170');
  await payer.type('น้ำหนัก (ก.ก.)', '65.');
  // The unfinished '65.' has to stay in the field, or no decimals could be typed. The request then
  // contains '65.50'.
  expect(screen.getByLabelText('น้ำหนัก (ก.ก.)').props.value).toBe('65.');
  await payer.type('น้ำหนัก (ก.ก.)', '65.5');
  await payer.press('ไม่เปลี่ยน');
  await payer.press(FINISH);
  expect([payer.messages, payer.moves]).toEqual([['กรุณาลองอีกครั้ง'], []]);
  payer.answers[SAVE] = {};
  await payer.press(FINISH);
  // Index 1 is the second attempt, as the refused save was sent too.
  expect(payer.sent()[1]).toMatchObject({question, question_payer: {Q7: {height: '170', weight: '65.50'}}});
  expect(payer.moves).toMatchObject([['route', 'LifeSignScene', {item: {quo_num}}]]);
});

test('takes members to the payment after the health questions', async () => {
  sessionStore.set({isMember: true});
  // The save succeeds but reading the application back fails, so the user must stay on the screen
  // and see a message.
  const {press, answers, messages, moves} = await open({questionList: ['Q8']}, undefined, {
    [SAVED]: 'TIMEOUT_ERROR',
  });
  await press('ไม่เป็น');
  await press(FINISH);
  expect([messages, moves]).toEqual([['กรุณาลองอีกครั้ง'], []]);
  answers[SAVED] = saved;
  await press(FINISH);
  expect(moves).toMatchObject([
    ['route', 'PaymentMemberLifeScene', {flow: 'LIFE', header: 'ชำระเงิน', item: {fullName: 'มานี ใจดี', quo_num: 'KV1'}}],
  ]);
});

test('restores the health answers after a correction of the application', async () => {
  // Q7 is in both lists, so the heights 170 and 155 show that the insured's and the payer's
  // answers are kept apart.
  const item = {questionList: ['Q3', 'Q7'], questionList_payer: ['Q7'], payer_name: 'สมชาย', payer_idcard: '1'};
  const HEIGHT = 'ส่วนสูง (ซ.ม.)';
  const height = () => screen.getByLabelText(HEIGHT).props.value;
  const insured = await open(item);
  await insured.press('ไม่เคย');
  await insured.press(NEXT);
  await insured.type(HEIGHT, '170');
  insured.unmount();
  const payer = await open(item, LifePayerQuestionScene);
  expect(height()).toBe('');
  await payer.type(HEIGHT, '155');
  payer.unmount();

  // Neither a new name of the insured nor a new ID card number of the payer may discard the
  // answers.
  const corrected = {...item, name: 'มานะ', payer_idcard: '2'};
  await open(corrected);
  expect(height()).toBe('170');
  screen.unmount();
  await open(corrected, LifePayerQuestionScene);
  expect(height()).toBe('155');
  screen.unmount();
  // Another quotation or another payer's name must start with empty fields, so that nobody gets
  // someone else's health answers.
  for (const other of [{quo_num: 'another'}, {payer_name: 'สมหญิง'}]) {
    await open({...corrected, ...other}, LifePayerQuestionScene);
    expect(height()).toBe('');
    screen.unmount();
  }
  // The user left the form at the second question, which no longer exists. The first one opens instead.
  await open({...corrected, questionList: ['Q7']});
  expect(height()).toBe('170');
});

test('hides the questions until the date lists have loaded', async () => {
  // The first load fails. Replacing the answer lets the retry button succeed.
  const {press, answers} = await open({questionList: ['Q2']}, undefined, {'/covid/getDefault': 'SERVER_ERROR'});
  expect(screen.queryByText('ข้อที่ 1.')).toBeNull();
  answers['/covid/getDefault'] = dates;
  await press('ลองอีกครั้ง');
  expect(screen.getByText('ข้อที่ 1.')).toBeOnTheScreen();
});
