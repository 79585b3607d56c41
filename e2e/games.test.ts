import {expect, test} from '@playwright/test';
import {openDrawer, signIn, standIn} from './app';
import {press} from './steps';

// The agent has two points left: the first one wins nothing, the second one a prize.
test.beforeEach(() => standIn.reset());

const LOST = 'คุณพลาดรางวัลไป ลองใหม่อีกครั้งนะ';
const PRIZE = 'บัตรกำนัล 100 บาท';

/** What the server has heard of the plays so far. */
const plays = async () => {
  const spun = await standIn.requests('/luckywheel/save_point');
  const won = await standIn.requests('/luckywheel/save_history_reward');
  return {spun: spun.map(({body}) => [body.spin_count, body.status_win]), won: won.map(({body}) => body.r_name)};
};

test('nine boxes: a point without a prize, one with a prize, and none left', async ({page}) => {
  await signIn(page, 'KV10001');
  await openDrawer(page, 'เกมส์ลุ้นของรางวัล');
  await press(page, 'ปิิด');
  await press(page, 'กล่องที่ 5');
  await expect(page.getByText(LOST)).toBeVisible();
  await press(page, 'ปิด');
  await press(page, 'กล่องที่ 5');
  await expect(page.getByText(PRIZE)).toBeVisible();
  expect(await plays()).toEqual({
    spun: [
      [2, 0],
      [3, 1],
    ],
    won: [PRIZE],
  });
  await press(page, 'ปิด');
  await expect(page.getByText('สิทธิ์ของคุณไม่พอในการลุ้นรางวัล')).toBeVisible();
  await expect(page.getByRole('button', {name: 'กล่องที่ 1'})).toBeDisabled();
});
