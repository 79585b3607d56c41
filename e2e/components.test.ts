/*
 * Tests components on the pages of a local site, where the `page` parameter selects what is
 * displayed, so no test has to sign in. Most of the checks concern input that depends on timing or
 * on the device: typing, focus, late responses, double taps, touches and on-screen keyboards.
 * Where real time or a real phone would be unreliable or unavailable, the tests replace the clock,
 * the server's responses or browser properties before the component uses them. Each test opens its
 * own page and shares only the small helpers with the others.
 */
import {expect, type Locator, type Page} from '@playwright/test';
import {atDesk, type Finger, fingersOn, glimpse, test} from './app';

/**
 * The name goes into the address as it is, so it can carry further parameters, as in
 * `form150&fields=5`.
 */
const open = (page: Page, name: string) => page.goto(`http://localhost:8086/?page=${name}`);
/**
 * `exact` only affects names given as strings. Playwright ignores it for regular expressions.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});

test('typed digits stay in the right order when an amount is formatted with commas', async ({page}) => {
  await open(page, 'form150&fields=5');
  const [name, sum] = ['ชื่อผู้เอาประกันภัย 1', 'ทุนประกัน 2'].map((label) => page.getByLabel(label));
  await name.pressSequentially('สมหญิง ใจดี');
  await sum.pressSequentially('1500000');
  // While the field has the focus, it shows plain digits. The commas appear only when the focus
  // leaves.
  await expect(sum).toHaveValue('1500000');
  await page.keyboard.press('Tab');
  await expect(sum).toHaveValue('1,500,000');
  await expect(name).toHaveValue('สมหญิง ใจดี');
  // Tabbing into the field selects its content, so that typing replaces it.
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.type('250000');
  await expect(sum).toHaveValue('250000');

  const amount = page.getByLabel('ค่ารักษาพยาบาล 5', {exact: true});
  await amount.pressSequentially('50000');
  // Avoids the Home key, which scrolls the page on Macs instead of moving the caret.
  for (const key of [...Array(5).fill('ArrowLeft'), '1', '2', '3']) await amount.press(key);
  // This field shows commas while the user types, and the caret steps over them, too. From the end
  // of 50,000, five steps to the left lead to the place after the 5, so 1, 2 and 3 turn 5|0,000
  // into 51,230,000.
  await expect(amount).toHaveValue('51,230,000');

  // Each row has the initial sum, the caret's place, the keys and the result. Places include the
  // commas: in 1,500,000, place 5 follows 1,500, so three Backspaces leave 1|000 and typing 20
  // gives 120,000. In the last row, one of the four Delete presses is spent on a comma, as only
  // three digits disappear.
  for (const [sum, place, keys, corrected] of [
    ['500000', 3, ['Backspace', 'Backspace', 'Backspace', '4', '5', '0'], '450,000'],
    ['1000000', 0, ['Delete', '2'], '2,000,000'],
    ['1500000', 5, ['Backspace', 'Backspace', 'Backspace', '2', '0'], '120,000'],
    ['1500000', 1, ['Delete', 'Delete', 'Delete', 'Delete', '2', '0'], '120,000'],
  ] as const) {
    await amount.fill(sum);
    await amount.evaluate((box: HTMLInputElement, at) => box.setSelectionRange(at, at), place);
    // In between, the field may hold only zeros, such as the 000 left of 500,000 in the first row.
    // They must not be shortened to a single 0, or typing 450 in front of them would not give
    // 450,000.
    for (const key of keys) await amount.press(key);
    await expect(amount).toHaveValue(corrected);
  }

  // Simulates dictation and autofill, which insert text without key events. The clock is paused, as the text may be
  // inserted before any timer has run.
  await expect(sum).toHaveValue('250,000');
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await sum.fill('13000');
  await expect(sum).toHaveValue('13000');
});

test('the user can switch to another window while typing an amount', async ({page, context}) => {
  await open(page, 'form150&fields=5');
  const sum = page.getByLabel('ทุนประกัน 2');
  // By default, Playwright's pages never lose the focus.
  const browser = await context.newCDPSession(page);
  await browser.send('Emulation.setFocusEmulationEnabled', {enabled: false});
  const other = await context.newPage();
  // Leaves the page for another window and returns, running `meanwhile` while the page is without
  // focus. Both waits are needed, as the browser reports the change of focus with a delay.
  const visitOtherWindow = async (meanwhile?: () => Promise<void>) => {
    await other.bringToFront();
    await page.waitForFunction(() => !document.hasFocus());
    await meanwhile?.();
    await page.bringToFront();
    await page.waitForFunction(() => document.hasFocus());
  };
  await page.bringToFront();
  await sum.pressSequentially('15');
  await visitOtherWindow();
  // The new digits must follow the 15. If returning to the window selected the content, as tabbing
  // into the field does, they would replace it.
  await page.keyboard.type('00');
  await expect(sum).toHaveValue('1500');

  // If the app moves the focus in the meantime, the amount is formatted as usual.
  await visitOtherWindow(() => sum.blur());
  await expect(sum).toHaveValue('1,500');
  await sum.click();
  // The click selected the formatted amount, so 27 replaces 1,500 instead of being inserted into
  // it.
  await page.keyboard.type('27');
  await expect(sum).toHaveValue('27');
});

test('a form from the server shows conditional fields only while their conditions are met', async ({page}) => {
  await open(page, 'sectioned-form');
  const country = page.getByLabel('ประเทศ', {exact: true});
  await expect(page.getByLabel('ทุนประกันภัย', {exact: true})).toBeHidden();
  await page.getByLabel('ชื่อผู้เอาประกันภัย').fill('สมหญิง');
  await page.getByRole('button', {name: 'เพิ่ม ทุนประกันภัย'}).click();
  await expect(page.getByLabel('ความคุ้มครองทรัพย์สิน')).toHaveValue('25,000');

  await expect(country).toBeHidden();
  await page.getByRole('radio', {name: 'ต่างประเทศ'}).press('Space');
  await country.fill('ญี่ปุ่น');
  await page.getByRole('radio', {name: 'ในประเทศ'}).click();
  await expect(country).toBeHidden();
  await page.getByRole('radio', {name: 'ต่างประเทศ'}).click();
  // Hiding the field must not discard its content, as the user may only have switched the option
  // by mistake.
  await expect(country).toHaveValue('ญี่ปุ่น');
});

test('a calendar keeps the selected day when the response for an earlier tap arrives late', async ({page}) => {
  const asked: string[] = [];
  // A placeholder until the promise below assigns its `resolve`. This happens immediately, as a
  // promise runs its function while it is being created.
  let answerSlowly = () => {};
  const slow = new Promise<void>((resolve) => {
    answerSlowly = resolve;
  });
  await page.clock.setFixedTime('2026-05-11T10:00:00+07:00');
  await page.route('**/default/check_holiday', async (route) => {
    const request = route.request();
    const {full_day} = request.postDataJSON();
    asked.push(full_day);
    // Holds back only the response for the 20th, so that it arrives after the one for the 21st.
    if (full_day === '2026-05-20') await slow;
    const text_holiday = {type: full_day === '2026-05-24' ? 'sunday' : ''};
    // The page and the server have different origins. For requests with credentials, browsers
    // insist on the exact origin and reject a wildcard.
    await route.fulfill({
      json: {success: true, message: '', result: {text_holiday}},
      headers: {
        'Access-Control-Allow-Origin': request.headers().origin,
        'Access-Control-Allow-Credentials': 'true',
      },
    });
  });
  await open(page, 'inputs');
  await button(page, 'วันที่ออกเดินทาง').click();
  const day = (date: number) => button(page, `${date} พฤษภาคม 2026`);
  await expect(day(13)).toBeDisabled();
  // Forgets the requests from opening the calendar, so that the list only contains the days tapped
  // below.
  asked.length = 0;

  for (const date of [20, 21]) await day(date).click();
  await expect(day(21)).toHaveAttribute('aria-current', 'true');
  const late = page.waitForResponse((response) => response.request().postData()?.includes('2026-05-20') ?? false);
  answerSlowly();
  await late;
  await day(24).click();
  await glimpse(page, '* ไม่สามารถเลือกวันที่ (24-05-2026)');
  // One request for each tap, in the order of the taps.
  expect(asked).toEqual(['2026-05-20', '2026-05-21', '2026-05-24']);

  await button(page, 'ตกลง').click();
  // The rejected 24th leaves the 21st selected. The field shows the Buddhist year: 2026 + 543 =
  // 2569.
  await expect(button(page, 'วันที่ออกเดินทาง')).toContainText('21-05-2569');
});

