import {expect, type FrameLocator, type Locator, type Page} from '@playwright/test';

const PHOTO = 'e2e/files/IMG_0001.HEIC';
/** Of a car that is always two years old, as its price goes by its age. */
const YEAR = String(new Date().getFullYear() - 2);

// What users do on their way, for the browser tests and for the walk with faults.

export const press = (page: Page | FrameLocator, name: string | RegExp) =>
  page.getByRole('button', {name, exact: true}).last().click();

/** Two presses in the same moment. Fast thumbs make them on phones, where the loading card takes a while to show. */
export async function pressTwice(page: Page, name: string) {
  const button = page.getByRole('button', {name, exact: true}).last();
  // It can be pressed by now.
  await button.click({trial: true});
  await button.evaluate((it: HTMLElement) => {
    it.click();
    it.click();
  });
}

/** Presses the browser's back button. No finger is so quick that the app doesn't stand inside its page again by then. */
export async function goBack(page: Page) {
  await page.waitForFunction(() => history.state === 'inside');
  await page.goBack();
}

/** Closes the tab. A user who is asked first stays. Tells whether they were. */
export const closeTab = (page: Page) =>
  new Promise<boolean>((tell, fail) => {
    page.once('dialog', (question) => question.dismiss().then(() => tell(true), fail));
    page.once('close', () => tell(false));
    page.close({runBeforeUnload: true}).catch(fail);
  });

/** Presses a grey button, which leads to what is missing. What hears that lies over the button. */
export async function pressGrey(page: Page, name: string) {
  const button = page.getByRole('button', {name, exact: true}).last();
  await expect(button).toBeDisabled();
  await button.locator('..').click();
}

/** Presses what leads on from a dialog that tells of a success. It does so by itself, too, after some seconds. */
export const leadOn = (page: Page, name: RegExp) => press(page, name).catch(() => {});

/** Picks an option out of a field's sheet. */
export async function pick(page: Page, field: string | RegExp, option: string | RegExp) {
  await page.getByRole('button', {name: field}).first().click();
  await press(page, option);
}

/**
 * The button that leads on from a row of a list. The row is found by its customer, or what else it tells; of several the
 * first one, which is the latest job.
 */
export function row(page: Page | FrameLocator, text: string | RegExp) {
  const button = page.getByRole('button', {name: /^(เลือก|ดูข้อมูล)$/});
  return page
    .locator('div', {hasText: text, has: button, hasNot: button.nth(1)})
    .first()
    .locator(button);
}

/** The search bar of the job lists. */
export const SEARCH = 'ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ';

/**
 * Presses a button in sight as soon as nothing covers it any more. Playwright scrolls to uncover it, and a list that
 * scrolls slides its rows back.
 */
export async function pressUncovered(button: Locator) {
  const isUncovered = () =>
    button.evaluate((element) => {
      const {x, y, width, height} = element.getBoundingClientRect();
      return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    });
  await expect.poll(isUncovered).toBe(true);
  await button.click();
}

/** Slides the first row of a list off its delete button and presses that. */
export async function deleteFirst(page: Page) {
  await pressUncovered(page.getByRole('button', {name: 'แสดงปุ่มลบ'}).first());
  await pressUncovered(page.getByRole('button', {name: /^ลบ /}));
}

export type Step = readonly [title: string, act: (page: Page) => Promise<unknown>];

/** From the first picture of a brand to the prices. */
export const carSteps = (cover?: string): Step[] => [
  ['brand', (page) => page.getByRole('radio', {name: 'SIAMA'}).click()],
  ['year', (page) => pick(page, 'เลือกปี', YEAR)],
  ['series', (page) => pick(page, 'เลือกรุ่นรถยนต์', 'ARUNA')],
  ['sub-series', (page) => pick(page, 'เลือกรายละเอียดรุ่นรถ', '1.5 S AT')],
  ...(cover ? [['cover', (page) => pick(page, 'ประเภทประกัน', cover)] satisfies Step] : []),
  ['prices', (page) => press(page, 'เช็คเบี้ย')],
];

export async function chooseCar(page: Page, cover?: string) {
  for (const [, act] of carSteps(cover)) await act(page);
}

/** An agent's way to the prices, from the home screen. */
export async function openAgentPrices(page: Page) {
  for (const menu of ['เช็คเบี้ยประกัน', 'ประกันรถ', 'เช็คเบี้ยออโต้']) await press(page, menu);
  await chooseCar(page, 'ชั้น 1 ซ่อมอู่');
}

/** The prices for a member's own car. Their menu leads to the customers' app; the sale itself is opened by a link. */
export async function openMemberPrices(page: Page) {
  await page.goto('/#kuvfield://carInsurance');
  await page.reload();
  await press(page, 'เช็คเบี้ยออโต้');
  await chooseCar(page, 'ชั้น 1 ซ่อมอู่');
}

