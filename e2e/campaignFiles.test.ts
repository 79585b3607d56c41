/*
 * Follows an agent through the campaign files and the user guides, up to the point where a
 * document or a video opens in a new window. The first test narrows the list by category and
 * insurer, views a picture, and then opens a PDF whose first loading attempt is made to fail. It
 * ends by fetching the downloaded address and checking that the viewer has released its canvas.
 */
import {expect} from '@playwright/test';
import {mockServer, openDrawer, signIn, test} from './app';
import {press} from './steps';

test.beforeEach(() => mockServer.reset());

test("an agent finds, reads and downloads an insurer's premium sheet", async ({page}) => {
  await signIn(page, 'KV10001');
  await page.getByText('ไฟล์แคมเปญ').click();
  const insurer = page.getByRole('radio', {name: 'ภูผาประกันภัย'});
  await insurer.click();
  const sheet = page.getByRole('button', {name: 'ประกันรถ ชั้น 2+ & 3+'});
  await expect(sheet).toBeVisible();

  await page.getByRole('radio', {name: 'Non-motor'}).click();
  await expect(sheet).toBeHidden();
  await insurer.click();
  await page.getByRole('radio', {name: 'สุขภาพ'}).click();
  await expect(page.getByRole('button', {name: /^ประกันอัคคีภัย/})).toHaveCount(0);
  await press(page, 'ตารางเบี้ยประกันสุขภาพ');
  await expect(page.getByRole('img', {name: 'ตารางเบี้ยประกันสุขภาพ'})).toBeVisible();
  await press(page, 'ย้อนกลับ');

  await page.getByRole('radio', {name: 'ประกันรถ', exact: true}).click();
  await insurer.click();
  // Makes the worker that renders PDFs fail to load at the first attempt.
  await page.evaluate(() => {
    const {Worker} = window;
    // Restores the real constructor before returning the broken worker, so that only the first
    // attempt fails and the retry succeeds.
    const fail = () => {
      Object.assign(window, {Worker});
      return new Worker('/missing.js');
    };
    Object.assign(window, {Worker: new Proxy(Worker, {construct: fail})});
  });
  await sheet.click();
  await press(page, 'ลองอีกครั้ง');
  await expect(page.locator('canvas').first()).toBeVisible();
  // Starts listening before the press, as the popup could open before a later listener is ready.
  const popup = page.waitForEvent('popup');
  await press(page, 'ดาวน์โหลดเอกสาร');
  const address = (await popup).url();
  const document = await page.request.get(address);
  expect((await document.body()).subarray(0, 5).toString()).toBe('%PDF-');

  // Leaving the document frees the memory of its pages.
  const sheetPage = await page.locator('canvas').first().elementHandle();
  await press(page, 'ย้อนกลับ');
  // The handle still reaches the canvas after its removal from the page, when a locator would find
  // nothing.
  await expect.poll(() => sheetPage?.evaluate((canvas: HTMLCanvasElement) => canvas.width)).toBe(0);
});

test('opens the video of a user guide outside the app', async ({page}) => {
  await signIn(page, 'KV60001');
  await openDrawer(page, 'คู่มือการใช้งาน');
  const popup = page.waitForEvent('popup');
  await page.getByRole('link', {name: /แจ้งงานและติดตามสถานะ/}).click();
  await (await popup).waitForURL(/guide-video/);
});
