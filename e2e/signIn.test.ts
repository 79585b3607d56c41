/*
 * Tests signing in, from the form's error handling to the tabs and drawer entries that each kind
 * of user gets. The same file covers the layout of the start page on unusual windows and the
 * restored session after a reload. Tests of failures end with a successful sign-in or retry where
 * it matters that the user can carry on.
 */
import {expect} from '@playwright/test';
import {mockServer, refuse, signIn, test, typeAccount} from './app';

test.beforeEach(() => mockServer.reset());

const tabs = {
  all: ['หน้าหลัก', 'แจ้งเตือน', 'แชท', 'โปรไฟล์'],
  withoutChat: ['หน้าหลัก', 'แจ้งเตือน', 'โปรไฟล์'],
  team: ['โปรไฟล์', 'แจ้งเตือน'],
};

// Each row gives a user, the expected tabs in their order, and the number of links in the open
// drawer.
for (const [cuscode, kind, bar, entries] of [
  ['KV10001', 'an agent', tabs.all, 12],
  ['KVX30001', 'a tele-sales user', tabs.all, 2],
  ['KV40001', 'a referrer', tabs.team, 1],
  ['KV50001', 'a member', tabs.withoutChat, 3],
] as const)
  test(`shows ${kind} the right tabs and drawer entries`, async ({page}) => {
    // Makes sure that no reminder of overdue instalments covers the screen.
    await mockServer.answer('/installment/getInstallmentsAll', {answer: {success: true, result: []}, times: 9});
    await signIn(page, cuscode);
    const shown = page.getByRole('tab');
    // Checks the number first, as the loop below wouldn't notice an extra tab at the end.
    await expect(shown).toHaveCount(bar.length);
    for (const [i, name] of bar.entries()) await expect(shown.nth(i)).toHaveAccessibleName(name);
    await page.getByRole('tab', {name: 'แจ้งเตือน'}).click();
    // The closed drawer isn't rendered, so the keyboard can't reach its entries.
    await expect(page.getByText('Version: ')).toHaveCount(0);
    await page.getByRole('button', {name: 'เมนู'}).click();
    await expect(page.getByRole('link')).toHaveCount(entries);
  });

test('keeps the user code in the form after a failed sign-in', async ({page}) => {
  await page.goto('/');
  // A wrong password must not clear the user code.
  await typeAccount(page, 'KV10001', 'wrong');
  await page.getByRole('button', {name: 'ตกลง'}).click();
  await expect(page.getByLabel('รหัสผู้ใช้งาน')).toHaveValue('KV10001');

  // Repeats the failure without a network. After the message is closed, the form must still accept
  // a new attempt.
  await page.context().setOffline(true);
  await typeAccount(page, 'KV10001');
  await page.getByRole('button', {name: 'ตกลง'}).click();
  await page.context().setOffline(false);
  await typeAccount(page, 'KV10001');
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('shows a Thai message if the server returns an error page', async ({page}) => {
  await page.goto('/');
  // Fails the sign-in at two stages: the login request itself, then the profile that is requested
  // after it.
  for (const path of ['/auth/login', '/auth/profile']) {
    await refuse(page, path, async () => {
      await typeAccount(page, 'KV10001');
      await expect(page.getByText('ระบบขัดข้อง กรุณาลองใหม่อีกครั้ง')).toBeVisible();
    });
    await page.getByRole('button', {name: 'ตกลง'}).click();
  }
  await typeAccount(page, 'KV10001');
  await expect(page.getByRole('tablist')).toBeVisible();
});

// The second window is slightly taller than wide, so the frame doesn't depend on landscape format
// alone.
for (const [name, width, height] of [
  ['a phone in landscape', 812, 375],
  ['half a laptop screen', 720, 760],
  ['a laptop with display scaling', 1093, 490],
] as const)
  test(`shows the app in a phone-shaped frame on ${name}`, async ({page}) => {
    await page.setViewportSize({width, height});
    await page.goto('/');
    // The app runs in an iframe here, so its elements aren't found through the page itself.
    const app = page.frameLocator('iframe');
    const button = app.getByRole('button', {name: 'เข้าสู่ระบบ'});
    await button.scrollIntoViewIfNeeded();
    await expect(button).toBeInViewport({ratio: 1});
    // Evaluated inside the frame, so the sizes are those of the frame and not of the window.
    expect(await app.locator('body').evaluate(() => innerHeight > innerWidth)).toBe(true);
    // The page must not scroll, so that messages at the top of the app are visible together with the app's lower end.
    if (height > 432) expect(await page.evaluate(() => document.body.scrollHeight)).toBe(height);
  });

test('ignores the text enlargement of phone browsers', async ({browser}) => {
  // A page made directly from the browser has a context of its own, which the test has to close
  // itself.
  const page = await browser.newPage({isMobile: true});
  await page.goto('/');
  const link = page.getByText('ลืมรหัสผ่าน?');
  const widthOf = async () => (await link.boundingBox())?.width;
  await expect(link).toBeVisible();
  // A font that arrives between the two measurements would change the width.
  await page.evaluate(() => document.fonts.ready);
  const width = await widthOf();
  await page.evaluate(() => document.body.style.setProperty('-webkit-text-size-adjust', '200%'));
  expect(await widthOf()).toBe(width);
  await page.close();
});

test('sends no sign-in request while a field is empty', async ({page}) => {
  await page.goto('/');
  await typeAccount(page, 'KV10001', '');
  // The text contains an invisible word joiner, which prevents a line break at that place. The
  // expected text needs it too.
  await expect(page.getByText('กรุณากรอกอีเมล และรหัส\u2060ผ่าน')).toBeVisible();
  // Counts after the message has appeared, when the app has already dealt with the press.
  expect(await mockServer.requests('/auth/login')).toHaveLength(0);
});

test('restores the session after a restart', async ({page}) => {
  await signIn(page, 'KV10001');
  await page.reload();
  await expect(page.getByRole('tablist')).toBeVisible();

  const again = page.getByRole('button', {name: 'ลองอีกครั้ง'});
  // Reloads and waits for the retry button, which shows that the start has failed.
  const restart = () => page.reload().then(() => again.waitFor());
  await refuse(page, '/auth/profile', restart, 'ปิดปรับปรุง');
  // Retrying succeeds without typing the account again, so the refused profile request must not
  // have ended the stored session.
  await again.click();
  await expect(page.getByRole('tablist')).toBeVisible();
});