export async function fillBuyer(page: Page) {
  await pick(page, 'คำนำหน้าชื่อ', 'นางสาว');
  await page.getByLabel('ชื่อ', {exact: true}).fill('มานี');
  await page.getByLabel('นามสกุล').fill('มีนา');
  await page.getByLabel('เบอร์โทรศัพท์ 10 หลัก').fill('0812345678');
  await page.getByLabel('เลขทะเบียนรถ').fill('กก999');
}

/** Takes the 20th of the next month, or the 21st where that is a Sunday. Neither is ever a holiday. */
export async function chooseDate(page: Page, field: string) {
  const later = page.getByRole('button', {name: 'เดือนถัดไป', exact: true}).last();
  await page.getByRole('button', {name: field, exact: true}).click();
  await later.click();
  for (const day of [/^21 /, /^20 /]) {
    await page.getByRole('button', {name: day}).first().click();
    // Until the server has answered, the day is neither taken nor refused.
    await expect(page.getByRole('button', {name: 'ตกลง', exact: true}).last()).toBeEnabled();
  }
  await press(page, 'ตกลง');
  // Until it has gone, another "ตกลง" would be its own.
  await later.waitFor({state: 'hidden'});
}

/** The day and the delivery, without which nobody pays for a new quotation. */
export async function chooseCover(page: Page, day = 'วันที่เริ่มคุ้มครอง') {
  await chooseDate(page, day);
  await page.getByRole('radio', {name: 'EMS', exact: true}).click();
}

async function choosePhoto(page: Page, photo = PHOTO) {
  const dialog = page.waitForEvent('filechooser');
  await press(page, 'เลือกภาพ');
  await (await dialog).setFiles(photo);
}

/** The tile with this label. Its name tells whether something is attached. */
const tile = (page: Page, label: string) =>
  page
    .getByRole('button', {name: label, exact: true})
    .or(page.getByRole('button', {name: `${label} แนบแล้ว`, exact: true}))
    .last();

/** Attaches a photo of the library to what is pressed, and waits until it shows in its place. */
export async function attach(page: Page, name: string, photo?: string) {
  await tile(page, name).click();
  await choosePhoto(page, photo);
  await page.getByText(name, {exact: true}).waitFor({state: 'hidden'});
}

/** The same for a tile that may hold a picture which was sent before. */
export async function replace(page: Page, name: string, photo?: string) {
  await tile(page, name).click();
  await press(page, 'เลือกรูปภาพ');
  await choosePhoto(page, photo);
  await tile(page, name).locator('img[src^="blob:"], img[src^="data:"]').waitFor();
}

/** Attaches what isn't there yet. */
export async function attachAll(page: Page, ...names: readonly string[]) {
  for (const name of names) if (await page.getByText(name, {exact: true}).isVisible()) await attach(page, name);
}

/** Pays into the broker's account. */
export async function paySlip(page: Page) {
  await page.getByText('แนบสลิป', {exact: true}).click();
  await pick(page, 'เลือกธนาคารที่ต้องการโอน', /^ธนาคารกสิกร/);
  await attachAll(page, 'สลิปการโอนเงิน');
  await press(page, 'ยืนยันการทำรายการ');
}

/** The customer pays the Thai QR code on show, in the stand-in's bank. */
export async function payByQr(page: Page) {
  await page.getByText('หมดอายุวันที่').waitFor();
  const bank = await page.context().newPage();
  await bank.goto('http://localhost:2025/bank');
  await press(bank, 'ชำระเงิน');
  await bank.getByText('ชำระเงินเรียบร้อยแล้ว').first().waitFor();
  await bank.close();
}

/** From the success dialog to the customer's new job in the list. */
export async function follow(page: Page, customer: string) {
  await page.getByText('แจ้งงานสำเร็จ').waitFor();
  await leadOn(page, /^ติดตามงาน/);
  await row(page, customer).waitFor();
}

/** The car in a request to the staff for a price. */
export async function fillAskedCar(page: Page, brand: string, model: string) {
  await pick(page, 'ยี่ห้อรถยนต์', brand);
  await page.getByRole('button', {name: 'ยี่ห้อรถยนต์'}).getByText(brand).waitFor();
  await pick(page, 'รุ่นรถยนต์', model);
  await page.getByLabel('เลขทะเบียนรถ').fill('กก999');
  await pick(page, 'จังหวัดป้ายทะเบียน', 'ชลบุรี');
}

/** Asks two insurers for the price of a car that no list has. */
export const newWorkSteps: Step[] = [
  [
    'insurers',
    async (page) => {
      for (const [at, [insurer, cover]] of [
        ['สยามมั่นคงประกันภัย', 'ชั้น 1 ซ่อมอู่'],
        ['ภูผาประกันภัย', 'ชั้น 2+ ซ่อมอู่'],
      ].entries()) {
        await pick(page, `เลือกบริษัทประกัน${at + 1}`, insurer);
        await page.getByRole('button', {name: 'ประเภทประกันภัย'}).nth(at).click();
        await press(page, cover);
      }
    },
  ],
  [
    'car',
    async (page) => {
      await fillAskedCar(page, 'CASPIO', 'GRAND');
      await pick(page, 'รหัสรถ', '110 รถเก๋ง ส่วนบุคคล');
    },
  ],
  [
    'photos',
    async (page) => {
      await page.getByRole('radio', {name: 'มีกล้องหน้ารถ', exact: true}).click();
      await attachAll(page, 'แนบเอกสาร 1 *', 'แนบรูปถ่ายกล้องหน้ารถ');
    },
  ],
  [
    'send',
    async (page) => {
      await press(page, 'ยืนยัน');
      await page.getByText('ส่งเช็คเบี้ยสำเร็จ').waitFor();
    },
  ],
];

