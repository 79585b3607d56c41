/*
 * Runs the needs form from loading the careers to the route call, and checks which answers it
 * requires and which typed text it refuses. The first test changes who pays halfway through, so
 * the payer fields appear and become required.
 */
import {openScreen} from '@test/openScreen';
import {fireEvent, screen} from '@testing-library/react-native';
import LifeScene from './LifeScene';

const CAREERS = '/default/pa';
const careers = {data_carreer: [{label: 'ค้าขาย', value: 'C3'}]};
const text = (label: string) => screen.getByLabelText(label).props.value;
/**
 * Compares strictly with true, so a button without an accessibility state counts as open.
 */
const isClosed = () => screen.getByRole('button', {name: 'เช็คแผนประกัน'}).props.accessibilityState?.disabled === true;
/** Selects an answer. Both questions have the same two options. */
const answer = (question: 0 | 1, name: string) => fireEvent.press(screen.getAllByRole('radio', {name})[question]);

test('requires the answers about the payer only if the insured does not pay', async () => {
  const {answers, press, pick, type, moves} = await openScreen(LifeScene, {answers: {[CAREERS]: 'NETWORK_ERROR'}});
  answers[CAREERS] = careers;
  await press('ลองอีกครั้ง');

  await type('อายุ ผู้เอาประกัน', '35');
  await pick('เพศ ผู้เอาประกัน', 'หญิง');
  answer(0, 'ไม่ใช่');
  await pick('อาชีพ ผู้เอาประกัน', 'ค้าขาย');
  answer(1, 'ใช่');
  expect(isClosed()).toBe(true);
  await press('เพิ่ม รายได้สูงสุดต่อปี');
  expect(isClosed()).toBe(false);

  // The payer fields join the required ones here, so a form that was complete a moment ago closes
  // again until they are filled.
  answer(1, 'ไม่ใช่');
  expect(isClosed()).toBe(true);
  await type('อายุ ผู้ชำระเบี้ย', '60 ปี');
  await pick('เพศ ผู้ชำระเบี้ย', 'ชาย');
  await pick('อาชีพ ผู้ชำระเบี้ย', 'ค้าขาย');
  await press('เช็คแผนประกัน');
  // The payer answers arrive under plain keys, without the prefix that the payer field IDs have in
  // the scene. The age keeps its suffix, as the scene removes the length limit from that field.
  const payer = {personal_age: '60 ปี', personal_gender: 'ชาย', personal_career: 'C3'};
  const item = {
    age: '35',
    gender: 'หญิง',
    question1: 'ไม่ใช่',
    career: 'C3',
    question2: 'ไม่ใช่',
    income: '50000',
    ...payer,
  };
  expect(moves).toEqual([['route', 'LifeSuggestScene', {flow: 'LIFE', item, header: 'เลือกแบบประกัน'}]]);
});

test('rejects invalid ages and incomes', async () => {
  const {press, type} = await openScreen(LifeScene, {answers: {[CAREERS]: careers}});
  await type('อายุ ผู้เอาประกัน', '35');
  // The stored 35 must survive a third digit, a Thai letter and a hyphen.
  for (const refused of ['355', '3ก', '3-6']) await type('อายุ ผู้เอาประกัน', refused);
  expect(text('อายุ ผู้เอาประกัน')).toBe('35');
  const income = 'รายได้สูงสุดต่อปี';
  await press(`เพิ่ม ${income}`);
  // After the increase to 50,000, neither this decrease nor the refused texts below may change the
  // value.
  await press(`ลด ${income}`);
  for (const refused of ['0', '50000ก']) await type(income, refused);
  expect(text(income)).toBe('50,000');
  await type(income, '');
  expect(text(income)).toBe('');
  // Follows a user who replaces the first digit: 50,000 becomes 0,000 when the 5 is deleted, and
  // 40,000 when a 4 is typed. The middle step must stay visible, or the remaining zeros would be
  // lost.
  for (const [typed, shown] of [
    ['50000', '50,000'],
    ['0,000', '0,000'],
    ['40,000', '40,000'],
  ]) {
    await type(income, typed);
    expect(text(income)).toBe(shown);
  }
});
