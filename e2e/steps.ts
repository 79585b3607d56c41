import {expect, type FrameLocator, type Locator, type Page} from '@playwright/test';

const PHOTO = 'e2e/files/IMG_0001.HEIC';
/** Model year of the car in the tests. The car is always two years old, so that its premium stays the same. */
const YEAR = String(new Date().getFullYear() - 2);

// Steps of the user flows, for the browser tests and for `npm run faults`.

export const press = (page: Page | FrameLocator, name: string | RegExp) =>
  page.getByRole('button', {name, exact: true}).last().click();

/** Presses a button twice in quick succession, before a loading card can cover the screen. */
export async function pressTwice(page: Page, name: string) {
  const button = page.getByRole('button', {name, exact: true}).last();
  // Waits until the button can be pressed.
  await button.click({trial: true});
  await button.evaluate((it: HTMLElement) => {
    it.click();
    it.click();
  });
}

/** Presses the browser's back button as soon as the app can handle it, which takes a moment after a previous press. */
export async function goBack(page: Page) {
  await page.waitForFunction(() => history.state === 'inside');
  await page.goBack();
}

/** Tries to close the tab. Resolves to whether the browser asked for confirmation, in which case the tab stays open. */
export const closeTab = (page: Page) =>
  new Promise<boolean>((tell, fail) => {
    page.once('dialog', (question) => question.dismiss().then(() => tell(true), fail));
    page.once('close', () => tell(false));
    page.close({runBeforeUnload: true}).catch(fail);
  });

/**
 * Presses a disabled button, so that the app shows what is missing. Clicks the button's parent, as the press is handled
 * by an overlay on top of the button.
 */
export async function pressDisabled(page: Page, name: string) {
  const button = page.getByRole('button', {name, exact: true}).last();
  await expect(button).toBeDisabled();
  await button.locator('..').click();
}

/** Presses the button of a success dialog. Ignores a failure, as the dialog may already have closed by itself. */
export const pressContinue = (page: Page, name: RegExp) => press(page, name).catch(() => {});

/** Opens a dropdown and picks an option. */
export async function pick(page: Page, field: string | RegExp, option: string | RegExp) {
  await page.getByRole('button', {name: field}).first().click();
  await press(page, option);
}

/** Returns the button of the first list row that contains `text`, such as the customer's name. */
export function row(page: Page | FrameLocator, text: string | RegExp) {
  const button = page.getByRole('button', {name: /^(เลือก|ดูข้อมูล)$/});
  return page
    .locator('div', {hasText: text, has: button, hasNot: button.nth(1)})
    .first()
    .locator(button);
}

/** Label of the search bar above most job lists. */
export const SEARCH = 'ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ';

/**
 * Presses a button in a list once nothing covers it. Otherwise, Playwright would scroll the list, which hides the
 * delete button of a row.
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

/** Reveals the delete button of the first row of a list, and presses it. */
export async function deleteFirst(page: Page) {
  await pressUncovered(page.getByRole('button', {name: 'แสดงปุ่มลบ'}).first());
  await pressUncovered(page.getByRole('button', {name: /^ลบ /}));
}

export type Step = readonly [title: string, act: (page: Page) => Promise<unknown>];

/** Returns the steps that select a car and open the comparison of its premiums. */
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

/** Opens the price comparison from the home screen, as an agent. */
export async function openAgentPrices(page: Page) {
  for (const menu of ['เช็คเบี้ยประกัน', 'ประกันรถ', 'เช็คเบี้ยออโต้']) await press(page, menu);
  await chooseCar(page, 'ชั้น 1 ซ่อมอู่');
}

/**
 * Opens the price comparison as a member. Uses a link, as the menu item for motor insurance only refers members to the
 * customer app.
 */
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

/**
 * Picks the 21st of the next month, then the 20th. The 21st stays selected if the server rejects the 20th because it is
 * a Sunday.
 */
export async function chooseDate(page: Page, field: string) {
  const later = page.getByRole('button', {name: 'เดือนถัดไป', exact: true}).last();
  await page.getByRole('button', {name: field, exact: true}).click();
  await later.click();
  for (const day of [/^21 /, /^20 /]) {
    await page.getByRole('button', {name: day}).first().click();
    // Waits until the server has accepted or rejected the day.
    await expect(page.getByRole('button', {name: 'ตกลง', exact: true}).last()).toBeEnabled();
  }
  await press(page, 'ตกลง');
  // Waits until the calendar has closed. Otherwise its "ตกลง" button could be mistaken for another one.
  await later.waitFor({state: 'hidden'});
}

/** Picks the first day of cover and the delivery method, which are required to pay for a new quotation. */
export async function chooseCover(page: Page, day = 'วันที่เริ่มคุ้มครอง') {
  await chooseDate(page, day);
  await page.getByRole('radio', {name: 'EMS', exact: true}).click();
}

async function choosePhoto(page: Page, photo = PHOTO) {
  const dialog = page.waitForEvent('filechooser');
  await press(page, 'เลือกภาพ');
  await (await dialog).setFiles(photo);
}

