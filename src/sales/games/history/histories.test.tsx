/*
 * Opens the two history screens with simulated responses and compares their texts, in the order in
 * which they are rendered. The cases cover the status of a prize, missing data, reloading on
 * return and retrying after a failure.
 */
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import RewardNoti from './RewardNoti';
import RewardsHistory from './RewardsHistory';

const WON = '/luckywheel/get_history_rewards';
const GOLD = '/luckywheel/get_gold_history';

/**
 * A prize that has been sent. The tests override single fields to get the other states.
 */
const won = {
  date_get_reward: '2023-06-20 14:05:00',
  date_time: '2024-02-29 09:00:00',
  r_name: 'บัตรน้ำมัน',
  quo_num: 'KV1',
  shipping_status: 'sending',
  status_work: 'active',
  date_shipping: '2023-06-30',
};
/**
 * Texts with several children are joined, so that each element gives one string.
 */
const texts = () => screen.getAllByText(/./).map(({props}) => [props.children].flat().join(''));

// Years are shown in the Buddhist era: 2023 + 543 = 2566, or 66 in short. A rejected prize is
// cancelled even though its shipping status still says it was sent, and a missing shipping status
// counts as waiting.
test.each([
  [{ems_track: 'EN1TH'}, 'ส่งแล้ว', ['วันที่จัดส่ง', '30-06-2566', 'หมายเลขติดตามพัสดุ', 'EN1TH', 'ส่งแล้ว'], 'green'],
  [{shipping_status: 'waiting', ems_track: ''}, 'รอส่ง', ['รอส่ง'], 'red'],
  [{shipping_status: null}, 'รอส่ง', ['รอส่ง'], 'red'],
  [{status_work: 'reject', ems_track: null}, 'ยกเลิก', ['ยกเลิก'], 'red'],
])('a prize with %j has the status "%s"', async (more, state, end, color) => {
  const app = await openScreen(RewardsHistory, {answers: {[WON]: {rewards: [{...won, ...more}]}}});
  const row = ['วันที่รับรางวัล', '20/06/66 14:05', 'รางวัล', 'บัตรน้ำมัน', 'สถานะ', state, 'ดู'];
  const page = texts();
  expect(page.slice(-row.length)).toEqual(row);
  await app.press('ดู บัตรน้ำมัน');
  const head = ['วันที่ 29/02/67 09:00', 'บัตรน้ำมัน', 'ใช้สิทธิ์จากใบเสนอราคา', 'KV1'];
  // The details are rendered after the page, so the texts beyond its former length belong to them.
  expect(texts().slice(page.length)).toEqual([...head, ...end]);
  // The list shows the same status, so the last match is the one in the details.
  expect(screen.getAllByText(state).at(-1)).toHaveStyle({color});
});

test('shows the delivery address even if there are no prizes', async () => {
  const app = await openScreen(RewardsHistory, {answers: {[WON]: {province: 'ตาก', rewards: null}}});
  const address = ['ที่อยุ่', '-', 'แขวง/ตำบล', '-', 'เขต/อำเภอ', '-', 'จังหวัด', 'ตาก', 'รหัสไปรษณีย์', '-'];
  const note = 'หมายเหตุ: ของรางวัลจะถูกจัดส่งในวันที่ 30 ของทุกเดือน';
  expect(texts().slice(1)).toEqual([...address, note, 'ยังไม่มีของรางวัล']);
  app.answers[WON] = {rewards: [won]};
  // Coming back to the screen reloads it without any action by the user.
  app.comeBack();
  await app.settle();
  expect(screen.getByText('บัตรน้ำมัน')).toBeTruthy();
});

test('lets the user retry if the winners fail to load', async () => {
  const app = await openScreen(RewardNoti, {answers: {[GOLD]: {success: false, message: 'ระบบปิดปรับปรุง'}}});
  expect(screen.getByText('ระบบปิดปรับปรุง')).toBeTruthy();
  // The winners arrive as a plain array here, without an envelope.
  app.answers[GOLD] = [{...won, cuscode: 'KV2', name: 'มาลี'}];
  await app.press('ลองอีกครั้ง');
  expect(texts()).toEqual(['รายชื่อผู้โชคดี', 'วันที่รับรางวัล', '20/06/66 14:05', '(KV2) มาลี', 'บัตรน้ำมัน']);
});

test('shows a message if there are no winners', async () => {
  // A successful response without a result must show the empty list and not a failure.
  await openScreen(RewardNoti, {answers: {[GOLD]: {success: true, result: null, message: ''}}});
  expect(texts()).toEqual(['รายชื่อผู้โชคดี', 'ยังไม่มีผู้โชคดี']);
});