test('replaces the birth date when the user types another date', async ({page}) => {
  await open(page, 'inputs');
  const birthday = button(page, 'วันเกิด');
  // Day and month are equal in each date, so it doesn't matter which of them the browser's date
  // field expects first. The years are shown with 543 added, such as 2533 for 1990, but 2534 is
  // already a Buddhist year and stays as it is.
  for (const [typed, shown] of [
    ['05051990', '05-05-2533'],
    ['11111985', '11-11-2528'],
    // Buddhist years are accepted, too, as the field displays them.
    ['05052534', '05-05-2534'],
  ]) {
    await birthday.click();
    // Closes the browser's own calendar, which would receive the keys.
    await page.keyboard.press('Escape');
    await page.keyboard.type(typed);
    // The arrow key must only scroll the page, not change the date.
    await page.keyboard.press('ArrowDown');
    await expect(birthday).toHaveText(shown);
  }
});

test("records a birth date on an iPhone only if the user picks one in the phone's date picker", async ({page}) => {
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'userAgent', {value: 'iPhone'});
    // Like an iPhone, fills an empty date input with today's date when the date picker opens.
    document.addEventListener('focusin', ({target}) => {
      if (!(target instanceof HTMLInputElement) || target.type !== 'date' || target.value) return;
      target.valueAsDate = new Date();
      target.dispatchEvent(new Event('input', {bubbles: true}));
    });
  });
  await open(page, 'inputs');
  const birthday = button(page, 'วันเกิด');
  const picker = page.locator('input[type=date]');
  await birthday.click();
  await picker.blur();
  await expect(picker).toHaveCount(0);
  // The simulated phone has filled in today's date, but the user hasn't picked it, so nothing may
  // be recorded.
  await expect(birthday).toHaveText('');

  await birthday.click();
  const initialDate = await picker.inputValue();
  // Two ways of taking back a choice: emptying the input, and returning to the date that the phone
  // had filled in. Both have to clear the recorded date.
  for (const reset of ['', initialDate]) {
    await picker.fill('1990-05-05');
    await expect(birthday).toHaveText('05-05-2533');
    await picker.fill(reset);
    await expect(birthday).toHaveText('');
  }
});

