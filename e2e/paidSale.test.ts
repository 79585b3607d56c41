/*
 * Plays sales against the mock server, from a price list or a saved quotation through the payment
 * to the job's documents. `openPayment` signs in and opens the saved quotation of `CUSTOMER`, and
 * `followTo` checks that a finished sale has reached the job's timeline. Tests that pay from
 * outside the app take `quo_num` from the app's own `/gen_number_format` request and pass it to
 * `mockServer.pay`. They also count and compare the requests the app has sent, which is why the
 * server is reset before each test.
 */
import {expect, type Locator, type Page} from '@playwright/test';
import {glimpse, mockServer, signIn, test} from './app';
import {
  attach,
  chooseCover,
  chooseDate,
  fillBuyer,
  follow,
  handIn,
  jobSteps,
  openAgentPrices,
  openJobDocuments,
  openMemberPrices,
  payByQr,
  paySlip,
  pick,
  press,
  pressDisabled,
  pressTwice,
  row,
} from './steps';

test.beforeEach(() => mockServer.reset());

/** A customer who has a saved quotation with one plan. */
const CUSTOMER = 'วิชัย พูนผล';

/**
 * Starts from the home screen of a signed-in agent. It is separate from `openPayment` because a
 * test that reloads the page has to open the sale again without signing in.
 */
async function openSale(page: Page) {
  await page.getByText('รอแจ้งงาน').click();
  await row(page, CUSTOMER).click();
}

async function openPayment(page: Page) {
  await signIn(page, 'KV10001');
  await openSale(page);
}

/** Goes from the success dialog to the timeline of the job. */
async function followTo(page: Page, customer: string, step = 'รับงานเข้าระบบ') {
  await follow(page, customer);
  await row(page, customer).click();
  await expect(page.getByText(step)).toBeVisible();
}

/**
 * Checks that a QR code remains readable in dark mode, in which phone browsers darken pages. The page opts out, but not
 * all browsers respect that.
 */
async function expectSameInDark(page: Page, code: Locator) {
  // Takes the parent element, so that the picture includes the background around the code.
  const around = () => code.locator('..').screenshot();
  const light = await around();
  const {x, y, width} = (await code.boundingBox())!;
  // The upper part of the code, without the logo.
  const modules = () => page.screenshot({clip: {x: x + 5, y: y + 5, width: width - 10, height: width / 3}});
  const lightModules = await modules();
  // The override below is a command of the DevTools protocol, so this check needs Chromium.
  const phone = await page.context().newCDPSession(page);
  await page.emulateMedia({colorScheme: 'dark'});
  // `emulateMedia` only tells the page that the user prefers dark colours. This makes the browser
  // darken pages by itself.
  await phone.send('Emulation.setAutoDarkModeOverride', {enabled: true});
  expect(light.equals(await around()), 'the page stays light').toBe(true);
  // Takes the opt-out away. The picture must now change, or else the check before it would pass
  // merely because the darkening didn't work.
  await page.evaluate(() => document.documentElement.removeAttribute('style'));
  expect(light.equals(await around()), 'the page is darkened without its opt-out').toBe(false);
  expect(lightModules.equals(await modules()), 'the code can still be read').toBe(true);
}

/**
 * Gives `undefined` if nothing was sent to the path, and reading a field of that throws. Callers
 * therefore wait until the screen shows that the request was made, or poll.
 */
const lastBody = async (path: string) => (await mockServer.requests(path)).at(-1)?.body;

test('an agent sells a plan, attaches the payment slip and submits the job', async ({page}) => {
  await signIn(page, 'KV10001');
  await openAgentPrices(page);
  await page.getByRole('checkbox', {name: 'ภูผาประกันภัย'}).click();
  await fillBuyer(page);
  await press(page, 'ออกใบเสนอราคา');
  await press(page, 'ทำรายการต่อ');

  await page.getByRole('radio', {name: 'จ่ายเต็ม (โอนเงิน / QR-Code)'}).click();
  await chooseCover(page);
  await press(page, 'ทำรายการต่อ');
  await paySlip(page);
  // The buyer's details are not complete yet, so the press must bring the ID card number into view
  // instead of going on.
  await pressDisabled(page, 'ถัดไป');
  await expect(page.getByLabel('เลขบัตรประชาชน', {exact: true})).toBeInViewport();
  // Each entry is a pair, of which only the second item, the action, is needed here.
  for (const [, act] of jobSteps) await act(page);
  await openJobDocuments(page);
  await page.getByRole('checkbox', {name: /^แนบรูปรถยนต์/}).click();
  await attach(page, 'เลขไมล์');
  await handIn(page);
  await followTo(page, 'มานี มีนา');
  const [{parts, files}] = await mockServer.requests('/system/save-task-final');
  // `parts` has the names of the form's fields in the order in which they were sent. Two fields
  // named `img_car` must come last, while `files` below has only one entry of that name.
  expect([parts[0], ...parts.slice(-2)]).toEqual(['quo_num', 'img_car', 'img_car']);
  expect(files.map(({field}) => field)).toEqual(['img_idcard', 'img_copy_car', 'img_car']);
});