/** Returns the tile for attaching the document `label`. Its accessible name changes once something is attached. */
const tile = (page: Page, label: string) =>
  page
    .getByRole('button', {name: label, exact: true})
    .or(page.getByRole('button', {name: `${label} แนบแล้ว`, exact: true}))
    .last();

/** Attaches an image from the photo library to a tile, and waits until the image replaces the tile's label. */
export async function attach(page: Page, name: string, photo?: string) {
  await tile(page, name).click();
  await choosePhoto(page, photo);
  await page.getByText(name, {exact: true}).waitFor({state: 'hidden'});
}

/** Attaches or replaces a photo in the form for correcting a job, and waits until the new photo is shown. */
export async function replace(page: Page, name: string, photo?: string) {
  await tile(page, name).click();
  await press(page, 'เลือกรูปภาพ');
  await choosePhoto(page, photo);
  await tile(page, name).locator('img[src^="blob:"], img[src^="data:"]').waitFor();
}

/** Attaches a photo to each of the named tiles that is still empty. */
export async function attachAll(page: Page, ...names: readonly string[]) {
  for (const name of names) if (await page.getByText(name, {exact: true}).isVisible()) await attach(page, name);
}

/** Pays by bank transfer to the broker, and attaches the payment slip. */
export async function paySlip(page: Page) {
  await page.getByText('แนบสลิป', {exact: true}).click();
  await pick(page, 'เลือกธนาคารที่ต้องการโอน', /^ธนาคารกสิกร/);
  await attachAll(page, 'สลิปการโอนเงิน');
  await press(page, 'ยืนยันการทำรายการ');
}

/** Pays the displayed Thai QR code on the mock server's bank page, as the customer would. */
export async function payByQr(page: Page) {
  await page.getByText('หมดอายุวันที่').waitFor();
  const bank = await page.context().newPage();
  await bank.goto('http://localhost:2025/bank');
  await press(bank, 'ชำระเงิน');
  await bank.getByText('ชำระเงินเรียบร้อยแล้ว').first().waitFor();
  await bank.close();
}

/** Opens the tracking list from the dialog that confirms a job's submission, and waits for the customer's job. */
export async function follow(page: Page, customer: string) {
  await page.getByText('แจ้งงานสำเร็จ').waitFor();
  await pressContinue(page, /^ติดตามงาน/);
  await row(page, customer).waitFor();
}

/** Fills in the car of a price check. */
export async function fillPriceCheckCar(page: Page, brand: string, model: string) {
  await pick(page, 'ยี่ห้อรถยนต์', brand);
  await page.getByRole('button', {name: 'ยี่ห้อรถยนต์'}).getByText(brand).waitFor();
  await pick(page, 'รุ่นรถยนต์', model);
  await page.getByLabel('เลขทะเบียนรถ').fill('กก999');
  await pick(page, 'จังหวัดป้ายทะเบียน', 'ชลบุรี');
}

/** The steps that send a price check for a car whose premiums only the staff can get. */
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
      await fillPriceCheckCar(page, 'CASPIO', 'GRAND');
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

/** The steps that fill in the first page of a motor job's form. The customer's name and phone number are prefilled. */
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

/**
 * Opens the second page of a motor job's form, to attach the documents. All tests of a motor job leave the first
 * page with this function, so that a new required field only has to be filled in here.
 */
export async function openJobDocuments(page: Page) {
  await press(page, 'ถัดไป');
}

/** Attaches the required documents to a motor job. Code transfers need the old policy as the `carDocument`. */
export async function attachJobDocuments(page: Page, carDocument = 'สำเนารถ *') {
  await attach(page, 'บัตรประชาชน *');
  await attach(page, carDocument);
}

/** Attaches the required documents to a motor job, and submits the job. */
export async function handIn(page: Page) {
  await attachJobDocuments(page);
  await press(page, 'บันทึกข้อมูลแจ้งงาน');
}

/** Opens the signature pad and signs with the mouse. */
export async function sign(page: Page, opener = 'แนบลายเซ็น*') {
  await press(page, opener);
  const pad = page.getByLabel('ลายมือชื่อ', {exact: true});
  // The click waits until the pad has faded in and stopped moving.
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

/** Attaches the documents of a non-motor job, signs and submits the job. */
export async function handInNonMotor(page: Page, ...documents: readonly string[]) {
  for (const name of documents) await attach(page, name);
  await sign(page);
  await press(page, 'ยืนยันแจ้งงาน');
}

/**
 * Returns a step that picks the car's brand, year or model, and waits until the field shows it. The options of the next
 * field have then loaded.
 */
const part = (field: string, option: string): Step => [
  field,
  async (page) => {
    await pick(page, field, option);
    await page.getByRole('button', {name: field}).first().getByText(option, {exact: true}).waitFor();
  },
];

/** The steps that fill in the form for a manually entered motor quotation. */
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
