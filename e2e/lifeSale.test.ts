/*
 * Sells life insurance to an adult, a child with a paying father, a member who pays by card, and
 * customers who sign through a link. The shared steps fill in the application, and the tests add
 * what differs: health questions, signatures and payment. The application must be sent before
 * anything is signed or paid, and the request bodies recorded by the mock server show how the
 * answers were converted. Three tests end by closing the tab, which must not bring up a
 * confirmation once everything has been sent.
 */
import {expect} from '@playwright/test';
import {glimpse, mockServer, signIn, test} from './app';
import {answer, applicationSteps, askPremium, childSteps, fillInsured, manee, openLifePackages} from './lifeSteps';
import {attach, chooseCover, closeTab, follow, paySlip, press, pressDisabled, row, SEARCH, sign} from './steps';

test.beforeEach(() => mockServer.reset());

test('an agent sells a life plan, from the quotation to the job', async ({page}) => {
  await signIn(page, 'KV10001');
  await openLifePackages(page);
  await page.getByText('สะสมทรัพย์').click();
  await page.getByText('ออมมั่นคง รับเงินคืนทุก 2 ปี').click();
  // Pressed while the form is still empty, so that the message asks for the title, which
  // fillInsured picks next.
  await pressDisabled(page, 'ออกใบเสนอราคา');
  await glimpse(page, 'กรุณาเลือกคำนำหน้าชื่อ');
  await fillInsured(page, manee);
  await askPremium(page, manee);
  await press(page, 'ออกใบเสนอราคา');
  await press(page, 'ออกใบเสนอราคา');
  await press(page, 'ทำรายการต่อ');
  for (const [, act] of applicationSteps) await act(page);
  await press(page, 'ถัดไป');

  await press(page, 'เซ็นออฟไลน์');
  await page.getByLabel('เขียนที่', {exact: true}).fill('กรุงเทพฯ');
  await sign(page, 'ลงลายมือชื่อ');
  // The tab's name changes once the signature has been accepted. Waiting for that keeps the
  // agent's signature from being drawn too early, and fixes the order of the two requests checked
  // below.
  await page.getByRole('tab', {name: 'ผู้เอาประกันภัย ลงลายมือชื่อแล้ว'}).waitFor();
  await page.getByRole('tab', {name: 'นายหน้า'}).click();
  await sign(page, 'ลงลายมือชื่อ');
  await page.getByRole('tab', {name: 'นายหน้า ลงลายมือชื่อแล้ว'}).waitFor();
  await press(page, 'ยืนยัน');

  await page.getByRole('radio', {name: 'โอนเงิน', exact: true}).click();
  await press(page, 'ทำรายการต่อ');
  await paySlip(page);
  await attach(page, 'บัตรประชาชน *');
  await press(page, 'ยืนยันแจ้งงาน');
  await follow(page, 'มานี มีนา');

  const [application] = await mockServer.requests('/system/save-information-life');
  // The form takes the birth year in the Buddhist era, and the request carries the common era:
  // 2533 - 543 = 1990. The work district isn't typed anywhere in the steps; they enter only the
  // postcode 10110 for that address.
  expect(application.body).toMatchObject({birthDate: '1990-05-05', sex: 'F', work_district: 'คลองตัน'});
  expect(application.body.beneficiary).toEqual([
    expect.objectContaining({title: 'นาง', name: 'มาลัย', relation: 'มารดา', zipcode: '10400', percent: '-'}),
  ]);
  const signatures = await mockServer.requests('/life/sign-applicant');
  // Flattens each upload into its part names followed by the type of its first file. The third
  // part name tells the customer's signature from the agent's.
  expect(signatures.map(({parts, files: [{type}]}) => [...parts, type])).toEqual([
    ['quo_num', 'location', 'img_sign', 'image/png'],
    ['quo_num', 'location', 'img_sign_agent', 'image/png'],
  ]);
});

