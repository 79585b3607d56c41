/*
 * Requests an overdue policy, moves the time forward and requests it again. The server and the
 * browser have separate clocks, so both must be set together.
 */
import {expect} from '@playwright/test';
import {glimpse, mockServer, openDrawer, signIn, test} from './app';
import {press, row, SEARCH} from './steps';

const FIRST_DAY = '2026-06-04T22:00:00+07:00';
/**
 * Only 34 hours after `FIRST_DAY`, but two dates later. The test would fail if the app waited for
 * 48 full hours.
 */
const THIRD_DAY = '2026-06-06T08:00:00+07:00';

test('an agent can repeat a request for an overdue policy after two days', async ({page}) => {
  await mockServer.reset(FIRST_DAY);
  await page.clock.install({time: FIRST_DAY});
  await signIn(page, 'KV10001');
  await openDrawer(page, 'รายงานตามกรมธรรม์');
  await page.getByLabel(SEARCH).fill('6กผ');
  await row(page, '6กผ').click();
  const chase = page.getByRole('button', {name: 'กดตามกรมธรรม์'});
  await chase.click();
  await glimpse(page, 'ตามกรมธรรม์สำเร็จ');
  await expect(chase).toBeDisabled();
  await press(page, 'ย้อนกลับ');
  await expect(page.getByText('จำนวนครั้งที่ตาม').locator('..')).toContainText('1');

  await mockServer.setClock(THIRD_DAY);
  await page.clock.setSystemTime(THIRD_DAY);
  await press(page, 'ดูข้อมูล');
  await chase.click();
  await expect(page.getByText('รอการตอบกลับ')).toHaveCount(2);
});
