/*
 * Runs the sales screen against canned answers, stored by request path, and compares the amounts
 * on screen as ordered lists. For most users the first three amounts are the all-time totals,
 * followed by the total of the selected year and its twelve months, which is why some checks start
 * at `slice(3)`. Tests replace entries of `app.answers` to change what the next request receives.
 */
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import ReportSale from './ReportSale';

const TOTALS = '/report/get_sales';
const YEARS = '/default/com_scene';
const OWN = '/report/get_sales_year';
const TEAM = '/report/get_sales_team';

/**
 * Delays an answer by 1.5 seconds, so that a test can look at the screen while the request is
 * pending. `setTimeout` passes its third argument on to `done`.
 */
const later = (answer: unknown) => () => new Promise((done) => setTimeout(done, 1500, answer));
/**
 * Builds the answer for a year. Months and totals may be numbers or strings, and the tests mix
 * both.
 */
const sales = (totalAll: unknown, ...items: [month: number | string, total: unknown][]) => ({
  items: items.map(([month, total]) => ({month, total})),
  totalAll,
});
/**
 * The given answers are spread last, so they replace the defaults for the same path.
 */
const open = (answers: OpenRecord = {}) =>
  openScreen(ReportSale, {
    answers: {
      [TOTALS]: {total: '1500.5', total_self: 1500.5, total_team: null},
      [YEARS]: {data_years: [2024, 2023].map((year) => ({label: String(year), value: year}))},
      [OWN]: sales(300, [1, 100], ['3', '200']),
      [TEAM]: sales('7,000', [12, 7000]),
      ...answers,
    },
  });
/** Returns all visible amounts, from top to bottom. */
const amounts = () => screen.queryAllByText(/บาท$/).map(({props}) => [props.children].flat().join(''));
/**
 * Lists the 13 amounts of a year, with 0 for months that aren't given. `yearOf('300', {1: '100',
 * 3: '200'})` gives 300, 100, 0, 200 and then nine zeros.
 */
const yearOf = (total: string, months: Record<number, string>) => [
  `${total} บาท`,
  ...Array.from({length: 12}, (_, index) => `${months[index + 1] ?? 0} บาท`),
];
const isMarked = (name: string) => screen.getByRole('radio', {name}).props.accessibilityState.checked;

// The session store is shared by the tests, so a flag left on would change the screen in those
// that follow.
afterEach(() => sessionStore.set({isKVX: false}));

test('shows the monthly sales of the user and the team', async () => {
  const app = await open();
  const totals = ['1,500.50 บาท', '1,500.50 บาท', '0 บาท'];
  expect([amounts(), screen.queryByRole('radio')]).toEqual([totals, null]);
  await app.pick('เลือกปี', '2024');
  const own = [...totals, ...yearOf('300', {1: '100', 3: '200'})];
  expect(amounts()).toEqual(own);
  await app.press('ยอดทีม');
  expect(amounts()).toEqual([...totals, ...yearOf('7,000', {12: '7,000'})]);
  await app.press('ยอดตัวเอง');
  expect(amounts()).toEqual(own);

  await app.press('ยอดทีม');
  // A year without a total must read as 0. The filter is changed while the team's sales are shown,
  // which must bring back the user's own.
  app.answers[OWN] = sales(null);
  await app.press('พรบ. ตรอ.');
  expect([amounts(), isMarked('ยอดตัวเอง')]).toEqual([[...totals, ...yearOf('0', {})], true]);
  const asked = ['ยอดขาย', 'ตรอ'].flatMap((filter) => [OWN, TEAM].map((path) => ({path, body: {year: 2024, filter}})));
  // The first two requests are for the totals and the years. Each filter then causes one pair of
  // requests, and switching between own and team sales causes none.
  expect(app.requests.slice(2)).toEqual(asked);
});

// The last case has a usable result but `success: false`, so it checks that the flag decides.
test.each([
  ['is unreachable', 'NETWORK_ERROR'],
  ['sends nothing', {success: true, result: null, message: ''}],
  ['refuses the request', {success: false, result: sales(0), message: ''}],
])('keeps the old figures when the server %s', async (_, failure) => {
  const app = await open();
  await app.pick('เลือกปี', '2024');
  await app.press('ยอดทีม');
  const before = amounts();
  // Just one of the two requests fails, yet the figures of both and the marked filter must stay as
  // they were.
  app.answers[TEAM] = failure;
  await app.press('ยอดสะสม');
  expect([amounts(), isMarked('ทั้งหมด'), isMarked('ยอดสะสม')]).toEqual([before, true, false]);
  app.answers[TEAM] = sales(0);
  app.answers[OWN] = sales(5, [2, 5]);
  // Retrying repeats the filter that failed, not the one still marked, and then shows the user's
  // own sales.
  await app.press('ลองอีกครั้ง');
  expect([amounts().slice(3), isMarked('ยอดสะสม')]).toEqual([yearOf('5', {2: '5'}), true]);
  expect(screen.queryByText('ลองอีกครั้ง')).toBeNull();
});

test('shows no amounts until the sales have loaded', async () => {
  const app = await open({[TOTALS]: later('NETWORK_ERROR'), [YEARS]: later('NETWORK_ERROR')});
  // An amount that isn't known yet shows its unit without a number, unlike a real 0.
  const unknown = ['บาท', 'บาท', 'บาท'];
  expect(amounts()).toEqual(unknown);
  await app.press('เลือกปี');
  expect([amounts(), app.messages]).toEqual([unknown, ['กำลังโหลดข้อมูล กรุณารอสักครู่']]);
  // By this second press the years have failed to load, so the message gives the reason instead of
  // asking the user to wait.
  await app.press('เลือกปี');
  expect(app.messages).toEqual([expect.anything(), expect.stringContaining('อินเทอร์เน็ต')]);
  Object.assign(app.answers, {[TOTALS]: {total: 0}, [YEARS]: {data_years: [{label: '2024', value: 2024}]}});
  await app.press('ลองอีกครั้ง');
  expect(amounts()).toEqual(['0 บาท', '0 บาท', '0 บาท']);
  app.answers[OWN] = later(sales(300));
  await app.pick('เลือกปี', '2024');
  // Twelve entries instead of 13, as the total of the year is hidden while it loads.
  expect(amounts().slice(3)).toEqual(Array(12).fill('บาท'));
  await app.press('ยอดทีม');
  expect(amounts().slice(3)).toEqual(yearOf('7,000', {12: '7,000'}));
});

test('hides the sales of the team from tele-sales staff', async () => {
  sessionStore.set({isKVX: true});
  const app = await open();
  await app.pick('เลือกปี', '2023');
  expect(amounts()).toEqual(['1,500.50 บาท', ...yearOf('300', {1: '100', 3: '200'})]);
  expect(screen.queryByRole('radio')).toBeNull();
});
