/*
 * Sends price checks to insurers, reads their answers and turns one into a saved offer. The setup
 * signs in and opens the list, where the tests begin. Tests of new work switch to its tab with
 * `openNewWork`, while the others stay on the first one. After sending, `backToList` returns to
 * the list, where the new entry must appear.
 */
import {expect, type Page} from '@playwright/test';
import {glimpse, mockServer, signIn, test} from './app';
import {attach, deleteFirst, fillPriceCheckCar, newWorkSteps, pick, press, pressContinue, row} from './steps';

const MENU = 'โอนโค้ด/งานใหม่';

test.beforeEach(async ({page}) => {
  await mockServer.reset();
  await signIn(page, 'KV10001');
  for (const menu of ['เช็คเบี้ยประกัน', 'ประกันรถ', MENU]) await press(page, menu);
});

const openNewWork = (page: Page) => page.getByRole('tab', {name: 'เช็คเบี้ยงานใหม่'}).click();
/**
 * The button's name goes on after the bracket, so only its beginning is compared. The bracket is
 * escaped, as it would otherwise open a group.
 */
const backToList = (page: Page) => pressContinue(page, new RegExp(`^${MENU} \\(`));

test('an agent sends a price check for two insurers and saves an offer', async ({page}) => {
  await openNewWork(page);
  await press(page, 'เช็คเบี้ย');
  for (const [, act] of newWorkSteps) await act(page);
  await backToList(page);
  await expect(page.getByText('ORN00001')).toBeVisible();
  await expect(page.getByText('สยามมั่นคงประกันภัย, ภูผาประกันภัย').first()).toBeVisible();

  const [sent] = await mockServer.requests('/api-system/api-saveformnew_new.php');
  // The request to this address must not carry the user's token.
  expect(sent.headers.authorization).toBeUndefined();
  expect(sent.body).toMatchObject({ordernumber_final: 'ORN00001', typeins2_n: 'ชั้น 2+ ซ่อมอู่', idcar_n: 'กก999'});
  // Compares sizes as well as names, so that an empty or cut-off photo doesn't pass.
  expect(sent.files.map(({field, size}) => [field, size > 1000])).toEqual([
    ['filUpload1_n', true],
    ['filUpload_camera_1_n', true],
  ]);

  await mockServer.pass(3);
  await press(page, 'โหลดใหม่');
  await expect(page.getByRole('button', {name: 'ดูข้อมูล'})).toHaveCount(2);
  await row(page, 'ORN00001').click();
  await press(page, 'ออกใบเสนอราคา');
  await expect(page.getByRole('button', {name: 'ทำรายการต่อ'})).toBeVisible();
  await press(page, 'ไฟล์ที่ 2 จาก 2');
  await press(page, 'บันทึกรายการ');
  await expect(page.getByText('รอแจ้งงาน').last()).toBeVisible();
  const [{body}] = await mockServer.requests('/system/save-plan-key');
  // The second file is the answer of the second insurer selected. The type is shortened from the
  // longer text sent with the price check to `2+`.
  expect(body).toMatchObject({company: 'ภูผาประกันภัย', type: '2+', type_status: 'new'});
});

test("doesn't load the insurer's files again when the user returns from the quotation", async ({page}) => {
  let requestCount = 0;
  page.on('request', (request) => request.url().includes('/answers/') && requestCount++);
  await openNewWork(page);
  await row(page, 'NEW00004').click();
  const file = page.locator('canvas').first();
  await expect(file).toBeVisible();
  await press(page, 'ออกใบเสนอราคา');
  await expect(page.getByRole('button', {name: 'ทำรายการต่อ'})).toBeVisible();
  // Counted only now, so that the requests of the first visit don't matter.
  const countBefore = requestCount;
  await press(page, 'ย้อนกลับ');
  await expect(file).toBeVisible();
  // Time in which the files would be requested again.
  await page.waitForTimeout(500);
  expect(requestCount).toBe(countBefore);
});

test('sends a price check only once even if the response is lost', async ({page}) => {
  await press(page, 'เช็คเบี้ย');
  await pick(page, 'เลือกบริษัทประกันที่ต้องการ', 'ภูผาประกันภัย');
  await fillPriceCheckCar(page, 'SIAMA', 'ARUNA');
  await attach(page, 'แนบเอกสาร 1 *');
  // Set just before the press, so that it is the response to this form that gets lost.
  await mockServer.answer('/api-system/api-saveformtranfer.php', {lose: true});
  await press(page, 'ยืนยัน');
  await backToList(page);
  await expect(page.getByText('ORN00001')).toHaveCount(1);
  // The order number alone would not reveal a second entry saved under a new number, but the
  // licence plate does.
  await expect(page.getByText('กก999-ชลบุรี')).toHaveCount(1);
});

test('an agent asks the staff to speed up a price check', async ({page}) => {
  await press(page, 'ตามเบี้ย');
  await glimpse(page, 'ตามเบี้ยสำเร็จ');
  await expect(page.getByRole('button', {name: 'ตามเบี้ย'})).toHaveCount(0);
  await expect(page.getByText('CODE00002')).toBeVisible();
  await deleteFirst(page);
  await expect(page.getByText('CODE00002')).toBeHidden();
  // Only the first entry may disappear, not the others in the list.
  await expect(page.getByText('CODE00005')).toBeVisible();
});
