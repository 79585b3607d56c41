/*
 * Sells insurance other than motor: home, travel, health, accident and transport. An agent's sale
 * usually runs from the filter through quote to the payment, then the job form and the documents,
 * while a member buys straight from the comparison. The helpers here cover the stretches that the
 * sales share, and each expects the screen that the previous one leaves open. Two more tests use a
 * small screen to check that the travel form scrolls to the field that needs attention.
 */
import {expect, type Page} from '@playwright/test';
import {glimpse, mockServer, signIn, test} from './app';
import {fillForm} from './fillForm';
import {
  attach,
  chooseCover,
  chooseDate,
  follow,
  handInNonMotor,
  payByQr,
  paySlip,
  pick,
  press,
  pressDisabled,
} from './steps';

test.beforeEach(() => mockServer.reset());

/** Opens the price comparison of a line of business from the home screen. */
async function openLine(page: Page, line: string) {
  await press(page, 'เช็คเบี้ยประกัน');
  await press(page, line);
}

/** Selects plans, issues a quotation for them, and continues with the sale. */
async function quote(page: Page, ...plans: readonly RegExp[]) {
  // A pattern can match several plans of the same insurer, so the first one is taken.
  for (const plan of plans) await page.getByRole('checkbox', {name: plan}).first().click();
  await page.getByLabel('ชื่อ', {exact: true}).fill('มานี มีนา');
  await press(page, 'ออกใบเสนอราคา');
  await press(page, 'ทำรายการต่อ');
}

/**
 * Expects the payment screen to be open, and ends on the job form. The final check keeps the
 * caller from filling in the form before it is there.
 */
async function payBySlip(page: Page) {
  await page.getByRole('radio', {name: 'จ่ายเต็ม (โอนเงิน / QR-Code)'}).click();
  await chooseCover(page);
  await press(page, 'ทำรายการต่อ');
  await paySlip(page);
  await expect(page.getByRole('heading', {name: 'แจ้งงาน', exact: true})).toBeVisible();
}

test('an agent quotes two home insurance plans and sells one of them', async ({page}) => {
  await signIn(page, 'KV10001');
  await openLine(page, 'ประกันอัคคีภัย บ้านและทรัพย์สิน');
  await expect(page.getByRole('dialog', {name: 'กรุณากรอกข้อมูลเพิ่มเติม'})).toBeVisible();
  await pick(page, 'จังหวัด สถานที่เอาประกัน', 'กรุงเทพมหานคร');
  await pick(page, 'เขต/อำเภอ สถานที่เอาประกัน', 'พญาไท');
  await pick(page, 'แขวง/ตำบล', 'สามเสนใน');
  await press(page, 'ตกลง');
  await quote(page, /ธารารักษ์ประกันภัย/, /กรุงเทพประกันภัย/);
  // With two plans in the quotation, the user still has to choose one. The tests that quote a
  // single plan go straight on to the payment.
  await press(page, /^เลือกซื้อ /);
  await payBySlip(page);
  const building = page.getByLabel('จำนวนเงินเอาประกันภัยของสิ่งปลูกสร้าง');
  await building.click();
  // Typed key by key, as a user would, to trigger the limit. This comes before fillForm, so that
  // the rejected amount doesn't disturb a finished form.
  await page.keyboard.type('12345678');
  await expect(building, 'an amount above the sum insured is cleared').toHaveValue('');
  await fillForm(page);
  await press(page, 'ถัดไป');
  // This insurer accepts jobs without a drawn signature.
  await attach(page, 'ทะเบียนบ้าน *');
  await attach(page, 'บัตรประชาชน *');
  await press(page, 'ยืนยันแจ้งงาน');
  await follow(page, 'มานี มีนา');
});

test('an agent sells travel insurance that is paid by Thai QR', async ({page}) => {
  await signIn(page, 'KV10001');
  await openLine(page, 'ประกันการเดินทาง');
  await pick(page, 'ประเทศปลายทาง', 'ญี่ปุ่น');
  await chooseDate(page, 'วันที่เดินทาง');
  await chooseDate(page, 'วันที่เดินทางกลับ');
  await press(page, 'ตกลง');
  await quote(page, /สยามมั่นคงประกันภัย/);
  await page.getByRole('radio', {name: 'จ่ายเต็ม (โอนเงิน / QR-Code)'}).click();
  await chooseCover(page);
  await press(page, 'ทำรายการต่อ');
  await payByQr(page);
  await press(page, 'ยืนยันการทำรายการ');
  await fillForm(page);
  await press(page, 'ถัดไป');
  await handInNonMotor(page, 'พาสปอร์ต *');
  await follow(page, 'มานี มีนา');
});