test('the user can add an option that the search does not find', async ({page}) => {
  await open(page, 'option-sheets');
  const search = page.getByRole('searchbox');
  await button(page, 'ธนาคาร').click();
  await search.fill('กสิกร');
  await expect(button(page, 'ธนาคารกรุงเทพ 12')).toBeHidden();
  await button(page, 'ธนาคารกสิกรไทย').click();
  await expect(page.getByText('เลือก: ธนาคารกสิกรไทย / kbank / 0')).toBeVisible();

  await button(page, 'ธนาคาร').click();
  // The search text from the previous visit must not limit the reopened list.
  await expect(search).toHaveValue('');
  await search.fill('ออมสิน');
  await button(page, 'เพิ่ม ออมสิน').click();
  // An added option has no identifier of its own, so its text appears in both places.
  await expect(page.getByText('เลือก: ออมสิน / ออมสิน')).toBeVisible();
});

test.describe('inputs and dialogs in a desktop browser', () => {
  test.use(atDesk);

  test('arrow keys move the focus from the search box to the options', async ({page}) => {
    await open(page, 'option-sheets');
    const models = button(page, '1,000 รุ่น (ฟอร์ม)');
    const search = page.getByRole('searchbox');
    const picked = page.getByText(/^เลือก: รุ่น/);
    await models.press('Enter');
    await expect(search).toBeFocused();
    await page.keyboard.type('50');
    // Enter picks nothing in the search box, as several options may match.
    await page.keyboard.press('Enter');
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('ArrowDown');
    await expect(button(page, 'รุ่นที่ 50')).toBeFocused();
    await page.keyboard.press('Enter');
    // The identifiers count from 0, so model 50 has the identifier 49.
    await expect(picked).toHaveText('เลือก: รุ่นที่ 50 / 49 / 0');

    await expect(models).toBeFocused();
    await page.keyboard.press('Enter');
    await expect(search).toBeFocused();
    // The reopened list scrolls to the selected option, and then renders further options.
    await expect(button(page, 'รุ่นที่ 50')).toBeInViewport();
    // The first arrow key leads from the search box to model 47, slightly above the selected one,
    // where the rendered part of the list begins. Each further key moves down by one. Waiting for
    // the next option before pressing the key keeps the test from outrunning the list, which
    // renders its options in stages.
    for (let at = 47; at < 70; at++) {
      const next = button(page, `รุ่นที่ ${at}`);
      await next.waitFor();
      await page.keyboard.press('ArrowDown');
      await expect(next).toBeFocused();
    }
    await expect(button(page, 'รุ่นที่ 69')).toBeInViewport({ratio: 1});
  });

  test('Tab moves the focus from the header of a calendar to the displayed month', async ({page}) => {
    // The calendar opens at the current month, so the time is fixed to get May 2026, which is 2569
    // in the Buddhist calendar.
    await page.clock.setFixedTime('2026-05-11T10:00:00+07:00');
    await open(page, 'calendars');
    await button(page, 'วันโอนเงิน').press('Enter');
    const first = button(page, '1 พฤษภาคม 2569');
    await expect(first).toBeVisible();
    await button(page, 'เลือกปี 2569').focus();
    await page.keyboard.press('Tab');
    await expect(first).toBeFocused();
  });

  test('arrow keys move the focus between the days of a calendar', async ({page}) => {
    await open(page, 'calendars');
    await button(page, 'วันคุ้มครอง').press('Enter');
    const later = button(page, 'เดือนถัดไป');
    await later.press('Enter');
    await expect(button(page, 'มิถุนายน 2024')).toBeVisible();
    await expect(later).toBeFocused();
    // The first key leads from the header to the first day. After that, left and right move by one
    // day, up and down by a week: 1, 2, 9, 8 and back to 1.
    for (const [key, day] of [
      ['ArrowDown', '1 มิถุนายน 2024'],
      ['ArrowRight', '2 มิถุนายน 2024'],
      ['ArrowDown', '9 มิถุนายน 2024'],
      ['ArrowLeft', '8 มิถุนายน 2024'],
      ['ArrowUp', '1 มิถุนายน 2024'],
    ]) {
      await page.keyboard.press(key);
      await expect(button(page, day)).toBeFocused();
    }
  });

  test('a double click toggles a checkbox only once', async ({page}) => {
    await open(page, 'inputs');
    const [terms, news] = [/^ยอมรับเงื่อนไข/, /^ยินยอมให้ใช้/].map((name) => page.getByRole('checkbox', {name}));
    const label = news.getByText(/^ยินยอม/);
    await label.scrollIntoViewIfNeeded();
    const {x, y} = (await label.boundingBox())!;
    /**
     * Clicks the label while the mouse slips by `slip` pixels. Browsers set `clickCount` to 2 for the second click of a
     * double click, and also if the user quickly clicks two controls that are close together.
     */
    const press = async (clickCount = 1, slip = 0) => {
      await page.mouse.move(x + 20, y + 10);
      await page.mouse.down({clickCount});
      await page.mouse.move(x + 20 + slip, y + 10);
      await page.mouse.up({clickCount});
    };
    await terms.click();
    // Counts as the second click of a double click, but is the first one on this checkbox, so it
    // has to take effect.
    await press(2);
    await expect(terms).not.toBeChecked();
    await expect(news).toBeChecked();
    // The mouse moves 12 pixels between pressing and releasing, which must still count as a click.
    await press(1, 12);
    await expect(news).not.toBeChecked();
    // The first double click also selects a word. The second one has to toggle the checkbox all the same.
    for (const isChecked of [true, false]) {
      await label.dblclick({delay: 50});
      await expect(news).toBeChecked({checked: isChecked});
    }
  });

  test('a double click in a calendar selects only one day', async ({page}) => {
    // The fixed time also keeps animations from ending, so the calendar stays on the screen.
    await page.clock.setFixedTime('2026-05-11T10:00:00+07:00');
    await open(page, 'calendars');
    await button(page, 'วันโอนเงิน').click();
    const [day, next] = [5, 6].map((date) => button(page, `${date} พฤษภาคม 2569`));
    // Measured before the first click, so that the second one can follow immediately.
    const {x, y} = (await next.boundingBox())!;
    await day.click();
    // The second click of the pair lands on the neighbouring day, as if the mouse had slipped. It
    // has to be ignored, so the 5th stays selected.
    await page.mouse.move(x + 15, y + 15);
    await page.mouse.down({clickCount: 2});
    await page.mouse.up({clickCount: 2});
    await expect(page.getByText(/^เลือก: ./)).toHaveText('เลือก: 5/5/2569');
  });

  test('Escape closes only the topmost dialog or sheet, and restores the focus', async ({page}) => {
    await open(page, 'overlays');
    // Opens both layers with the keyboard. This gives each of them a focused button to return to
    // when it closes.
    await button(page, 'แผ่นด้านล่าง').press('Enter');
    await button(page, 'เปิดกล่องซ้อน').press('Enter');
    const inDialog = button(page, 'ปิดกล่อง');
    await expect(inDialog).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(inDialog).toBeHidden();
    await expect(button(page, 'เปิดกล่องซ้อน')).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(button(page, 'เปิดกล่องซ้อน')).toBeHidden();
    await expect(button(page, 'แผ่นด้านล่าง')).toBeFocused();
  });
});

