/*
 * Sends an agent's request for a higher rank and checks the form data that reaches the mock
 * server. It then opens the form again, which must show that the request awaits approval.
 */
import {expect} from '@playwright/test';
import {glimpse, mockServer, signIn, test} from './app';
import {attach, press} from './steps';

test.beforeEach(() => mockServer.reset());

test('an agent requests a higher rank and attaches their licence', async ({page}) => {
  await signIn(page, 'ZR20001');
  await page.getByRole('tab', {name: /โปรไฟล์/}).click();
  await press(page, 'ปรับระดับ');
  for (const choice of ['มีบัตรนายหน้า', 'ประกันชีวิต', 'บัตรตัวแทน'])
    await page.getByRole('radio', {name: choice, exact: true}).click();
  // All choices are made, but the button stays disabled until the licence is attached.
  await expect(page.getByRole('button', {name: 'ส่งคำขอ'})).toBeDisabled();
  await attach(page, 'กรุณาแนบบัตรนายหน้า*');
  await press(page, 'ส่งคำขอ');
  await glimpse(page, 'ส่งคำขอสำเร็จ');

  const [request] = await mockServer.requests('/rank/change_rank');
  // Compares the order as well: the file goes between the text fields, before the two card types.
  expect(request.parts).toEqual(['type', 'kwb', 'rank_now', 'amount_sale', 'filecheck', 'type_card', 'type_insure']);
  expect(request.body).toMatchObject({
    kwb: 'ZR20001',
    rank_now: '2',
    amount_sale: '',
    type_card: 'B',
    type_insure: 'B',
  });
  // The attached photo is a HEIC file, yet a JPEG must arrive.
  expect(request.files).toMatchObject([{field: 'filecheck', type: 'image/jpeg'}]);

  await press(page, 'ปรับระดับ');
  await page.getByRole('radio', {name: 'มีบัตรนายหน้า'}).click();
  await expect(page.getByText('ส่งคำขอแล้ว รอตรวจสอบ')).toBeVisible();
});
