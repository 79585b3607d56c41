/*
 * Tests the sales report, the job list of one member and the tele-sales report through their
 * requests and shown texts. The reports first load their periods and then the sales for the
 * selected period and insurance type, so most expectations look at the last request or skip the
 * first. Periods that have been loaded outlive the screen, which makes the order of the tests
 * matter.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {textsOf} from '@test/textsOf';
import {fireEvent, screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {RenderSalesDetail} from './RenderSalesDetail';
import Sales from './Sales';
import SalesDetail from './SalesDetail';
import SaleTele from './SaleTele';

const PERIODS = '/rank/get_sale_filter';
const TOTALS = '/rank/get_total_sales';
const TEAM = '/rank/get_sale_team';
const JOBS = '/rank/get_sale_member';
const MONTHS = '/rank/get_filter_kvx';
const TELE = '/rank/get_total_sales_kvx';
const FAILED = 'โหลดข้อมูลไม่สำเร็จ';
const NONE = 'ไม่มีรายการ';

const malee = {id_cus: 'KV2', name: 'มาลี', profile_img: null, position: 2, total_sale: null};
/**
 * The two periods differ in `startOf`, so "a" or "y" in a request body tells which one was
 * selected. One total is a string and the other a number, as the screen has to format both.
 */
const answers = {
  [PERIODS]: [
    {id: 0, label: '3เดือน', startOf: 'a', endOf: 'z'},
    {id: 1, label: '1เดือน', startOf: 'y', endOf: 'z'},
  ],
  [TOTALS]: {sale_s: '1500.5', sale_t: 7000},
  [TEAM]: [malee],
};
const open = (more: OpenRecord = {}, params = {}) => openScreen(Sales, {params, answers: {...answers, ...more}});
const question = (f_startOf: string, filter: string) => ({f_startOf, f_endOf: 'z', filter});

/**
 * Tells whether each named chip is a checked radio button. `queryByRole` gives null for a chip
 * that isn't checked, where `getByRole` would throw.
 */
const chosen = (...names: string[]) => names.every((name) => screen.queryByRole('radio', {name, checked: true}));

// Has to run before the tests that load periods successfully. If periods from the same day were
// already kept, the first load here would fall back on them and show no error.
test('if the sales periods fail to load, uses the periods from an earlier visit', async () => {
  const app = await open({[PERIODS]: 'NETWORK_ERROR'});
  // There is a single request, because the sales can't be asked for until a period is known.
  expect([app.requests.length, shownOf(FAILED, '-', '0')]).toEqual([1, [FAILED, '-', '-']]);
  app.answers[PERIODS] = answers[PERIODS];
  await app.press('ลองอีกครั้ง');
  expect(shownOf(FAILED, '1,500.50', '7,000', 'มาลี', '0')).toEqual(['1,500.50', '7,000', 'มาลี', '0']);
  app.unmount();

  const again = await open({[PERIODS]: {success: false, message: ''}});
  expect(again.requests.at(-1)).toEqual({path: TEAM, body: question('a', 'ทั้งหมด')});
});

// The columns are the type passed to the screen, the type sent to the server and the chip that is
// checked. An unknown type is sent unchanged, while the chip for all types is checked.
test.each([
  ['ประกันชีวิต', 'ประกันชีวิต', 'ประกันชีวิต'],
  [undefined, 'ทั้งหมด', 'ทั้งหมด'],
  ['อะไรก็ได้', 'อะไรก็ได้', 'ทั้งหมด'],
])('if the screen is opened with the insurance type "%s", loads the sales for "%s"', async (flow, filter, chip) => {
  const app = await open({}, {flow});
  expect(app.requests.slice(1)).toEqual([TOTALS, TEAM].map((path) => ({path, body: question('a', filter)})));
  expect(chosen('3เดือน', chip)).toBe(true);
});

