/*
 * Tests the list of waiting quotations on the mock server: deleting rows, choosing a plan,
 * returning from a payment, and scrolling while the search box has the focus. Each test starts on
 * this list, with the server reset before the sign-in. Several tests also check the requests that
 * the server has recorded, as the screen alone doesn't show whether a request was sent, or how
 * often.
 */
import {expect, type Page} from '@playwright/test';
import {fingersOn, mockServer, signIn, test} from './app';
import {goBack, press, pressUncovered, row, SEARCH} from './steps';

test.beforeEach(async ({page}) => {
  await mockServer.reset();
  await signIn(page, 'KV10001');
  await page.getByText('รอแจ้งงาน').click();
});

const removal = (page: Page) => page.getByRole('button', {name: /^ลบ /});

test('the user deletes a quotation by swiping its row', async ({page}) => {
  const swiped = page.getByText('สมหญิง รักดี');
  // Waits until the screen has stopped moving.
  await swiped.hover();
  // The box is measured only after the hover, as its coordinates would be outdated if the screen
  // were still moving.
  const {x, y} = (await swiped.boundingBox())!;
  await page.mouse.move(x + 20, y + 10);
  await page.mouse.down();
  // Drags 100 pixels to the left, from x + 20 to x - 80, in ten moves of 10 pixels, so that the
  // page sees a gradual swipe instead of one jump.
  await page.mouse.move(x - 80, y + 10, {steps: 10});
  await page.mouse.up();
  await pressUncovered(removal(page));
  await expect(swiped).toBeHidden();

  const grips = page.getByRole('button', {name: 'แสดงปุ่มลบ'});
  await pressUncovered(grips.nth(1));
  await expect(removal(page)).toBeVisible();
  // Opens another row by keyboard while the second row still shows its delete button. The count of
  // 1 below proves that only one row is open at a time.
  await grips.first().focus();
  await page.keyboard.press('Enter');
  await expect(grips.first()).toHaveAttribute('aria-expanded', 'true');
  await expect(removal(page)).toHaveCount(1);
  await pressUncovered(removal(page));
  await expect(page.getByText('3ขค5678')).toBeHidden();
  // One request comes from the swiped row and one from the row opened by keyboard.
  expect(await mockServer.requests('/system/delete_wait_by_quonum')).toHaveLength(2);
});

test('asks the user to choose a quoted plan before the payment', async ({page}) => {
  await row(page, 'สมหญิง รักดี').click();
  await expect(page.getByRole('button', {name: 'เลือกซื้อ'})).toHaveCount(3);
  await press(page, 'เลือกซื้อ ภูผาประกันภัย');
  await expect(page.getByText('ชำระเงิน', {exact: true}).first()).toBeVisible();
  expect((await mockServer.requests('/system/select-plan'))[0].body).toMatchObject({company: 'ภูผาประกันภัย'});
});

test('while a card payment is pending, selecting any plan of the quotation opens that payment', async ({page}) => {
  await row(page, 'สมหญิง รักดี').click();
  const buy = page.getByRole('button', {name: 'เลือกซื้อ'});
  await buy.nth(1).click();
  await page.getByRole('radio', {name: 'ตัดบัตรเครดิต (เต็มจำนวน)'}).click();
  await press(page, 'ทำรายการต่อ');
  await page.getByText('ตัดบัตรออนไลน์').click();
  await page.getByText('ส่งลิงค์ให้ลูกค้า').click();
  await press(page, 'ส่งลิ้งค์');
  const waits = page.getByText('รอการชำระเงินจากลูกค้า');
  await expect(waits).toBeVisible();
  await goBack(page);
  // Picks the first plan, although the pending payment was started from the second one. The single
  // `select-plan` request at the end shows that this click didn't select a plan again.
  await buy.first().click();
  await expect(waits).toBeVisible();
  await expect(page.getByText('ภูผาประกันภัย', {exact: true})).toBeVisible();
  expect(await mockServer.requests('/system/select-plan')).toHaveLength(1);
});

test('keeps the search results when the user returns from the payment', async ({page}) => {
  const search = page.getByLabel(SEARCH);
  await search.fill('วิชัย');
  await row(page, '3ขค5678').click();
  await expect(page.getByText('สรุปรายการชำระเงิน')).toBeVisible();
  // Counts the requests before going back, so that the last check can expect exactly one more.
  // That check polls, as the request may arrive after the rows are visible.
  const asked = await mockServer.requests('/system/get_wait_all');
  await press(page, 'ย้อนกลับ');
  await expect(search).toHaveValue('วิชัย');
  await expect(page.getByText('3ขค5678')).toBeVisible();
  await expect(page.getByText('สมหญิง รักดี')).toBeHidden();
  await expect.poll(() => mockServer.requests('/system/get_wait_all')).toHaveLength(asked.length + 1);
});

test('the keyboard only closes when a finger drags the list', async ({page}) => {
  const search = page.getByLabel(SEARCH);
  const first = page.getByText('สมหญิง รักดี');
  await search.click();
  // Wheel events go to whatever is under the mouse, so the pointer must be over the list first.
  await first.hover();
  await page.mouse.wheel(0, 1000);
  await expect(first).not.toBeInViewport();
  await expect(search).toBeFocused();
  // Shortens the list, which then scrolls back to its start.
  await page.keyboard.type('สมหญิง');
  await expect(first).toBeInViewport();
  await expect(search).toBeFocused();

  await search.fill('');
  // Waits until the list is long enough to scroll.
  await expect(page.getByText('3ขค5678')).toBeVisible();
  const touch = await fingersOn(page);
  await touch('touchStart', {x: 180, y: 600});
  // Moves the finger up by 120 pixels in steps of 40, from 600 to 480, which scrolls the list
  // down.
  for (const y of [560, 520, 480]) await touch('touchMove', {x: 180, y});
  await touch('touchEnd');
  await expect(search).not.toBeFocused();
});
