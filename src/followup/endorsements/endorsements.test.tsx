/*
 * Tests the endorsement report and the preview of a single endorsement against simulated server
 * answers. Each test opens a screen with answers by path, and can replace an answer later to
 * imitate a change or an outage. The checks cover what is shown, which messages appear and how
 * many requests were sent, as a reminder must not reach the insurer twice.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import PreviewEndorse from './PreviewEndorse';
import ReportEndorse from './ReportEndorse';

const REPORT = '/report/get_follow_endorse';
const ENTRIES = '/system/get_impediment';
const TODAY = '/system/get_today_click_endorse';
const CHASE = '/system/follow-endorse';

const row = {quo_num: 'KV1', number_car: 'AB1234', name: 'สมหญิง', tel: '0812345678', status: 'wait-endorse'};
const done = {...row, quo_num: 'KV2', number_car: '1กข999', name: 'มาลี', status: 'success-endorse'};
const FAILURE = 'โหลดข้อมูลไม่สำเร็จ';

test('searches the loaded endorsements without another request', async () => {
  const app = await openScreen(ReportEndorse, {answers: {[REPORT]: [row, done]}});
  expect(shownOf('กำลังดำเนินการ', 'ดำเนินการเรียบร้อย')).toEqual(['กำลังดำเนินการ', 'ดำเนินการเรียบร้อย']);
  // Lower case on purpose: it has to match the number plate "AB1234".
  await app.type('ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ', 'ab12');
  expect(screen.queryByText('มาลี')).toBeNull();
  await app.press('ดูข้อมูล');
  expect(app.moves).toEqual([['route', 'PreviewEndorse', {item: row}]]);
  expect(app.requests).toHaveLength(1);
  // The insurer has responded in the meantime.
  app.answers[REPORT] = [{...row, status: 'success-endorse'}, done];
  app.comeBack();
  await app.settle();
  // The search text still applies after the reload. Both rows now have the same status, but only
  // one is listed, and "มาลี" remains hidden.
  expect(shownOf('กำลังดำเนินการ', 'ดำเนินการเรียบร้อย', 'มาลี')).toEqual(['ดำเนินการเรียบร้อย']);
});

test.each([
  ['is unreachable', 'NETWORK_ERROR', /เชื่อมต่อระบบ/],
  ['refuses the request', {success: false, message: 'ระบบปิดปรับปรุง'}, 'ระบบปิดปรับปรุง'],
])('the endorsement report keeps its rows and shows an error if the server %s', async (_, failure, reason) => {
  const app = await openScreen(ReportEndorse, {answers: {[REPORT]: [row]}});
  const refresh = async () => {
    // The event bubbles up from the row's text to the list that handles the refresh.
    fireEvent(screen.getByText('สมหญิง'), 'refresh');
    await app.settle();
  };
  app.answers[REPORT] = failure;
  await refresh();
  expect(shownOf(reason, 'สมหญิง')).toEqual([reason, 'สมหญิง']);
  await refresh();
  app.answers[REPORT] = [done];
  await app.press('ลองอีกครั้ง');
  expect(shownOf(reason, 'มาลี')).toEqual(['มาลี']);
  // The first load, two refreshes and one retry.
  expect(app.requests).toHaveLength(4);
});

const entry = {...row, reply_reject_back: 'ขอแก้ทะเบียนรถ', files: []};
/**
 * Opens the preview with one endorsement and the given answer about today's reminder. Reminders
 * succeed unless a test replaces their answer.
 */
const open = (first: object, today: unknown = {todayClick: false}) =>
  openScreen(PreviewEndorse, {
    params: {item: {quo_num: 'KV1'}},
    answers: {[ENTRIES]: {item_endorse: [first]}, [TODAY]: today, [CHASE]: {}},
  });
/**
 * Gives `null` if the button isn't rendered, so tests can also check its absence.
 */
const button = () => screen.queryByRole('button', {name: 'กดตามสลักหลัง'});

