import {readFile} from 'node:fs/promises';
import {expect, type Page, test} from '@playwright/test';
import {signIn, standIn} from './app';

test.beforeEach(() => standIn.reset());

const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).click();

/** Picks an option out of a field's sheet. */
async function pick(page: Page, field: string, option: string | RegExp) {
  await page.getByRole('button', {name: field}).click();
  await press(page, option);
}

async function chooseCar(page: Page, cover?: string) {
  await page.getByRole('radio', {name: 'SIAMA'}).click();
  await pick(page, 'เลือกปี', '2024');
  await pick(page, 'เลือกรุ่นรถยนต์', 'ARUNA');
  await pick(page, 'เลือกรายละเอียดรุ่นรถ', '1.5 S AT');
  if (cover) await pick(page, 'ประเภทประกัน', cover);
  await press(page, 'เช็คเบี้ย');
}

async function fillBuyer(page: Page) {
  await pick(page, 'คำนำหน้าชื่อ', 'นางสาว');
  await page.getByLabel('ชื่อ', {exact: true}).fill('มานี');
  await page.getByLabel('นามสกุล').fill('มีนา');
  await page.getByLabel('เบอร์โทรศัพท์ 10 หลัก').fill('0812345678');
  await page.getByLabel('เลขทะเบียนรถ').fill('กก999');
}

/** The waiting list's entry of the buyer. */
const waiting = (page: Page) => page.getByText('มานี มีนา');

test('an agent compares prices and saves a quotation', async ({page}) => {
  await signIn(page, 'KV10001');
  await press(page, 'เช็คเบี้ยประกัน');
  await press(page, 'ประกันรถ');
  await press(page, 'เช็คเบี้ยออโต้');
  await chooseCar(page, 'ชั้น 1 ซ่อมอู่');

  await page.getByRole('checkbox', {name: 'ภูผาประกันภัย'}).click();
  await page.getByRole('checkbox', {name: 'ธารารักษ์ประกันภัย'}).click();
  await fillBuyer(page);
  await press(page, 'ออกใบเสนอราคา');
  await expect(page.locator('canvas')).toBeVisible();
  expect(page.url()).toBe(new URL('/', page.url()).href);

  const download = page.waitForEvent('download');
  await press(page, 'บันทึกรูปภาพ');
  const picture = await readFile(await (await download).path());
  expect([...picture.subarray(0, 2)]).toEqual([0xff, 0xd8]);

  await press(page, 'บันทึกรายการ');
  await expect(waiting(page)).toBeVisible();
  const [{body}] = await standIn.requests('/system/save-plan-auto');
  expect(body).toMatchObject({brandplan: 'SIAMA', idcar: 'กก999', selectprb: 'no', type_status: 'auto'});
  expect(body.plans).toHaveLength(2);
});

test('a member keeps one plan for later and buys another', async ({page}) => {
  await signIn(page, 'KV50001');
  // His menu leads to the customers' app; the sale itself is opened by a link.
  await page.goto('/#kuvfield://carInsurance');
  await page.reload();
  await press(page, 'เช็คเบี้ยออโต้');
  await chooseCar(page, 'ชั้น 1 ซ่อมอู่');
  await press(page, 'เก็บแผนของ ภูผาประกันภัย ไว้ก่อน');
  await expect(page.getByText('เพิ่มรายการสำเร็จ')).toBeVisible();
  await press(page, 'ซื้อเลย ธารารักษ์ประกันภัย');
  await expect(page.getByRole('heading', {name: 'ชำระเงิน'})).toBeVisible();
  const saved = await standIn.requests('/system/save-plan-auto');
  expect(saved.map(({body}) => body.plans[0].split(',')[1])).toEqual(['ภูผาประกันภัย', 'ธารารักษ์ประกันภัย']);
});

test('an agent sells compulsory cover alone', async ({page}) => {
  await signIn(page, 'KV10001');
  await press(page, 'เช็คเบี้ยประกัน');
  await press(page, 'ประกันรถ');
  await press(page, 'แจ้งงานพรบ');
  await chooseCar(page);
  await pick(page, 'เลือกบริษัทที่ต้องการ', /^ซมโปะประกันภัย/);
  await fillBuyer(page);
  await press(page, 'ออกใบเสนอราคา');
  await expect(page.locator('canvas')).toBeVisible();
  await expect(page.getByRole('button', {name: 'บันทึกรายการ'})).toBeHidden();
  await press(page, 'ทำรายการต่อ');
  await expect(page.getByRole('heading', {name: 'ชำระเงิน'})).toBeVisible();
  const [{body}] = await standIn.requests('/system/save-plan-auto');
  expect(body).toMatchObject({selectprb: 'yeson', plans: ['ซมโปะประกันภัย'], idcar: 'กก999'});
});
