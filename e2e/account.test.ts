/*
 * Follows two paths to the home screen other than a plain sign-in: replacing a forgotten password
 * with a texted code, and giving consent as a new user. Both tests drive the screens by their Thai
 * labels and then ask the mock server which texts and requests it has logged. The server is reset
 * before each test, so neither a changed password nor a given consent reaches the next one.
 */
import {expect, type Page} from '@playwright/test';
import {mockServer, test, typeAccount} from './app';

test.beforeEach(() => mockServer.reset());

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

test('resets a forgotten password with a code that is sent to the phone', async ({page}) => {
  await page.goto('/');
  await page.getByRole('link', {name: 'ลืมรหัสผ่าน?'}).click();
  await expect(button(page, 'ลืมรหัสผ่าน')).toBeDisabled();
  await mockServer.answer('/auth/forgot_password', {delay: 1000});
  await page.getByLabel(/รหัสนายหน้า/).fill('KV10001');
  await button(page, 'ลืมรหัสผ่าน').click();
  // The code is for the account in the request, even if the field is edited before the response arrives.
  await page.getByLabel(/รหัสนายหน้า/).fill('KV50001');
  await expect(page.getByText('กรอกรหัส OTP ส่งไปยังเบอร์โทร xxxxxx0001')).toBeVisible();

  const code = page.getByLabel('รหัส 6 หลัก');
  await expect(code).toBeFocused();
  // Five digits are not a complete code and must not be sent. Only the six-digit entry may reach
  // the server, so one check is expected, not two.
  await code.fill('00000');
  await code.fill('000000');
  await expect.poll(async () => (await mockServer.requests('/sms/check_otp')).length).toBe(1);
  const [{text}] = await mockServer.texts();
  await code.fill(text.match(/\d{6}/)?.[0] ?? '');

  const fresh = page.getByLabel('กรอกรหัสผ่านใหม่', {exact: true});
  await fresh.fill('ใหม่1234');
  // The trailing space makes the entries differ, so the form must not trim them before comparing.
  await page.getByLabel('กรอกรหัสผ่านใหม่ อีกครั้ง').fill('ใหม่1234 ');
  await expect(button(page, 'ยืนยัน')).toBeDisabled();
  await page.getByLabel('กรอกรหัสผ่านใหม่ อีกครั้ง').fill('ใหม่1234');
  await button(page, 'ยืนยัน').click();

  await typeAccount(page, 'KV10001', 'ใหม่1234');
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('a new user has to accept the privacy policy before the home screen opens', async ({page}) => {
  await page.goto('/');
  await typeAccount(page, 'KV70001');
  const answers = page.getByRole('checkbox');
  await expect(answers).toHaveCount(2);
  await expect(button(page, 'ยืนยัน')).toBeDisabled();
  await answers.last().scrollIntoViewIfNeeded();
  // Nothing has clicked this box: scrolling to the last answer ticks it. The next click therefore
  // clears it and blocks the button, and another click ticks it again.
  await expect(answers.first()).toBeChecked();
  await answers.first().click();
  await expect(button(page, 'ยืนยัน')).toBeDisabled();
  await answers.first().click();
  await button(page, 'ยืนยัน').click();

  await expect(page.getByRole('tablist')).toBeVisible();
  expect((await mockServer.requests('/auth/update_policy'))[0].body).toEqual({pdpa1: true, pdpa2: true});
});