test('a reopened list is scrolled to the selected option', async ({page}) => {
  await open(page, 'option-sheets');
  const models = button(page, '1,000 รุ่น (ฟอร์ม)');
  const chosen = button(page, 'รุ่นที่ 500');
  await models.click();
  await page.getByRole('searchbox').fill('500');
  await chosen.click();
  await models.click();
  await expect(chosen).toBeInViewport();
  await chosen.hover();
  await page.mouse.wheel(0, -100_000);
  // The list was opened in its middle. Scrolling far beyond the beginning shows that the options
  // before the selected one can be reached, too.
  await expect(button(page, 'รุ่นที่ 1')).toBeInViewport();
});

test('shows the full names of documents on a narrow phone', async ({page}) => {
  await page.setViewportSize({width: 320, height: 640});
  await open(page, 'inputs');
  // Compares the name with the element around it. A name that is taller than its container would
  // be cut off or overlap its surroundings.
  const heights = await button(page, 'อื่น ๆ หรือ เอกสาร PDPA').evaluate((name) =>
    [name, name.parentElement as Element].map((part) => part.getBoundingClientRect().height),
  );
  expect(heights[0]).toBeLessThanOrEqual(heights[1]);
});

test('keeps the scroll position of a form when a bottom sheet closes', async ({page}) => {
  await open(page, 'server-form');
  await button(page, 'จังหวัด 1').click();
  const sheet = page.locator('[aria-modal=true]');
  await sheet.getByRole('button').nth(1).click();
  const last = button(page, 'จังหวัด 6');
  // Scrolls while the sheet may still be closing. The focus then returns to the first field, which
  // must not pull the form back up to it.
  await last.scrollIntoViewIfNeeded();
  await expect(sheet).toHaveCount(0);
  await expect(button(page, 'จังหวัด 1')).toBeFocused();
  await expect(last).toBeInViewport();
});

