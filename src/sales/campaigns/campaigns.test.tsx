/*
 * Tests the campaign screens through what the user sees, with server answers supplied per path. A
 * test can replace an answer while a screen is open and then press a button to trigger the next
 * request. The expectations rely on `shownOf` returning those of the given texts that are on the
 * screen, repeated for each occurrence, so passing extra texts also proves that they are absent.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {screen} from '@testing-library/react-native';
import {StyleSheet} from 'react-native';
import type {OpenRecord} from '@/core/types/records';
import Ranking from './Ranking';
import RankingCampaign from './RankingCampaign';
import ReportSales from './ReportSales';
import SelectCampaign from './SelectCampaign';

// Replaces just the clock's `currentTime` and keeps the rest of the module real.
jest.mock('@/core/clock', () => ({
  ...jest.requireActual('@/core/clock'),
  // Months count from 0, so this is 5 March 2024, 09:07, which the bonus screen shows as the year
  // 2567.
  currentTime: () => new Date(2024, 2, 5, 9, 7),
}));

const RETRY = 'ลองอีกครั้ง';
const refusal = {success: false, message: 'ระบบปิดปรับปรุง'};

test('offers the bonus only to users for whom it is available', async () => {
  const CHECK = '/report/special_campaign_check';
  const BONUS = 'Kuv Special Bonus 2%';
  const TRAVEL = 'แคมเปญท่องเที่ยว';
  // '0' is a non-empty string, so a plain truthiness check would wrongly offer the bonus.
  await openScreen(SelectCampaign, {answers: {[CHECK]: {KSBshow: '0'}}});
  expect(shownOf(BONUS, TRAVEL)).toEqual([TRAVEL]);
  screen.unmount();
  const app = await openScreen(SelectCampaign, {answers: {[CHECK]: refusal}});
  // The travel campaign stays available after a refusal, next to the server's message.
  expect(shownOf(BONUS, TRAVEL, refusal.message)).toEqual([TRAVEL, refusal.message]);
  app.answers[CHECK] = {KSBshow: '1'};
  await app.press(RETRY);
  expect(shownOf(BONUS, TRAVEL, refusal.message)).toEqual([BONUS, TRAVEL]);
  await app.press(BONUS);
  await app.press(TRAVEL);
  expect(app.moves.map(([, name]) => name)).toEqual(['ReportSales', 'Ranking']);
});

describe('the sales ranking', () => {
  const RANK = '/rank/get_rank_sale';
  const seller = (cuscode: string, more: OpenRecord) => ({cuscode, name: 'มาลี', ...more});

  test('highlights sellers with sales of at least two million baht', async () => {
    // Covers the exact goal, an amount just below it, numbers and strings, a large negative amount
    // whose sign must not be lost, and a missing one.
    const sales = [2_000_000, '2000000.00', '10500000', 1_999_999.99, '300000', '-2500000', null];
    // Positions 11 to 17 are unique, so each seller's row can be found by its position.
    const allRank = sales.map((total_sale, index) => seller(`KV${index}`, {current_posotion: 11 + index, total_sale}));
    await openScreen(Ranking, {answers: {[RANK]: {allRank}}});
    // The style is an array with a conditional entry. Flattening it gives the colour that takes
    // effect.
    const colours = sales.map((_, index) => StyleSheet.flatten(screen.getByText(`${11 + index}`).props.style).color);
    expect(colours).toEqual([...Array(3).fill('#F61F59'), ...Array(4).fill('#666666')]);
  });

  test('reloads the sales ranking when the user retries or switches to the team ranking', async () => {
    const app = await openScreen(Ranking, {answers: {[RANK]: refusal}});
    // 'xx' stands in for the user's own position while it is unknown.
    expect(shownOf('xx', refusal.message)).toEqual(['xx', refusal.message]);
    // Without a current position, the row falls back to `position`, here 7.
    const allRank = [seller('KV1', {current_posotion: null, position: 7})];
    app.answers[RANK] = {allRank, selfRank: {current_posotion: 42}, enable_team: true};
    await app.press(RETRY);
    expect(shownOf('xx', '7', '42')).toEqual(['7', '42']);
    // A null list must give the empty message, and a missing own position a 0.
    app.answers[RANK] = {allRank: null, selfRank: {}};
    await app.press('ดูลำดับสายงาน');
    expect(shownOf('0', 'ไม่พบข้อมูล', 'ดูลำดับตัวเอง')).toEqual(['0', 'ไม่พบข้อมูล']);
    // One request each for the first load, the retry and the switch to the team ranking.
    expect(app.requests).toHaveLength(3);
  });
});

// The second case has `success: false` but also a result. The sellers are expected on the screen
// and the error message isn't.
test.each([
  ['fails to load', refusal, ['-', /ต่ออายุเดือนนี้ - บาท/, refusal.message]],
  [
    'contains sellers despite an error',
    {...refusal, result: {log: [{cuscode: 'KV9', position: 1}], self: {percent: 64, total_amount: '1234.5'}}},
    ['KV9', '64%', /1,234\.50 บาท/],
  ],
  ['is empty', {log: [], self: null}, ['0%', 'ไม่พบข้อมูล']],
])('shows the available data of a renewal ranking that %s', async (_, answer, texts) => {
  await openScreen(RankingCampaign, {answers: {'/system/get_sale_campaign_renew': answer}});
  // The same full list is looked up in every case, so each case also proves which texts are
  // absent.
  const all = ['KV9', '-', '0%', '64%', /ต่ออายุเดือนนี้ - บาท/, /1,234\.50 บาท/, 'ไม่พบข้อมูล', refusal.message];
  expect(shownOf(...all)).toEqual(texts);
});

describe('the bonus of a month', () => {
  const YEAR = '/default/get_year';
  const SALES = '/report/get_dashboard_sales';
  // July and 2565 lie outside the bonus periods. They are included to check that the picker leaves
  // out the month.
  const periods = {
    data_month: ['07', '08', '09'].map((value) => ({label: `เดือน ${value}`, value})),
    data_year: ['2565', '2567'].map((value) => ({label: value, value})),
  };
  // The previous year is fixed at 600 baht, so 900 gives a difference of 300 and a bonus of 6,
  // while 0 gives a shortfall of 600.
  const sold = (SumCurData: number) => ({SumCurData, SumOldData: 600, sumcur: 3});
  const open = (answers: OpenRecord = {}) =>
    openScreen(ReportSales, {answers: {[YEAR]: periods, [SALES]: sold(900), ...answers}});
  // Lists the month of each request for figures, and the path of requests that have no month.
  const getRequestedPeriods = (app: Awaited<ReturnType<typeof open>>) =>
    app.requests.map(({path, body}) => body.date_filter ?? path);

  test('initially shows the bonus of the current month', async () => {
    const app = await open();
    const sales = ['March', '2567', '3 รายการ', 'ยอดขาย March 2566', '600 บาท', 'ส่วนต่าง', '300 บาท'];
    const bonus = ['ได้รับโบนัส 6 บาท', 'ข้อมูล ณ วันที่ 5 มีนาคม 2567 เวลา 09:07 น.'];
    // '900' is expected twice because the amount appears in two places.
    expect(shownOf(...sales, ...bonus, '900')).toEqual([...sales, ...bonus, '900', '900']);
    await app.press('เลือกเดือน');
    expect(shownOf('เดือน 07', 'เดือน 08', 'เดือน 09')).toEqual(['เดือน 08', 'เดือน 09']);
    // With no sales this month, the difference is left out and only the shortfall is shown.
    app.answers[SALES] = sold(0);
    await app.press('เดือน 08');
    const texts = ['ยอดขาย เดือน 08 2566', 'ทำยอดเพิ่มอีก 600 บาท'];
    expect(shownOf(...texts, '0', 'ส่วนต่าง')).toEqual([...texts, '0', '0']);
    expect(getRequestedPeriods(app)).toEqual([YEAR, '2024-03', '2024-08']);
  });

  test('never shows a bonus under the wrong month', async () => {
    const app = await open();
    // Holds the pending requests by month, so that the test can answer them in a different order
    // from the one in which they were sent.
    const answers: Record<string, (answer: unknown) => void> = {};
    app.answers[SALES] = ({date_filter}: OpenRecord) => new Promise((resolve) => (answers[date_filter] = resolve));
    await app.pick('เลือกเดือน', 'เดือน 08');
    await app.pick('เลือกเดือน', 'เดือน 09');
    // The later choice is refused first, and then the earlier one succeeds. Those late August
    // figures must not appear, neither as September's nor in place of March's.
    answers['2024-09'](refusal);
    await app.settle();
    answers['2024-08'](sold(700));
    await app.settle();
    const before = ['March', 'ยอดขาย March 2566', refusal.message];
    expect(shownOf(...before, '900')).toEqual([...before, '900', '900']);
    // The retry asks for September, the last month chosen.
    app.answers[SALES] = sold(800);
    await app.press(RETRY);
    const after = ['เดือน 09', 'ยอดขาย เดือน 09 2566'];
    expect(shownOf(...after, '800', refusal.message)).toEqual([...after, '800', '800']);
  });

  test('shows the bonus only after the sales figures have loaded', async () => {
    const app = await open({[YEAR]: refusal, [SALES]: 'NETWORK_ERROR'});
    // The figures would fail too, but they haven't been requested yet, as the periods come first.
    expect([getRequestedPeriods(app), shownOf('0', /เดือนและปี/)]).toEqual([[YEAR], [/เดือนและปี/]]);
    app.answers[YEAR] = periods;
    await app.press(RETRY);
    // The periods have now loaded and the first request for figures has failed. No 0 may appear in
    // place of the unknown figures.
    expect([getRequestedPeriods(app), shownOf('0', /เดือนและปี/)]).toEqual([[YEAR, YEAR, '2024-03'], []]);
    app.answers[SALES] = sold(900);
    await app.press(RETRY);
    expect(shownOf('900')).toEqual(['900', '900']);
  });
});
