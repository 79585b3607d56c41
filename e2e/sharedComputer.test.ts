import {expect, type Page} from '@playwright/test';
import {signIn, standIn, test, typeAccount} from './app';
import {press} from './steps';

test.beforeEach(() => standIn.reset());

const PROFILE = '**/auth/profile';
const account = (page: Page) => page.getByLabel('รหัสผู้ใช้งาน');
const open = async (page: Page) => {
  const other = await page.context().newPage();
  await other.goto('/');
  return other;
};
async function signOut(page: Page) {
  await page.getByRole('tab', {name: 'โปรไฟล์'}).click();
  await press(page, 'ออกจากระบบ');
  await expect(account(page)).toBeVisible();
}

test('who signs out or in in one tab does so in all', async ({page}) => {
  await signIn(page, 'KV10001');
  const other = await open(page);
  await other.getByText('รอแจ้งงาน').click();
  const customer = other.getByText('วิชัย พูนผล').first();
  await expect(customer).toBeVisible();
  await signOut(page);
  await expect(account(other)).toBeVisible();
  await expect(customer).toBeHidden();

  await typeAccount(page, 'KV50001');
  for (const tab of [page, other]) await expect(tab.getByRole('tablist')).toBeVisible();

  // One that couldn't start offers the next user the sign-in screen, too.
  await other.route(PROFILE, (route) => route.abort());
  await other.reload();
  await press(other, 'ไปหน้าเข้าสู่ระบบ');
  await other.unroute(PROFILE);
  await typeAccount(other, 'KV10001');
  for (const tab of [other, page]) await expect(tab.getByText('รอแจ้งงาน')).toBeVisible();
});