test('shows scanned documents whose images are compressed as JPEG 2000 or JBIG2', async ({page}) => {
  // The left half of this page is a red JPEG 2000 image, the right half a black JBIG2 image.
  const headers = {'Access-Control-Allow-Origin': '*'};
  await page.route('**/manual.pdf', (route) => route.fulfill({path: 'e2e/files/scan.pdf', headers}));
  await open(page, 'pdf');
  const colours = await page.locator('canvas').evaluate((sheet: HTMLCanvasElement) => {
    // Reads a single pixel at half the height. The positions 0.25 and 0.75 are the centres of the
    // two images, and `slice` drops the opacity.
    const colourAt = (x: number) => sheet.getContext('2d')?.getImageData(sheet.width * x, sheet.height / 2, 1, 1).data;
    return [0.25, 0.75].map((x) => [...(colourAt(x) ?? [])].slice(0, 3));
  });
  expect(colours).toEqual([
    [200, 40, 40],
    [0, 0, 0],
  ]);
});

const KEYBOARD = 300;

/** Simulates a phone's on-screen keyboard of the given height; 0 closes it. */
const setKeyboardHeight = (page: Page, height: number) =>
  page.evaluate((hidden) => {
    const seen = window.visualViewport as VisualViewport;
    // Defines the value on the object itself, which hides the browser's own getter. It has to be
    // configurable, as closing the keyboard defines it again.
    Object.defineProperty(seen, 'height', {value: window.innerHeight - hidden, configurable: true});
    seen.dispatchEvent(new Event('resize'));
  }, height);

/**
 * Simulates a browser that moves the page up by the height of the keyboard to show the page's lower end, and then fires
 * `scroll`.
 */
const movePage = (page: Page) =>
  page.evaluate((offsetTop) => {
    const seen = window.visualViewport as VisualViewport;
    Object.defineProperty(seen, 'offsetTop', {value: offsetTop});
    seen.dispatchEvent(new Event('scroll'));
  }, KEYBOARD);

test("keeps the options of a list visible above a phone's keyboard", async ({page}) => {
  await open(page, 'option-sheets');
  await button(page, '1,000 รุ่น').click();
  await setKeyboardHeight(page, KEYBOARD);
  const bottomOf = async (name: string) => {
    const box = await button(page, name).boundingBox();
    // Comparisons with NaN are false, so the poll goes on until the option is displayed.
    return box ? box.y + box.height : Number.NaN;
  };
  await expect.poll(() => bottomOf('รุ่นที่ 5')).toBeLessThan(812 - KEYBOARD);
});

test("keeps the focused field of a dialog visible above a phone's keyboard", async ({page}) => {
  await page.setViewportSize({width: 375, height: 667});
  await open(page, 'dialogs');
  await button(page, 'AddressDialog').click();
  const field = page.getByRole('textbox', {name: 'ที่อยู่'});
  await field.click();
  await setKeyboardHeight(page, KEYBOARD);
  const confirm = button(page, 'ยืนยัน');
  // The visible area ends at 667 - 300 = 367 pixels. The button's upper edge has to be above 327,
  // which leaves 40 pixels for the button itself.
  await expect.poll(async () => (await confirm.boundingBox())?.y).toBeLessThan(667 - KEYBOARD - 40);
  await expect(field).toBeInViewport({ratio: 1});

  await movePage(page);
  // The browser has moved the page up by 300 pixels, so anything above that position is no longer
  // visible.
  await expect.poll(async () => (await field.boundingBox())?.y).toBeGreaterThan(KEYBOARD);
});

