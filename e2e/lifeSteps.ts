import {expect, type Page} from '@playwright/test';
import {pick, press, type Step} from './steps';

// Steps of the life insurance sale, for the browser tests and for `npm run faults`.

export interface Insured {
  title: string;
  name: string;
  lastname: string;
  birthYear: string;
  sex: 'ชาย' | 'หญิง';
}

export const manee: Insured = {title: 'นางสาว', name: 'มานี', lastname: 'มีนา', birthYear: '2533', sex: 'หญิง'};

/** Opens life insurance from a notification, as no menu leads there. */
export async function openLifePackages(page: Page) {
  await page.getByRole('tab', {name: /แจ้งเตือน/}).click();
  await page.getByText('แพ็กเกจประกันชีวิตใหม่').click();
  await press(page, 'เช็คเบี้ยออโต้');
}

/**
 * Picks an option in a dropdown whose options may still be loading, such as the first dropdown on a screen. Presses the
 * dropdown until the options appear.
 */
async function pickFirst(page: Page, field: string, option: string) {
  const choice = page.getByRole('button', {name: option, exact: true}).last();
  await expect(async () => {
    if (!(await choice.isVisible())) await page.getByRole('button', {name: field}).first().click({timeout: 5000});
    await expect(choice).toBeVisible({timeout: 1000});
  }).toPass({timeout: 60_000});
  await choice.click();
}

export async function fillInsured(page: Page, {title, name, lastname}: Insured) {
  await pickFirst(page, 'คำนำหน้าชื่อ', title);
  await page.getByLabel('ชื่อ', {exact: true}).fill(name);
  await page.getByLabel('นามสกุล').fill(lastname);
  await page.getByLabel('เบอร์โทรศัพท์ 10 หลัก').fill('0812345678');
}

/** Fills in the values that the premium depends on. The premium is shown after the last one. */
export async function askPremium(page: Page, {birthYear, sex}: Insured) {
  await pickFirst(page, 'วันเกิด', '05');
  await pick(page, 'เดือนเกิด', '05');
  await pick(page, 'ปีเกิด', birthYear);
  await pick(page, 'เพศ ผู้เอาประกัน', sex);
  await pick(page, 'งวดการชำระ', 'รายปี');
}

/** Answers the health question that is currently shown. */
export const answer = (page: Page, text: string) => page.getByRole('radio', {name: text, exact: true}).last().click();

/**
 * Selects an answer. If a page asks the same question about the insured and the payer, `at` is 0 for the insured and 1
 * for the payer.
 */
const choose = (page: Page, question: string, answer: string, at = 0) =>
  page.getByRole('radiogroup', {name: question}).nth(at).getByRole('radio', {name: answer, exact: true}).click();

const type = (page: Page, label: string, text: string, at = 0) =>
  page.getByLabel(label, {exact: true}).and(page.locator('input:visible')).nth(at).fill(text);

async function fillOccupation(page: Page) {
  await type(page, 'อาชีพประจำ', 'พนักงานบริษัท');
  await type(page, 'ตำแหน่ง', 'ผู้จัดการ');
  await type(page, 'ลักษณะงานที่ทำ', 'ดูแลงานขาย');
  await type(page, 'ลักษณะธุรกิจ', 'ค้าปลีก');
  await type(page, 'รายได้ต่อปี', '600000');
  await choose(page, 'อาชีพอื่นๆ', 'ไม่มี');
}

async function fillCard(page: Page, at = 0) {
  await type(page, 'เลขบัตรประชาชน', '1100200300405', at);
  await pick(page, 'วันหมดอายุ', '05');
  await pick(page, 'เดือนหมดอายุ', '05');
  await type(page, 'ปีหมดอายุ', '2575');
  await choose(page, 'สถานภาพ', 'โสด', at);
}

/** The steps that fill in the life insurance application of an adult who pays the premium. */
export const applicationSteps: Step[] = [
  [
    'insured',
    async (page) => {
      await type(page, 'อีเมล', 'manee@example.com');
      await choose(page, 'ประเภทบัตร', 'บัตรประชาชน');
      await fillCard(page);
      await fillOccupation(page);
      await choose(page, 'ท่านใช้จักรยานยนต์ในการทำงานหรือไม่', 'ไม่ใช้');
    },
  ],
  [
    'addresses',
    async (page) => {
      await type(page, 'บ้้านเลขที่', '99/1');
      await type(page, 'รหัสไปรษณีย์', '10400');
      await choose(page, 'ที่อยู่ปัจจุบันตามทะเบียนบ้าน', 'ใช่');
      await type(page, 'เลขที่', '88');
      await type(page, 'รหัสไปรษณีย์', '10110', 1);
      await choose(page, 'สถานที่สะดวกในการติดต่อ', 'สถานที่ทำงาน');
      await choose(page, 'มีผู้ชำระเบี้ยหรือไม่', 'ไม่มี');
    },
  ],
  ['policy', fillPolicy],
  [
    'beneficiary',
    async (page) => {
      await choose(page, 'มีผู้รับผลประโยชน์หรือไม่', 'มี');
      await fillBeneficiary(page);
    },
  ],
];

