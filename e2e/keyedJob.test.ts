import {expect, type Page} from '@playwright/test';
import {signIn, standIn, test} from './app';
import {keyedJobSteps, pick, press, row} from './steps';

const openForm = async (page: Page) => {
  await standIn.reset();
  await signIn(page, 'KV10001');
  await page.getByText('รอแจ้งงาน').click();
  await expect(page.getByRole('button', {name: 'เลือก', exact: true}).first()).toBeVisible();
  await press(page, /^แจ้งงานคีย์มือ/);
  await press(page, 'ประกันรถ');
  for (const [, act] of keyedJobSteps) await act(page);
};

test('a job keyed by hand becomes a quotation, waits in the list and is paid from there', async ({page}) => {
  await openForm(page);
  await press(page, 'ยืนยัน');
  await expect(page.locator('canvas')).toBeVisible();
  const [{body}] = await standIn.requests('/quotation/generate_pdf_key');
  expect(body).toMatchObject({no_car: '110', type: '2+', repair_car: 'ซ่อมอู่', prb: 'yes', amount_inc_prb: '13,145.21'});

  await press(page, 'บันทึกรายการ');
  await expect(page.getByText('มานี มีนา')).toBeVisible();
  await expect(page.getByText('กก999')).toBeVisible();
  await row(page, 'มานี มีนา').click();
  await expect(page.getByText('สรุปรายการชำระเงิน')).toBeVisible();
  await expect(page.getByText('13,145.21').first()).toBeVisible();
});

test('compulsory cover alone is keyed by hand and goes on to its payment', async ({page}) => {
  await openForm(page);
  await pick(page, 'ประเภทประกันภัย', 'พรบอย่างเดียว');
  await press(page, 'ยืนยัน');
  await expect(page.locator('canvas')).toBeVisible();
  await expect(page.getByRole('button', {name: 'บันทึกรายการ'})).toBeHidden();
  await press(page, 'ทำรายการต่อ');
  await expect(page.getByText('สรุปรายการชำระเงิน')).toBeVisible();
  const [{body}] = await standIn.requests('/system/save-plan-auto');
  expect(body).toMatchObject({type_status: 'key', selectprb: 'yeson', plans: ['ภูผาประกันภัย'], amount_prb: '645.21'});
});
