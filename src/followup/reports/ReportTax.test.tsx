/*
 * Checks the tax screen against canned answers for its two requests, the years and the
 * certificates. The helper `shown` reduces the page to the selected year and the titles of the
 * rows, so that a test can compare both at once. Several tests replace an answer and then pick
 * another year or retry, to see what stays on screen.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {screen} from '@testing-library/react-native';
import {Linking} from 'react-native';
import type {OpenRecord} from '@/core/types/records';
import ReportTax from './ReportTax';

// Fixes the time at 14 May 2024, as months count from 0, so that the screen opens on 2024 in
// whichever year the tests run. The rest of the module stays real.
jest.mock('@/core/clock', () => ({
  ...jest.requireActual('@/core/clock'),
  currentTime: () => new Date(2024, 4, 14, 9),
}));

const YEARS = '/default/com_scene';
const CERTIFICATES = '/report/get_report_tax';
const EMPTY = 'ไม่มีหนังสือรับรองการหักภาษี';

/**
 * The years are strings, like the one that the screen derives from the clock.
 */
const options = {data_years: ['2024', '2023'].map((year) => ({label: year, value: year}))};
const january = {month_file: '2024-01-31', path_file: 'https://a/1.pdf'};
const open = (answers = {}) =>
  openScreen(ReportTax, {answers: {[YEARS]: options, [CERTIFICATES]: [january], ...answers}});
/** Returns the year at the top of the page, and the certificates below. */
const shown = () => [
  screen.getAllByText(/^\d{4}$/)[0].props.children,
  screen.queryAllByText(/^เอกสาร/).map(({props}) => props.children),
];

test('loads the tax certificates of the selected year', async () => {
  const app = await open();
  expect(shown()).toEqual(['2024', ['เอกสารประจำวันที่ 31-01-2567']]);
  // A successful answer without a list must show the empty label, not an error.
  app.answers[CERTIFICATES] = {success: true, result: null, message: ''};
  await app.pick('เลือกปี', '2023');
  expect([shown(), shownOf(EMPTY)]).toEqual([['2023', []], [EMPTY]]);
  expect(app.requests.filter(({path}) => path === CERTIFICATES).map(({body}) => body)).toEqual([
    {year: '2024'},
    {year: '2023'},
  ]);
  // Certificates that arrive with `success: false` must still be shown.
  app.answers[CERTIFICATES] = {success: false, result: [january], message: ''};
  await app.pick('เลือกปี', '2024');
  expect(shown()).toEqual(['2024', [expect.any(String)]]);
});

// Covers a refusal, a server error and a request that never finishes. In each case the years must
// be usable without waiting for the certificates.
test.each([{success: false, result: null, message: 'ไม่พบข้อมูล'}, 'SERVER_ERROR', new Promise(() => {})])(
  'lets the user select another year if the tax certificates of this year do not load (%#)',
  async (nothing) => {
    // The answer depends on the year in the request: 2023 has a certificate, while 2024 gets the
    // failing answer.
    const app = await open({[CERTIFICATES]: ({year}: OpenRecord) => (year === '2023' ? [january] : nothing)});
    await app.pick('เลือกปี', '2023');
    expect(shown()).toEqual(['2023', [expect.any(String)]]);
  },
);

test('shows an error if a tax certificate fails to open', async () => {
  // The second certificate has no path, so opening it must end in the same message as a link that
  // the system rejects.
  const app = await open({[CERTIFICATES]: [january, {month_file: '2024-02-29', path_file: null}]});
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValueOnce();
  await app.press('ดาวน์โหลด เอกสารประจำวันที่ 31-01-2567');
  expect([openURL.mock.calls, app.messages]).toEqual([[['https://a/1.pdf']], []]);
  openURL.mockRejectedValueOnce(new Error());
  await app.press('ดาวน์โหลด เอกสารประจำวันที่ 31-01-2567');
  await app.press('ดาวน์โหลด เอกสารประจำวันที่ 29-02-2567');
  expect(app.messages).toEqual(['เปิดไม่สำเร็จ', 'เปิดไม่สำเร็จ']);
});

test.each([YEARS, CERTIFICATES])('shows the reason if the server refuses the request to %s', async (path) => {
  const refusal = {success: false, result: null, message: 'ระบบปิดปรับปรุง'};
  const good: Record<string, object> = {[YEARS]: options, [CERTIFICATES]: [january]};
  const app = await open({[path]: refusal});
  // The reason must appear without the empty label, which would wrongly suggest that there are no
  // certificates.
  expect(shownOf('ระบบปิดปรับปรุง', EMPTY)).toEqual(['ระบบปิดปรับปรุง']);
  app.answers[path] = good[path];
  await app.press('ลองอีกครั้ง');
  expect(shown()).toEqual(['2024', [expect.any(String)]]);

  app.answers[path] = refusal;
  await app.pick('เลือกปี', '2023');
  // After a failed change of year, the page stays on 2024 with its certificates and adds the
  // reason. Retrying then loads 2023, the year that failed.
  expect([shown(), shownOf('ระบบปิดปรับปรุง')]).toEqual([['2024', [expect.any(String)]], ['ระบบปิดปรับปรุง']]);
  app.answers[path] = good[path];
  await app.press('ลองอีกครั้ง');
  expect(shown()[0]).toBe('2023');
});