/** The steps that fill in the life insurance application for a child whose father pays the premium. */
export const childSteps: Step[] = [
  [
    'child',
    async (page) => {
      await type(page, 'อีเมล', 'father@example.com');
      await choose(page, 'ประเภทบัตร', 'สูติบัตร');
      await type(page, 'เลขบัตรประชาชน', '1100200300499');
      await choose(page, 'สถานภาพ', 'โสด');
      for (const parent of ['บิดา', 'มารดา']) {
        await type(page, `ชื่อ-นามสกุลของ${parent}`, 'สมบัติ ธนเศรษฐ์สกุลวงศ์');
        await type(page, `อาชีพของ${parent}`, 'ค้าขาย');
        await choose(page, `สถานะของ${parent}`, 'ยังมีชีวิตอยู่');
      }
      await choose(page, 'ท่านใช้จักรยานยนต์ในการทำงานหรือไม่', 'ไม่ใช้');
      await type(page, 'บ้้านเลขที่', '99/1');
      await type(page, 'รหัสไปรษณีย์', '10400');
      await choose(page, 'ที่อยู่ปัจจุบันตามทะเบียนบ้าน', 'ใช่');
    },
  ],
  [
    'payer',
    async (page) => {
      await page.getByRole('button', {name: 'คำนำหน้าชื่อ'}).nth(1).click();
      await press(page, 'นาย');
      await type(page, 'ชื่อ', 'สมบัติ', 1);
      await type(page, 'นามสกุล', 'ธนเศรษฐ์สกุลวงศ์', 1);
      await choose(page, 'เพศ', 'ชาย', 1);
      await pick(page, 'ความเกี่ยวข้องกับผู้ทำประกัน', 'บิดา');
      await type(page, 'เบอร์โทรศัพท์มือถือ 10 หลัก', '0898765432', 1);
      await type(page, 'อีเมล', 'father@example.com', 1);
      for (const [part, value] of [
        ['วันเกิด', '05'],
        ['เดือนเกิด', '05'],
        ['ปีเกิด', '2520'],
      ]) {
        await page.getByRole('button', {name: part}).nth(1).click();
        await press(page, value);
      }
      await fillCard(page, 1);
      await choose(page, 'ท่านใช้จักรยานยนต์ในการทำงานหรือไม่', 'ไม่ใช้', 1);
      await fillOccupation(page);
      await press(page, 'คัดลอกที่อยู่จากผู้เอาประกัน');
      await choose(page, 'ที่อยู่ปัจจุบันตามทะเบียนบ้าน', 'ใช่', 1);
      await type(page, 'เลขที่', '88');
      await type(page, 'รหัสไปรษณีย์', '10110', 2);
      await choose(page, 'สถานที่สะดวกในการติดต่อ', 'สถานที่ทำงาน');
    },
  ],
  ['policy', fillPolicy],
  ['beneficiary', (page) => choose(page, 'มีผู้รับผลประโยชน์หรือไม่', 'ไม่มี')],
];

/** Answers the questions about payouts, tax and ties to the United States. */
async function fillPolicy(page: Page) {
  await pick(page, 'ช่องทางรับเงินปันผล', 'ขอรับเป็นเช็ค');
  await choose(page, 'ขอใช้สิทธิยกเว้นภาษีเงินได้ตามกฎหมายภาษีอากร', 'ไม่');
  await pick(page, /มีสัญชาติ ประเทศที่เกิด/, /^ไม่/);
  await pick(page, /Green card/, /^ไม่/);
  await pick(page, /มีหน้าที่เสียภาษี/, /^ไม่/);
  await pick(page, /183 วัน/, /^ไม่/);
}

/** Fills in the beneficiary, who is the last person on the page. */
async function fillBeneficiary(page: Page) {
  const last = (label: string) => page.getByLabel(label, {exact: true}).and(page.locator('input:visible')).last();
  await page.getByRole('button', {name: 'คำนำหน้าชื่อ'}).last().click();
  await press(page, 'นาง');
  await last('ชื่อ').fill('มาลัย');
  await last('นามสกุล').fill('มีนา');
  await page.getByRole('button', {name: 'ความเกี่ยวข้อง'}).last().click();
  await press(page, 'มารดา');
  await last('บ้้านเลขที่').fill('99/1');
  await last('รหัสไปรษณีย์').fill('10400');
}
