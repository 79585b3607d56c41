/*
 * Takes an agent through the renewal report in one long test: searching, filtering by date,
 * deleting, reminding by SMS and renewing. The mock server and the browser get the same fixed time
 * in June, so that the policies of May have expired whatever the real date is. The steps build on
 * each other: deleting the first policy leaves the second as the one that is reminded and renewed.
 */
import {expect} from '@playwright/test';
import {glimpse, mockServer, signIn, test} from './app';
import {deleteFirst, pick, press, SEARCH} from './steps';

const NOW = '2026-06-04T10:00:00+07:00';

test('an agent finds an expired policy, reminds the customer and renews it', async ({page}) => {
  await mockServer.reset(NOW);
  // Installed before the app is opened, so that its scripts see the fixed time from the start.
  await page.clock.install({time: NOW});
  await signIn(page, 'KV10001');
  await page.getByText('รายงานต่ออายุ').click();
  await pick(page, 'เลือกเดือน', 'พฤษภาคม');
  await expect(page.getByText('33%')).toBeVisible();
  const filled = () =>
    page.locator('circle[stroke^="url"]').evaluate((arc) => {
      const {strokeDashoffset, strokeDasharray} = getComputedStyle(arc);
      // The offset is the part of the ring that isn't drawn. With a dash of 300 and an offset of
      // 200, the result is 1 - 200 / 300, or a third.
      return 1 - Number.parseFloat(strokeDashoffset) / Number.parseFloat(strokeDasharray);
    });
  // Polls, so that a ring that is still being drawn has time to reach the value of the 33% label.
  await expect.poll(filled).toBeCloseTo(1 / 3);

  await press(page, /รอต่อ/);
  await expect(page.getByText('ไม่มีรายการ')).toBeVisible();
  const ended = page.getByRole('tab', {name: 'เกินกำหนด', exact: true});
  await ended.click();
  const [first, second] = ['7กม4410', '9ขจ61'].map((plate) => page.getByText(plate));
  await expect(first).toBeVisible();
  await page.getByLabel(SEARCH).fill('9ข');
  await expect(first).toBeHidden();
  await press(page, 'ล้างคำค้นหา');
  await expect(first).toBeVisible();
  await press(page, 'ดูตามวันที่');
  await press(page, 'เดือนก่อนหน้า');
  // The space after the number keeps the pattern to the day itself, whatever follows in the
  // button's name.
  await press(page, /^27 /);
  await press(page, 'ตกลง');
  await expect(first).toBeHidden();
  await expect(second).toBeVisible();
  await press(page, 'ล้างวันที่');

  await deleteFirst(page);
  await expect(first).toBeHidden();
  await press(page, 'ย้อนกลับ');
  // The share rises from a third to a half, as when one of three becomes one of two.
  await expect(page.getByText('50%')).toBeVisible();

  await press(page, /รอต่อ/);
  await ended.click();
  await press(page, 'ดูรายละเอียด');
  await press(page, 'ส่ง sms');
  await glimpse(page, 'ส่ง SMS แจ้งต่ออายุเรียบร้อยแล้ว');
  // Checks the latest message. It must name the remaining car, not the deleted one.
  expect((await mockServer.texts()).at(-1)?.text).toContain('9ขจ61');
  await press(page, 'ต่ออายุ');
  await expect(page.getByRole('heading', {name: 'รายละเอียดข้อมูล', exact: true})).toBeVisible();

  await page.getByRole('radio', {name: 'แสดง', exact: true}).click();
  await page.getByRole('radio', {name: 'หารค่างวดเท่ากันทุกงวด'}).click();
  await press(page, 'ออกใบเสนอราคา');
  await press(page, 'บันทึกรายการ');
  await expect(page.getByRole('heading', {name: 'รอแจ้งงาน', exact: true})).toBeVisible();
  await expect(page.getByText('9ขจ61').first()).toBeVisible();
  const [{body}] = await mockServer.requests('/system/save-plan-key');
  expect(body).toMatchObject({type_pay: 3, condition_install: '000002', type_status: 'key'});
});
