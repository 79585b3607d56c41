/*
 * Drives the whole waiting list screen through searching, deleting and opening quotations, with
 * the server replaced by a table of answers. A test changes `app.answers` between two steps to let
 * the next request succeed, fail or return another list. The search text is the state to watch:
 * pulling to refresh clears it, whereas returning to the screen, deleting a row and retrying keep
 * it.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import Wait from './Wait';

/**
 * Has no `type_insure` at all, which is what makes the list refer a member to the customer app.
 */
const motor = {quo_num: 'KV1', name: 'สมหญิง', number_car: '1กข1234', status: 'wait-key', flow: 'AUTO', prb: 'yeson'};
const life = {quo_num: 'KV2', name: 'มาลี', status: 'wait-info', flow: 'LIFE', type_insure: 'ประกันชีวิต'};
/**
 * An empty `type_insure` is not the same as none: this quotation opens the payment for a member
 * too.
 */
const blank = {quo_num: 'KV3', name: 'ชุติมา', flow: 'AUTO', type_insure: ''};
const LIST = '/system/get_wait_all';
const DELETE = '/system/delete_wait_by_quonum';
const LIFE = '/system/get_information_life_by_quonum';

const open = (answers: Record<string, unknown> = {}) =>
  openScreen(Wait, {answers: {[LIST]: [motor, life, blank], ...answers}});
const choose = async (app: Awaited<ReturnType<typeof open>>, i: number) => {
  fireEvent.press(screen.getAllByRole('button', {name: 'เลือก'})[i]);
  await app.settle();
};
/**
 * The delete button isn't rendered until the row has been swiped open, so the swipe has to come
 * first.
 */
const remove = async (app: Awaited<ReturnType<typeof open>>, name: string) => {
  fireEvent(screen.getByText(name), 'swipeableWillOpen');
  await app.press(/^ลบ /);
};

afterEach(() => sessionStore.set({isMember: false}));

test('filters the waiting list while the user types in the search field', async () => {
  const app = await open();
  const search = () => screen.getByLabelText('ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ');
  fireEvent.changeText(search(), '1กข');
  expect(shownOf('สมหญิง', 'มาลี')).toEqual(['สมหญิง']);
  expect(screen.getByText('งานพรบ')).toBeTruthy();
  // The event travels up from the text to the list's refresh handler.
  fireEvent(screen.getByText('สมหญิง'), 'refresh');
  await app.settle();
  expect(screen.getByText('มาลี')).toBeTruthy();
  expect(search().props.value).toBe('');
});

test('keeps the search text when the user returns to the waiting list', async () => {
  const app = await open();
  await app.type('ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ', 'มา');
  // Two names contain the typed text: one begins with it, the other ends with it.
  expect(shownOf('สมหญิง', 'มาลี', 'ชุติมา')).toEqual(['มาลี', 'ชุติมา']);
  // The list changes while another screen covers this one, so the next expectation proves both
  // that it was loaded again and that the filter still applies.
  app.answers[LIST] = [motor, blank];
  await app.cover();
  app.comeBack();
  await app.settle();
  expect(shownOf('สมหญิง', 'มาลี', 'ชุติมา')).toEqual(['ชุติมา']);
});

test.each([
  ['an agent', '', true],
  ['a general user', 'client', false],
])('lets agents, but not general users, enter a quotation manually (%s)', async (_, type_user, canKey) => {
  sessionStore.set({type_user});
  await open();
  // Reset before the expectation, so that a failing one can't leave the user type behind for later
  // tests.
  sessionStore.set({type_user: ''});
  expect(screen.queryByText('แจ้งงานคีย์มือ') !== null).toBe(canKey);
});

test.each([
  ['an empty list', []],
  ['null instead of a list', null],
])('shows the message for an empty waiting list if a retry returns %s', async (_, list) => {
  const app = await open({[LIST]: 'NETWORK_ERROR'});
  // The complete envelope is given here because the second case needs `result` itself to be null.
  app.answers[LIST] = {success: true, result: list, message: ''};
  await app.press('ลองอีกครั้ง');
  expect(screen.getByText('ไม่มีรายการแจ้งชำระ')).toBeTruthy();
});

