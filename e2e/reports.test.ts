/*
 * Opens an agent's commission and sales reports and a referrer's tax certificate from the drawer.
 * Both the mock server and the browser start at the same fixed time, so that the years and weeks
 * on offer don't depend on the real date. Besides the displayed figures, the tests check how lists
 * load while scrolling, which filters are reset, and which requests are sent.
 */
import {expect} from '@playwright/test';
import {mockServer, openDrawer, signIn, test} from './app';
import {pick, press} from './steps';

const NOW = '2026-06-04T10:00:00+07:00';

test.beforeEach(async ({page}) => {
  await mockServer.reset(NOW);
  await page.clock.install({time: NOW});
});

test('an agent opens the commissions of a week', async ({page}) => {
  await signIn(page, 'KV10001');
  await openDrawer(page, 'รายงานค่าคอม');
  const rows = page.getByRole('button', {name: 'ดูข้อมูล'});
  await page.getByRole('radio', {name: 'โรคร้ายแรง'}).click();
  await expect(rows).toHaveCount(5);
  // The wheel scrolls what is under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(180, 600);
  // The list starts with 5 rows. The first scroll adds 5 more and the second adds the last 2.
  for (const count of [10, 12]) {
    await page.mouse.wheel(0, 4000);
    await expect(rows).toHaveCount(count);
  }

  await page.getByRole('tab', {name: 'จ่ายแล้ว'}).click();
  await pick(page, 'เลือกปี', '2026');
  await page.getByRole('button', {name: 'เลือกสัปดาห์'}).click();
  const week = page.getByRole('button', {name: /^สัปดาห์ที่ /}).first();
  // Keeps the digits of the week's label, such as "22" from "สัปดาห์ที่ 22", to find the same
  // number in the heading below.
  const number = (await week.innerText()).replace(/\D/g, '');
  await week.click();
  await expect(page.getByText(`ค่าคอมที่ได้รับใน Week ${number}`)).toBeVisible();
  await expect(rows.first()).toBeVisible();
  await press(page, 'ใบเสร็จรับเงิน');
  await expect(page.getByRole('img', {name: 'หลักฐานจ่ายค่าคอม'})).toBeVisible();
  await page.keyboard.press('Escape');

  // The first tab shows all insurance types again.
  await page.getByRole('tab', {name: 'รอจ่าย'}).click();
  await expect(page.getByRole('radio', {name: 'ทั้งหมด'})).toBeChecked();

  // The user can focus a field on the next page before that page has slid in. This must not scroll the page into view.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 10_000));
  await page.getByRole('tab', {name: 'จ่ายแล้ว'}).press('Enter');
  await page.keyboard.press('Tab');
  const year = page.getByRole('button', {name: 'เลือกปี'});
  await expect(year).toBeFocused();
  await expect(year).not.toBeInViewport();
  await page.clock.resume();
  await expect(year).toBeInViewport({ratio: 1});
});

test("an agent compares their own yearly sales with the team's sales", async ({page}) => {
  await signIn(page, 'KV10001');
  await openDrawer(page, 'รายงานยอดขาย');
  await pick(page, 'เลือกปี', '2026');
  const may = page.getByText('พฤษภาคม').locator('..');
  // Waits for an amount that doesn't start with zero. Otherwise the text kept below could be that
  // of a row without its figures.
  await expect(may).toHaveText(/[1-9][\d,.]+ บาท$/);
  const own = await may.innerText();
  await page.getByRole('radio', {name: 'ยอดทีม'}).click();
  await expect(may).not.toHaveText(own);
  await page.getByRole('radio', {name: 'ยอดสะสม'}).click();
  // Switching to the accumulated sales also returns from the team's figures to the agent's own.
  await expect(page.getByRole('radio', {name: 'ยอดตัวเอง'})).toBeChecked();
  const asked = async () => (await mockServer.requests('/report/get_sales_year')).map(({body}) => body);
  // Two requests for three views: the choice between own and team sales sends none, so both come
  // from the same answer.
  await expect.poll(asked).toEqual([
    {year: '2026', filter: 'ยอดขาย'},
    {year: '2026', filter: 'ยอดสะสม'},
  ]);
});

test('a referrer opens a withholding tax certificate', async ({page}) => {
  await signIn(page, 'KV40001');
  await openDrawer(page, 'หนังสือรับรองการหักภาษี');
  await pick(page, 'เลือกปี', '2025');
  // Starts listening before the press, as the window could otherwise open unnoticed.
  const popup = page.waitForEvent('popup');
  // The document's name uses the Buddhist calendar: 2025 + 543 = 2568.
  await press(page, /^ดาวน์โหลด เอกสารประจำวันที่ .*-2568$/);
  await (await popup).waitForURL(/\.pdf$/);
});
