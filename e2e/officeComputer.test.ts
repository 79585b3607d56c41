/*
 * Drives the app inside an iframe on a 1280 by 800 page, using the mouse, the wheel and the
 * keyboard. Each test loads the page, signs in through `typeAccount` and then works on two
 * objects: locators come from `app`, the frame locator, while raw mouse and key events go through
 * `page`, as a frame locator can't send them. The mock server is reset before each test, so a
 * quotation that one test deletes is there again for the next.
 */
import {expect} from '@playwright/test';
import {atDesk, mockServer, test, typeAccount} from './app';
import {press, row} from './steps';

test.beforeEach(() => mockServer.reset());
test.use({...atDesk, viewport: {width: 1280, height: 800}});

test('keeps the app open after a click on a phone number', async ({page}) => {
  await page.goto('/');
  const app = page.frameLocator('iframe');
  await typeAccount(app, 'KV10001');
  await app.getByText('ติดตามงาน').click();
  await app.getByRole('link', {name: /08/}).first().click();
  // Not `click()`, as the browser may ask for an app that can call the number, and then ignores the mouse.
  await row(app, 'ธนากร ลิ้มเจริญ').dispatchEvent('click');
  await expect(app.getByRole('button', {name: 'แก้ไขข้อมูล'})).toBeVisible();
});

test('the user can scroll through the car brands with the mouse', async ({page}) => {
  await page.goto('/');
  const app = page.frameLocator('iframe');
  await typeAccount(app, 'KV10001');
  for (const menu of ['เช็คเบี้ยประกัน', 'ประกันรถ', 'เช็คเบี้ยออโต้']) await press(app, menu);
  const brands = app.getByRole('radiogroup', {name: 'เลือกยี่ห้อรถยนต์'}).getByRole('radio');
  const first = brands.first();
  const last = brands.last();
  // The ratio of 1 asks for the whole element. If all brands fitted on the screen, the checks
  // after scrolling would prove nothing, so the last one must start outside.
  await expect(last).not.toBeInViewport({ratio: 1});

  // The browser sends a wheel event to whatever is under the pointer, so the pointer has to be
  // over the list first.
  await first.hover();
  await page.mouse.wheel(0, 2000);
  await expect(last).toBeInViewport({ratio: 1});

  // Playwright measures the box from the main page's viewport, even for an element in an iframe,
  // so the numbers suit `page.mouse` as they are.
  const {x, y, width, height} = (await last.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  // With x = 600 and a width of 100, the pointer goes from 650 to 400 and then to 1100. `steps`
  // splits each move into five events, as a real drag would.
  await page.mouse.move(x - 2 * width, y + height / 2, {steps: 5});
  await page.mouse.move(x + 5 * width, y + height / 2, {steps: 5});
  await page.mouse.up();
  await expect(first).toBeInViewport({ratio: 1});
  // The drag began with a press on a radio button. Its release must not count as a click that
  // selects a brand.
  await expect(app.getByRole('radio', {checked: true})).toHaveCount(0);
});

test('the Tab key only reaches visible controls', async ({page}) => {
  await page.goto('/');
  const app = page.frameLocator('iframe');
  await typeAccount(app, 'KV10001');
  // `exact` matters here because the name of the button that closes the menu contains the name of
  // the one that opens it. It has no effect on a regular expression.
  const button = (name: string | RegExp) => app.getByRole('button', {name, exact: true});
  /** Waits until the loading card has closed and restored the focus. */
  const loaded = async () => {
    // This also passes if the card has not opened yet, so callers first wait for a sign that the
    // new screen has arrived.
    await expect(app.locator('[aria-modal=true]')).toHaveCount(0);
    await app.locator('body').evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
  };

  await app.getByRole('tab', {name: 'โปรไฟล์'}).press('Enter');
  await expect(button('ออกจากระบบ')).toBeVisible();
  await app.getByRole('tab', {name: 'หน้าหลัก'}).press('Enter');
  await expect(button('รอแจ้งงาน')).toBeVisible();
  // `press` has put the focus on the tab, so this moves back from there. It must not stop at a
  // control of the profile screen, which was open before.
  await page.keyboard.press('Shift+Tab');
  await expect(button('เมนู')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(button('ปิดเมนู')).toBeVisible();
  // While the menu is open, Tab must stay on its close button and not move to the page behind it.
  await page.keyboard.press('Tab');
  await expect(button('ปิดเมนู')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(button('เมนู')).toBeFocused();

  await button('รอแจ้งงาน').press('Enter');
  const quotation = row(app, 'วิชัย พูนผล');
  await quotation.press('Enter');
  await button('ทำรายการต่อ').press('Enter');
  await app.getByText('หมดอายุวันที่').waitFor();
  await loaded();
  await page.keyboard.press('Tab');
  await expect(app.getByRole('radio', {name: 'โอนเข้าบริษัทคูฟ'})).toBeFocused();
  await button('ดูว่ายังขาดอะไร').press('Enter');
  await expect(app.getByText('ยังไม่ได้รับการชำระเงินผ่าน QR Code')).toBeVisible();
  await loaded();
  await button('ย้อนกลับ').focus();
  await page.keyboard.down('Enter');
  await expect(quotation).toBeFocused();
  // While the key is held down, it must not press the quotation, which now has the focus.
  await page.keyboard.down('Enter');
  await page.keyboard.up('Enter');
  // This button belongs to an opened quotation, so its absence shows that the held key did not
  // open one.
  await expect(button('ทำรายการต่อ')).toBeHidden();

  await button(/^แสดงปุ่มลบ/)
    .first()
    .press('Enter');
  await button(/^ลบ/).press('Enter');
  await expect(app.getByText('สมหญิง รักดี')).toBeHidden();
  await loaded();
  await page.keyboard.press('Tab');
  await expect(quotation).toBeFocused();
  await button('ย้อนกลับ').press('Enter');
  await expect(button('รอแจ้งงาน')).toBeFocused();
});

test('the Enter key opens links and dropdowns', async ({page}) => {
  await page.goto('/');
  const app = page.frameLocator('iframe');
  await app.getByRole('link', {name: 'ลืมรหัสผ่าน?'}).press('Enter');
  await app.getByRole('button', {name: 'ย้อนกลับ'}).press('Enter');
  await typeAccount(app, 'KV10001');
  await press(app, 'เช็คเบี้ยประกัน');
  await press(app, 'ประกันอัคคีภัย บ้านและทรัพย์สิน');
  await app.getByRole('button', {name: 'จังหวัด สถานที่เอาประกัน'}).press('Enter');
  await expect(app.getByRole('searchbox')).toBeFocused();
});
