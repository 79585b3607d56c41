/*
 * Follows an agent from the notification about the insurers' answers to a saved quotation. The
 * agent looks at the second of three files before saving. The requests that the mock server
 * recorded then show which offer was stored.
 */
import {expect} from '@playwright/test';
import {mockServer, signIn, test} from './app';
import {press} from './steps';

test('if several insurers have made an offer, saves the one that the agent is viewing', async ({page}) => {
  await mockServer.reset();
  await signIn(page, 'KV10001');
  await page.getByRole('tab', {name: /แจ้งเตือน/}).click();
  await page.getByText('ประกันตอบกลับงานใหม่แล้ว').click();
  await page.getByRole('radio', {name: 'ซื้อประกันอย่างเดียว'}).click();
  await press(page, 'ออกใบเสนอราคา');
  await expect(page.getByRole('button', {name: 'ทำรายการต่อ'})).toBeVisible();
  await press(page, 'ไฟล์ที่ 2 จาก 3');
  await press(page, 'บันทึกรายการ');
  await expect(page.getByText('รอแจ้งงาน').last()).toBeVisible();
  await expect(page.getByText('ประเสริฐ คงมั่น').first()).toBeVisible();

  const asked = await mockServer.requests('/quotation/generate_pdf_key');
  // Sorted, as the order in which the three files are requested doesn't matter.
  expect(asked.map(({body}) => body.type).sort()).toEqual(['1', '1', '2+']);
  const [{body}] = await mockServer.requests('/system/save-plan-key');
  // The offer of type 2+ differs from the other two, which are of type 1, so saving one of those
  // would fail the check.
  const own = {company: 'ภูผาประกันภัย', type: '2+', prb: 'no', priceprb: '0', type_status: 'new'};
  expect(body).toMatchObject(own);
});
