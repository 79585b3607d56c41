/*
 * Tests the reminders sent to an insurer: the rule for the waiting time, the report that counts
 * them and the screen that sends them. The log on the server, not the response to the request,
 * decides whether a reminder counts as sent. The tests therefore control the two separately:
 * `chaseGets` sets whether a reminder enters the log and what the app receives, and each test then
 * compares messages, requests and the state of the button.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import {getTime} from '@/core/lib/dates/dates';
import {RefreshControl} from '@/platform/RefreshControl';
import DetailFollowInsurance from './DetailFollowInsurance';
import {nextChaseDay} from './nextChaseDay';
import ReportFollowInsurance from './ReportFollowInsurance';

const REPORT = '/report/get_follow_insurance';
const LOG = '/report/get_detail_follow_insurance';
const CHASE = '/report/follow_insurance';

const row = {quo_num: 'KV1', number_car: 'AB1234', name: 'สมหญิง', tel: '0812345678', count_ins_com: 4};
const other = {...row, quo_num: 'KV2', number_car: '1กข999', name: 'มาลี', count_ins_com: 2};
const FAILURE = 'โหลดข้อมูลไม่สำเร็จ';

const entry = (num_click: number, date_click: string, status = 'wait') => ({num_click, date_click, status});

// Calendar days count, not 48 hours: reminders at 00:10 and at 23:50 on 10 May both allow the next
// one from 00:00 on 12 May.
test.each([
  ['too early', '2024-05-10 23:50:00', '2024-05-11T23:59', true],
  ['allowed', '2024-05-10 23:50:00', '2024-05-12T00:00', false],
  ['too early', '2024-05-10 00:10:00', '2024-05-11T23:59', true],
  ['allowed', '2024-05-10 00:10:00', '2024-05-12T00:00', false],
])(
  'allows another reminder to the insurer two calendar days after the last one (%s: last %s, now %s)',
  (_, chased, now, waits) => {
    // The older entry is closed, which must not matter: only the first entry of the log, the
    // latest, ends the wait.
    const older = entry(1, '2024-05-01 08:00:00', 'active');
    expect(nextChaseDay([entry(2, chased), older], new Date(now))?.getDate()).toBe(waits ? 12 : undefined);
    expect(nextChaseDay([entry(2, chased, 'active'), older], new Date(now))).toBeUndefined();
  },
);

test('updates the number of reminders to the insurer when the user returns to the report', async () => {
  const app = await openScreen(ReportFollowInsurance, {answers: {[REPORT]: [row, other]}});
  // Matches the plate "AB1234" regardless of case and hides the other policy.
  await app.type('ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ', 'ab12');
  await app.press('ดูข้อมูล');
  expect(app.moves).toEqual([['route', 'DetailFollowInsurance', {item: row}]]);
  app.answers[REPORT] = [{...row, count_ins_com: 5}, other];
  app.comeBack();
  await app.settle();
  // "มาลี" is still hidden, so the search survives the reload that brings the new count.
  expect(shownOf('5', 'มาลี')).toEqual(['5']);
  app.answers[REPORT] = {success: false, message: 'ระบบปิดปรับปรุง'};
  app.comeBack();
  await app.settle();
  // A failed reload shows the server's message above the old rows instead of removing them.
  expect(shownOf('ระบบปิดปรับปรุง', '5')).toEqual(['ระบบปิดปรับปรุง', '5']);
  app.answers[REPORT] = [];
  await app.press('ลองอีกครั้ง');
  expect(screen.getByText('ไม่มีรายงานตามกรมธรรม์')).toBeTruthy();
});

const BUTTON = 'กดตามกรมธรรม์';
const isWaiting = () => screen.getByRole('button', {name: BUTTON}).props.accessibilityState.disabled;

/** Opens the empty log of reminders for a policy. Reminders that reach the server are added to the log. */
async function openLog() {
  const log: object[] = [];
  // Answers with a copy, so a reminder added later can't change a log the app has already
  // received.
  const app = await openScreen(DetailFollowInsurance, {params: {item: row}, answers: {[LOG]: () => [...log]}});
  return {
    ...app,
    /** Sets whether later reminders reach the server, and which response the app receives. */
    chaseGets(arrives: boolean, answer: unknown) {
      app.answers[CHASE] = () => {
        // Puts the newest entry first, the order `nextChaseDay` relies on. The numbers start at 1
        // for an empty log.
        if (arrives) log.unshift(entry(log.length + 1, getTime()));
        return answer;
      };
    },
    chases: () => app.requests.filter(({path}) => path === CHASE).map(({body}) => body),
  };
}

