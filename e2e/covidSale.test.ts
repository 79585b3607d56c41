import {expect, test} from '@playwright/test';
import {signIn, standIn} from './app';
import {attach, press} from './steps';

test('a COVID policy is taken up again, paid by Thai QR and ordered', async ({page}) => {
  await standIn.reset();
  await signIn(page, 'KV10001');
  await page.getByText('รอแจ้งงาน').click();
  await page.getByRole('textbox').fill('อรทัย');
  await page.keyboard.press('Enter');
  await press(page, 'เลือก');

  await page.getByText('สแกนจ่าย', {exact: true}).click();
  await expect(page.getByText('หมดอายุวันที่')).toBeVisible();
  const [{body}] = await standIn.requests('/gen_number_format');
  await attach(page, 'สำเนาบัตรประชาชน *');
  await expect(page.getByRole('button', {name: 'สั่งซื้อกรมธรรม์'})).toBeDisabled();
  await standIn.pay(body.quo_num);
  await expect(page.getByText('ชำระเงินเรียบร้อยแล้ว').last()).toBeVisible();
  await press(page, 'สั่งซื้อกรมธรรม์');
  await expect(page.getByRole('radio', {name: 'โควิด', checked: true})).toBeVisible();
  await expect(page.getByText('อรทัย ใจงาม')).toBeVisible();
});
