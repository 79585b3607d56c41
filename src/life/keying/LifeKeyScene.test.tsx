/*
 * Renders the life plan form against a faked server and drives it by its Thai labels, as a user
 * would. `open` maps request paths to answers, and the helpers that it returns fill in the form
 * and list what was sent. A test changes the server's behaviour midway by assigning to `answers`,
 * where an entry can be data, an error name or a function that may throw. The outcome is then read
 * from the recorded requests, the flashed `messages` and the navigation `moves`. The session store
 * and the begun jobs live outside the rendered screen.
 */
import {openScreen} from '@test/openScreen';
import {fireEvent, screen} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {ChangeTrackers} from '@/components/screen/useChangeTracking';
import {getOrCreateBegunJob} from '@/core/session/begunJob';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import LifeKeyScene from './LifeKeyScene';

const INSURERS = '/life/get-life-company-key';
const DEFAULTS = '/default/work1';
const PLANS = '/default/key-packages-life';
const SAVE = '/system/save-plan-life-key';
const INFORMATION = '/system/get_information_life_by_quonum';
const WAITING = '/system/get_wait_all';
const DETAIL = '/system/get_detailplan_life_by_quonum';
/**
 * The label doubles as the value, so the text that a test picks is also the text expected in the
 * request.
 */
const options = (...labels: string[]) => labels.map((label) => ({label, value: label}));
/**
 * The first insurer is selected as soon as the list has loaded, so tests fill in its plan without
 * pressing it.
 */
const insurers = ['รุ่งอรุณ', 'สายธาร'].map((company) => ({company, logo_path: ''}));
const information = {
  quo_num: 'KV7',
  title: 'นาง',
  name: 'มานี',
  lastname: 'มีนา',
  tel: '0812345678',
  age: '35',
  sex: 'F',
};

/**
 * The given answers are spread last and replace the defaults for the same path. `Screen` lets a
 * test wrap the scene in a provider.
 */
async function open(answers: OpenRecord = {}, Screen: ComponentType = LifeKeyScene) {
  const app = await openScreen(Screen, {
    answers: {
      [INSURERS]: insurers,
      [DEFAULTS]: {data_title: options('นาง', 'นาย')},
      // Puts the insurer into the plan's name, so that a plan left over from the previous insurer
      // can be told from one of the new insurer.
      [PLANS]: ({company}: OpenRecord) => ({
        main: options(`ออม ${company}`),
        additional: options('โรคร้ายแรง', 'รายวัน'),
      }),
      [SAVE]: {quo_num: 'KV7'},
      [INFORMATION]: information,
      [DETAIL]: {status: 'wait-key'},
      ...answers,
    },
  });
  // Compares only the start of the path, as some requests carry more after it, such as the plan
  // number. The list is built on every call, so it includes requests sent since the last one.
  const sent = (path: string) => app.requests.filter((request) => request.path.startsWith(path)).map(({body}) => body);
  // The title comes first because a title that doesn't match the sex clears the age and the sex.
  // Both names end in a space on purpose: `body` expects them trimmed.
  const fillPerson = async () => {
    await app.pick('คำนำหน้า', 'นาง');
    for (const [label, text] of Object.entries({ชื่อ: 'มานี ', นามสกุล: 'มีนา ', เบอร์โทร: '0812345678', อายุ: '35'}))
      await app.type(label, text);
    await app.pick('เพศ', 'หญิง');
  };
  /** Types a sum insured. The fields of the plan and its riders have the same label, so `place` selects one of them. */
  const typeSum = (place: number, text: string) =>
    fireEvent.changeText(screen.getAllByLabelText('ทุนประกัน')[place], text);
  // Place 0 is the sum insured of the main plan, as its card precedes those of the riders.
  const fillPlan = async (company: string) => {
    await app.pick('ประกันหลัก', `ออม ${company}`);
    typeSum(0, '500000');
    await app.pick('งวดการชำระ', 'ราย 3 เดือน');
    await app.type('เบี้ยประกันหลัก', '12500.50');
  };
  return {...app, sent, fillPerson, fillPlan, typeSum};
}
const isClosed = () => screen.getByRole('button', {name: 'ยืนยัน'}).props.accessibilityState?.disabled === true;

/**
 * The request expected after `fillPerson` and `fillPlan` with the first insurer. The sex is sent
 * as a code, the amounts stay strings as typed ('12500.50'), and the untouched rider is left out.
 */