// In the second case the response is lost but the reminder is in the log, so the user is told of
// success. In the last case neither arrives, and the button is enabled again.
test.each([
  ['arrives', true, {}, 'ตามกรมธรรม์สำเร็จ'],
  ['arrives without a response', true, 'NETWORK_ERROR', 'ตามกรมธรรม์สำเร็จ'],
  ['is refused', false, {success: false, message: 'ระบบปิดปรับปรุง'}, 'ระบบปิดปรับปรุง'],
  ['gets lost', false, 'TIMEOUT_ERROR', 'ระบบตอบกลับช้าเกินไป กรุณาลองใหม่อีกครั้ง'],
])('tells the user whether the insurer was reminded if the request %s', async (_, arrives, answer, told) => {
  const app = await openLog();
  app.chaseGets(arrives, answer);
  fireEvent.press(screen.getByRole('button', {name: BUTTON}));
  // Checked without awaiting anything, as the button has to be disabled as soon as it is pressed.
  // The press that follows must not send a second reminder.
  expect(isWaiting()).toBe(true);
  await app.press(BUTTON);
  await app.settle(20_000);
  expect([app.messages, app.chases(), isWaiting()]).toEqual([[told], [{quo_num: 'KV1'}], arrives]);
  expect(screen.queryByText('รอการตอบกลับ') !== null).toBe(arrives);
});

test('reports success if the server sends the reminder although it first responded with an error', async () => {
  const app = await openLog();
  app.answers[CHASE] = 'SERVER_ERROR';
  await app.press(BUTTON);
  // No result is announced right after the error, since the reminder may still turn up in the log,
  // as it does next.
  expect(app.messages).toEqual([]);
  app.answers[LOG] = [entry(1, getTime())];
  await app.settle(5000);
  expect([app.messages, app.chases().length, isWaiting()]).toEqual([['ตามกรมธรรม์สำเร็จ'], 1, true]);
});

test('does not remind the insurer twice if the first reminder arrived only after a timeout', async () => {
  const app = await openLog();
  app.chaseGets(false, 'TIMEOUT_ERROR');
  await app.press(BUTTON);
  await app.settle(20_000);
  // The reminder enters the log only after the app has given up on it. The second press has to
  // find it there and report success without sending another, so the number of requests stays 1.
  app.answers[LOG] = [entry(1, getTime())];
  await app.press(BUTTON);
  expect([app.messages[1], app.chases().length, isWaiting()]).toEqual(['ตามกรมธรรม์สำเร็จ', 1, true]);
});

test('enables the reminder button again after two days', async () => {
  const app = await openLog();
  app.chaseGets(true, {});
  await app.press(BUTTON);
  const waits = [isWaiting()];
  for (let day = 0; day < 2; day++) {
    await app.comeBackTomorrow();
    waits.push(isWaiting());
  }
  // The values are for the day of the reminder, the next day and the day after that.
  expect(waits).toEqual([true, true, false]);
});

test('keeps the reminder button disabled if the log fails to reload after a reminder', async () => {
  const app = await openLog();
  const log = app.answers[LOG];
  app.chaseGets(true, 'NETWORK_ERROR');
  app.answers[LOG] = 'NETWORK_ERROR';
  await app.press(BUTTON);
  // Neither the reminder nor the log got a response, so it is unknown whether the insurer was
  // reminded, and the button stays disabled.
  expect([app.messages.length, isWaiting()]).toEqual([1, true]);
  app.answers[LOG] = log;
  await app.press('ลองอีกครั้ง');
  expect([shownOf(FAILURE, 'รอการตอบกลับ'), isWaiting()]).toEqual([['รอการตอบกลับ'], true]);
  expect(app.chases()).toHaveLength(1);
});

test('disables the reminder button until the log of earlier reminders has loaded', async () => {
  // No response is set up for the log, so the first load fails.
  const app = await openScreen(DetailFollowInsurance, {params: {item: row}});
  expect([shownOf(FAILURE), isWaiting()]).toEqual([[FAILURE], true]);
  // A null result counts as an empty log, which enables the button.
  app.answers[LOG] = {success: true, result: null};
  await app.press('ลองอีกครั้ง');
  expect([shownOf('ยังไม่เคยตามกรมธรรม์'), isWaiting()]).toEqual([['ยังไม่เคยตามกรมธรรม์'], false]);
  app.answers[LOG] = {success: false, message: ''};
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  await app.settle();
  // A failed refresh differs from a failed first load: the log loaded before still applies, so the
  // button stays enabled.
  expect([shownOf(FAILURE), isWaiting()]).toEqual([[FAILURE], false]);
});
