/*
 * Tests the one screen that serves several lists of commissions and fees, selected by route name.
 * The main concern is how week or type chips, the search and the totals on the card affect each
 * other, since the lists differ in this. Totals passed from the previous screen or sent by the
 * server are chosen to differ from the sums of the rows, so that an expectation shows which source
 * was used.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import {weekOfYear} from '@/core/lib/dates/weeks';
import FeeList from './FeeList';

const WEEKS = '/rank/get_filter_com';
const NOPAID = '/report/get_com_nopaid';
const CHEER = '/report/report_comcheer_kvx';
const WAIT = '/rank/get_com_wait';
const PAY = '/rank/get_com_pay';
const REFUSAL = {success: false, message: 'ปิดปรับปรุง'};
const SEARCH = 'ค้นหาตามใบเสนอราคา';

/**
 * The screen selects the current week by itself, so the test rows are dated relative to today.
 */
const now = weekOfYear(new Date());
const next = now + 1;
/**
 * The two jobs have their week and amount as a number and as a string. Together they make 1500 -
 * 120.5 = 1379.50.
 */
const car = {quo_num: 'KV-1', type_insure: 'ประกันรถ', week_wait: now, com_total: 1500, status: 'wait'};
const home = {quo_num: 'KV-2', type_insure: 'ประกันบ้าน', week_wait: String(next), com_total: '-120.5', status: 'hold'};
/**
 * An empty value stands for all weeks. The last week has no jobs.
 */
const weeks = [
  {id: 0, label: 'ทั้งหมด', value: ''},
  {id: 1, label: 'สัปดาห์นี้', value: String(now)},
  {id: 2, label: 'สัปดาห์หน้า', value: next},
  {id: 3, label: 'อีกสองสัปดาห์', value: next + 1},
];

/**
 * `item` is what the previous screen passes on. The answers of a test come last, so they can
 * replace the list of weeks.
 */
const open = (name: string, answers: Record<string, unknown>, item?: object) =>
  openScreen(FeeList, {name, params: {item}, answers: {[WEEKS]: weeks, ...answers}});

/** Returns the number of jobs on the card, and the jobs in the list. */
const shown = () => [screen.getByText(/ รายการ$/).props.children.join(''), ...shownOf('KV-1', 'KV-2')];
const searched = () => screen.getByLabelText(SEARCH).props.value;
/**
 * `queryByRole` returns null instead of throwing, so a chip that isn't selected gives false.
 */
const isChosen = (name: string) => screen.queryByRole('radio', {name, checked: true}) !== null;

