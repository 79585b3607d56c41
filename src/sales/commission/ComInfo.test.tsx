/*
 * Tests how a job's commission is combined from its row in the list and the stored job, first
 * through `mergeJobCommission` alone and then on the screen. The screen tests start from a failed
 * load, so that the data of the row can be seen by itself before a retry brings in the stored job.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {screen} from '@testing-library/react-native';
import ComInfo from './ComInfo';
import {mergeJobCommission} from './mergeJobCommission';

const HISTORY = '/system/get_detailhistory_all';
const row = {quo_num: 'KV1', type_insure: 'ประกันชีวิต', name: 'สมหญิง', show_price_com_count: 300};
/**
 * The second payment has an amount sent as a string and no insurance commission, which tests the
 * fallback to the job's own value.
 */
const life_install = [
  {count: 1, show_com_total: 800, show_com_ins: 820, comcheck: 'success'},
  {count: 2, show_com_total: '450.5', show_com_ins: null, comcheck: 'successcon'},
];
/**
 * The name is null here and must not replace the one from the row.
 */
const stored = {
  quo_num: 'KV1',
  name: null,
  show_com_ins: 1640,
  show_price_com_count: 1600,
  comcheck: 'wait',
  life_install,
};

// '2' as a string has to match payment 2. That payment's null `show_com_ins` falls back to the
// job's 1640. Payment 3 doesn't exist, so the job's own figures are used.
test.each([
  [1, {show_price_com_count: 800, show_com_ins: 820, comcheck: 'success'}],
  [undefined, {show_price_com_count: 1600, show_com_ins: 1640, comcheck: 'wait'}],
  ['2', {show_price_com_count: '450.5', show_com_ins: 1640, comcheck: 'successcon'}],
  [3, {show_price_com_count: 1600, show_com_ins: 1640, comcheck: 'wait'}],
])('shows the figures of payment %j, or of the whole job if there is no such payment', (count, figures) => {
  expect(mergeJobCommission({...row, count}, stored)).toMatchObject({...figures, name: 'สมหญิง'});
});

/**
 * Returns the names of the detail cards on the screen, in a fixed order.
 */
const cards = () =>
  ['ลูกค้า', 'รถยนต์', 'ประกันภัย', 'ค่าคอม'].filter((name) => screen.queryByRole('button', {name: `ข้อมูล${name}`}));

test('shows the data from the list of jobs until the job has loaded', async () => {
  const app = await openScreen(ComInfo, {
    params: {item: {...row, count: 2}},
    answers: {[HISTORY]: {success: false, message: 'ปิดปรับปรุง'}},
  });
  // A life policy has no car card. The amount of 300 comes from the row, and the list of payments
  // is absent until the job has loaded.
  expect([cards(), shownOf('300', 'รอบการจ่ายค่าคอม')]).toEqual([['ลูกค้า', 'ประกันภัย', 'ค่าคอม'], ['300']]);
  // Replaced by the promise's resolver once the retry sends its request, so the test decides when
  // the answer arrives.
  let answer = (_: unknown) => {};
  app.answers[HISTORY] = () => new Promise((resolve) => (answer = resolve));
  // The error message stays until the retry has finished. Meanwhile, a second press is ignored.
  for (const press of Array(2).fill('ลองอีกครั้ง')) await app.press(press);
  // The first load and a single retry.
  expect(app.requests).toHaveLength(2);
  answer([stored]);
  await app.settle();
  // The payment's commission is shown as the job's commission, and in the list of payments.
  expect([screen.getAllByText('450.50').length, shownOf('1,600', '800', 'ลองอีกครั้ง')]).toEqual([2, ['800']]);
});

test('treats a job without an insurance type as a motor job', async () => {
  // Neither the row nor the stored job has a `type_insure`, so the car card is expected.
  await openScreen(ComInfo, {
    params: {item: {quo_num: 'KV1'}},
    answers: {[HISTORY]: [{quo_num: 'KV1', coupon_addon: 250}]},
  });
  expect([cards(), shownOf('คูปองเงินคืน')]).toEqual([['ลูกค้า', 'รถยนต์', 'ประกันภัย', 'ค่าคอม'], ['คูปองเงินคืน']]);
});
