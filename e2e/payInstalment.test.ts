/*
 * Pays instalments of running contracts by QR code and by payment slip, and compares what the app
 * has recorded for each. `openPayment` goes from the home screen to the next unpaid instalment,
 * and `paySlip` completes it with a bank and a photo. The first test pays three in a row, so its
 * later steps depend on the earlier ones.
 */
import {expect, type Page} from '@playwright/test';
import {mockServer, signIn, test} from './app';
import {attach, payByQr, pick, press, row, SEARCH} from './steps';

const RECORD = '/installment/insertTaskInstallment';

/**
 * Opens the payment of the next instalment of the contract whose row contains `text`. `search` filters the list first.
 */
async function openPayment(page: Page, text: string, search = '') {
  await page.goto('/');
  await page.getByText('ติดตามค่างวด').click();
  // The list keeps the last search text, so the empty default is needed to clear it. Otherwise the
  // contract of the second `openPayment` could be filtered out.
  await page.getByLabel(SEARCH).fill(search);
  await row(page, text).click();
  await press(page, /^แนบสลิป งวดที่/);
}

async function paySlip(page: Page, photo?: string) {
  await pick(page, 'เลือกธนาคารที่ต้องการโอน', /^ธนาคารกสิกร/);
  await attach(page, 'สลิปค่างวด', photo);
  await press(page, 'ยืนยันการชำระเงิน');
}

/**
 * Shortens each record to its instalment number and how it was paid, such as `3 qrcode`.
 */
const recorded = async () => (await mockServer.requests(RECORD)).map(({body}) => `${body.count} ${body.clickbank}`);

test('an agent pays instalments by Thai QR and by payment slip', async ({page}) => {
  await mockServer.reset();
  await signIn(page, 'KV10001');
  await openPayment(page, 'สมหญิง', 'สมหญิง');
  await page.getByRole('radio', {name: 'สแกนจ่าย'}).click();
  await payByQr(page);
  await expect(page.getByText('3/6 งวด')).toBeVisible();
  expect(await recorded()).toEqual(['3 qrcode']);

  await press(page, /^แนบสลิป งวดที่/);
  // The notification of the previous payment arrives again. It must not complete the next instalment.
  const [{body}] = await mockServer.requests('/gen_number_format');
  // The notification has the number without its last four characters, so `AB120003` would become
  // `AB12`.
  const notice = {quo_num: body.quo_num.slice(0, -4)};
  // An event sent while no client is connected reaches nobody, and the test would prove nothing.
  // It is sent again until at least one has received it.
  await expect
    .poll(async () => (await mockServer.emit('ThaiQRnotification', notice, '/payment')).connected)
    .toBeGreaterThan(0);
  await paySlip(page);
  await expect(page.getByText('รอตรวจสอบ')).toBeVisible();
  await expect(page.getByText('4/6 งวด')).toBeVisible();
  await press(page, 'ย้อนกลับ');
  await expect(page.getByLabel(SEARCH)).toHaveValue('สมหญิง');
  await expect(row(page, '4/6 งวด')).toBeVisible();

  await openPayment(page, '2/3 งวด');
  await paySlip(page, 'src/resource/icons/addfile.png');
  // This is the last of three instalments, after which the app asks where to send the documents.
  await page.getByLabel('ที่อยู่', {exact: true}).fill('88/1 ถนนสุขใจ');
  await page.getByLabel('รหัสไปรษณีย์').fill('10400');
  await pick(page, 'เขต/อำเภอ', 'ราชเทวี');
  await pick(page, 'แขวง/ตำบล', 'มักกะสัน');
  await press(page, 'ยืนยัน');
  await expect(page.getByText('3/3 งวด')).toBeVisible();
  const [address] = await mockServer.requests('/system/edit-address-send');
  expect(address.body).toMatchObject({
    address_new: '88/1 ถนนสุขใจ',
    district_new: 'มักกะสัน',
    amphoe_new: 'ราชเทวี',
    province_new: 'กรุงเทพมหานคร',
  });
  expect(await recorded()).toEqual(['3 qrcode', '4 ธนาคารกสิกร', '3 ธนาคารกสิกร']);
});

test('a general user pays the next instalment before it is due', async ({page}) => {
  await mockServer.reset();
  await signIn(page, 'KV60001');
  await press(page, 'สถานะการผ่อน');
  await press(page, 'ดูข้อมูล');
  await press(page, /^แนบสลิป งวดที่/);
  await paySlip(page);
  await expect(page.getByText('3/6 งวด')).toBeVisible();
});
