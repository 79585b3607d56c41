/*
 * Browser tests for the home screen and what can appear on it: the welcome, reminders, updates, a
 * lost session, licence uploads, failed loading, the back button, the calendar and floating
 * buttons. Different accounts put the app into different situations, and answers prepared on the
 * mock server before signing in create the others. The tests then check the screen, and often how
 * many requests the server has received. The helper at the end measures which texts lie under a
 * button.
 */
import {expect, type Locator, type Page} from '@playwright/test';
import {atDesk, mockServer, signIn, test, typeAccount} from './app';
import {goBack} from './steps';

test.beforeEach(() => mockServer.reset());

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
/**
 * Counts the requests up to this moment without waiting, so a request that may still be on its way
 * needs `expect.poll`.
 */
const requests = async (path: string) => (await mockServer.requests(path)).length;

test('welcomes a new agent and offers a coupon', async ({page}) => {
  await page.goto('/');
  await typeAccount(page, 'KV70001');
  // Scrolling to the end ticks both checkboxes.
  await page.getByRole('checkbox').last().scrollIntoViewIfNeeded();
  await button(page, 'ยืนยัน').click();

  await expect(page.getByText('ยินดีต้อนรับคุณ')).toBeVisible();
  // The coupon is only offered once the welcome has been closed.
  await expect(button(page, 'รับคูปอง')).toBeHidden();
  await button(page, 'ปิด').click();
  await button(page, 'รับคูปอง').click();
  await expect(page.getByRole('heading', {name: 'คูปองของฉัน', exact: true})).toBeVisible();
  // The coupon screen has its own tabs instead of the app's tab bar.
  await expect(page.getByRole('tab', {name: 'หน้าหลัก'})).toBeHidden();
  expect((await mockServer.requests('/coupon/user_receive_coupon'))[0].body).toEqual({code_show: expect.any(String)});
});

test('reminds the user of overdue instalments only once a day', async ({page}) => {
  const result = {version: '2.10.0', arr_detail: ['เมนูใหม่']};
  // The answer must last for several requests, because the version is still needed after the page
  // has reloaded.
  await mockServer.answer('/auth/get_version', {answer: {success: true, result, message: ''}, times: 9});
  await signIn(page, 'KVX30001');
  await expect(page.getByText('เกินกำหนดชำระ 1-7 วัน: จำนวน 2 รายการ')).toBeVisible();
  await button(page, 'กลับหน้าหลัก').click();

  await expect(page.getByText('- เมนูใหม่')).toBeVisible();
  await expect(button(page, 'กลับหน้าหลัก')).toBeHidden();
  // Neither Escape nor a click in the corner may close the update dialog. Its button must still be
  // there below.
  await page.keyboard.press('Escape');
  await page.mouse.click(5, 5);
  const loading = page.waitForEvent('load');
  await button(page, 'อัปเดต').click();
  await loading;
  // In browsers, the update dialog can be closed, as the server may announce a version before the site serves it.
  await button(page, 'ปิด').click();
  await button(page, 'เช็คเบี้ยประกัน').click();
  await expect(button(page, 'ประกันขนส่ง')).toBeVisible();
  // The page has loaded again in the meantime, yet this request must have been sent just once.
  expect(await requests('/system/insert_update_trackIns')).toBe(1);
});

test('asks the user to sign in again after their device has been removed from the account', async ({page}) => {
  // The empty list means that no device belongs to the account any more.
  await mockServer.answer('/auth/check_device', {answer: {success: true, result: [], message: ''}});
  await signIn(page, 'KV10001');
  await button(page, 'เข้าสู่ระบบอีกครั้ง').click();
  await expect(page.getByLabel('รหัสผู้ใช้งาน')).toBeVisible();
  // The app returns to the sign-in form without asking the server to sign out. The reload below
  // shows that the old session doesn't come back.
  expect(await requests('/auth/logout')).toBe(0);
  await page.reload();
  await expect(page.getByLabel('รหัสผู้ใช้งาน')).toBeVisible();
});

