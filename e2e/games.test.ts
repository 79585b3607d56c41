import {expect} from '@playwright/test';
import {mockServer, openDrawer, signIn, test} from './app';
import {goBack, press} from './steps';

// Enables animations, which `playwright.config.ts` disables, as these tests cover those of the games.
test.use({contextOptions: {reducedMotion: 'no-preference'}});

// The users in these tests have two points left. The first play wins nothing, the second one wins a prize.
test.beforeEach(() => mockServer.reset());

const LOST = 'คุณพลาดรางวัลไป ลองใหม่อีกครั้งนะ';
const PRIZE = 'บัตรกำนัล 100 บาท';

/** Returns the plays and the prizes that the server has received. */
const plays = async () => {
  const spun = await mockServer.requests('/luckywheel/save_point');
  const won = await mockServer.requests('/luckywheel/save_history_reward');
  return {spun: spun.map(({body}) => [body.spin_count, body.status_win]), won: won.map(({body}) => body.r_name)};
};

test('a user wins a prize by opening one of nine boxes', async ({page}) => {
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

test('repeats a failed request to record a prize', async ({page}) => {
  await page.clock.install();
  await signIn(page, 'KV10001');
  await openDrawer(page, 'เกมส์ลุ้นของรางวัล');
  await press(page, 'ปิิด');
  await press(page, 'กล่องที่ 5');
  await press(page, 'ปิด');
  await mockServer.answer('/luckywheel/save_history_reward', {status: 504, answer: 'Gateway Time-out'});
  await press(page, 'กล่องที่ 5');
  await expect(page.getByText('ยังบันทึกของรางวัลไม่สำเร็จ')).toBeVisible();

  const now = await page.evaluate(() => Date.now());
  await page.clock.setFixedTime(now);
  await page.reload();
  await openDrawer(page, 'เกมส์ลุ้นของรางวัล');
  await press(page, 'ปิิด');
  // The first request may still arrive, so it isn't repeated yet.
  expect((await plays()).won).toEqual([PRIZE]);
  await page.clock.setFixedTime(now + 60_000);
  await page.clock.fastForward(60_000);
  await expect(page.getByRole('alert')).toContainText(`"${PRIZE}"`);
  expect(await plays()).toEqual({
    spun: [
      [2, 0],
      [3, 1],
    ],
    won: [PRIZE, PRIZE],
  });
});

for (const [game, cuscode] of [
  ['slot machine', 'KV10001'],
  ['prize wheel', 'KV50001'],
])
  test(`a user wins a prize on the ${game}`, async ({page}) => {
    await signIn(page, cuscode);
    await page.getByRole('tab', {name: /โปรไฟล์/}).click();
    await page.getByRole('link', {name: 'กดใช้สิทธิ์'}).click();
    const play = page.getByRole('button', {name: 'กดเพื่อเล่น'});
    for (const [left, result] of [
      [1, LOST],
      [0, PRIZE],
    ] as const) {
      await play.click();
      // The back button is hidden while the game is moving.
      await expect(page.getByRole('button', {name: 'ย้อนกลับ'})).toBeHidden();
      await expect(page.getByText(`จำนวนสิทธิ์คงเหลือ  ${left}  สิทธิ์`)).toBeVisible();
      await expect(page.getByRole('dialog').getByText(result)).toBeVisible();
      if (left) await press(page, 'เล่นอีกครั้ง');
    }
    expect(await plays()).toEqual({
      spun: [
        [2, 0],
        [3, 1],
      ],
      won: [PRIZE],
    });

    // The prize history lists the prize, which hasn't been delivered yet.
    await press(page, 'ดูของรางวัล');
    await expect(page.getByText(PRIZE).last()).toBeVisible();
    await goBack(page);
    await expect(play).toBeHidden();
  });
