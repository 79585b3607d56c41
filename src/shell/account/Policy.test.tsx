/*
 * Tests the consent screen from loading the privacy notice to starting the session. `openScreen`
 * answers the requests by path, and a spy on `sessionStore.initial` shows whether the user would
 * continue to the app. Tests about saving begin with `open`, which ticks the boxes so that the
 * confirm button is enabled.
 */
import {fireEvent, screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import {openScreen} from '../../../tools/test/openScreen';
import {swipe} from '../../../tools/test/swipe';
import {Policy} from './Policy';

const NOTICE = '/auth/get_policy';
const UPDATE = '/auth/update_policy';
const initial = jest.spyOn(sessionStore, 'initial');

async function open(update: unknown) {
  // Clears the calls and results of the previous test. Policy treats a returned value as a
  // failure, so `undefined` stands for a session that started.
  initial.mockReset().mockResolvedValue(undefined);
  const opened = await openScreen(Policy, {answers: {[NOTICE]: '<p>ประกาศ</p>', [UPDATE]: update}});
  for (const box of screen.getAllByRole('checkbox')) fireEvent.press(box);
  await opened.settle();
  return opened;
}

test.each([
  ['fails to load', {success: false, message: 'ปิดปรับปรุง'}, 'ปิดปรับปรุง'],
  ['is empty', {success: true, result: null}, 'โหลดข้อมูลไม่สำเร็จ'],
])('offers a retry if the privacy notice %s', async (_, answer, told) => {
  const {answers, press} = await openScreen(Policy, {answers: {[NOTICE]: answer}});
  expect(screen.getByText(told)).toBeOnTheScreen();
  // Changes the answer for the next request of the same open screen, so the retry succeeds without
  // reopening it.
  answers[NOTICE] = '<p>ประกาศ</p>';
  await press('ลองอีกครั้ง');
  expect(screen.getByText('ประกาศ')).toBeOnTheScreen();
});

test('ticks the consent boxes when the user scrolls to the end of the privacy notice', async () => {
  await openScreen(Policy, {answers: {[NOTICE]: '<p>ประกาศ</p>'}});
  const scroll = (...places: number[]) => swipe(screen.getByText('ประกาศ'), places, {shown: 600, whole: 1600});
  const [first] = screen.getAllByRole('checkbox');
  // 500 + 600 visible points reach 1100 of 1600, which is far from the end.
  scroll(500);
  expect(first).not.toBeChecked();
  // 960 + 600 is 1560, still short of the end at 1580 (1600 less the margin of 20 in
  // `getReadingProgress`). 990 + 600 is 1590 and passes it.
  scroll(960, 990);
  expect(first).toBeChecked();
  // The user's own choice wins: reaching the end again must not tick a box that was unticked by
  // hand.
  fireEvent.press(first);
  scroll(1000);
  expect(first).not.toBeChecked();
});

test('lets the user retry if saving the consent fails', async () => {
  const {answers, press, messages} = await open({success: false, message: 'ปิดปรับปรุง'});
  await press('ยืนยัน');
  expect(messages).toEqual(['ปิดปรับปรุง']);
  expect(initial).not.toHaveBeenCalled();
  answers[UPDATE] = {};
  await press('ยืนยัน');
  expect(initial).toHaveBeenCalledTimes(1);
  // Now the consent is saved but the session fails to start, and the user must be told about that
  // too.
  initial.mockResolvedValue({success: false, message: 'NETWORK_ERROR'});
  await press('ยืนยัน');
  expect(messages.at(-1)).toMatch(/^เชื่อมต่อระบบ/);
});

test("doesn't continue to the app if the user goes back while the consent is being saved", async () => {
  // Filled with the `resolve` function once the update is requested, so that the test can answer
  // after the screen has closed.
  let answer = (_: object) => {};
  const {press, unmount, settle} = await open(() => new Promise((resolve) => (answer = resolve)));
  await press('ยืนยัน');
  unmount();
  answer({});
  await settle();
  expect(initial).not.toHaveBeenCalled();
});