const body = {
  title: 'นาง',
  name: 'มานี',
  lastname: 'มีนา',
  tel: '0812345678',
  age: '35',
  sex: 'F',
  company: 'รุ่งอรุณ',
  pay_period: 'ราย 3 เดือน',
  main: {name_package: 'ออม รุ่งอรุณ', sum_insured: '500000', premium: '12500.50'},
  additional: [],
};

test('selecting a rider adds a card for the next rider', async () => {
  const {fillPerson, fillPlan, pick, press, type, typeSum, sent} = await open();
  await fillPerson();
  await fillPlan('รุ่งอรุณ');
  expect(isClosed()).toBe(false);
  expect(screen.queryByText('สัญญาเพิ่มเติม 2')).toBeNull();

  await pick('สัญญาเพิ่มเติม 1', 'รายวัน');
  // A selected rider makes its sum insured and premium required, so the button closes until both
  // are filled in.
  expect(isClosed()).toBe(true);
  typeSum(1, '1000');
  // This text and the Thai digits for the age below must be rejected: the request still has the
  // option '1000' and the age '35'.
  typeSum(1, '1000 บาท');
  await type('อายุ', '๓๕');
  await type('เบี้ยสัญญาเพิ่มเติม', '900');
  expect(screen.getByRole('heading', {name: 'สัญญาเพิ่มเติม 2'})).toBeTruthy();
  await press('ยืนยัน');
  const additional = [{option: '1000', name_package: 'รายวัน', premium: '900'}];
  expect(sent(SAVE)).toEqual([{...body, additional}]);
});

test('the user can remove a selected rider', async () => {
  const {fillPerson, fillPlan, pick, press, type, typeSum, sent} = await open();
  await fillPerson();
  await fillPlan('รุ่งอรุณ');
  await pick('สัญญาเพิ่มเติม 1', 'โรคร้ายแรง');
  await pick('สัญญาเพิ่มเติม 2', 'รายวัน');
  typeSum(2, '1000');
  // Rider 2 moves up to place 1 and keeps its sum of 1000. Place 2 is then empty, so the card for
  // a third rider disappears.
  await pick('สัญญาเพิ่มเติม 1', 'ไม่มีสัญญาเพิ่มเติม');
  expect(screen.queryByText('สัญญาเพิ่มเติม 3')).toBeNull();
  // Only a selected rider has a premium field. One is left after the removal, so the label is
  // unique again.
  await type('เบี้ยสัญญาเพิ่มเติม', '900');
  await press('ยืนยัน');
  expect(sent(SAVE)).toMatchObject([{additional: [{option: '1000', name_package: 'รายวัน', premium: '900'}]}]);
});

test('saves a plan again only if saving failed or the user has changed the data', async () => {
  const {answers, fillPerson, fillPlan, messages, moves, pick, press, settle, sent, type} = await open({
    [SAVE]: {success: false, message: 'บันทึกไม่สำเร็จ'},
    [INFORMATION]: 'NETWORK_ERROR',
  });
  await fillPerson();
  await fillPlan('รุ่งอรุณ');
  await press('ยืนยัน');
  answers[SAVE] = {quo_num: 'KV7'};
  // Two presses without waiting in between imitate a double tap, which must lead to a single save.
  fireEvent.press(screen.getByRole('button', {name: 'ยืนยัน'}));
  fireEvent.press(screen.getByRole('button', {name: 'ยืนยัน'}));
  await settle();
  expect(messages).toEqual(['บันทึกไม่สำเร็จ', 'ดึงข้อมูลไม่สำเร็จ']);
  answers[INFORMATION] = information;
  await press('ยืนยัน');
  // Four presses lead to two saves: the one that failed and the first of the double tap. The last
  // press only fetches the information again, as the plan was already stored.
  expect(sent(SAVE)).toEqual([body, body]);
  const item = expect.objectContaining({quo_num: 'KV7', fullName: 'มานี มีนา', gender: 'หญิง'});
  expect(moves).toEqual([['route', 'LifePersonalInfoScene', {header: 'กรอกรายละเอียด', item}]]);

  getOrCreateBegunJob('KV7').forms = {4: {email: 'a@b.th'}};
  answers[SAVE] = {quo_num: 'KV8'};
  await type('ชื่อ', 'มานะ');
  await press('ยืนยัน');
  expect(sent(SAVE)[2]).toMatchObject({name: 'มานะ'});
  // The new plan takes over the answers of the application, as only the first name was corrected.
  expect(getOrCreateBegunJob('KV8').forms).toEqual({4: {email: 'a@b.th'}});
  // A title that doesn't match the sex clears the age and the sex, as it belongs to another person.
  await pick('คำนำหน้า', 'นาย');
  expect(isClosed()).toBe(true);
  expect(screen.getByLabelText('อายุ')).toHaveDisplayValue('');
  expect(screen.getByRole('button', {name: 'เพศ'})).toHaveTextContent('');
});