test('a search covers the unpaid fees of all weeks', async () => {
  const app = await open('WaitComPos', {[WAIT]: [car, home]}, {head: 'รอจ่าย', wait_list: 9, total_wait: 7777});
  // The totals passed on cover all weeks, so they aren't used for the current week: the card shows
  // 1 job, not 9.
  expect([shown(), shownOf('รอจ่าย'), isChosen('สัปดาห์นี้')]).toEqual([['1 รายการ', 'KV-1'], ['รอจ่าย'], true]);

  await app.press('สัปดาห์หน้า');
  // The amount appears twice, on the card and in the row.
  expect([shown(), screen.getAllByText('-120.50').length]).toEqual([['1 รายการ', 'KV-2'], 2]);
  await app.search(SEARCH, 'kv');
  // The search ignores case and finds jobs of both weeks, while the card keeps the total of the
  // selected week.
  expect([shown(), screen.getAllByText('-120.50').length]).toEqual([['1 รายการ', 'KV-1', 'KV-2'], 2]);
  await app.search(SEARCH, 'ประกันชีวิต');
  expect([shown(), shownOf('ไม่พบรายการ')]).toEqual([['1 รายการ'], ['ไม่พบรายการ']]);
  await app.press('อีกสองสัปดาห์');
  // Choosing a week clears the search. The empty message is then the one for a week without fees,
  // not the one for a search without matches.
  expect([shown(), shownOf('ไม่มีค่าแนะนำที่จะได้รับในสัปดาห์นี้'), searched()]).toEqual([
    ['0 รายการ'],
    ['ไม่มีค่าแนะนำที่จะได้รับในสัปดาห์นี้'],
    '',
  ]);

  // For all weeks, the card shows the totals from the previous screen until the list is reloaded.
  await app.press('ทั้งหมด');
  expect([shown(), shownOf('7,777')]).toEqual([['9 รายการ', 'KV-1', 'KV-2'], ['7,777']]);
  // The event is passed up from the text to the nearest ancestor that handles a refresh, which is
  // the list.
  fireEvent(screen.getByText('KV-1'), 'refresh');
  await app.settle();
  // After the refresh, the totals are calculated from the rows: 2 jobs and 1,379.50 instead of 9
  // and 7,777.
  expect([shown(), shownOf('1,379.50')]).toEqual([['2 รายการ', 'KV-1', 'KV-2'], ['1,379.50']]);
  const countRequests = () => app.requests.filter(({path}) => path === WAIT).length;
  // The first load and the refresh. Changing the week and searching work on the loaded rows
  // without a request.
  expect(countRequests()).toBe(2);

  app.answers[WAIT] = REFUSAL;
  fireEvent(screen.getByText('KV-1'), 'refresh');
  await app.settle();
  // A second press is ignored while the retry is pending.
  app.answers[WAIT] = () => new Promise(() => {});
  for (const press of Array(2).fill('ลองอีกครั้ง')) await app.press(press);
  // Two more requests: the failed refresh and one retry.
  expect(countRequests()).toBe(4);
});

// Each total is replaced separately: a known count of 9 is kept even when the sum is null and has
// to be calculated.
test.each([
  [{}, '2 รายการ', '1,379.50'],
  [{wait_list: 9, total_wait: null}, '9 รายการ', '1,379.50'],
])('calculates the totals that the previous screen has not passed on (%j)', async (known, count, total) => {
  const app = await open('WaitComPos', {[WAIT]: [car, home]}, {head: 'รอจ่าย', ...known});
  await app.press('ทั้งหมด');
  expect([shown()[0], shownOf(total)]).toEqual([count, [total]]);
});

test('lists the commission for each payment of a life policy', async () => {
  // These rows give their week as `weeknum` and their amount as `show_price_com_count`.
  const row = {quo_num: 'KV-1', weeknum: now, show_price_com_count: '1500.25', show_com_ins: 1600, status: 'wait'};
  // Same `quo_num` as the first row, but a different `count`, which keeps the row keys distinct.
  const later = {...row, weeknum: next, count: 2, status: 'success', date_pay: '2026-06-01'};
  const app = await open('WaitCom', {[NOPAID]: {items: [{...row, count: 1}, later]}}, {});
  expect(shownOf(`Week${now}`, 'คอมประกัน 1600 + คอม พรบ 0 ', `Week${next}`)).toEqual([
    `Week${now}`,
    'คอมประกัน 1600 + คอม พรบ 0 ',
  ]);
  await app.press('ทั้งหมด');
  // Both payments are listed, with a total of 2 x 1500.25 = 3,000.50.
  const texts = ['2 รายการ', '3,000.50', `Week${next}`, '2026-06-01'];
  expect(shownOf(...texts)).toEqual(texts);
});

