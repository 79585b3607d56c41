/*
 * Checks that the app copes with failing servers, scripts that don't load, expired sessions and a
 * closed browser. Most failures are made by aborting matching requests in the browser; hanging
 * answers and an expired session come from the mock server. Each block is lifted again before the
 * step that must recover. The last tests leave a half-filled form in several ways and look for its
 * input after returning.
 */
import {expect, type Page} from '@playwright/test';
import {mockServer, signIn, test, typeAccount} from './app';
import {attachJobDocuments, openJobDocuments, payByQr, press, replace, row} from './steps';

/**
 * The patterns aren't anchored, so they match every path on the server's port.
 */
const MAIN = /localhost:2022/;
const CHAT = /localhost:2023/;
const chatTab = (page: Page) => page.getByRole('tab', {name: 'แชท'});

test.beforeEach(() => mockServer.reset());

test('keeps the user signed in if the app starts offline', async ({page}) => {
  await signIn(page, 'KV10001');

  // Blocks the script that reads the stored session, and then the main API, which sends the profile.
  for (const part of [/sessionRecord/, MAIN]) {
    await page.route(part, (route) => route.abort());
    await page.reload();
    await expect(page.getByRole('alert')).toContainText('เชื่อมต่อระบบ');
    await page.unroute(part);
    await press(page, 'ลองอีกครั้ง');
    await expect(page.getByRole('tablist')).toBeVisible();
  }

  // Without the chat server the app still starts, but leaves out the chat tab. The tab returns
  // without a reload, once the user has switched tabs.
  await page.route(CHAT, (route) => route.abort());
  await page.reload();
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect(chatTab(page)).toBeHidden();
  await page.unroute(CHAT);
  await page.getByRole('tab', {name: 'แจ้งเตือน'}).click();
  await page.getByRole('tab', {name: 'หน้าหลัก'}).click();
  await expect(chatTab(page)).toBeVisible();
});

test("suggests reloading the page if the app's scripts don't load", async ({page}) => {
  // Blocks all scripts, so the hint has to work with the page's HTML and CSS alone.
  await page.route(/\.js$/, (route) => route.abort());
  await page.goto('/');
  const hint = page.getByText('กรุณาโหลดหน้านี้ใหม่');
  await expect(hint).toBeHidden();
  // The hint appears at the end of an animation of 15 seconds.
  await page.evaluate(() => {
    // Jumps to the end instead of waiting. This throws for an animation that repeats forever, so
    // the start page can't have one at this point.
    for (const animation of document.getAnimations()) animation.finish();
  });
  await expect(hint).toBeVisible();
});

test("offers a retry if a screen's code fails to load", async ({page}) => {
  await signIn(page, 'KV10001');
  // The part after the hyphen may change with each build, so the pattern leaves it open.
  const code = /\/ChatRoom-\w+\.js$/;
  await page.route(code, (route) => route.abort());
  await chatTab(page).click();
  // Tries both ways out of the failure: first going home, then retrying once the code can be
  // loaded.
  await press(page, 'กลับหน้าหลัก');
  await chatTab(page).click();
  await page.getByRole('button', {name: 'ลองอีกครั้ง'}).waitFor();
  await page.unroute(code);
  await press(page, 'ลองอีกครั้ง');
  await expect(page.getByText('ปรึกษางานประกันรถ').first()).toBeVisible();
});

/** Delays a response until after the end of the test. */
const HANGING = {delay: 900_000};
/** Shorter than the app's usual request timeout of 50 seconds. */
const SOONER = {timeout: 45_000};

test('the user can sign in and out even if a server does not respond', async ({page}) => {
  await mockServer.answer('/chat/getChatGroupByCusCode', HANGING);
  await page.goto('/');
  await typeAccount(page, 'KV10001');
  // The chat request is still pending here. As the limit is below the usual timeout, the test
  // fails if the app waits that long for it.
  await expect(page.getByRole('tablist')).toBeVisible(SOONER);
  await expect(chatTab(page)).toBeVisible();

  await mockServer.answer('/auth/logout', HANGING);
  await page.getByRole('tab', {name: 'โปรไฟล์'}).click();
  await press(page, 'ออกจากระบบ');
  await expect(page.getByLabel('รหัสผู้ใช้งาน')).toBeVisible(SOONER);
});

