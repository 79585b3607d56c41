/*
 * Follows one coupon from the offers to a payment, checking the requests that the mock server
 * received for both steps.
 */
import {expect} from '@playwright/test';
import {mockServer, signIn, test} from './app';
import {press, row} from './steps';

test.beforeEach(() => mockServer.reset());

test('an agent collects a coupon and uses it for a payment', async ({page}) => {
  await signIn(page, 'KV10001');
  await press(page, 'เก็บคูปอง');
  const collect = page.getByRole('button', {name: 'รับสิทธิ์'});
  // This waits for the offers to appear, whereas count() returns at once and could give 0.
  await collect.last().scrollIntoViewIfNeeded();
  const offered = await collect.count();
  await collect.last().dblclick();
  await expect(collect).toHaveCount(offered - 1);
  // The array must match in length too, so a second request from the double click would fail here.
  expect(await mockServer.requests('/coupon/user_receive_coupon')).toMatchObject([{body: {code_show: 'FIVE'}}]);
  await press(page, 'ย้อนกลับ');

  await press(page, 'คูปองของฉัน');
  await expect(page.getByText('ลดเพิ่มทุกกรมธรรม์').last()).toBeVisible();
  await page.getByRole('tab', {name: 'คูปองที่หมดอายุ'}).click();
  await expect(page.getByText('เดือนที่แล้ว')).toBeVisible();
  await press(page, 'ย้อนกลับ');

  await page.getByText('รอแจ้งงาน').click();
  await row(page, 'วิชัย พูนผล').click();
  await page.getByText('เลือกคูปอง').click();
  // Typed in lower case on purpose of the check below, which expects the payment to carry FIVE.
  await page.getByLabel('พิมพ์รหัสคูปอง').fill('five');
  await page.keyboard.press('Enter');
  await press(page, 'ใช้คูปอง');
  await press(page, 'ทำรายการต่อ');
  // A function lets the poll fetch the requests again until the payment has arrived.
  const saved = () => mockServer.requests('/payment/save-payment-tran');
  await expect.poll(saved).toMatchObject([{body: {code_show: 'FIVE', coupon_addon: 5}}]);
});