test('offers to open the paid sale if the customer has paid for an earlier version of the plan', async () => {
  const {answers, fillPerson, fillPlan, moves, press, sent, type} = await open();
  await fillPerson();
  await fillPlan('รุ่งอรุณ');
  await press('ยืนยัน');
  answers[SAVE] = {quo_num: 'KV8'};
  await type('เบี้ยประกันหลัก', '13000');
  await press('ยืนยัน');
  // Empties the array in place, since the app keeps recording into this same array.
  moves.length = 0;
  // The customer has paid with the code of the first plan. The second plan was deleted from the waiting list.
  answers[DETAIL] = async (_: unknown, path: string) => {
    if (!path.includes('KV7')) throw {success: false, message: 'ไม่พบใบเสนอราคา KV8', httpStatus: 404};
    return {status: 'tran-succ'};
  };
  await type('เบี้ยประกันหลัก', '14000');
  await press('ยืนยัน');
  expect(screen.getByText(/KV7/)).toBeTruthy();
  // The third version isn't saved while the offer is shown: the two requests are those for KV7 and
  // KV8.
  expect([sent(SAVE).length, moves]).toEqual([2, []]);
  // Opening the paid sale needs its information too. If that fails, the offer must stay on the
  // screen so that the second press can succeed.
  answers[INFORMATION] = 'NETWORK_ERROR';
  await press('ไปที่รายการ');
  answers[INFORMATION] = information;
  await press('ไปที่รายการ');
  expect(moves).toMatchObject([['route', 'PaymentLifeScene', {flow: 'LIFE', item: {quo_num: 'KV7'}}]]);
  // Confirming again after that does save the edited plan, although KV7 still counts as paid.
  await press('ยืนยัน');
  expect(sent(SAVE)).toHaveLength(3);
});

test('saves the plan again under a new number if the stored plan was deleted', async () => {
  const {answers, fillPerson, fillPlan, messages, moves, press, sent} = await open();
  await fillPerson();
  await fillPlan('รุ่งอรุณ');
  await press('ยืนยัน');
  getOrCreateBegunJob('KV7').forms = {4: {email: 'a@b.th'}};
  answers[SAVE] = {quo_num: 'KV8'};
  // A timeout doesn't prove that the plan is gone, so it must not cause another save. Only the 404
  // below does.
  answers[INFORMATION] = 'TIMEOUT_ERROR';
  await press('ยืนยัน');
  expect([sent(SAVE).length, messages]).toEqual([1, ['ระบบตอบกลับช้าเกินไป กรุณาลองใหม่อีกครั้ง']]);
  answers[INFORMATION] = (_: unknown, path: string) => {
    if (path.includes('KV7')) throw {success: false, message: 'ไม่พบใบเสนอราคา KV7', httpStatus: 404};
    return {...information, quo_num: 'KV8'};
  };
  // The first press saves the plan as KV8 and the second one reopens KV8, hence three moves but
  // only two saves.
  await press('ยืนยัน');
  await press('ยืนยัน');
  expect(sent(SAVE)).toEqual([body, body]);
  expect(moves.map(([, , params]) => params?.item.quo_num)).toEqual(['KV7', 'KV8', 'KV8']);
  expect(getOrCreateBegunJob('KV8').forms).toEqual({4: {email: 'a@b.th'}});
});