test("keeps flash messages at the top of the visible area when a phone's keyboard opens and closes", async ({page}) => {
  await open(page, 'overlays');
  await setKeyboardHeight(page, KEYBOARD);
  await movePage(page);
  await button(page, 'บันทึกข้อมูลสำเร็จ').click();
  const noticeTop = async () => (await page.getByRole('alert').boundingBox())?.y;
  await expect.poll(noticeTop).toBeGreaterThan(KEYBOARD);

  // Like Safari on iOS 26, still reports the offset of the moved page.
  await setKeyboardHeight(page, 0);
  // The reported offset is still 300, although the keyboard is closed. The message has to appear
  // within the first 100 pixels nevertheless, so the app can't rely on the offset alone.
  await expect.poll(noticeTop).toBeLessThan(KEYBOARD / 3);
});

test('hides the dialogs of a screen while another screen covers it', async ({page}) => {
  await open(page, 'overlays');
  await button(page, 'แผ่นด้านล่าง').click();
  await button(page, 'เปิดกล่องซ้อน').click();
  const name = page.getByRole('textbox', {name: 'ชื่อผู้เอาประกัน'});
  await name.fill('สมหญิง');
  await button(page, 'เปิดหน้าอื่น').click();
  await expect(name).toBeHidden();

  // Key presses and clicks must reach the screen on top, not the hidden dialogs.
  await page.keyboard.press('Escape');
  await button(page, 'กล่องที่ซูมเข้า').click();
  // The dialog on the upper screen has a field with the same name. Searches by role skip hidden
  // elements, so this fills the visible field and leaves the covered one alone.
  await name.fill('วิชัย');
  await button(page, 'ปิดกล่อง').click();
  await expect(name).toBeHidden();
  await button(page, 'ย้อนกลับ').click();

  // The covered dialog was only hidden, not closed, so its text is still there. Escape now reaches
  // it again and closes it, but not the sheet below.
  await expect(name).toHaveValue('สมหญิง');
  await page.keyboard.press('Escape');
  await expect(name).toBeHidden();
  await expect(button(page, 'เปิดกล่องซ้อน')).toBeVisible();
});

test('renders every built-in form in all its states without warnings or errors', async ({page}) => {
  const complaints: string[] = [];
  page.on('console', (message) => {
    if (['error', 'warning'].includes(message.type())) complaints.push(message.text());
  });
  // Uncaught exceptions are reported by this event, not as console messages. Both listeners are
  // added before the page opens, so that they also notice problems while it loads.
  page.on('pageerror', ({message}) => complaints.push(message));
  await open(page, 'catalogue');
  const forms = page.getByRole('button', {name: /^(FORM|form)_/});
  // Has to be changed whenever a form is added or removed. It also keeps the test from passing
  // with an empty or incomplete catalogue.
  await expect(forms).toHaveCount(51);
  for (const name of await forms.allInnerTexts()) {
    await button(page, name).click();
    const states = page.getByRole('button', {name: /^สถานะ \d+$/});
    for (let at = 0; at < (await states.count()); at++) {
      await states.nth(at).click();
      await expect(page.getByText(/กรุณากรอกข้อมูลเพิ่มเติม|ข้อมูลลูกค้า/).first()).toBeVisible();
    }
  }
  expect(complaints).toEqual([]);
});

test('swiping a row or pressing its handle shows or hides the delete button', async ({page}) => {
  await open(page, 'work-list');
  const grip = button(page, 'แสดงปุ่มลบ 2');
  const deletes = button(page, /^ลบ /);
  const title = page.getByText('ใบเสนอราคา 2', {exact: true});
  const swipe = async (from: number, to: number) => {
    const {y} = (await title.boundingBox()) ?? {y: 0};
    await page.mouse.move(from, y);
    await page.mouse.down();
    // Moves in several steps, as a single jump wouldn't resemble a swipe.
    await page.mouse.move(to, y, {steps: 8});
    await page.mouse.up();
  };
  const moves = [() => grip.click(), () => swipe(300, 150), () => grip.press('Enter')];
  /** Clicks at the grip's position. Playwright's `click` may scroll the list, which would close the open row. */
  const pressGrip = async () => {
    const {x, y, width, height} = (await grip.boundingBox())!;
    await page.mouse.click(x + width / 2, y + height / 2);
  };
  const back = [pressGrip, () => swipe(100, 300), () => grip.press('Enter')];
  // The numbers select a way of opening the row and the matching way of closing it: click, swipe
  // or Enter. The click is repeated at the end to show that it still works after the other two.
  for (const way of [0, 1, 2, 0]) {
    await moves[way]();
    await expect(deletes).toHaveCount(1);
    // Waits until the row has stopped moving, as a user would.
    await expect.poll(async () => (await grip.boundingBox())?.x).toBeLessThan(274);
    await back[way]();
    await expect(deletes).toHaveCount(0);
    await expect.poll(async () => (await grip.boundingBox())?.x).toBeGreaterThan(340);
    // Gives the row time to finish its animation on a busy machine.
    await page.waitForTimeout(1000);
  }
});

