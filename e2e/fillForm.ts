import {expect, type Locator, type Page} from '@playwright/test';

/** The text to enter in a field, by a pattern that matches the field's label. */
const textsByLabel: readonly [label: RegExp, text: string][] = [
  [/บัตรประชาชน|ผู้เสียภาษี|13 หลัก/, '1100200300405'],
  [/หนังสือเดินทาง|passport/i, 'AB1234567'],
  [/โทร|phone/i, '0812345678'],
  [/อีเมล/i, 'manee@example.com'],
  [/รหัสไปรษณีย์/, '10400'],
  [/ส่วนสูง|น้ำหนัก/, '60'],
  [/จำนวน|ระยะ|พื้นที่|ราคา|มูลค่า|ทุน|รายได้|ปี|อายุ|คัน/, '2'],
];

/** Matches the labels of buttons that aren't form fields. */
const otherButtons = /^(ย้อนกลับ|ตัวกรอง|เพิ่ม|ลด|ดูว่า)/;

const textFor = (label: string) => textsByLabel.find(([pattern]) => pattern.test(label))?.[1] ?? 'สุขใจ';

/** Fills in a field that has no answer yet: enters a text, selects an option or a date, or ticks a checkbox. */
async function answer(page: Page, field: Locator) {
  const label = (await field.getAttribute('aria-label')) ?? '';
  switch (await field.getAttribute('role')) {
    case 'radiogroup': {
      if (await field.getByRole('radio', {checked: true}).count()) return;
      const no = field.getByRole('radio', {name: /^ไม่/});
      return ((await no.count()) ? no : field.getByRole('radio')).first().click();
    }
    case 'checkbox':
      return field.check();
    case 'button': {
      // Skips buttons that aren't fields, and dropdowns with a selected option. An empty dropdown contains an arrow,
      // but no letters or digits.
      if (otherButtons.test(label) || /[\p{L}\p{N}]/u.test(await field.innerText())) return;
      await field.click();
      // Finds the sheet with the options. Skips a dialog that contains the field itself.
      const itself = page.getByRole('button', {name: label, exact: true});
      const sheet = page.locator('[aria-modal=true]').filter({hasNot: itself}).last();
      const day = sheet.getByRole('button', {name: /^20 /});
      // Skips the first button, which closes the sheet.
      const option = sheet.getByRole('button', label === 'ปีเกิด' ? {name: '2533'} : {}).nth(label === 'ปีเกิด' ? 0 : 1);
      await day.or(option).first().waitFor();
      if (await day.count()) {
        await day.first().click();
        await sheet.getByRole('button', {name: 'ตกลง'}).click();
      } else await option.click();
      // Waits until the sheet has closed. Otherwise it could be mistaken for the next field's sheet.
      return expect(sheet).toHaveCount(0);
    }
    default:
      if (!(await field.inputValue())) await field.fill(textFor(label));
  }
}

/**
 * Fills in a form until the button below it is enabled. Goes through the fields up to five times, as answers can reveal
 * further fields.
 */
export async function fillForm(page: Page, button = 'ถัดไป') {
  const next = page.getByRole('button', {name: button, exact: true});
  const fields = page
    .locator('input:not([readonly]), [role=radiogroup], [role=checkbox], [role=button][aria-label]:enabled')
    .and(page.locator(':visible'));
  for (let round = 0; round < 5 && !(await next.isEnabled()); round++)
    for (let index = 0; index < (await fields.count()); index++) {
      await answer(page, fields.nth(index));
      // Leaves time for fields that appear after an answer.
      await page.waitForTimeout(50);
    }
}