test('filters the sales by period and insurance type', async () => {
  const app = await open();
  await app.press('อัคคีภัย');
  // The label of a chip can differ from the value that is sent: "อัคคีภัย" on the screen is
  // "ประกันบ้าน" in the request.
  expect(app.requests.at(-1)?.body).toEqual(question('a', 'ประกันบ้าน'));
  await app.press('1เดือน');
  expect(app.requests.at(-1)?.body).toEqual(question('y', 'ประกันบ้าน'));
  expect(chosen('1เดือน', 'อัคคีภัย')).toBe(true);
  await app.press(/มาลี/);
  const date_filter = {startOf: 'y', endOf: 'z', filter: 'ประกันบ้าน'};
  expect(app.moves).toEqual([['route', 'SalesDetail', {item: malee, filter: '1เดือน', date_filter}]]);
});

test('reloads the sales periods when the user returns on the next day', async () => {
  const app = await open();
  for (const chip of ['1เดือน', 'อัคคีภัย']) await app.press(chip);
  // Reversing the periods moves "1เดือน" from second to first place, so the selection can't be
  // kept by position. `reselectPeriod` finds it by its label and picks up the new end date.
  const later = answers[PERIODS].map((period) => ({...period, endOf: 'later'})).reverse();
  app.answers[PERIODS] = later;
  await app.comeBackTomorrow();
  expect(app.requests.at(-1)?.body).toEqual({...question('y', 'ประกันบ้าน'), f_endOf: 'later'});
  expect([chosen('1เดือน', 'อัคคีภัย'), shownOf('มาลี')]).toEqual([true, ['มาลี']]);

  app.answers[PERIODS] = {success: false, message: 'ปิดปรับปรุง'};
  // The kept periods are now a day old, so they no longer hide the failure. The rows that were
  // already loaded stay beside the message.
  await app.comeBackTomorrow();
  expect(shownOf('มาลี', 'ปิดปรับปรุง')).toEqual(['มาลี', 'ปิดปรับปรุง']);
  app.answers[PERIODS] = later.map((period) => ({...period, endOf: 'last'}));
  await app.press('ลองอีกครั้ง');
  expect(app.requests.at(-1)?.body).toEqual({...question('y', 'ประกันบ้าน'), f_endOf: 'last'});
  expect(shownOf('ปิดปรับปรุง')).toEqual([]);
});

test.each([TOTALS, TEAM])('shows no figures under the wrong period if the request to %s fails', async (path) => {
  const app = await open();
  // The callback `fail` is the resolve function of the promise: after 1.5 seconds the request is
  // answered with a failure response, not rejected. The delay lets the test look at the screen
  // while the new period is still loading.
  app.answers[path] = () => new Promise((fail) => setTimeout(fail, 1500, {success: false, message: 'ปิดปรับปรุง'}));
  await app.press('1เดือน');
  expect([chosen('1เดือน'), shownOf('1,500.50', 'มาลี', '0', NONE)]).toEqual([true, []]);
  await app.settle();
  // After the failure, both the chip and the figures go back to the earlier period, so that they
  // still belong together.
  expect([chosen('3เดือน'), shownOf('1,500.50', 'มาลี', 'ปิดปรับปรุง')]).toEqual([true, ['1,500.50', 'มาลี', 'ปิดปรับปรุง']]);
  Object.assign(app.answers, {[TOTALS]: {sale_s: 5, sale_t: null}, [TEAM]: () => null});
  // A retry repeats the choice that failed, "1เดือน", rather than reloading the period that is
  // shown.
  await app.press('ลองอีกครั้ง');
  expect([chosen('1เดือน'), shownOf('5', '0', NONE, 'มาลี')]).toEqual([true, ['5', '0', NONE]]);
});

const job = {
  quo_num: 'KV2612-00001/2',
  type_insure: 'ประกันบ้าน',
  date_add: '2026-05-09 08:07:06',
  total: '12,000.5',
  per_invite: 1,
  per_rank: 2,
  com_rank: 240,
  isGovernmentOfficer: '1',
};

