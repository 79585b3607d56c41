/*
 * Tests the ways out of a form: the browser's back button, the back arrow on the screen, and
 * closing the tab. A form with input must ask before it closes, whereas an empty or saved one
 * closes at once. Each test starts signed in, on a freshly reset mock server.
 */
import {expect, type Page} from '@playwright/test';
import {atDesk, mockServer, signIn, test} from './app';
import {attach, closeTab, goBack, keyedJobSteps, press} from './steps';

const asked = (page: Page) => page.getByText('ข้อมูลที่กรอกไว้จะหายไปทั้งหมด');

test.beforeEach(async ({page}) => {
  await mockServer.reset();
  await signIn(page, 'KV10001');
});

test("the browser's back button asks for confirmation before it closes a filled-in form", async ({page}) => {
  for (const menu of ['เช็คเบี้ยประกัน', 'ประกันรถ', 'โอนโค้ด/งานใหม่']) await press(page, menu);
  const open = async () => {
    await press(page, 'เช็คเบี้ย');
    await expect(page.getByText('แนบเอกสาร 1 *')).toBeVisible();
  };
  // Nothing has been filled in yet, so going back must return to the list without a question.
  await open();
  await goBack(page);
  await expect(page.getByText('CODE00002')).toBeVisible();

  await open();
  await attach(page, 'แนบเอกสาร 1 *');
  // While the confirmation dialog is open, the back button only closes that dialog.
  for (const isAsked of [true, false, true]) {
    await goBack(page);
    await expect(asked(page)).toBeVisible({visible: isAsked});
  }
  await press(page, 'กรอกต่อ');
  await expect(asked(page)).toBeHidden();
  // Asks again although the user has just chosen to stay, so the earlier answer must not switch
  // off the confirmation.
  await goBack(page);
  await press(page, 'ออกจากหน้านี้');
  await expect(page.getByText('CODE00002')).toBeVisible();
  // Going forward must not bring back the form that the user has left. The next step back then has
  // to reach the menu, not a leftover history entry.
  await page.goForward();
  await expect(page.getByText('CODE00002')).toBeVisible();
  await goBack(page);
  await expect(page.getByRole('button', {name: 'เช็คเบี้ยออโต้'})).toBeVisible();
});

test.describe('the back arrow in a desktop browser', () => {
  test.use(atDesk);

  // `mouse.down` and `mouse.up` act at the pointer's current position, so the later clicks hit
  // whatever has replaced the arrow there. Their `clickCount` tells the page which click of a
  // series it is.
  test('a double click on the back arrow goes back by only one screen', async ({page}) => {
    for (const menu of ['เช็คเบี้ยประกัน', 'ประกันรถ', 'โอนโค้ด/งานใหม่']) await press(page, menu);
    await expect(page.getByText('CODE00002')).toBeVisible();
    await press(page, 'ย้อนกลับ');
    const menu = page.getByRole('button', {name: 'เช็คเบี้ยออโต้'});
    await expect(menu).toBeVisible();
    // The second click of the double click hits the screen that has just appeared, and must have no effect.
    await page.mouse.down({clickCount: 2});
    await page.mouse.up({clickCount: 2});
    await expect(menu).toBeVisible();
    // A third click is treated as intended, and goes back once more.
    await page.mouse.down({clickCount: 3});
    await page.mouse.up({clickCount: 3});
    await expect(menu).toBeHidden();
  });
});

test('asks for confirmation before closing an unsaved quotation', async ({page}) => {
  await page.getByText('รอแจ้งงาน').click();
  await press(page, /^แจ้งงานคีย์มือ/);
  await press(page, 'ประกันรถ');
  // Runs the steps one after another and ignores the first element of each pair.
  for (const [, act] of keyedJobSteps) await act(page);
  await press(page, 'ยืนยัน');
  const save = page.getByRole('button', {name: 'บันทึกรายการ'});
  await expect(save).toBeVisible();
  await press(page, 'ย้อนกลับ');
  // The first step back only leaves the summary for the form, which keeps its input. Only the
  // second would lose it, and therefore asks.
  await expect(save).toBeHidden();
  await press(page, 'ย้อนกลับ');
  await expect(asked(page)).toBeVisible();
  await press(page, 'กรอกต่อ');
  expect(await closeTab(page)).toBe(true);

  await press(page, 'ยืนยัน');
  await save.click();
  await expect(page.getByText('มานี มีนา')).toBeVisible();
  await press(page, 'ย้อนกลับ');
  await expect(page.getByRole('tablist')).toBeVisible();
  // After saving, closing the tab must give `false`, unlike the `true` for the unsaved form above.
  expect(await closeTab(page)).toBe(false);
});