test('removes a deleted quotation even if the list fails to reload', async () => {
  const refusal = {success: false, message: 'รายการนี้ชำระเงินแล้ว'};
  const app = await open({[DELETE]: refusal});
  expect(screen.queryByRole('button', {name: /^ลบ /})).toBeNull();
  await remove(app, 'สมหญิง');
  // A refused deletion shows the server's message and leaves the row in place.
  expect([app.messages, shownOf('สมหญิง')]).toEqual([['รายการนี้ชำระเงินแล้ว'], ['สมหญิง']]);
  // The deletion now succeeds but the reload after it fails, so the row can't disappear by way of
  // a fresh list.
  Object.assign(app.answers, {[DELETE]: {}, [LIST]: 'NETWORK_ERROR'});
  await remove(app, 'สมหญิง');
  expect(screen.queryByText('สมหญิง')).toBeNull();
  // One request was refused and one accepted, which shows that the refusal didn't block a second
  // try.
  expect(app.requests.filter(({path}) => path === `${DELETE}?quo_num=KV1`)).toHaveLength(2);
});

test('keeps the search text after the user has deleted a quotation', async () => {
  const shown = () => shownOf('สมหญิง', 'มาลี', 'ชุติมา');
  const app = await open({[DELETE]: {}});
  await app.type('ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ', 'มา');
  app.answers[LIST] = 'NETWORK_ERROR';
  await remove(app, 'มาลี');
  expect(shown()).toEqual(['ชุติมา']);
  app.answers[LIST] = [motor, blank];
  await app.press('ลองอีกครั้ง');
  // The retry button is gone once the list has loaded, and the search text still hides the motor
  // quotation.
  expect([shownOf('ลองอีกครั้ง'), shown()]).toEqual([[], ['ชุติมา']]);
});

test('asks the user to wait while a quotation is being deleted', async () => {
  // A promise that never settles keeps the deletion running, so the waiting message stays on the
  // screen.
  const app = await open({[DELETE]: new Promise(() => {})});
  await remove(app, 'สมหญิง');
  expect(screen.getByText('กรุณารอสักครู่')).toBeTruthy();
});

test.each([
  ['a quotation', [life, blank], ['มาลี']],
  ['the last quotation', null, []],
])('removes %s even if the response to the deletion is lost', async (_, left, shown) => {
  const app = await open({[LIST]: [motor, ...(left ?? [])]});
  // The list changes at the moment of the deletion and the answer is then an error, as if the
  // server had deleted the quotation but its response got lost.
  app.answers[DELETE] = () => {
    app.answers[LIST] = {success: true, result: left, message: ''};
    return 'NETWORK_ERROR';
  };
  await remove(app, 'สมหญิง');
  // No message is expected: the list fetched afterwards no longer contains the quotation, so the
  // deletion counts as done.
  expect([app.messages, shownOf('สมหญิง', 'มาลี')]).toEqual([[], shown]);
});

test('refers members, but not agents, to the customer app if a quotation has no insurance type', async () => {
  const app = await open();
  await choose(app, 0);
  sessionStore.set({isMember: true});
  await choose(app, 0);
  // The member's press on the motor quotation opens the dialog and adds no move, which is why the
  // list below has two moves for three presses.
  expect(screen.getByText('สำหรับสมาชิกซื้อใช้เอง')).toBeTruthy();
  await choose(app, 2);
  expect(app.moves).toEqual([
    ['route', 'Payment', {item: motor}],
    ['route', 'PaymentMem', {item: blank}],
  ]);
});

test('loads a life insurance application before opening the next step', async () => {
  const app = await open({[LIFE]: {success: false, message: ''}});
  await choose(app, 1);
  // The server's message is empty, so a general text is shown, and the next step doesn't open.
  expect([app.moves, app.messages]).toEqual([[], ['ดึงข้อมูลไม่สำเร็จ']]);
  app.answers[LIFE] = {quo_num: 'KV2', name: 'มาลี', lastname: 'ศรีทอง', age: '35', sex: 'F'};
  await choose(app, 1);
  // The screen gets the loaded application instead of the list row: the names are joined, the age
  // '35' becomes a number and the sex 'F' becomes a Thai word.
  const item = expect.objectContaining({fullName: 'มาลี ศรีทอง', age: 35, gender: 'หญิง'});
  expect(app.moves).toEqual([['route', 'LifePersonalInfoScene', expect.objectContaining({member: false, item})]]);
});