test('keeps the answers in a job form if the session expires', async ({page}) => {
  await signIn(page, 'KV10001');
  const openWaiting = async () => {
    await page.getByText('รอแจ้งงาน').click();
    await row(page, 'วิชัย พูนผล').click();
  };
  await openWaiting();
  await press(page, 'ทำรายการต่อ');
  await payByQr(page);
  await press(page, 'ยืนยันการทำรายการ');
  // A locator searches anew each time it is used, so this one also finds the field of the form
  // that is reopened after signing in.
  const engine = page.getByLabel('เลขเครื่องยนต์');
  await engine.fill('en100200');
  await openJobDocuments(page);
  await attachJobDocuments(page);
  // Ends the session on the server while the form is open, so the app finds out when it submits
  // the job.
  await mockServer.signOut();
  await press(page, 'บันทึกข้อมูลแจ้งงาน');

  await press(page, 'เข้าสู่ระบบอีกครั้ง');
  await typeAccount(page, 'KV10001');
  await openWaiting();
  await press(page, 'ยืนยันการทำรายการ');
  // The field turns letters into capitals, so "en100200" comes back as "EN100200".
  await expect(engine).toHaveValue('EN100200');
  await openJobDocuments(page);
  // Submits without attaching the documents again, so the photos must have been kept too.
  await press(page, 'บันทึกข้อมูลแจ้งงาน');
  await expect(page.getByText('แจ้งงานสำเร็จ')).toBeVisible();
});

test('restores the input of a form after a phone has closed the browser', async ({page, browser}) => {
  const name = (tab: Page) => tab.getByLabel('ชื่อ', {exact: true});
  const openJob = async (tab: Page, customer: string) => {
    await tab.getByText('ติดตามงาน').click();
    await row(tab, customer).click();
    await press(tab, 'แก้ไขข้อมูล');
    await expect(name(tab)).toBeVisible();
  };
  const first = 'ธนากร ลิ้มเจริญ';
  const second = 'รุ่งนภา ดวงดี';
  await signIn(page, 'KV10001');
  // Both tabs belong to one browser context and share its stored session, so the second needs no
  // sign-in.
  const other = await page.context().newPage();
  await other.goto('/');
  await openJob(page, first);
  await name(page).fill('มานี');
  await replace(page, 'บัตรประชาชน *', 'src/resource/icons/addfile.png');
  // Leaves the app without closing the tab, as a way to unload the page.
  await page.goto('about:blank');
  await openJob(other, second);
  // Input for another job in another tab must not replace what the first tab has stored.
  await name(other).fill('มานะ');
  await other.close();
  await page.goto('/');
  await openJob(page, first);
  await expect(name(page)).toHaveValue('มานี');
  await page.goto('about:blank');

  // Simulates a restarted browser, which keeps its stored data except for the session storage of the tabs.
  const phone = await (await browser.newContext({storageState: await page.context().storageState()})).newPage();
  // With the main server out of reach, the app can't restore the session. The user signs in again
  // instead, and the stored input must survive that.
  await phone.route(MAIN, (route) => route.abort());
  await phone.goto('/');
  await press(phone, 'ไปหน้าเข้าสู่ระบบ');
  await phone.unroute(MAIN);
  await typeAccount(phone, 'KV10001');
  await openJob(phone, first);
  await expect(name(phone)).toHaveValue('มานี');
  // The exact name doesn't match a tile with an attached document, whose name has a suffix. After
  // the restart the text is back, but the photo isn't.
  await expect(phone.getByRole('button', {name: 'บัตรประชาชน *', exact: true})).toBeVisible();
  await phone.context().close();
});

test('the splash screen fills the window on a tablet', async ({page}) => {
  await page.setViewportSize({width: 768, height: 1024});
  await signIn(page, 'KV10001');
  await page.route(MAIN, (route) => route.abort());
  await page.reload();
  await expect(page.getByRole('alert')).toBeVisible();
  const picture = page.locator('[style*="img_bg"]').first();
  expect(await picture.boundingBox()).toEqual({x: 0, y: 0, width: 768, height: 1024});
});