test('filters the paid fees by insurance type or by search text', async () => {
  const app = await open('PayComPos', {[PAY]: [{...car, com_total: '1,500.00'}, home]}, {head: 'จ่ายแล้ว', pay_list: 9});
  // The count comes from the rows here, although the previous screen passed on 9. The amount with
  // a thousands separator has to be parsed for the sum.
  expect([shown(), shownOf('1,379.50'), isChosen('ทั้งหมด')]).toEqual([['2 รายการ', 'KV-1', 'KV-2'], ['1,379.50'], true]);
  await app.press('อัคคีภัย');
  expect([shown(), isChosen('อัคคีภัย')]).toEqual([['1 รายการ', 'KV-2'], true]);
  await app.search(SEARCH, 'kv-1');
  // A search selects the chip for all types again, and choosing a type clears the search, so the
  // two filters never combine. Unlike in the list of unpaid fees, the card follows the search.
  expect([shown(), isChosen('ทั้งหมด')]).toEqual([['1 รายการ', 'KV-1'], true]);
  await app.press('อัคคีภัย');
  expect([shown(), searched()]).toEqual([['1 รายการ', 'KV-2'], '']);
  await app.search(SEARCH, 'kv-1');
  await app.press('ล้างคำค้นหา');
  expect([shown(), shownOf('1,379.50')]).toEqual([['2 รายการ', 'KV-1', 'KV-2'], ['1,379.50']]);
});

test("shows the server's total of the tele-sales fees, regardless of the search", async () => {
  // Neither 512.5 nor 12 can be derived from the two rows, so both must come from the report.
  const report = {total_comcheer: '512.5', total_list: 12, comCheer: [car, home]};
  const app = await open('ComCheerTele', {[CHEER]: report});
  await app.search(SEARCH, 'ประกันรถ');
  expect([shown(), shownOf('เชียร์ขาย', '512.50')]).toEqual([
    ['12 รายการ', 'KV-1'],
    ['เชียร์ขาย', '512.50'],
  ]);
  await app.search(SEARCH, 'ประกันชีวิต');
  expect([shown(), shownOf('ไม่พบรายการ')]).toEqual([['12 รายการ'], ['ไม่พบรายการ']]);
});

// Covers the ways in which the lists can be empty: a null or empty list, directly or inside an
// object. Each screen has its own message.
test.each([
  ['WaitCom', NOPAID, {items: null}, 'ไม่มีค่าแนะนำที่จะได้รับในสัปดาห์นี้'],
  ['WaitComPos', WAIT, [], 'ไม่มีค่าแนะนำที่จะได้รับในสัปดาห์นี้'],
  ['PayComPos', PAY, {success: true, result: null}, 'ไม่มีค่าแนะนำที่จ่ายแล้ว'],
  ['AllComPos', '/rank/get_com_all', [], 'ไม่มีรายการค่าแนะนำ'],
  ['ComCheerTele', CHEER, {total_list: 0, total_comcheer: 0, comCheer: null}, 'ไม่พบค่าเชียร์ขาย'],
])('the screen %s reports an empty list only after a successful response', async (name, path, answer, empty) => {
  const app = await open(name, {[path]: REFUSAL});
  // After a refusal, neither a card with zeros nor the empty message may appear, because the fees
  // are unknown.
  expect(shownOf('ปิดปรับปรุง', / รายการ$/, empty)).toEqual(['ปิดปรับปรุง']);
  app.answers[path] = answer;
  await app.press('ลองอีกครั้ง');
  expect(shownOf('0 รายการ', '0', empty)).toEqual(['0 รายการ', '0', empty]);
});

test('shows the fees of the current week if the list of weeks fails to load', async () => {
  const app = await open('WaitComPos', {[WAIT]: [car, home], [WEEKS]: 'NETWORK_ERROR'});
  // The failed list of weeks is reported, but the fees of the current week remain visible.
  expect([shown(), shownOf('โหลดรายการสัปดาห์ไม่สำเร็จ')]).toEqual([['1 รายการ', 'KV-1'], ['โหลดรายการสัปดาห์ไม่สำเร็จ']]);
  app.answers[WEEKS] = weeks;
  // This retry has to load the weeks, as the next step needs a chip from that list.
  await app.press('ลองอีกครั้ง');
  await app.press('สัปดาห์หน้า');
  expect(shown()).toEqual(['1 รายการ', 'KV-2']);
});
