/*
 * Enters motor quotations by hand instead of picking them from a price comparison. The three tests
 * share openForm, which leaves a completely filled form, and then change single fields to reach
 * their own case: saving for later, compulsory cover alone, or a code transfer with a discount.
 * They check the amounts on the screen and the request bodies that the mock server recorded.
 */
import {expect, type Page} from '@playwright/test';
import {mockServer, signIn, test} from './app';
import {
  attachJobDocuments,
  chooseCover,
  follow,
  jobSteps,
  keyedJobSteps,
  openJobDocuments,
  paySlip,
  pick,
  press,
  row,
} from './steps';

/**
 * Resets the mock server itself, as this file has no beforeEach hook, so it must be the first call
 * of a test. It waits for a select button in the waiting list before it starts a manual entry, and
 * then runs the shared steps in order, ignoring their names.
 */
const openForm = async (page: Page) => {
  await mockServer.reset();
  await signIn(page, 'KV10001');
  await page.getByText('รอแจ้งงาน').click();
  await expect(page.getByRole('button', {name: 'เลือก', exact: true}).first()).toBeVisible();
  await press(page, /^แจ้งงานคีย์มือ/);
  await press(page, 'ประกันรถ');
  for (const [, act] of keyedJobSteps) await act(page);
};

test('an agent saves a manually entered quotation and continues with the payment later', async ({page}) => {
  await openForm(page);
  await press(page, 'ยืนยัน');
  await expect(page.locator('canvas')).toBeVisible();
  const [{body}] = await mockServer.requests('/quotation/generate_pdf_key');
  expect(body).toMatchObject({no_car: '110', type: '2+', repair_car: 'ซ่อมอู่', prb: 'yes', amount_inc_prb: '13,145.21'});

  await press(page, 'บันทึกรายการ');
  await expect(page.getByText('มานี มีนา')).toBeVisible();
  await expect(page.getByText('กก999')).toBeVisible();
  // The saved entry must lead on to the payment with the same total that was sent with the
  // quotation.
  await row(page, 'มานี มีนา').click();
  await expect(page.getByText('สรุปรายการชำระเงิน')).toBeVisible();
  await expect(page.getByText('13,145.21').first()).toBeVisible();
});

test('an agent manually enters a quotation for compulsory cover alone', async ({page}) => {
  await openForm(page);
  await pick(page, 'ประเภทประกันภัย', 'พรบอย่างเดียว');
  await press(page, 'ยืนยัน');
  await expect(page.locator('canvas')).toBeVisible();
  // Compulsory cover alone can't be saved for later. The canvas is awaited first, because a button
  // that hasn't been rendered yet also counts as hidden.
  await expect(page.getByRole('button', {name: 'บันทึกรายการ'})).toBeHidden();
  await press(page, 'ทำรายการต่อ');
  await expect(page.getByText('สรุปรายการชำระเงิน')).toBeVisible();
  const [{body}] = await mockServer.requests('/system/save-plan-auto');
  expect(body).toMatchObject({type_status: 'key', selectprb: 'yeson', plans: ['ภูผาประกันภัย'], amount_prb: '645.21'});
  // The job form is prefilled with this province.
  expect(body.carprovince).toBe('กรุงเทพมหานคร');
});

test("a code transfer requires a copy of the customer's old policy", async ({page}) => {
  await openForm(page);
  await pick(page, 'ประเภทงาน', 'งานโอนโค้ด');
  await page.getByLabel('ส่วนลดเพิ่มเติม').fill('300');
  await press(page, 'ยืนยัน');
  await press(page, 'ทำรายการต่อ');
  // The form's total of 13,145.21 less the extra discount of 300 gives 12,845.21. The same amount
  // must show up again in the job's insurance details below.
  await expect(page.getByText('12,845.21 บาท')).toBeVisible();
  await page.getByRole('radio', {name: 'จ่ายเต็ม (โอนเงิน / QR-Code)'}).click();
  await chooseCover(page);
  await press(page, 'ทำรายการต่อ');
  await paySlip(page);

  for (const [, act] of jobSteps) await act(page);
  await openJobDocuments(page);
  await attachJobDocuments(page, 'กรมธรรม์เดิม *');
  await press(page, 'บันทึกข้อมูลแจ้งงาน');
  await follow(page, 'มานี มีนา');
  await row(page, 'มานี มีนา').click();
  await press(page, 'ข้อมูลประกันภัย');
  await expect(page.getByText('12,845.21').first()).toBeVisible();
  await press(page, 'แก้ไขข้อมูล');
  await expect(page.getByRole('button', {name: 'บันทึกข้อมูล'})).toBeEnabled();
});