test('treats a double tap on a button as a single tap', async ({page}) => {
  /** Stops the clock of the page. Time then only passes when the test says so, however busy the machine is. */
  const stopTime = async () => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000);
  const middleOf = async (target: Locator) => {
    const {x, y, width, height} = (await target.boundingBox())!;
    return [x + width / 2, y + height / 2] as const;
  };
  const tapTwice = async (target: Locator, pause = 50) => {
    // Both clicks use this position, measured before the clock stops. So the second one hits
    // whatever is there by then, as a finger would, and doesn't wait for an animation that stands
    // still.
    const place = await middleOf(target);
    await stopTime();
    await page.mouse.click(...place);
    await page.clock.runFor(pause);
    await page.mouse.click(...place);
    await page.clock.resume();
  };
  const deletes = button(page, /^ลบ /);
  // Has to precede `open`, so that the page uses the controllable clock from the start.
  await page.clock.install();
  await open(page, 'work-list');
  // The second tap comes 250 milliseconds after the first, when the delete button may already be
  // moving. It must neither close the row nor delete it.
  await tapTwice(button(page, 'แสดงปุ่มลบ 2'), 250);
  await expect(deletes).toHaveCount(1);

  // After a swipe, the delete button can be pressed immediately.
  await open(page, 'work-list');
  const [, y] = await middleOf(page.getByText('ใบเสนอราคา 2', {exact: true}));
  await stopTime();
  await page.mouse.move(300, y);
  await page.mouse.down();
  await page.mouse.move(150, y, {steps: 8});
  await page.mouse.up();
  // The clock has been standing still since before the swipe, so no delay after it can have
  // passed. The press has to work all the same, unlike the second tap of a double tap.
  await page.mouse.click(...(await middleOf(deletes)));
  await expect(deletes).toHaveCount(0);
  await page.clock.resume();

  await open(page, 'inputs');
  await tapTwice(button(page, 'เริ่มค้นหา'));
  await expect(button(page, 'ล้างคำค้นหา')).toBeVisible();

  await open(page, 'dialogs');
  await button(page, 'ModalQuestions คำถาม').click();
  // A trial click performs all of Playwright's checks without clicking. It waits here until the
  // dialog has opened and the button can be pressed.
  await button(page, 'ข้าม').click({trial: true});
  await tapTwice(button(page, 'ข้าม'));
  // Two counted taps would have skipped to the third question.
  await expect(page.getByRole('img', {name: /^คำถามที่ 2 /})).toBeVisible();
});

test("records a signature correctly while the user's hand rests on the screen", async ({page}) => {
  await open(page, 'dialogs');
  await button(page, 'ModalNonSign').click();
  const pad = page.getByLabel('ลายมือชื่อ', {exact: true});
  await pad.click({trial: true});
  const {x, y, height} = (await pad.boundingBox())!;
  const touch = await fingersOn(page);
  const below = {x: x + 60, y: y + height + 40};
  const inside = {x: x + 200, y: y + 150};
  /** Returns the width and height of each stroke. */
  const strokes = () =>
    pad.locator('path').evaluateAll((paths) =>
      paths.map((path) => {
        const {width, height} = (path as SVGPathElement).getBBox();
        return [Math.round(width), Math.round(height)];
      }),
    );

  // Covers all combinations of where the hand rests, below the pad or on it, and whether it
  // touches the screen before or after the writing finger.
  for (const [hand, isFirst] of [
    [below, false],
    [below, true],
    [inside, true],
    [inside, false],
  ] as const) {
    // The touch that lands first gets the number 0, so the numbers swap with the order. Code that
    // always followed touch 0 would draw the hand's movement in the rounds in which the hand is
    // first.
    const rest = (by = 0) => ({id: isFirst ? 0 : 1, x: hand.x + by, y: hand.y});
    const finger = (by = 0) => ({id: isFirst ? 1 : 0, x: x + 40 + by, y: y + 40});
    await touch('touchStart', isFirst ? rest() : finger());
    await touch('touchStart', rest(), finger());
    // The finger moves 60 pixels to the right in a straight line, while the hand slips by only 3,
    // as a resting hand does.
    for (const by of [20, 40, 60]) await touch('touchMove', rest(by / 20), finger(by));
    // Lists the touches that remain, so this lifts the finger while the hand stays. The next event
    // lifts the hand, too.
    await touch('touchEnd', rest(3));
    await touch('touchEnd');
  }
  const drawn = await strokes();
  // One long stroke is expected for each of the four rounds. The limit is below 60, as the
  // beginning of a movement may not be drawn, but far above the 3 pixels of the hand.
  expect(drawn.filter(([width]) => width >= 50)).toHaveLength(4);
  // No stroke is connected to another stroke, or to the touch of the hand.
  expect(drawn.filter(([width, height]) => width > 60 || height > 0)).toEqual([]);
});