test('an agent resubmits a job that the staff have returned', async ({page}) => {
  await openPayment(page);
  await press(page, 'ทำรายการต่อ');
  await expect(page.getByText('หมดอายุวันที่')).toBeVisible();
  await expectSameInDark(page, page.getByLabel('QR Code สำหรับการชำระเงิน'));
  expect(await lastBody('/gen_number_format')).toMatchObject({amount: 5695});
  // The sale can't be confirmed before the money has arrived. `payByQr` then makes the payment.
  await expect(page.getByRole('button', {name: 'ยืนยันการทำรายการ'})).toBeDisabled();
  await payByQr(page);
  await expect(page.getByText('ชำระเงินเรียบร้อยแล้ว').last()).toBeVisible();
  await press(page, 'ยืนยันการทำรายการ');
  await openJobDocuments(page);
  await handIn(page);
  await followTo(page, CUSTOMER);

  // Staff return the job, as they need other documents.
  await mockServer.setBack((await lastBody('/system/save-task-final')).quo_num);
  // Goes back twice, first from the job and then from the list, to reach the home screen. The
  // strings only say which screen each round leaves.
  for (const _ of ['the job', 'the list']) await press(page, 'ย้อนกลับ');
  await page.getByText('รอแจ้งงาน').click();
  await row(page, CUSTOMER).click();
  await press(page, 'ยืนยันการทำรายการ');
  await openJobDocuments(page);
  await handIn(page);
  await followTo(page, CUSTOMER);
  // The job is handed in twice but paid for once, so the second round must not record the payment
  // again.
  const sent = ['/payment/save-final-tran', '/system/save-task-final'].map((path) => mockServer.requests(path));
  expect((await Promise.all(sent)).map(({length}) => length)).toEqual([1, 2]);
});

test('detects a payment even if no notification arrives', async ({page}) => {
  // Blocks the socket connection, so the app can learn of the payment only by asking the server.
  await page.route(/socket\.io/, (request) => request.abort());
  await openPayment(page);
  await press(page, 'ทำรายการต่อ');
  await expect(page.getByText('หมดอายุวันที่')).toBeVisible();
  const {quo_num} = await lastBody('/gen_number_format');
  await page.getByRole('radio', {name: 'ผ่อนชำระ (โอนเงิน / QR-Code)'}).click();
  // The customer pays after the agent has moved on to another method and the QR code is gone, so
  // the code's screen can't be what notices the payment.
  await expect(page.getByText('หมดอายุวันที่')).toBeHidden();
  await mockServer.pay(quo_num);
  await pressTwice(page, 'ทำรายการต่อ');
  await glimpse(page, 'ใบเสนอราคานี้ชำระเงินแล้ว');
  await expect(page.getByText('ยอดชำระ 5,695 บาท')).toBeVisible();
  // The one request comes from the first choice, the QR code. Pressing twice for instalments must
  // not save another method for a quotation that is already paid.
  expect(await mockServer.requests('/payment/save-payment-tran')).toHaveLength(1);
});

test('cover starts on the date that the agent selected before the payment', async ({page}) => {
  await openPayment(page);
  await press(page, 'ทำรายการต่อ');
  await expect(page.getByText('หมดอายุวันที่')).toBeVisible();
  const {quo_num} = await lastBody('/gen_number_format');
  await chooseDate(page, 'วันที่เริ่มคุ้มครอง');
  const day = page.getByRole('button', {name: 'วันที่เริ่มคุ้มครอง'});
  await expect(day).toHaveText(/^2[01]-/);
  // Choosing the date is enough to save it, without a further press. The request may take a
  // moment, and until then the last body can be an older one, so this polls. The button shows the
  // day first and the request has it last, as in `21-…` and `…-21`.
  await expect.poll(async () => (await lastBody('/payment/save-payment-tran')).date_warranty).toMatch(/-2[01]$/);

  await press(page, 'ย้อนกลับ');
  // The agent has already left the payment screen, so the sale must show the payment when it is
  // opened again.
  await mockServer.pay(quo_num);
  await row(page, CUSTOMER).click();
  await expect(page.getByText('ชำระเงินเรียบร้อยแล้ว')).toBeVisible();
  // The agent only has to confirm, so the button must be visible without scrolling.
  await expect(page.getByRole('button', {name: 'ยืนยันการทำรายการ'})).toBeInViewport();
  await expect(day).toHaveText(/^2[01]-/);
  // The start date is part of what was paid for and can't be changed any more.
  await expect(day).toBeDisabled();
});