test('uploads an image of each licence that the agent holds', async ({page}) => {
  await signIn(page, 'KV80001');
  const confirm = button(page, 'ยืนยัน');
  await expect(confirm).toBeDisabled();
  // The exact match matters, as "มี" is also part of "ไม่มี".
  await page.getByRole('radio', {name: 'มี', exact: true}).first().click();
  await page.getByRole('radio', {name: 'ไม่มี', exact: true}).last().click();
  // Both questions are answered now, but a licence that the agent holds also needs an image.
  await expect(confirm).toBeDisabled();

  await page.getByText('กรุณาแนบบัตร').click();
  const dialog = page.waitForEvent('filechooser');
  await button(page, 'เลือกภาพ').click();
  await (await dialog).setFiles('e2e/files/IMG_0001.HEIC');
  await confirm.click();
  await expect.poll(() => requests('/auth/update_card_ins')).toBe(1);

  const [{headers, body, files}] = await mockServer.requests('/auth/update_card_ins');
  // Without the boundary in this header, the server couldn't split the body into its fields.
  expect(headers['content-type']).toContain('multipart/form-data; boundary=');
  // Comparing the entries as a list also checks the order of the fields, which a comparison of
  // objects would ignore.
  expect(Object.entries(body)).toEqual([
    ['card_ins_type', 'A'],
    ['card_ins_type_life', 'N'],
    ['file_card_ins_life', ''],
  ]);
  expect(files).toEqual([
    {field: 'file_card_ins', name: 'img_0001.jpeg', type: 'image/jpeg', size: expect.any(Number)},
  ]);
});

test('keeps the menu usable if the news fails to load', async ({page}) => {
  await mockServer.answer('/news/get_all', {status: 500, answer: {success: false, message: 'ขัดข้อง'}});
  await signIn(page, 'KV10001');
  // Matches both labels, as the button may be loading or offering a retry.
  const reload = page.getByRole('button', {name: /^(กำลังโหลด|โหลดใหม่)$/});
  const tile = page.getByText('เช็คเบี้ยประกัน');
  // Remembers where the tile is before the news arrives. It must not move when the news appears,
  // or a user could tap the wrong thing.
  const place = await tile.boundingBox();
  // Makes sure that the failing answer has been used up, so that the reload gets the news.
  await expect.poll(() => requests('/news/get_all')).toBe(1);
  await reload.click();
  await expect(page.getByRole('link', {name: /ประกันรถชั้น 1/})).toBeVisible();
  expect(await tile.boundingBox()).toEqual(place);
  await tile.click();
  await expect(page.getByRole('heading', {name: 'ประเภทประกัน', exact: true})).toBeVisible();
});

test('offers a retry if a screen fails to load', async ({page}) => {
  await signIn(page, 'KV10001');
  // Goes offline only after signing in, so that just the next screen fails to load.
  await page.context().setOffline(true);
  await page.getByText('รอแจ้งงาน').click();
  const again = button(page, 'ลองอีกครั้ง');
  await expect(again).toBeVisible();
  await page.context().setOffline(false);
  await again.click();
  await expect(page.getByText('สมหญิง รักดี')).toBeVisible();
});

test("the browser's back button closes a dialog before it leaves the screen", async ({page}) => {
  await signIn(page, 'KV10001');
  await button(page, 'เช็คเบี้ยประกัน').click();
  await button(page, 'ประกันขนส่ง').click();
  await page.getByRole('button', {name: 'ดูความคุ้มครอง'}).first().click();
  await expect(page.getByText(/^ข้อมูลความคุ้มครอง ./)).toBeVisible();

  // Each step back undoes one level: first the dialog, then the quotation screen under it, then
  // the list of insurance types.
  await goBack(page);
  await expect(page.getByText(/^ข้อมูลความคุ้มครอง ./)).toBeHidden();
  await expect(button(page, 'ออกใบเสนอราคา')).toBeVisible();
  await goBack(page);
  await expect(button(page, 'ประกันขนส่ง')).toBeVisible();
  await goBack(page);
  await expect(page.getByRole('tablist')).toBeVisible();
});

