/*
 * Checks what several tabs or several users of one browser see of each other. Tabs opened from the
 * same context share the stored session, so that signing in or out in one has to take effect in
 * the others. Form input must outlive a new sign-in and an unloaded page, but not a session that
 * changed while the app was closed. The last test follows a picked image until its memory is
 * released.
 */
import {expect, type Page} from '@playwright/test';
import {glimpse, mockServer, signIn, test, typeAccount} from './app';
import {closeTab, payByQr, pick, press, row} from './steps';

test.beforeEach(() => mockServer.reset());

const PROFILE = '**/auth/profile';
const account = (page: Page) => page.getByLabel('รหัสผู้ใช้งาน');
/**
 * Opens the app in another tab of the same browser context, with the same cookies and local
 * storage.
 */
const open = async (page: Page) => {
  const other = await page.context().newPage();
  await other.goto('/');
  return other;
};
async function signOut(page: Page) {
  await page.getByRole('tab', {name: 'โปรไฟล์'}).click();
  await press(page, 'ออกจากระบบ');
  // Waits for the sign-in form, so that callers continue after the sign-out has taken effect.
  await expect(account(page)).toBeVisible();
}

test('signing in or out in one browser tab also signs the other tabs in or out', async ({page}) => {
  await signIn(page, 'KV10001');
  const other = await open(page);
  await other.getByText('รอแจ้งงาน').click();
  const customer = other.getByText('วิชัย พูนผล').first();
  await expect(customer).toBeVisible();
  await signOut(page);
  await expect(account(other)).toBeVisible();
  // Checked after the sign-in form is visible, as the other tab must also drop the customer data
  // it was showing.
  await expect(customer).toBeHidden();

  await typeAccount(page, 'KV50001');
  for (const tab of [page, other]) await expect(tab.getByRole('tablist')).toBeVisible();

  // A tab that failed to start also offers the next user the sign-in screen.
  await other.route(PROFILE, (route) => route.abort());
  await other.reload();
  await press(other, 'ไปหน้าเข้าสู่ระบบ');
  await other.unroute(PROFILE);
  await typeAccount(other, 'KV10001');
  for (const tab of [other, page]) await expect(tab.getByText('รอแจ้งงาน')).toBeVisible();
});

test('a form keeps its input when the user signs in again in another browser tab', async ({page}) => {
  await signIn(page, 'KV10001');
  await page.getByText('รอแจ้งงาน').click();
  await press(page, /^แจ้งงานคีย์มือ/);
  await press(page, 'ประกันรถ');
  const name = page.getByLabel('ชื่อ', {exact: true});
  await name.fill('มานี');

  // Ends the session on the server, not in the app. The open form then has to ask for a new
  // sign-in by itself.
  await mockServer.signOut();
  const other = await open(page);
  const asked = page.getByRole('button', {name: 'เข้าสู่ระบบอีกครั้ง'});
  await expect(asked).toBeVisible();
  await typeAccount(other, 'KV10001');
  // Signing in elsewhere is enough: the question disappears without a press in this tab.
  await expect(asked).toBeHidden();
  // Goes on filling in the form, to show that it is usable with the new session.
  await pick(page, 'ยี่ห้อรถยนต์', 'SIAMA');
  await pick(page, 'ปีที่ผลิต', '2024');
  await expect(name).toHaveValue('มานี');

  await signOut(other);
  await expect(account(page)).toBeVisible();
});

test('restores the input of a form after the OS has discarded the page', async ({page}) => {
  const openJob = async () => {
    await page.getByText('รอแจ้งงาน').click();
    await row(page, 'วิชัย พูนผล').click();
  };
  const engine = page.getByLabel('เลขเครื่องยนต์');
  // Starts the app afresh and goes back to the form. The payment was made earlier, so the steps
  // for it aren't repeated.
  const isThere = async (text: string) => {
    await page.goto('/');
    await openJob();
    await press(page, 'ยืนยันการทำรายการ');
    await expect(engine).toHaveValue(text);
  };
  await signIn(page, 'KV10001');
  await openJob();
  await press(page, 'ทำรายการต่อ');
  await payByQr(page);
  await press(page, 'ยืนยันการทำรายการ');
  await engine.fill('en100200');
  // Unloads the page without submitting, so the engine number can come back only from stored data.
  await page.goto('about:blank');
  await isThere('EN100200');
  // The browser must ask before closing a tab with unsaved input. The helper declines, so the tab
  // stays open for the steps below.
  expect(await closeTab(page)).toBe(true);

  const signInElsewhere = async () => {
    await mockServer.signOut();
    const other = await open(page);
    await typeAccount(other, 'KV10001');
    await expect(other.getByRole('tablist')).toBeVisible();
    await other.close();
  };
  // This time the form is still open while the session changes, so its input must remain readable
  // afterwards.
  await signInElsewhere();
  await page.goto('about:blank');
  await isThere('EN100200');

  // If the session changes while the app is closed, the stored answers can't be decrypted any more. The form then
  // shows the engine number of the quotation.
  await page.goto('about:blank');
  await signInElsewhere();
  await isThere('EN100237');
});

test('signing out removes a picked image from memory', async ({page}) => {
  // Runs before the app's own scripts, so that the app gets the replaced function. The page must
  // not reload later, as the list would then start empty.
  await page.addInitScript(() => {
    const make = URL.createObjectURL;
    const made: string[] = [];
    // The new length minus one is the index of the address just added: the first push returns 1,
    // so made[0] is returned.
    URL.createObjectURL = (file) => made[made.push(make(file)) - 1];
    Object.assign(globalThis, {made});
  });
  /** Returns how many of the created object URLs still work, and how many were created. */
  const held = () =>
    page.evaluate(async () => {
      const {made} = globalThis as unknown as {made: string[]};
      // Fetching a revoked object URL fails. Waiting for all to settle turns such a failure into a
      // result that can be counted.
      const files = await Promise.allSettled(made.map((address) => fetch(address)));
      return [files.filter(({status}) => status === 'fulfilled').length, made.length];
    });
  await signIn(page, 'KV10001');
  await page.getByRole('tab', {name: 'โปรไฟล์'}).click();
  await page.getByText('ข้อมูลส่วนตัว', {exact: true}).click();
  await press(page, 'เลือกรูปโปรไฟล์');
  const dialog = page.waitForEvent('filechooser');
  await press(page, 'เลือกภาพ');
  await (await dialog).setFiles('src/resource/images/male.png');
  await glimpse(page, 'อัพโหลดรูปภาพสำเร็จ');
  expect(await held()).toEqual([1, 1]);
  await press(page, 'ย้อนกลับ');
  await press(page, 'ออกจากระบบ');
  // The image's address no longer works, and no further one was made. Polls, as the release may
  // come slightly after the press.
  await expect.poll(held).toEqual([0, 1]);
});
