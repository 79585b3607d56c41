/*
 * Takes a saved sale through document, payment and order, then opens the resulting policy by a
 * second route, the notifications.
 */
import {expect} from '@playwright/test';
import {mockServer, signIn, test} from './app';
import {attach, payByQr, press, row} from './steps';

test('an agent completes a saved sale of COVID insurance and tracks the policy', async ({page}) => {
  await mockServer.reset();
  await signIn(page, 'KV10001');
  await page.getByText('รอแจ้งงาน').click();
  // Naming no label works only while the page has a single text box.
  await page.getByRole('textbox').fill('อรทัย');
  await page.keyboard.press('Enter');
  await row(page, 'อรทัย').click();

  await page.getByText('สแกนจ่าย', {exact: true}).click();
  await attach(page, 'สำเนาบัตรประชาชน *');
  // The document alone must not enable the order, which also needs the payment made in the next
  // step.
  await expect(page.getByRole('button', {name: 'สั่งซื้อกรมธรรม์'})).toBeDisabled();
  await payByQr(page);
  await expect(page.getByText('ชำระเงินเรียบร้อยแล้ว').last()).toBeVisible();
  await press(page, 'สั่งซื้อกรมธรรม์');
  // The test never selects this radio button, so ordering itself must lead to the list with COVID
  // policies chosen.
  await expect(page.getByRole('radio', {name: 'โควิด', checked: true})).toBeVisible();
  await expect(page.getByText('อรทัย ใจงาม')).toBeVisible();

  // The list of COVID policies opens from a notification.
  await page.goto('/');
  await page.getByRole('tab', {name: /แจ้งเตือน/}).click();
  await page.getByText('ติดตามงานประกันโควิด').click();
  await press(page, 'ดูข้อมูล');
  await expect(page.getByText('ข้อมูลการขาย')).toBeVisible();
  await page.getByText('ข้อมูลการขาย').click();
  await expect(page.getByText('รอดำเนินการ')).toBeVisible();
});