/** What a job needs that a new quotation doesn't know. */
export const jobSteps: Step[] = [
  [
    'holder',
    async (page) => {
      await page.getByLabel('เลขบัตรประชาชน', {exact: true}).fill('1100200300405');
      await pick(page, 'วันเกิด', '05');
      await pick(page, 'เดือนเกิด', '05');
      await pick(page, 'ปีเกิด', '2533');
    },
  ],
  [
    'address',
    async (page) => {
      await page.getByLabel('ที่อยู่', {exact: true}).fill('99/1-2 หมู่ 3 ถนนสุขใจ');
      await page.getByLabel('รหัสไปรษณีย์').fill('10400');
    },
  ],
  [
    'car',
    async (page) => {
      await page.getByLabel('เลขทะเบียนรถ').fill('กก999');
      await pick(page, 'จังหวัดป้ายทะเบียน', 'กรุงเทพมหานคร');
      await page.getByLabel('เลขเครื่องยนต์').fill('en100200');
      await page.getByLabel('เลขตัวถัง').fill('mrx40500600th');
    },
  ],
];

/** The second step of a job: the documents that it needs, and off it goes. */
export async function handIn(page: Page) {
  await attach(page, 'บัตรประชาชน *');
  await attach(page, 'สำเนารถ *');
  await press(page, 'บันทึกข้อมูลแจ้งงาน');
}

/** Signs with the mouse on the pad behind a button. */
export async function sign(page: Page, opener = 'แนบลายเซ็น*') {
  await press(page, opener);
  const pad = page.getByLabel('ลายมือชื่อ', {exact: true});
  // It stands still once it has faded in.
  await pad.click();
  const box = (await pad.boundingBox())!;
  await page.mouse.move(box.x + 40, box.y + 60);
  await page.mouse.down();
  for (const [x, y] of [
    [80, 30],
    [120, 90],
    [180, 50],
  ])
    await page.mouse.move(box.x + x, box.y + y, {steps: 4});
  await page.mouse.up();
  await press(page, 'ยืนยัน');
  await pad.waitFor({state: 'hidden'});
}

/** The second step of a non-motor job. */
export async function handInNonMotor(page: Page, ...documents: readonly string[]) {
  for (const name of documents) await attach(page, name);
  await sign(page);
  await press(page, 'ยืนยันแจ้งงาน');
}

/** Picks a part of a car, which shows when its own parts are known. */
const part = (field: string, option: string): Step => [
  field,
  async (page) => {
    await pick(page, field, option);
    await page.getByRole('button', {name: field}).first().getByText(option, {exact: true}).waitFor();
  },
];

/** A motor insurance whose price an insurer gave outside the app. */
export const keyedJobSteps: Step[] = [
  [
    'customer',
    async (page) => {
      await pick(page, 'คำนำหน้าชื่อ', 'นางสาว');
      await page.getByLabel('ชื่อ', {exact: true}).fill('มานี');
      await page.getByLabel('นามสกุล').fill('มีนา');
      await page.getByLabel('เบอร์โทรศัพท์ 10 หลัก').fill('0812345678');
      await page.getByLabel('เลขบัตรประชาชน 13 หลัก').fill('1100200300405');
    },
  ],
  part('ยี่ห้อรถยนต์', 'SIAMA'),
  part('ปีที่ผลิต', YEAR),
  part('รุ่นรถยนต์', 'ARUNA'),
  part('รายละเอียดรุ่นรถ', '1.5 S AT'),
  [
    'insurance',
    async (page) => {
      await page.getByLabel('เลขทะเบียนรถ').fill('กก999');
      await pick(page, 'จังหวัดป้ายทะเบียน', 'กรุงเทพมหานคร');
      await pick(page, 'รหัสรถ', '110 รถเก๋ง ส่วนบุคคล');
      await pick(page, 'บริษัทประกัน', 'ภูผาประกันภัย');
      await pick(page, 'ประเภทงาน', 'งานใหม่');
      await pick(page, 'ประเภทประกันภัย', 'ชั้น 2+ ซ่อมอู่');
      await pick(page, 'เลือก พรบ.', 'ซื้อประกัน + พรบ');
      await page.getByLabel('ราคาเบี้ยเต็ม').fill('12500');
      await page.getByLabel('ทุนประกัน').fill('400000');
    },
  ],
];
