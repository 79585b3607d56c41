/*
 * Tests the two lists of price checks, code transfers and new cover, on one screen. Each list is
 * loaded when its tab is first opened and keeps its search text afterwards, so the tests count
 * requests as well as visible rows. Reminders and deletions are also tried with failing answers,
 * where the list must neither lose a row too early nor send a reminder twice.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import Code from './Code';

const LIST = '/code/getCheckprice';
const CHASE = '/code/sendMail';
const DELETE = '/code/deleteCode';
/**
 * `more` comes last, so a test can add fields such as `todayClick` or override the defaults.
 */
const row = (order_run: string, status: string, more = {}) => ({
  order_run,
  status,
  company: 'ภูผา',
  number_car: `${order_run}กข`,
  datekey: '2020-01-01',
  name: `Somsak ${order_run}`,
  ...more,
});
const lists = {
  code_tran: [row('T1', 'wait'), row('T2', 'active-code')],
  code_new: [row('N1', 'reject'), row('N2', 'wait', {todayClick: true})],
};
const open = (answers = {}, params = {}) =>
  openScreen(Code, {params, answers: {[LIST]: lists, [CHASE]: {}, [DELETE]: {}, ...answers}});
/**
 * The list for new cover comes after the one for code transfers, so the last match is its field
 * while that tab is shown.
 */
const search = (text: string) =>
  fireEvent.changeText(screen.getAllByLabelText('ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ').at(-1)!, text);

// The session store is shared by the tests, so the member flag must not leak into the next one.
afterEach(() => sessionStore.set({isMember: false}));

test('loads the list of a tab when the user first opens the tab', async () => {
  const app = await open();
  expect([shownOf('T1', 'N1'), app.requests.length]).toEqual([['T1'], 1]);
  search('Somsak T2');
  expect(shownOf('T1', 'T2')).toEqual(['T2']);
  await app.press('ดูข้อมูล');

  await app.press('เช็คเบี้ยงานใหม่');
  search('n1ก');
  expect(shownOf('N1', 'N2')).toEqual(['N1']);
  await app.press('ดูข้อมูล');
  // A name finds rows among the code transfers but none here, although the name of N1 is "Somsak
  // N1".
  search('Somsak');
  expect(shownOf('N1')).toEqual([]);
  await app.press('เช็คเบี้ย');

  await app.press('เช็คเบี้ยโอนโค้ด');
  // The first tab still has its search for T2, and returning to it sends no third request.
  expect([shownOf('T1', 'T2'), app.requests.length]).toEqual([['T2'], 2]);
  expect(app.moves).toEqual([
    ['route', 'DetailCode', {item: lists.code_tran[1], flow: 'CODE'}],
    ['route', 'DetailCode', {item: lists.code_new[0], flow: 'NEW'}],
    ['route', 'CodeNew', {flow: 'NEW'}],
  ]);
});

test('opens the tab for new cover after a request for new cover', async () => {
  await open({}, {flow: 'NEW'});
  expect(shownOf('T1', 'N1')).toEqual(['N1']);
});

test('lets the user remind the insurers once a day', async () => {
  const app = await open({[CHASE]: {success: false, message: 'ส่งอีเมลไม่ได้'}});
  await app.press('ตามเบี้ย');
  // After the failed attempt the button is still there, so the same reminder can be sent again.
  app.answers[CHASE] = {};
  await app.press('ตามเบี้ย');
  expect(app.messages).toEqual(['เกิดข้อผิดพลาด', 'ตามเบี้ยสำเร็จ']);
  expect(app.requests.at(-1)?.body).toEqual({order_run: 'T1'});
  expect(shownOf('ตามเบี้ย')).toEqual([]);
  // The button is hidden for the rest of the day only.
  await app.comeBackTomorrow();
  expect(shownOf('ตามเบี้ย')).toEqual(['ตามเบี้ย']);
});

test('does not remind the insurers twice if the first reminder arrived but its response was lost', async () => {
  const app = await open({[CHASE]: 'NETWORK_ERROR'});
  // The list can't be reloaded either, so after the first press the app can't know whether the
  // reminder arrived.
  app.answers[LIST] = 'NETWORK_ERROR';
  await app.press('ตามเบี้ย');
  // The server's list now shows that T1 was chased today. The second press must find this out and
  // report success without another reminder.
  app.answers[LIST] = {...lists, code_tran: [row('T1', 'wait', {todayClick: true})]};
  await app.press('ตามเบี้ย');
  expect(app.messages).toEqual(['เกิดข้อผิดพลาด', 'ตามเบี้ยสำเร็จ']);
  expect(app.requests.filter(({path}) => path === CHASE)).toHaveLength(1);
  expect(shownOf('ตามเบี้ย')).toEqual([]);
});

test('removes a deleted price check from the list', async () => {
  const app = await open({[DELETE]: {success: false, message: 'ลบไม่ได้'}});
  const remove = async () => {
    // The delete button is reached by swiping the row open.
    fireEvent(screen.getByText('T1'), 'swipeableWillOpen');
    await app.press('ลบ T1');
  };
  await remove();
  // A refused deletion shows the server's message and keeps the row.
  expect([app.messages, shownOf('T1')]).toEqual([['ลบไม่ได้'], ['T1']]);
  app.answers[DELETE] = {};
  // The deletion succeeds, but the list can't be loaded again. T1 must disappear all the same,
  // with a retry button in its place.
  app.answers[LIST] = 'NETWORK_ERROR';
  search('T1');
  await remove();
  expect(app.requests.map(({path}) => path)).toContain(`${DELETE}?order_run=T1`);
  expect(shownOf('T1', 'T2', 'ลองอีกครั้ง')).toEqual(['ลองอีกครั้ง']);
  search('');
  // The other rows survive the failed reload and return once the search text is gone.
  expect(shownOf('T1', 'T2')).toEqual(['T2']);
});

test('shows members other tab titles than agents', async () => {
  sessionStore.set({isMember: true});
  // A list that is null counts as empty, just like an empty array.
  const app = await open({[LIST]: {code_tran: null, code_new: []}});
  expect(shownOf('ไม่มีรายการเช็คเบี้ย')).toEqual(['ไม่มีรายการเช็คเบี้ย']);
  await app.press('เช็คเบี้ยบริษัทใหม่');
  expect([shownOf('ไม่มีรายการเช็คเบี้ย'), app.requests.length]).toEqual([['ไม่มีรายการเช็คเบี้ย'], 2]);
});