test('a general user continues the sale after paying in a banking app', async ({page}) => {
  const customer = 'ณัฐพล บุญเรือง';
  // Replaces the function of the same name above, as a general user has another menu entry and
  // another customer.
  const openSale = async () => {
    await page.getByText('รอแจ้งงานประกัน').click();
    await row(page, customer).click();
  };
  await signIn(page, 'KV60001');
  await openSale();
  await page.getByRole('radio', {name: 'จ่ายเต็ม (โอนเงิน / QR-Code)'}).click();
  await chooseDate(page, 'วันที่เริ่มคุ้มครอง');
  await press(page, 'ทำรายการต่อ');
  await expect(page.getByText('หมดอายุวันที่')).toBeVisible();
  const {quo_num} = await lastBody('/gen_number_format');
  // Unloads the app, as a phone may do while the banking app is open. No notification can reach
  // it, so it has to find the payment after the restart.
  await page.goto('about:blank');
  await mockServer.pay(quo_num);

  await page.goto('/');
  await openSale();
  await expect(page.getByText('ยอดชำระ 13,931.21 บาท')).toBeVisible();
  await press(page, 'ยืนยันการทำรายการ');
  for (const [, act] of jobSteps) await act(page);
  await openJobDocuments(page);
  await handIn(page);
  await follow(page, customer);
});

test('using a coupon does not reset the delivery method on the payment screen', async ({page}) => {
  await openPayment(page);
  await page.getByRole('radio', {name: 'Kerry'}).click();
  await page.getByText('เลือกคูปอง').click();
  // Part of the code in lower case is enough to find the coupon, which is later saved as `KUV100`.
  // The count below makes sure that only one coupon is left to press.
  await page.getByLabel('พิมพ์รหัสคูปอง').fill('kuv1');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', {name: 'ใช้คูปอง'})).toHaveCount(1);
  await press(page, 'ใช้คูปอง');
  await expect(page.getByText('ส่งท้ายปี 100 บาท')).toHaveCount(2);
  await expect(page.getByRole('radio', {name: 'Kerry'})).toBeChecked();
  const asked = await lastBody('/coupon/check_condition');
  expect(asked).toHaveProperty('chanel_main');
  // These two fields must stay out of the request that checks the coupon.
  for (const kept of ['coupon_route', 'credit_card']) expect(asked).not.toHaveProperty(kept);

  await press(page, 'ทำรายการต่อ');
  await expect
    .poll(() => lastBody('/payment/save-payment-tran'))
    .toMatchObject({code_show: 'KUV100', coupon_addon: 100});
});

test('an agent completes a sale that is paid by card in instalments', async ({page}) => {
  await openPayment(page);
  await page.getByRole('radio', {name: 'ตัดบัตรเครดิต (ผ่อนชำระ)'}).click();
  await press(page, 'ทำรายการต่อ');
  await page.getByText('ตัดบัตรออนไลน์').click();
  // Starts to wait before the click, as the popup could otherwise open unnoticed. An `await` here
  // would block the test before it reaches the click.
  const opened = page.waitForEvent('popup');
  await page.getByText('ตัดบัตรเอง').click();
  const bank = await opened;
  await bank.getByRole('button', {name: 'ชำระเงิน'}).click();
  await expect(page.getByText('ชำระเงินเรียบร้อยแล้ว').last()).toBeVisible();
  // Closes the bank's page, as the browser throttles the app's page behind it.
  await bank.close();
  await press(page, 'ยืนยันการชำระเงิน');
  await openJobDocuments(page);
  await handIn(page);
  await page.getByRole('checkbox', {name: 'รับทราบและยินยอม'}).click();
  await followTo(page, CUSTOMER);
});

