/*
 * Corrects a motor job and an insured house through the edit form, then compares the page with the
 * requests that the mock server recorded. Both tests begin signed in on the job list, replace one
 * document and save. The motor test also leaves the form halfway and reopens it.
 */
import {expect, type Page} from '@playwright/test';
import {mockServer, signIn, test} from './app';
import {closeTab, goBack, pick, press, replace, row, SEARCH} from './steps';

test.beforeEach(async ({page}) => {
  await mockServer.reset();
  await signIn(page, 'KV10001');
  await page.getByText('ติดตามงาน').click();
});

/** Saves the correction, and expands the customer data of the job that is then shown. */
const save = async (page: Page) => {
  await press(page, 'บันทึกข้อมูล');
  await press(page, 'ข้อมูลลูกค้า');
};

test('an agent corrects the data and a document of a motor job', async ({page}) => {
  await row(page, 'ธนากร ลิ้มเจริญ').click();
  await press(page, 'แก้ไขข้อมูล');
  const name = page.getByLabel('ชื่อ', {exact: true});
  await name.fill('ธนพล');
  // Leaving the form by mistake must not discard the input.
  await goBack(page);
  // Without this wait, the value check below could pass on the old form before it has closed.
  await expect(name).toBeHidden();
  await press(page, 'แก้ไขข้อมูล');
  await expect(name).toHaveValue('ธนพล');
  // The result is true while the correction is unsaved, and false at the end of the test.
  expect(await closeTab(page)).toBe(true);
  await replace(page, 'สำเนารถ *');
  await page.getByRole('radio', {name: 'ที่อยู่อื่น'}).click();
  await page.getByLabel('ชื่อผู้รับ').fill('มานี มีนา');
  await page.getByLabel('ที่อยู่', {exact: true}).last().fill('99/1-2 ถนนสุขใจ');
  await page.getByLabel('รหัสไปรษณีย์').last().fill('10400');
  // The test enters only the postcode and this district, yet expects สามเสนใน and กรุงเทพมหานคร in
  // the address, so the form has to supply both.
  await page.getByRole('button', {name: 'เขต/อำเภอ'}).last().click();
  await press(page, 'พญาไท');
  await save(page);

  for (const text of ['ธนพล ลิ้มเจริญ', '99/1-2 ถนนสุขใจ สามเสนใน พญาไท กรุงเทพมหานคร 10400'])
    await expect(page.getByText(text).last()).toBeVisible();
  const [{body, files, parts}] = await mockServer.requests('/system/edit-task-final');
  expect(body).toMatchObject({img_idcard: '', nameaddressnew: 'มานี มีนา', amphoenew: 'พญาไท', districtnew: 'สามเสนใน'});
  expect(files.map(({field, type}) => [field, type])).toEqual([['img_copy_car', 'image/jpeg']]);
  // A replaced document is sent as img_copy_car, which doesn't start with img_car, so this finds
  // only parts for other pictures.
  expect(parts.filter((name) => name.startsWith('img_car'))).toEqual([]);

  await press(page, 'แก้ไขข้อมูล');
  await expect(page.getByLabel('ชื่อผู้รับ')).toHaveValue('มานี มีนา');
  await goBack(page);
  await expect(page.getByLabel('ชื่อผู้รับ')).toBeHidden();
  await goBack(page);
  await expect(page.getByRole('button', {name: 'แก้ไขข้อมูล'})).toBeHidden();
  await expect(page.getByText('ธนพล ลิ้มเจริญ')).toBeVisible();
  expect(await closeTab(page)).toBe(false);
});

test('an agent corrects the address of an insured house', async ({page}) => {
  await page.getByRole('radio', {name: 'อัคคีภัย'}).click();
  await page.getByLabel(SEARCH).fill('บุษบา');
  await page.keyboard.press('Enter');
  // Waits for the search to narrow the list, as the click below fails if several buttons match.
  await expect(page.getByRole('button', {name: 'ดูข้อมูล'})).toHaveCount(1);
  await page.getByRole('button', {name: 'ดูข้อมูล'}).click();
  await press(page, 'แก้ไขข้อมูล');
  await page.getByLabel('ที่อยู่', {exact: true}).fill('7/7 หมู่ 9');
  await pick(page, 'แขวง/ตำบล', 'พระพุทธ');
  await replace(page, 'ทะเบียนบ้าน *');
  await save(page);

  await expect(page.getByText('7/7 หมู่ 9 พระพุทธ เฉลิมพระเกียรติ นครราชสีมา 30230')).toBeVisible();
  const [{body, files}] = await mockServer.requests('/system/edit-task-final-non');
  // Picking the ตำบล must yield the whole address: district holds the ตำบล and amphoe the อำเภอ.
  expect(body).toMatchObject({province: 'นครราชสีมา', amphoe: 'เฉลิมพระเกียรติ', district: 'พระพุทธ', zipcode: '30230'});
  expect(files.map(({field}) => field)).toEqual(['img_home_regis']);
});
