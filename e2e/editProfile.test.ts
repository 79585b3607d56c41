/*
 * Browser tests for editing the address in a profile and for replacing its picture. Both sign in,
 * open the profile, change it, reload the page and open it again, so the final comparison can't be
 * met by what the form still holds in memory.
 */
import {readFile} from 'node:fs/promises';
import {expect, type Page} from '@playwright/test';
import {glimpse, mockServer, signIn, test} from './app';

const PICTURE = 'src/resource/images/male.png';

test.beforeEach(() => mockServer.reset());

const save = (page: Page) => page.getByRole('button', {name: 'บันทึก', exact: true});

async function openProfile(page: Page) {
  await page.getByRole('tab', {name: 'โปรไฟล์'}).click();
  await page.getByText('ข้อมูลส่วนตัว', {exact: true}).click();
  // The postcode is empty until the profile has loaded. Without this wait, a test could type into
  // the form or read it too early.
  await expect(page.getByLabel('รหัสไปรษณีย์')).not.toHaveValue('');
}

test('an edited address is still in the profile after a restart', async ({page}) => {
  await signIn(page, 'KV10001');
  await openProfile(page);
  await page.getByLabel('ที่อยู่').fill('99/1-2, หมู่บ้านสุขใจ');
  await page.getByLabel('รหัสไปรษณีย์').fill('5020');
  // Four digits aren't a complete postcode. The fifth one enables the button and also sets the
  // province.
  await expect(save(page)).toBeDisabled();
  await page.getByLabel('รหัสไปรษณีย์').fill('50200');
  await expect(page.getByRole('button', {name: 'จังหวัด'})).toHaveText(/เชียงใหม่/);

  // If the server rejects the request, the form keeps its answers.
  await mockServer.answer('/auth/edit_profile', {answer: {success: false, message: 'ปิดปรับปรุง'}});
  await save(page).click();
  await glimpse(page, 'ปิดปรับปรุง');
  await expect(page.getByLabel('ที่อยู่')).toHaveValue('99/1-2, หมู่บ้านสุขใจ');
  // The prepared rejection is used up by the first attempt, so the same button now saves.
  await save(page).click();
  await expect(save(page)).toBeHidden();
  const copies = await mockServer.requests('/api-system/api_interface_cus.php');
  // One copy for two attempts: the rejected one must not have sent any.
  expect(copies).toHaveLength(1);
  const [{headers, body}] = copies;
  expect(headers.authorization).toBeUndefined();
  expect(body).toMatchObject({cuscode: 'KV10001', postcode: '50200', province: 'เชียงใหม่', tel: '0810000001'});

  await page.reload();
  await openProfile(page);
  await expect(page.getByLabel('ที่อยู่')).toHaveValue('99/1-2, หมู่บ้านสุขใจ');
  await expect(page.getByLabel('รหัสไปรษณีย์')).toHaveValue('50200');
});

test('uploads a profile image without altering the file', async ({page}) => {
  await signIn(page, 'KV10001');
  await openProfile(page);
  await page.getByRole('button', {name: 'เลือกรูปโปรไฟล์'}).click();
  // Starts listening before the click that opens the file chooser, and isn't awaited until after
  // it. Awaiting it here would block the test before the click.
  const dialog = page.waitForEvent('filechooser');
  await page.getByRole('button', {name: 'เลือกภาพ'}).click();
  await (await dialog).setFiles(PICTURE);
  await glimpse(page, 'อัพโหลดรูปภาพสำเร็จ');

  await page.reload();
  await openProfile(page);
  const shown = page.getByRole('button', {name: 'เลือกรูปโปรไฟล์'}).locator('img');
  const address = await shown.getAttribute('src');
  // Fetches the picture from the address that the page shows and compares every byte, so resizing
  // or re-encoding it would fail the test.
  expect(Buffer.from(await (await fetch(address ?? '')).arrayBuffer())).toEqual(await readFile(PICTURE));
});
