/*
 * Finds past jobs by scrolling and by searching for a licence plate, then opens their commission
 * and payment details. `search` replaces the previous text and submits it with Enter, so searches
 * can follow each other.
 */
import {expect, type Page} from '@playwright/test';
import {mockServer, openDrawer, signIn, test} from './app';
import {press, row, SEARCH} from './steps';

test.beforeEach(() => mockServer.reset());

const search = async (page: Page, text: string) => {
  await page.getByLabel(SEARCH).fill(text);
  await page.getByLabel(SEARCH).press('Enter');
};

test('an agent looks up the details of past jobs', async ({page}) => {
  await signIn(page, 'KV10001');
  await openDrawer(page, 'ประวัติ/ฐานข้อมูลลูกค้า');
  const rows = page.getByRole('button', {name: 'ดูข้อมูล'});
  await expect(rows).toHaveCount(8);
  await page.mouse.move(180, 600);
  // The pointer must be over the list for the wheel to scroll it. Reaching the end loads more
  // jobs, from 8 to 16 rows.
  await page.mouse.wheel(0, 4000);
  await expect(rows).toHaveCount(16);

  await search(page, '4ขร3141');
  await expect(rows).toHaveCount(1);
  await rows.click();
  await press(page, 'ข้อมูลค่าคอม');
  await expect(page.getByText(/^ใช้คูปอง /)).toBeVisible();
  await press(page, 'ข้อมูลการจ่ายเงิน');
  await expect(page.getByText('PANUPONG WATTANAKIT')).toBeVisible();
  await expect(page.getByRole('img', {name: 'หลักฐานการชำระเงิน'})).toBeVisible();

  await press(page, 'ย้อนกลับ');
  await search(page, '8กร4680');
  await row(page, '8กร4680').click();
  await press(page, 'ข้อมูลการจ่ายเงิน');
  // Impatient users tap twice. The second tap must not close the payment slip that the first one has opened.
  await page.getByRole('button', {name: 'ดูสลิป งวดที่ 1'}).dblclick();
  // Gives a late effect of the second tap time to show. Without the pause, the check could pass
  // just before the slip closes.
  await page.waitForTimeout(600);
  await expect(page.getByRole('img', {name: /สลิป/})).toBeVisible();
  await expect(page.getByRole('button', {name: 'โหลดสัญญาผ่อน'})).toHaveCount(0);
});