// In the second row, the empty date and the 0 for `isGovernmentOfficer` each drop their text,
// while the commission of null is shown as 0. The string total "12,000.5" must come out as
// "12,000.50" despite its comma.
test.each([
  [{}, 'กบข|ค่าแนะนำ 1% + ตำแหน่ง 2% |240|12,000.50|09-05-2026 08:07|'],
  [{date_add: '', com_rank: null, isGovernmentOfficer: 0}, 'ค่าแนะนำ 1% + ตำแหน่ง 2% |0|12,000.50|'],
])('lists a job with the values %j as "%s"', (more, text) => {
  expect(textsOf(<RenderSalesDetail item={{...job, ...more}} />)).toBe(text);
});

test("loads a member's jobs for the selected period and insurance type", async () => {
  const params = {item: malee, filter: '1เดือน', date_filter: {startOf: 'y', endOf: 'z', filter: 'ประกันบ้าน'}};
  const app = await openScreen(SalesDetail, {params, answers: {[JOBS]: 'TIMEOUT_ERROR'}});
  expect(app.requests).toEqual([{path: JOBS, body: {cus_member: 'KV2', ...question('y', 'ประกันบ้าน')}}]);
  // The text for an empty list must not appear after a failure, as it would claim that the member
  // has no jobs.
  expect(shownOf('มาลี', '0 บาท', '1เดือน', FAILED, NONE)).toEqual(['มาลี', '0 บาท', '1เดือน', FAILED]);
  app.answers[JOBS] = [job];
  await app.press('ลองอีกครั้ง');
  expect(shownOf(job.quo_num, FAILED)).toEqual([job.quo_num]);
  app.answers[JOBS] = [];
  // `fireEvent` looks for the refresh handler on the text and then on its ancestors, so any text
  // inside the list will do. It doesn't wait for the reload, hence `settle`.
  fireEvent(screen.getByText(job.quo_num), 'refresh');
  await app.settle();
  expect(shownOf(NONE)).toEqual([NONE]);
});

test('shows tele-sales staff their monthly sales', async () => {
  sessionStore.set({isKVX: true});
  const sale = {quo_num: 'KV1', type_insure: 'ประกันบ้าน', amount_sale: 900};
  const app = await openScreen(SaleTele, {
    answers: {
      [MONTHS]: [{id: 0, label: 'พฤษภาคม', value: '2026-05'}],
      // `isEmpty` is 1 in the answer with a sale and "0" in the one without, so don't read it by
      // its name. The second answer also leaves out the list and the total.
      [TELE]: ({filter}: OpenRecord) =>
        filter === 'ทั้งหมด' ? {data_sale: [sale], sale_s: 900, isEmpty: 1} : {isEmpty: '0'},
    },
  });
  expect(shownOf('900 บาท', '900 ฿', 'ยอดทีม', 'บริษัทประกัน')).toEqual(['900 บาท', '900 ฿']);
  await app.press('สุขภาพ');
  expect(app.requests.at(-1)).toEqual({path: TELE, body: {monthOf: '2026-05', filter: 'ประกันสุขภาพ'}});
  expect(shownOf('0 บาท', 'ไม่มีรายการยอดสะสม')).toEqual(['0 บาท', 'ไม่มีรายการยอดสะสม']);
  const may = {id: 1, label: 'พฤษภาคม', value: '2026-05'};
  // May still exists, but it was the first period when it was selected. `reselectPeriod` takes
  // that as following the latest month and moves on to June, unlike the selection of "1เดือน"
  // above.
  app.answers[MONTHS] = [{id: 0, label: 'มิถุนายน', value: '2026-06'}, may];
  await app.comeBackTomorrow();
  expect(app.requests.at(-1)?.body).toEqual({monthOf: '2026-06', filter: 'ประกันสุขภาพ'});
  // The session store is shared by the tests in this module, so the flag is set back.
  sessionStore.set({isKVX: false});
});