test('looks for the plan in the waiting list after a lost response', async () => {
  const {answers, fillPerson, fillPlan, moves, press, sent} = await open({[SAVE]: 'TIMEOUT_ERROR'});
  await fillPerson();
  await fillPlan('รุ่งอรุณ');
  await press('ยืนยัน');
  await press('ยืนยัน');
  // The server may have stored the plan although its response was lost, so the second press must
  // not send it again.
  expect([sent(SAVE), moves]).toEqual([[body], []]);

  const row = {flow: 'LIFE', tel: '0812345678'};
  answers[WAITING] = [
    {...row, flow: 'AUTO'},
    {...row, quo_num: 'KV9'},
    {...row, quo_num: 'KV8'},
    {...row, quo_num: 'KV7'},
  ];
  // The server returns numbers where the user typed text. 500000 and 12500.5 must match '500000'
  // and '12500.50', and `null` riders must match an empty list.
  const cover = {...body.main, company: 'รุ่งอรุณ', sum_insured: 500_000};
  const held = {...information, pay_period: 'ราย 3 เดือน', additional: null};
  // The customer has two more plans: a different one, and one that was just deleted.
  answers[INFORMATION] = (_: unknown, path: string) => {
    // KV9 is skipped as deleted and KV8 differs by its premium of 9000, which leaves KV7 as the
    // match.
    if (path.includes('KV9')) throw {success: false, message: 'ไม่พบใบเสนอราคา KV9', httpStatus: 404};
    return {...held, main: {...cover, premium: path.includes('KV8') ? 9000 : 12500.5}};
  };
  await press('ยืนยัน');
  expect(sent(SAVE)).toHaveLength(1);
  expect(moves).toMatchObject([['route', 'LifePersonalInfoScene', {item: {quo_num: 'KV7'}}]]);
});

test('selecting another insurer clears the plan', async () => {
  const {answers, fillPerson, fillPlan, messages, pick, press, sent} = await open();
  await fillPerson();
  await fillPlan('รุ่งอรุณ');
  await pick('สัญญาเพิ่มเติม 1', 'รายวัน');
  // Keeps the working answer, to restore it before the retry.
  const plans = answers[PLANS];
  answers[PLANS] = 'NETWORK_ERROR';
  await press('สายธาร');
  expect(isClosed()).toBe(true);
  expect(screen.queryByText('ออม รุ่งอรุณ')).toBeNull();
  expect(screen.queryByText('สัญญาเพิ่มเติม 2')).toBeNull();
  await press('ประกันหลัก');
  expect(messages).toEqual(['เชื่อมต่อระบบไม่ได้ กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง']);

  answers[PLANS] = plans;
  await press('ลองอีกครั้ง');
  await fillPlan('สายธาร');
  await press('ยืนยัน');
  // The insured's name survives the change of insurer, while the rider selected before is gone.
  expect(sent(SAVE)).toMatchObject([{company: 'สายธาร', name: 'มานี', additional: []}]);
});

test('general users can select only yearly payment', async () => {
  // Must precede `open`, as the pay periods are worked out when the form gets its initial answers.
  sessionStore.set({type_user: 'client'});
  const {press} = await open();
  await press('งวดการชำระ');
  // Resets the user type before the expectations, so that a failing one doesn't leave it set for
  // later tests.
  sessionStore.set({type_user: ''});
  expect(screen.getByText('รายปี')).toBeTruthy();
  expect(screen.queryByText('ราย 6 เดือน')).toBeNull();
});

test('shows no form if there are no insurers', async () => {
  const {sent} = await open({[INSURERS]: []});
  expect(screen.getByText('ไม่พบบริษัทประกัน')).toBeTruthy();
  // Without an insurer there is no company to request plans for.
  expect(sent(PLANS)).toEqual([]);
});

test('a saved plan has no unsaved changes until it is edited', async () => {
  const forms = new Set<() => boolean>();
  // Asks the registered forms anew on each call. A single entry is expected, as the scene
  // registers one form.
  const isTyped = () => [...forms].map((isLost) => isLost());
  const {fillPerson, fillPlan, press, type} = await open({}, () => (
    <ChangeTrackers value={forms}>
      <LifeKeyScene />
    </ChangeTrackers>
  ));
  // The insurer and the options filled in by loading don't count as changes by the user.
  expect(isTyped()).toEqual([false]);
  await fillPerson();
  await fillPlan('รุ่งอรุณ');
  expect(isTyped()).toEqual([true]);
  await press('ยืนยัน');
  expect(isTyped()).toEqual([false]);
  await type('อายุ', '36');
  expect(isTyped()).toEqual([true]);
});
