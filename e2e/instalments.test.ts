/*
 * Follows up on instalment contracts: an agent narrows the list by search, due date and type of
 * insurance, sends a reminder and opens documents, and another user works through overdue
 * contracts. Rows are counted by their view button, so the expected counts depend on the mock data
 * of the signed-in user. Documents open in a popup, whose URL is all that the tests check.
 */
import {expect, type Page} from '@playwright/test';
import {mockServer, signIn, test} from './app';
import {press, row, SEARCH} from './steps';

test.beforeEach(() => mockServer.reset());

const rows = (page: Page) => page.getByRole('button', {name: 'ดูข้อมูล'});

/** Presses a button that opens a page outside the app, and returns the URL of that page. */
async function opened(page: Page, name: string) {
  // The wait starts before the press, because a popup that opens during the press would otherwise
  // be missed.
  const popup = page.waitForEvent('popup');
  await press(page, name);
  const outside = await popup;
  // A popup can start out blank, so its URL is read only once it begins with http.
  await outside.waitForURL(/^http/);
  return outside.url();
}

test('an agent finds an instalment contract and reminds the customer of a due instalment', async ({page}) => {
  await signIn(page, 'KV10001');
  await page.getByText('ติดตามค่างวด').click();
  await expect(rows(page)).toHaveCount(3);
  await page.getByLabel(SEARCH).fill('8กร');
  await expect(rows(page)).toHaveCount(1);

  await press(page, 'ดูตามวันชำระ');
  await press(page, 'ตกลง');
  // The search had also left one row, so a count of 1 alone wouldn't show that the date filter
  // replaced it. The emptied search field does.
  await expect(page.getByLabel(SEARCH)).toHaveValue('');
  await expect(page.getByText('1กข1234')).toBeVisible();
  await expect(rows(page)).toHaveCount(1);
  await press(page, 'ล้างวันที่');
  await expect(rows(page)).toHaveCount(3);

  await page.getByRole('radio', {name: 'อัคคีภัย'}).click();
  await expect(rows(page)).toHaveCount(1);
  await page.getByRole('radio', {name: 'ประกันรถ'}).click();
  await expect(rows(page)).toHaveCount(3);
  await row(page, '1กข1234').click();

  await press(page, 'ใบแจ้งหนี้ งวดที่ 3');
  await press(page, 'sms แจ้งเตือน');
  await press(page, 'ส่งข้อความ');
  await expect(page.getByText('ระบบส่งข้อความแจ้งเตือนให้ลูกค้าเรียบร้อยแล้ว')).toBeVisible();
  const [{text}] = await mockServer.texts();
  expect(text).toMatch(/^แจ้งถึงกำหนดครบรอบชำระค่าประกันรถ\nทะเบียน 1กข1234\nงวดที่ 3\n/);
  await page.keyboard.press('Escape');

  await press(page, 'ใบแจ้งหนี้ งวดที่ 3');
  expect(await opened(page, 'ใบแจ้งหนี้')).toMatch(/\/invoice_.*\.pdf$/);
  expect(await opened(page, 'โหลดสัญญาผ่อน')).toMatch(/\/gen_exam\.php\?orn=KV.*&dn=KV10001/);
});

test('opens overdue instalment contracts from the home screen', async ({page}) => {
  await signIn(page, 'KVX30001');
  await press(page, 'รายการผ่อน');
  await expect(page.getByRole('radio', {name: 'ค้างชำระ'})).toBeChecked();
  await expect(rows(page)).toHaveCount(4);
  await row(page, 'ชุติมา แก้วกาญจน์').click();
  await expect(page.getByText('เลยกำหนดชำระ ติดต่อบัญชี')).toBeVisible();
  await expect(page.getByRole('button', {name: /^แนบสลิป/})).toHaveCount(0);

  const loads = async () => (await mockServer.requests('/installment/getInstallmentsAll')).length;
  // Counted before going back, because the return to the list must load the contracts exactly once
  // more. If 2 requests were recorded so far, the poll waits for 3.
  const before = await loads();
  await press(page, 'ย้อนกลับ');
  await expect.poll(loads).toBe(before + 1);
  await row(page, 'ธนากร ลิ้มเจริญ').click();
  await press(page, 'แนบสลิป งวดที่ 3');
  await expect(page.getByRole('radio', {name: 'โอนแยก2สลิป'})).toBeVisible();
});