test('tells the agent to contact the staff if the customer pays by a method other than the selected one', async ({
  page,
}) => {
  await openPayment(page);
  await page.getByRole('radio', {name: 'ตัดบัตรเครดิต (เต็มจำนวน)'}).click();
  await press(page, 'ทำรายการต่อ');
  await page.getByText('ตัดบัตรออนไลน์').click();
  const opened = page.waitForEvent('popup');
  await page.getByText('ตัดบัตรเอง').click();
  const bank = await opened;
  const pay = bank.getByRole('button', {name: 'ชำระเงิน'});
  // The bank's page has to be ready before the app reloads, because the payment is made there
  // later.
  await expect(pay).toBeVisible();
  // Simulates a phone that runs out of memory and discards the app's page in the background.
  await page.reload();
  await openSale(page);
  await page.getByRole('radio', {name: 'ผ่อนชำระ (โอนเงิน / QR-Code)'}).click();
  await press(page, 'ทำรายการต่อ');
  await expect(page.getByText('หมดอายุวันที่')).toBeVisible();
  // The card payment arrives after the agent has switched to instalments by QR, so the method paid
  // and the method selected differ.
  await pay.click();
  const isTold = async () => {
    // The payment methods are no longer offered.
    await expect(page.getByRole('radio')).toHaveCount(0);
    // The texts name the method that was paid, the method that was selected, the amount and whom
    // to contact. `exact` rules out a match within a longer text.
    for (const text of ['ได้รับเงินทางบัตรเครดิตแล้ว', 'ผ่อนชำระ (โอนเงิน / QR-Code)', '1,899 บาท', 'ติดต่อเจ้าหน้าที่คูฟ'])
      await expect(page.getByText(text, {exact: true})).toBeVisible();
    await expect(page.getByRole('button', {name: 'ยืนยันการทำรายการ'})).toHaveCount(0);
  };
  await isTold();
  await bank.close();

  // The message has to appear again after a reload.
  await page.reload();
  await openSale(page);
  await isTold();
  expect(await mockServer.requests('/payment/save-final-traninstall')).toEqual([]);
});

test('does not charge the card of a customer who has already paid by QR', async ({page}) => {
  await page.route(/socket\.io/, (request) => request.abort());
  await openPayment(page);
  await press(page, 'ทำรายการต่อ');
  await expect(page.getByText('หมดอายุวันที่')).toBeVisible();
  const {quo_num} = await lastBody('/gen_number_format');
  await page.getByRole('radio', {name: 'ตัดบัตรเครดิต (เต็มจำนวน)'}).click();
  await press(page, 'ทำรายการต่อ');
  await page.getByLabel('หมายเลขบัตร').fill('4111111111111111');
  await page.getByLabel('ชื่อผู้ถือบัตร').fill('MANEE MEENA');
  await pick(page, 'เดือน', '04');
  // Next year, so that the card is valid whenever the test runs: in 2026 this picks 2027.
  await pick(page, 'ปี', String(new Date().getFullYear() + 1));
  await attach(page, 'แนบเอกสาร');
  // The QR code from before is paid after the card form has been filled in, just before the agent
  // confirms. The app must check for a payment at that moment.
  await mockServer.pay(quo_num);
  await press(page, 'ยืนยันการชำระเงิน');
  await glimpse(page, 'ใบเสนอราคานี้ชำระเงินแล้ว');
  await expect(page.getByText('ยอดชำระ 5,695 บาท')).toBeVisible();
  expect(await mockServer.requests('/payment/save-final-credit')).toEqual([]);

  // The first press only led to the message. Now the same button goes on to the documents.
  await press(page, 'ยืนยันการชำระเงิน');
  await openJobDocuments(page);
  await handIn(page);
  await followTo(page, CUSTOMER);
  const [{parts}] = await mockServer.requests('/payment/save-final-credit');
  // The sale still ends with the request for card payments, as that method was selected, but
  // without the field `id_credit`.
  expect(parts).not.toContain('id_credit');
});

test('a member buys their own policy', async ({page}) => {
  await signIn(page, 'KV50001');
  await openMemberPrices(page);
  await press(page, 'ซื้อเลย ธารารักษ์ประกันภัย');
  await expect(page.getByText('สรุปรายการชำระเงิน')).toBeVisible();
  await page.getByRole('radio', {name: 'จ่ายเต็ม (โอนเงิน / QR-Code)'}).click();
  await chooseCover(page);
  // 13,286 less the commission, plus 35 for the delivery. The commission is 18 % and 2 % of 12,367.12, less 3 %
  // withholding tax.
  await expect(page.getByText('10,921.78 บาท')).toBeVisible();
  await press(page, 'ทำรายการต่อ');
  await paySlip(page);
  await pick(page, 'คำนำหน้าชื่อ', 'นาง');
  await page.getByLabel('นามสกุล').fill('ศรีสวัสดิ์');
  for (const [, act] of jobSteps) await act(page);
  await openJobDocuments(page);
  await handIn(page);
  // A member's timeline begins with another step than an agent's, so the default of `followTo`
  // doesn't fit.
  await followTo(page, 'อรทัย ศรีสวัสดิ์', 'ยืนยันคำสั่งซื้อ');
});
