/*
 * Drives the app in a browser through the profile tab: the change from one user to the next, an
 * agent's sign-up link and contact request, and a button that can be dragged. The mock server is
 * reset before each test, so recorded requests and prepared answers don't carry over. The first
 * test signs in two users one after the other in the same page, which is where leftover data of
 * the first would show.
 */
import {expect} from '@playwright/test';
import {glimpse, mockServer, signIn, test, typeAccount} from './app';

test.beforeEach(() => mockServer.reset());

test('a user does not see the profile of the previous user', async ({page}) => {
  await signIn(page, 'KV40001');
  await expect(page.getByText('พิมพ์ใจ แสงทอง')).toBeVisible();
  await expect(page.getByText('สมาชิกทีม')).toBeVisible();

  await page.getByRole('button', {name: 'ออกจากระบบ'}).click();
  await glimpse(page, 'กำลังออกจากระบบ');
  await expect(page.getByLabel('รหัสผู้ใช้งาน')).toBeVisible();
  // Exactly one request is expected: signing out must reach the server, and must not be sent
  // twice.
  expect(await mockServer.requests('/auth/logout')).toHaveLength(1);

  await typeAccount(page, 'KV50001');
  await page.getByRole('tab', {name: 'โปรไฟล์'}).click();
  await expect(page.getByText('อรทัย ศรีสวัสดิ์')).toBeVisible();
  await expect(page.getByText('ดูกรมธรรม์ทั้งหมด')).toBeVisible();
  // A missing element also counts as hidden, so this check comes after the new user's name is
  // visible. Earlier, it could pass on a page that is still loading.
  await expect(page.getByText('พิมพ์ใจ แสงทอง')).toBeHidden();
});

test('an agent copies a sign-up link and requests another staff member as their contact', async ({page, context}) => {
  // Without these permissions, the script below couldn't read the clipboard.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  // Makes sure that no reminder of overdue instalments covers the screen.
  await mockServer.answer('/installment/getInstallmentsAll', {answer: {success: true, result: []}, times: 9});
  await signIn(page, 'KV10001');
  await page.getByRole('tab', {name: 'โปรไฟล์'}).click();
  await page.getByRole('button', {name: 'สมัครผู้แนะนำเผยแพร่'}).click();
  await page.getByRole('button', {name: 'ส่งลิ้งค์เพื่อสมัครเลย'}).click();
  await glimpse(page, 'คัดลอกลิงค์แล้ว');
  // Anchored only at the end, so that the host may differ. The link must carry the code of the
  // signed-in agent.
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/\/register\?uid=KV10001&t=2$/);
  await page.keyboard.press('Escape');

  await page.getByRole('link', {name: 'ดูข้อมูล', exact: true}).click();
  await page.getByRole('button', {name: 'รายการเจ้าหน้าที่'}).click();
  await page.getByText('KVS003').click();
  await page.getByRole('button', {name: 'ยืนยัน'}).click();
  await expect(page.getByText('ยังไม่สามารถเปลี่ยนเจ้าหน้าที่ดูแลใหม่ได้')).toBeVisible();
});

test('the ranking button stays where the user has dragged it', async ({page}) => {
  await mockServer.answer('/installment/getInstallmentsAll', {answer: {success: true, result: []}, times: 9});
  await signIn(page, 'KV10001');
  await page.getByRole('tab', {name: 'โปรไฟล์'}).click();
  const bubble = page.getByRole('button', {name: 'การจัดอันดับ', exact: true});
  // Rounds, because two measurements are compared for equality at the end of the test.
  const place = async () => Math.round((await bubble.boundingBox())?.y ?? 0);
  const start = await place();
  await bubble.hover();
  await page.mouse.down();
  // The pointer holds the button near its middle, so the top edge moves a little less than 200
  // pixels. The check below is content with more than 50.
  await page.mouse.move(200, start + 200, {steps: 5});
  await page.mouse.up();
  const moved = await place();
  expect(moved).toBeGreaterThan(start + 50);

  // Closing hides the button until the user returns to the tab. It must then reappear at the
  // dragged position, not at its first one.
  await page.getByRole('button', {name: 'ปิด การจัดอันดับ'}).click();
  await expect(bubble).toBeHidden();
  await page.getByRole('tab', {name: 'หน้าหลัก'}).click();
  await page.getByRole('tab', {name: 'โปรไฟล์'}).click();
  await expect(bubble).toBeVisible();
  expect(await place()).toBe(moved);
});
