/*
 * Fills in the commission calculator once and then changes one choice after another, comparing the
 * displayed amounts after each change. The steps build on each other, so their order matters: the
 * later amounts depend on the vehicle, the premium and the payment method chosen before. The
 * request log shows which premiums were sent for calculation.
 */
import {expect, type Page} from '@playwright/test';
import {glimpse, mockServer, signIn, test} from './app';
import {pick, press} from './steps';

const COMMISSION = '/system/get_detail_cal_com';

const row = (page: Page, label: string) => page.getByText(label, {exact: true}).locator('..');
const choose = (page: Page, option: string | RegExp) => page.getByRole('radio', {name: option}).click();

test('calculates the commission for different payment and delivery methods', async ({page}) => {
  await mockServer.reset();
  await signIn(page, 'KV10001');
  await press(page, 'คำนวนค่าคอม');
  await pick(page, 'บริษัทประกัน', 'ภูผาประกันภัย');
  await pick(page, 'รหัสรถ', /^210 รถตู้/);
  await choose(page, 'งานใหม่');
  await pick(page, 'ประเภทประกันภัย', 'ชั้น 1 ซ่อมอู่');
  await pick(page, 'ราคา พรบ', '645.21');

  // Makes the response for the first digits arrive after the response for the full amount.
  await mockServer.answer(COMMISSION, {delay: 1500});
  // The closing quote in the pattern keeps the request for 15000 from matching. Waiting starts
  // before typing, so that the response can't be missed.
  const late = page.waitForResponse((response) => response.request().postData()?.includes('"amount":"1500"') ?? false);
  const premium = page.getByLabel('ราคาเบี้ยเต็ม');
  await premium.click();
  await premium.pressSequentially('15000');
  await expect(premium).toHaveValue('15000');
  await expect(row(page, 'ผลตอบแทนทั้งหมด')).toContainText('2,778.64');
  await late;
  // Leaves enough time for an outdated result to be rendered.
  await page.waitForTimeout(200);
  await expect(row(page, 'ผลตอบแทนทั้งหมด')).toContainText('2,778.64');
  expect((await mockServer.requests(COMMISSION)).map(({body}) => body.amount)).toEqual(['1500', '15000']);

  await choose(page, 'จ่ายหักผลตอบแทน');
  // The commission is deducted from the total: 15,000 + 645.21 - 2,778.64 = 12,866.57. With
  // instalments, the customer pays the full 15,645.21.
  await expect(row(page, 'จำนวนเงินที่ต้องจ่าย')).toContainText('12,866.57');
  await choose(page, /^ผ่อนชำระ/);
  await expect(row(page, 'ผลตอบแทนทั้งหมด')).toContainText('2,236.91');
  await expect(row(page, 'จำนวนเงินที่ต้องจ่าย')).toContainText('15,645.21');
  await choose(page, '10 งวด');
  await glimpse(page, 'รถใหญ่ ไม่สามารถผ่อน 10 งวดได้');
  // The refused choice must not stay selected; the form falls back to three instalments.
  await expect(page.getByRole('radio', {name: '3 งวด'})).toBeChecked();
  await choose(page, 'EMS');
  // Delivery by EMS lowers the commission by 50, from 2,236.91 to 2,186.91.
  await expect(row(page, 'ผลตอบแทนทั้งหมด')).toContainText('2,186.91');

  await press(page, 'กลับหน้าหลัก');
  await expect(page.getByRole('tablist')).toBeVisible();
});