test.describe('travel insurance on a small phone', () => {
  test.use({viewport: {width: 320, height: 640}});

  test('after the user selects the departure date, the travel form scrolls to the return date', async ({page}) => {
    await signIn(page, 'KV10001');
    await openLine(page, 'ประกันการเดินทาง');
    const back = page.getByRole('button', {name: 'วันที่เดินทางกลับ', exact: true});
    // The return date must start out of view, or the last check would pass without any scrolling.
    // The ratio of 1 there demands that the whole button is visible.
    await expect(back).not.toBeInViewport();
    await chooseDate(page, 'วันที่เดินทาง');
    await expect(back).toBeInViewport({ratio: 1});
  });

  test('a press on the disabled button of the travel filter scrolls to the missing answer', async ({page}) => {
    await signIn(page, 'KV10001');
    await openLine(page, 'ประกันการเดินทาง');
    // Matches only the start of the name, so the button is found whether or not other text follows
    // the label. The locator is evaluated anew at each use, and so still works after the filter
    // has been closed and opened again.
    const country = page.getByRole('button', {name: /^ประเทศปลายทาง/});
    await pick(page, /^ประเทศปลายทาง/, 'ญี่ปุ่น');
    await chooseDate(page, 'วันที่เดินทาง');
    await chooseDate(page, 'วันที่เดินทางกลับ');
    await press(page, 'ตกลง');
    // The filter has to be completed once before it can be reopened here. Clearing it then leaves
    // the country unanswered, which is what the disabled button should lead to.
    await press(page, 'ตัวกรอง');
    await press(page, 'ล้าง');
    // Leaves as little height as an open keyboard does.
    await page.setViewportSize({width: 320, height: 430});
    // Part of the button may still show at this point. It only has to be cut off, so that the
    // check after the press proves a scroll.
    await expect(country).not.toBeInViewport({ratio: 1});
    await pressDisabled(page, 'ตกลง');
    await expect(country).toBeInViewport({ratio: 1});
  });
});

test('an agent sells health insurance that is paid by instalments', async ({page}) => {
  await signIn(page, 'KV10001');
  await openLine(page, 'ประกันสุขภาพ');
  await fillForm(page, 'ตกลง');
  await press(page, 'ตกลง');
  await press(page, 'ตัวกรอง');
  await press(page, /^เพิ่ม/);
  await press(page, 'ตกลง');
  await quote(page, /เมืองไทยประกันภัย/);
  await page.getByRole('radio', {name: 'ผ่อนชำระ (โอนเงิน / QR-Code)'}).click();
  await chooseCover(page);
  await press(page, 'ทำรายการต่อ');
  await paySlip(page);
  await fillForm(page);
  const idCard = page.getByLabel('เลขบัตรประชาชน 13 หลัก');
  await idCard.focus();
  // These are 12 digits, one short of the required 13, so the button stays disabled until the full
  // number is entered below.
  await idCard.fill('110020030040');
  // A press on the disabled button scrolls back up to the incomplete field.
  await pressDisabled(page, 'ถัดไป');
  await glimpse(page, 'กรอกเลขบัตรประชาชน 13 หลัก');
  await expect(idCard).toBeInViewport();
  await idCard.focus();
  await idCard.fill('1100200300405');
  await press(page, 'ถัดไป');
  await handInNonMotor(page, 'บัตรประชาชน *', 'ใบคำขอ *');
  await follow(page, 'มานี มีนา');
});

test('a member buys their own accident insurance', async ({page}) => {
  await signIn(page, 'KV50001');
  await openLine(page, 'ประกันอุบัติเหตุ');
  await fillForm(page, 'ตกลง');
  const sum = page.getByRole('textbox', {name: 'วงเงินคุ้มครองสูงสุด'});
  // The click followed by plain typing is the point here: fill would replace the old sum by itself
  // and prove nothing. The digits 500000 must come out as 500,000, with nothing left of the
  // previous value.
  await sum.click();
  await page.keyboard.type('500000');
  await expect(sum, 'typing replaces the sum in the field').toHaveValue('500,000');
  await press(page, 'ตกลง');
  await press(page, 'ซื้อเลย สยามมั่นคงประกันภัย');
  await payBySlip(page);
  await fillForm(page);
  await press(page, 'ถัดไป');
  await handInNonMotor(page, 'บัตรประชาชน *');
  // The member's purchase skips quote, where the agent's tests enter the buyer's name, so the job
  // is looked up under a different name.
  await follow(page, 'อรทัย ศรีสวัสดิ์');
});

test('an agent manually enters a quotation for transport insurance', async ({page}) => {
  await signIn(page, 'KV10001');
  await page.getByText('รอแจ้งงาน').click();
  await press(page, /^แจ้งงานคีย์มือ/);
  await press(page, 'ประกันขนส่ง');
  await fillForm(page, 'ยืนยัน');
  await press(page, 'ยืนยัน');
  await press(page, 'ทำรายการต่อ');
  // A manually entered quotation joins the usual sale here: payment, job form and documents are
  // the same as for a plan from the comparison.
  await payBySlip(page);
  await fillForm(page);
  await press(page, 'ถัดไป');
  await handInNonMotor(page, 'บัตรประชาชน *', 'รายการจดทะเบียนรถ *');
  await follow(page, 'สุขใจ สุขใจ');
});
