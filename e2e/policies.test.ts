/*
 * Follows a member from the profile to the list of their policies, switches it from cars to fire
 * insurance and opens the details.
 */
import {expect} from '@playwright/test';
import {mockServer, signIn, test} from './app';
import {press} from './steps';

test.beforeEach(() => mockServer.reset());

test('a member opens the details of a home insurance policy', async ({page}) => {
  await signIn(page, 'KV50001');
  await page.getByRole('tab', {name: /โปรไฟล์/}).click();
  await page.getByRole('link', {name: 'ดูกรมธรรม์ทั้งหมด'}).click();
  await expect(page.getByRole('radio', {name: 'ประกันรถ'})).toBeChecked();
  await page.getByRole('radio', {name: 'อัคคีภัย'}).click();
  const rows = page.getByRole('button', {name: 'ดูข้อมูล'});
  // Waits until the list has switched. The click below fails if the locator matches several rows.
  await expect(rows).toHaveCount(1);
  await rows.click();
  await expect(page.getByText('สิ่งปลูกสร้าง')).toBeVisible();
  // The details must not show the car section for a house.
  await expect(page.getByText('ข้อมูลรถยนต์')).toHaveCount(0);
  await press(page, 'ดูรายละเอียดเพิ่มเติม');
  await expect(page.getByText('ไฟไหม้/ฟ้าผ่า/ระเบิด')).toBeVisible();
  await expect(page.getByText('ติดต่อบริษัทประกัน')).toBeVisible();
});