// The last column is the button's expected `disabled` state, with `undefined` for no button. A
// value of "0" counts as not reminded, and a failed check leaves the button enabled.
test.each([
  [{...entry, files: ['https://example.com/a.png']}, {todayClick: false}, undefined],
  [entry, {todayClick: true}, true],
  [{...entry, files: null}, {todayClick: false}, false],
  [entry, {todayClick: '0'}, false],
  [entry, {success: false, message: 'ระบบปิดปรับปรุง'}, false],
  [entry, 'NETWORK_ERROR', false],
])(
  'lets the user remind the insurer once a day until the insurer sends files (endorsement %j, response %j)',
  async (first, today, disabled) => {
    await open(first, today);
    expect(screen.getByText('ขอแก้ทะเบียนรถ')).toBeTruthy();
    expect(button()?.props.accessibilityState.disabled).toBe(disabled);
    // The files have to be visible exactly when the button is missing.
    expect(screen.queryByText('ไฟล์ที่ประกันแนบมา') !== null).toBe(disabled === undefined);
  },
);

test('lets the user retry if a reminder to the insurer fails', async () => {
  const app = await open(entry);
  for (const failure of [{success: false, message: 'ปิดปรับปรุง'}, 'NETWORK_ERROR']) {
    app.answers[CHASE] = failure;
    await app.press('กดตามสลักหลัง');
    await app.settle(20_000);
  }
  expect(app.messages).toHaveLength(2);
  expect(app.messages[0]).toBe('ปิดปรับปรุง');
  app.answers[CHASE] = {};
  // Two presses without a pause imitate a double tap, which must send one reminder only.
  fireEvent.press(button()!);
  fireEvent.press(button()!);
  await app.settle();
  await app.press('กดตามสลักหลัง');
  expect(app.messages.slice(2)).toEqual(['ตามสลักหลังสำเร็จ']);
  // Two failed attempts and one success. Neither the second tap nor the press after the success
  // sent a request.
  expect(app.requests.filter(({path}) => path.startsWith(CHASE))).toHaveLength(3);
});

test('lets the user remind the insurer again on the next day', async () => {
  const app = await open(entry);
  await app.press('กดตามสลักหลัง');
  // The server reports that the insurer hasn't been reminded today.
  await app.comeBackTomorrow();
  await app.press('กดตามสลักหลัง');
  expect(app.messages).toEqual(['ตามสลักหลังสำเร็จ', 'ตามสลักหลังสำเร็จ']);
  expect(app.requests.filter(({path}) => path.startsWith(CHASE))).toHaveLength(2);
});

test('does not remind the insurer twice if the first reminder arrived but its response was lost', async () => {
  const app = await open(entry);
  app.answers[CHASE] = 'NETWORK_ERROR';
  // With this request failing too, the app can't find out whether the reminder arrived, so it has
  // to report an error.
  app.answers[TODAY] = 'NETWORK_ERROR';
  await app.press('กดตามสลักหลัง');
  expect(app.messages).toHaveLength(1);
  app.answers[TODAY] = {todayClick: true};
  await app.press('กดตามสลักหลัง');
  expect([app.messages[1], button()?.props.accessibilityState.disabled]).toEqual(['ตามสลักหลังสำเร็จ', true]);
  // The second press found that the first reminder had arrived. It reported success without
  // sending another.
  expect(app.requests.filter(({path}) => path.startsWith(CHASE))).toHaveLength(1);
});

test('shows an error if the endorsement fails to load, but not if there is none', async () => {
  const app = await openScreen(PreviewEndorse, {
    params: {item: {quo_num: 'KV1'}},
    answers: {[ENTRIES]: {success: false, message: ''}, [TODAY]: {todayClick: false}},
  });
  expect(screen.getByText(FAILURE)).toBeTruthy();
  // A successful answer without entries has to replace the error with the text for an empty
  // report.
  app.answers[ENTRIES] = {item_endorse: null};
  await app.press('ลองอีกครั้ง');
  expect(screen.getByText('ไม่มีรายงานสลักหลัง')).toBeTruthy();
});