test.describe('the home screen in a desktop browser', () => {
  test.use(atDesk);

  test('the user can change the week of the calendar by dragging it with the mouse', async ({page}) => {
    await signIn(page, 'KV10001');
    await button(page, 'ปฏิทินกิจกรรม').click();
    const chosen = page.locator('[role=button][aria-current=true]');
    const today = await chosen.getAttribute('aria-label');
    const {y} = (await chosen.boundingBox()) ?? {y: 0};
    // The swipe is repeated, as the screen may still be sliding in.
    await expect(async () => {
      await page.mouse.move(300, y + 15);
      await page.mouse.down();
      // Two steps create a stop at x = 200, so the page sees a movement instead of a single jump.
      await page.mouse.move(100, y + 15, {steps: 2});
      await page.mouse.up();
      // Compares with the label read before the first attempt, so a swipe that takes effect late
      // still counts.
      expect(await chosen.getAttribute('aria-label')).not.toBe(today);
    }).toPass();
  });
});

/** Returns the texts that an element covers. */
const textsUnder = (part: Locator) =>
  part.evaluate((top) => {
    const {left, right, top: upper, bottom} = top.getBoundingClientRect();
    // The middles of 12 equal parts. On a button 48 pixels wide, they are 2, 6, 10 and so on up to
    // 46 pixels from its edge.
    const steps = [...Array(12).keys()].map((step) => (step + 0.5) / 12);
    // `elementsFromPoint` also returns the elements below the topmost one. It takes positions in
    // the viewport, as `getBoundingClientRect` returns them.
    const under = steps.flatMap((x) =>
      steps.flatMap((y) => document.elementsFromPoint(left + x * (right - left), upper + y * (bottom - upper))),
    );
    // Measures the text itself, which may be smaller than its element.
    const reaches = (each: Element) => {
      const letters = document.createRange();
      letters.selectNodeContents(each);
      const box = letters.getBoundingClientRect();
      // The two boxes must really overlap. If their edges only touch, the text isn't covered.
      return box.right > left && box.left < right && box.bottom > upper && box.top < bottom;
    };
    // Leaves out the button's own label, and containers, whose box says little about where their
    // text is.
    const texts = under.filter((each) => !top.contains(each) && !each.childElementCount && each.textContent?.trim());
    // Many points hit the same element, so each text is listed once.
    return [...new Set(texts.filter(reaches).map((each) => each.textContent))];
  });

test('floating buttons do not cover any text on a tablet', async ({page}) => {
  await page.setViewportSize({width: 768, height: 1024});
  await signIn(page, 'KV10001');
  // Waits for the content, as an empty screen has no text to cover and would pass the check below.
  await expect(page.getByText('ติดตามค่างวด')).toBeVisible();
  expect(await textsUnder(button(page, 'เก็บคูปอง'))).toEqual([]);

  await page.getByRole('tab', {name: 'โปรไฟล์'}).click();
  await expect(page.getByText('แจ้งเปลี่ยนผู้ดูแล')).toBeVisible();
  expect(await textsUnder(button(page, 'การจัดอันดับ'))).toEqual([]);
  // Brings the last text into view, where the floating button must have moved out of the way.
  await page.getByText('กดดูข้อมุล').evaluate((last) => last.scrollIntoView());
  await expect(button(page, 'การจัดอันดับ')).not.toBeInViewport();
  await page.getByRole('tab', {name: 'หน้าหลัก'}).click();

  await page.getByText('รอแจ้งงาน').click();
  await expect(button(page, 'เลือก').first()).toBeVisible();
  expect(await textsUnder(button(page, 'แจ้งงานคีย์มือ'))).toEqual([]);
});