test('a father insures his child, and both sign the application', async ({page}) => {
  await signIn(page, 'KV10001');
  await page.getByText('รอแจ้งงาน').click();
  await page.getByLabel(SEARCH).fill('พิชญาภา');
  await row(page, 'พิชญาภา').click();
  for (const [, act] of childSteps) await act(page);
  await press(page, 'ถัดไป');

  await answer(page, 'ใช่');
  await press(page, 'ข้อต่อไป');
  // Answering yes opens a list of illnesses. Changing the answer to no must discard it, so Q17 is
  // expected below with an empty detail list.
  await answer(page, 'เคย');
  await page.getByText('โรคที่').waitFor();
  await answer(page, 'ไม่เคย');
  await press(page, 'ถัดไป');

  // The payer's questions offer the same answers as those of the insured. Without this wait, the
  // next answer could land on the question that is just being left.
  await page.getByRole('heading', {name: 'แบบสอบถามของผู้ชำระเบี้ย', exact: true}).waitFor();
  await answer(page, 'ไม่เคย');
  await press(page, 'ข้อต่อไป');
  // Heights and weights are sent with two decimals, so 170.5 becomes '170.50' and 65.5 becomes
  // '65.50'.
  await page.getByLabel('ส่วนสูง (ซ.ม.)').fill('170.5');
  await page.getByLabel('น้ำหนัก (ก.ก.)').fill('65.5');
  await answer(page, 'ไม่เปลี่ยน');
  await press(page, 'ถัดไป');

  // The signing screen follows the saved application, so its request can be read from here on. The
  // payer's birth year 2520 arrives as 2520 - 543 = 1977.
  await page.getByText('เซ็นออฟไลน์').waitFor();
  const [{body}] = await mockServer.requests('/system/save-information-life');
  expect(body).toMatchObject({
    name: 'พิชญาภา',
    sex: 'F',
    beneficiary: [],
    payer_name: 'สมบัติ',
    payer_sex: 'M',
    payer_birthDate: '1977-05-05',
    payer_zipcode: '10400',
    question: {Q10: {answer: 'ใช่'}, Q17: {answer: 'ไม่เคย', detail: []}},
    question_payer: {Q4: {answer: 'ไม่เคย'}, Q7: {height: '170.50', weight: '65.50', answer: 'ไม่เปลี่ยน'}},
  });
  await press(page, 'เซ็นออฟไลน์');
  await page.getByLabel('เขียนที่', {exact: true}).fill('เชียงใหม่');
  // The insured and the payer sign one after the other on their own tabs. A signed tab keeps the
  // signer's name and gets a suffix, which the loop waits for before it moves on.
  for (const signer of ['ผู้เอาประกันภัย', 'ผู้ชำระเบี้ยประกันภัย']) {
    await page.getByRole('tab', {name: signer}).click();
    await sign(page, 'ลงลายมือชื่อ');
    await page.getByRole('tab', {name: `${signer} ลงลายมือชื่อแล้ว`}).waitFor();
  }
  await press(page, 'ยืนยัน');
  await expect(page.getByText('กรุณากรอกรายละเอียด')).toBeVisible();
  // All answers have been sent, so the browser doesn't ask for confirmation.
  expect(await closeTab(page)).toBe(false);
});

test('a member applies for a health plan and chooses to pay by card', async ({page}) => {
  await signIn(page, 'KV50001');
  await openLifePackages(page);
  await page.getByText('สุขภาพ', {exact: true}).click();
  await page.getByText('แข็งแรงทุกวัน').click();
  await askPremium(page, manee);
  await expect(page.getByText('ราคาทั้งหมด')).toBeVisible();
  await press(page, 'ดำเนินการต่อ');
  await fillInsured(page, manee);
  await press(page, 'ดำเนินการต่อ');
  for (const [, act] of applicationSteps) await act(page);
  await press(page, 'ถัดไป');

  // The first two health questions word their negative answer differently, so the loop goes
  // through the wordings in the order of the questions.
  for (const no of ['ไม่มี', 'ไม่เคย']) {
    await answer(page, no);
    await press(page, 'ข้อต่อไป');
  }
  await page.getByLabel('ส่วนสูง (ซ.ม.)').fill('160');
  await page.getByLabel('น้ำหนัก (ก.ก.)').fill('50');
  await answer(page, 'ไม่เปลี่ยน');
  await press(page, 'ข้อต่อไป');
  await answer(page, 'ไม่เคย');
  await press(page, 'ถัดไป');

  await page.getByRole('radio', {name: 'ตัดบัตร(จ่ายเต็ม)'}).click();
  await chooseCover(page, 'วันทำสัญญา');
  // A member sees no commission. This is checked after the payment choices have been made, as an
  // absent text would also pass on a screen that is still loading.
  await expect(page.getByText(/^ค่าคอม/)).toHaveCount(0);
  await press(page, 'ทำรายการต่อ');
  await expect(page.getByText('ตัดบัตรเข้าบริษัทคูฟ')).toBeVisible();
  const [{body}] = await mockServer.requests('/payment/save-payment-tran-life');
  expect(body).toMatchObject({flow: 'LIFE', chanel_main: 'ตัดบัตรเครดิต', chanel: 'เข้าคูฟ'});
  expect(await closeTab(page)).toBe(false);
});

test('an agent continues the sale after the customers have signed through a link', async ({page}) => {
  await signIn(page, 'KV10001');
  await page.getByText('รอแจ้งงาน').click();
  await page.getByLabel(SEARCH).fill('อดิศร');
  await row(page, 'อดิศร').click();
  await page.getByLabel('เขียนที่', {exact: true}).fill('ระยอง');
  await expect(page.getByText('กำลังรอดำเนินการออนไลน์..')).toBeVisible();
  await expect(page.getByRole('button', {name: 'ยืนยัน'})).toBeDisabled();

  // The quotation number comes from the page's own request, so that the mock server signs the very
  // application that is on the screen.
  const [{body}] = await mockServer.requests('/life/get-life-applicant');
  await mockServer.sign(body.quo_num);
  await page.getByRole('tab', {name: 'ผู้ชำระเบี้ยประกันภัย ลงลายมือชื่อแล้ว'}).waitFor();
  // The signatures arrive without a reload, and the update must not overwrite the place that was
  // typed in the meantime.
  await expect(page.getByLabel('เขียนที่', {exact: true})).toHaveValue('ระยอง');
  await press(page, 'ยืนยัน');
  await expect(page.getByText('กรุณากรอกรายละเอียด')).toBeVisible();
  expect(await closeTab(page)).toBe(false);
});
