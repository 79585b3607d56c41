/*
 * Sells motor insurance through the price comparison: an agent's quotation for two plans, a
 * member's direct purchase, and compulsory cover alone. What counts is what reaches the server, so
 * each test reads the recorded save requests, after a reset that keeps those of other tests out.
 * The first test also loses a response on purpose, to show that neither a double press nor the
 * failure saves the quotation twice.
 */
import {readFile} from 'node:fs/promises';
import {expect, type Page} from '@playwright/test';
import {glimpse, mockServer, signIn, test} from './app';
import {
  chooseCar,
  fillBuyer,
  openAgentPrices,
  openMemberPrices,
  pick,
  press,
  pressDisabled,
  pressTwice,
  row,
} from './steps';

test.beforeEach(() => mockServer.reset());

/** The buyer's entry in the waiting list. */
const waiting = (page: Page) => page.getByText('มานี มีนา');

test("saves a quotation only once even if the server's response is lost", async ({page}) => {
  await signIn(page, 'KV10001');
  await openAgentPrices(page);

  await page.getByRole('checkbox', {name: 'ภูผาประกันภัย'}).click();
  await page.getByRole('checkbox', {name: 'ธารารักษ์ประกันภัย'}).click();
  await fillBuyer(page);
  await page.getByLabel('ส่วนลดเพิ่มเติม').fill('800');
  await press(page, 'ออกใบเสนอราคา');
  await expect(page.getByRole('img', {name: 'มานี มีนา'})).toBeVisible();
  // The address must still be the bare root, without a path, query or fragment for the quotation.
  expect(page.url()).toBe(new URL('/', page.url()).href);

  // The wait for the download starts before the press, so that a quick download isn't missed.
  const download = page.waitForEvent('download');
  await press(page, 'บันทึกรูปภาพ');
  const picture = await readFile(await (await download).path());
  // A JPEG file starts with the bytes FF D8, so this shows that a real picture was saved, whatever
  // its file name.
  expect([...picture.subarray(0, 2)]).toEqual([0xff, 0xd8]);

  // Set up before the press, so that the first save already loses its response. The app can't know
  // the outcome then, and must send the user to the waiting list instead of saving again.
  await mockServer.answer('/system/save-plan-auto', {lose: true});
  await pressTwice(page, 'บันทึกรายการ');
  await expect(page.getByText('ระบบอาจบันทึกรายการนี้แล้ว')).toBeVisible();
  await press(page, 'รอแจ้งงาน');
  await expect(waiting(page)).toBeVisible();
  // The rest pattern collects any further save requests, and an empty list proves that there was
  // just one.
  const [{body}, ...again] = await mockServer.requests('/system/save-plan-auto');
  expect(again).toEqual([]);
  expect(body).toMatchObject({brandplan: 'SIAMA', idcar: 'กก999', selectprb: 'no', type_status: 'auto'});
  expect(body.plans).toHaveLength(2);

  // The quoted discount also applies to the plan that is bought.
  await row(page, 'มานี มีนา').click();
  await press(page, /^เลือกซื้อ /);
  // Found by its role, which excludes the field in the hidden price comparison.
  await expect(page.getByRole('textbox', {name: 'ส่วนลดเพิ่มเติม', exact: true})).toHaveValue('800');
});

test('a member saves one plan for later and buys another', async ({page}) => {
  await signIn(page, 'KV50001');
  await openMemberPrices(page);
  await press(page, 'เก็บแผนของ ภูผาประกันภัย ไว้ก่อน');
  await glimpse(page, 'เพิ่มรายการสำเร็จ');
  await press(page, 'ซื้อเลย ธารารักษ์ประกันภัย');
  await expect(page.getByRole('heading', {name: 'ชำระเงิน', exact: true})).toBeVisible();
  const saved = await mockServer.requests('/system/save-plan-auto');
  // A plan is sent as one comma-separated string with the insurer in second place. Buying a plan
  // saves it too, so two requests are expected, in the order of the presses.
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
  // Checked only after the canvas is visible, as a missing button also counts as hidden.
  await expect(page.getByRole('button', {name: 'บันทึกรายการ'})).toBeHidden();
  await press(page, 'ทำรายการต่อ');
  await expect(page.getByRole('heading', {name: 'ชำระเงิน', exact: true})).toBeVisible();
  const [{body}] = await mockServer.requests('/system/save-plan-auto');
  expect(body).toMatchObject({selectprb: 'yeson', plans: ['ซมโปะประกันภัย'], idcar: 'กก999'});

  // Collapsing the customer's card moves up the card with the missing choices.
  await press(page, 'ข้อมูลลูกค้า');
  await pressDisabled(page, 'ทำรายการต่อ');
  await expect(page.getByText('กรุณากรอกรายละเอียด')).toBeInViewport();
});
