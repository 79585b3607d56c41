/*
 * Shows that a failed search for nearby places recovers once the location becomes available,
 * without a reload.
 */
import {expect} from '@playwright/test';
import {mockServer, signIn, test} from './app';
import {press} from './steps';

test('finds nearby places after the user has allowed access to the location', async ({page, context}) => {
  await mockServer.reset();
  await signIn(page, 'KV50001');
  await page.getByRole('tab', {name: /แจ้งเตือน/}).click();
  await page.getByText('สถานที่ใกล้เคียง').click();
  await expect(page.getByText('โหลดข้อมูลไม่สำเร็จ')).toBeVisible();

  // Granted only after the first attempt has failed, so that the retry has to ask for the location
  // again.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({latitude: 13.75, longitude: 100.5});
  await press(page, 'ลองอีกครั้ง');
  await press(page, /^โรงพยาบาลรวมใจ/);
  const popup = page.waitForEvent('popup');
  await page.getByRole('link', {name: 'เส้นทาง'}).click();
  expect((await popup).url()).toContain('13.75');
  const [{body}] = await mockServer.requests('/default/get_place');
  // The location is sent as one string, latitude first.
  expect(body).toEqual({location: '13.75,100.5'});
});