test('ignores two-finger swipes in the document viewer, even if the second finger lands later', async ({page}) => {
  await open(page, 'insurer-files');
  const [first, second] = [1, 2].map((at) => button(page, `ไฟล์ที่ ${at} จาก 2`));
  await expect(first).toHaveAttribute('aria-current', 'true');
  const touch = await fingersOn(page);
  const finger = (id: number, x: number) => ({id, x, y: 400});
  const swipe = async (...later: Finger[]) => {
    await touch('touchStart', finger(0, 300));
    for (const x of [285, 270]) await touch('touchMove', finger(0, x));
    // By now, the first finger has moved 30 pixels and may already have started a swipe. The
    // viewer has to abandon it when another finger lands.
    if (later.length) await touch('touchStart', finger(0, 270), ...later);
    for (const x of [200, 100]) await touch('touchMove', finger(0, x), ...later);
    await touch('touchEnd');
  };
  await swipe();
  await expect(second).toHaveAttribute('aria-current', 'true');
  await first.click();
  await swipe(finger(1, 320));
  // The fingers move from 50 to 220 pixels apart, which the browser has to treat as zooming. This
  // shows that the viewer leaves the gesture to the browser instead of blocking it.
  await expect.poll(() => page.evaluate(() => window.visualViewport?.scale)).toBeGreaterThan(1.1);
  await expect(first).toHaveAttribute('aria-current', 'true');
});

test('the user can swipe a row and scroll the list by touch', async ({page}) => {
  await open(page, 'work-list');
  const title = page.getByText('ใบเสนอราคา 4', {exact: true});
  const deletes = button(page, /^ลบ /);
  const touch = await fingersOn(page);
  const move = async (dx: number, dy: number) => {
    const {x, y} = (await title.boundingBox()) ?? {x: 0, y: 0};
    const start = {x: x + 100, y: y + 10};
    await touch('touchStart', start);
    // Divides the way into eight equal steps, such as 10 pixels each for -80, so that the
    // direction is recognisable from the first movements.
    for (let i = 1; i <= 8; i++) await touch('touchMove', {x: start.x + (dx * i) / 8, y: start.y + (dy * i) / 8});
    await touch('touchEnd');
  };
  await move(-80, 0);
  await expect(deletes).toHaveCount(1);
  const {y} = (await title.boundingBox()) ?? {y: 0};
  await move(0, -120);
  await expect(deletes).toHaveCount(0);
  // Half of the 120 pixels is enough, as browsers use up the first part of a movement to recognise
  // scrolling.
  await expect.poll(async () => (await title.boundingBox())?.y).toBeLessThan(y - 60);
});

test("a right click opens the browser's context menu on rows, links and images", async ({page}) => {
  // Returns false if a listener has cancelled the event, and true if the browser may open its
  // menu. The event has to be cancelable, as the result would otherwise be true in any case.
  const showsMenu = (place: Locator) =>
    place.evaluate((element) =>
      element.dispatchEvent(new MouseEvent('contextmenu', {bubbles: true, cancelable: true})),
    );
  await open(page, 'work-list');
  expect(await showsMenu(page.getByText('ใบเสนอราคา 1', {exact: true}))).toBe(true);
  await open(page, 'news');
  expect(await showsMenu(page.getByRole('link').first())).toBe(true);
  await open(page, 'dialogs');
  await button(page, 'PictureViewer').click();
  await page.getByRole('button', {name: 'X ปิด'}).waitFor();
  expect(await showsMenu(page.locator('img').last())).toBe(true);
});

test('shows icons only after their font has loaded', async ({page}) => {
  let asked = 0;
  let answer = () => {};
  const slow = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/Glyphs*', async (route) => {
    // The first request fails, so the icons can only appear if the app asks for the font again.
    // The second one waits until the test calls `answer`.
    if (++asked === 1) return route.abort();
    await slow;
    return route.fallback();
  });
  await open(page, 'buttons');
  await expect(button(page, 'บันทึก')).toBeVisible();
  // Icon fonts place their symbols in this range of characters, which Unicode reserves for private
  // use. Without the font, they would show up as empty boxes.
  const glyphs = page.getByText(/[\ue000-\uf8ff]/);
  await expect(glyphs).toHaveCount(0);
  answer();
  await expect(glyphs.first()).toBeVisible();
  // The failed request and one repetition. More would mean that the app asked again while the
  // response was still on its way.
  expect(asked).toBe(2);
});
