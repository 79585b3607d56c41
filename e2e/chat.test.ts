/*
 * Lets two signed-in users talk in one chat group and checks what each of them sees on their own
 * page. Before each test, the server is reset and `agent` and `seller` get fresh pages, which the
 * helpers then steer into the group. Messages take the real way through the mock server, except
 * where a test cuts the connection or holds back a message to create a delay. The tests share the
 * two page variables, so they rely on the hooks that open and close them.
 */
import {type Browser, expect, type Page} from '@playwright/test';
import {atDesk, mockServer, signIn, test} from './app';

const GROUP = 'ปรึกษางานประกันรถ';

/**
 * Gives each user a separate browser context, as two users in one context would share the session.
 * These contexts don't come from the `context` fixture, so its text recorder is absent and
 * `glimpse` can't be used on these pages.
 */
async function user(browser: Browser, cuscode: string): Promise<Page> {
  const page = await (await browser.newContext()).newPage();
  await signIn(page, cuscode);
  return page;
}

async function openGroup(page: Page) {
  await page.getByRole('tab', {name: 'แชท'}).click();
  await page.getByRole('button', {name: new RegExp(`^${GROUP}`)}).click();
  // Waits for a message from the group's history, so that callers continue only when the
  // conversation is displayed.
  await expect(page.getByText('สอบถามเรื่องเอกสารตรวจสภาพรถได้ในกลุ่มนี้ค่ะ')).toBeVisible();
}

async function say(page: Page, text: string) {
  const box = page.getByLabel('ข้อความที่ต้องการส่ง');
  await box.fill(text);
  await page.getByRole('button', {name: 'ส่ง', exact: true}).click();
  // Waits until the box has been emptied, so that a following call can't have its text cleared by
  // this one.
  await expect(box).toHaveValue('');
}

let agent: Page;
let seller: Page;
test.beforeEach(async ({browser}) => {
  await mockServer.reset();
  // Prevents the reminder of overdue instalments, which would cover the screen.
  await mockServer.answer('/installment/getInstallmentsAll', {answer: {success: true, result: []}, times: 9});
  agent = await user(browser, 'KV10001');
  seller = await user(browser, 'KVX30001');
});
test.afterEach(async () => {
  await agent.context().close();
  await seller.context().close();
});

test.describe('chat in a desktop browser', () => {
  test.use(atDesk);

  test('two users exchange messages', async () => {
    const badge = agent.getByRole('tab', {name: 'แชท'});
    // The initial data contains five unread messages. The seller's message must raise the number
    // to six while the agent's page stays open, without a reload.
    await expect(badge).toHaveText(/5/);
    await openGroup(seller);
    await say(seller, 'ลูกค้าขอใบเสนอราคาวันนี้ค่ะ');
    await expect(badge).toHaveText(/6/);

    await openGroup(agent);
    await expect(agent.getByText('ลูกค้าขอใบเสนอราคาวันนี้ค่ะ').last()).toBeVisible();
    await expect(seller.getByText('อ่านแล้ว 1')).toBeVisible();
    // Simulates older browsers, which can't size a text box by its content.
    await agent.addStyleTag({content: 'textarea {field-sizing: fixed !important}'});
    const box = agent.getByLabel('ข้อความที่ต้องการส่ง');
    const heightOf = async () => (await box.boundingBox())?.height ?? 0;
    // Measured while the box is empty and after the style was added. A second line has to add more
    // than 15 pixels, and sending has to bring back exactly this height.
    const low = await heightOf();
    await box.click();
    await agent.keyboard.type('ส่งให้แล้วครับ');
    await agent.keyboard.press('Shift+Enter');
    await agent.keyboard.type('ขอบคุณครับ');
    await expect.poll(heightOf).toBeGreaterThan(low + 15);
    await agent.keyboard.press('Enter');
    await expect.poll(heightOf).toBe(low);
    // Playwright collapses whitespace when it looks for text, so the space also matches the line
    // break typed with Shift+Enter.
    await expect(seller.getByText('ส่งให้แล้วครับ ขอบคุณครับ').last()).toBeVisible();

    await agent.getByRole('button', {name: 'ย้อนกลับ'}).last().click();
    await agent.getByRole('button', {name: 'ตั้งค่า'}).click();
    await agent.getByRole('menuitem', {name: 'อ่านแชททั้งหมด'}).click();
    await agent.getByRole('button', {name: 'ย้อนกลับ'}).click();
    await expect(badge).not.toHaveText(/\d/);
  });
});

test('shows missed messages when the phone is online again', async () => {
  await openGroup(agent);
  await openGroup(seller);
  await agent.context().setOffline(true);
  await say(seller, 'ลูกค้าโอนแล้วค่ะ');
  // Makes sure that the message was really missed. Otherwise, the check after reconnecting would
  // prove nothing.
  await expect(agent.getByText('ลูกค้าโอนแล้วค่ะ')).toHaveCount(0);
  await agent.context().setOffline(false);
  await expect(agent.getByText('ลูกค้าโอนแล้วค่ะ').last()).toBeVisible();
  await expect(seller.getByText('อ่านแล้ว 1')).toBeVisible();
});

test('does not duplicate characters that the user types while a message is being sent', async () => {
  let arrive = () => {};
  const onItsWay = new Promise<void>((resolve) => (arrive = resolve));
  await agent.routeWebSocket(/socket\.io/, (line) => {
    // Forwards the server's messages to the page, but holds back those with this event name until
    // `arrive` is called. The spelling has to match the event's. Messages from the page to the
    // server still pass through unchanged.
    line.connectToServer().onMessage(async (news) => {
      if (String(news).includes('RecieveMeassage')) await onItsWay;
      line.send(news);
    });
  });
  // A route only applies to sockets that are opened after it was set, so the page has to connect
  // again.
  await agent.reload();
  await openGroup(agent);
  const box = agent.getByRole('textbox', {name: 'ข้อความที่ต้องการส่ง'});
  await box.fill('ส่งเอกสารแล้วครับ');
  const send = agent.getByRole('button', {name: 'ส่ง', exact: true});
  await send.click();
  await expect(send).toBeDisabled();

  // Like a phone's keyboard, replaces the whole word whenever a character is typed.
  const keyboard = await agent.context().newCDPSession(agent);
  const compose = (text: string) =>
    keyboard.send('Input.imeSetComposition', {text, selectionStart: text.length, selectionEnd: text.length});
  // The composition starts while the sent message is still held back and continues after its
  // arrival. If the app changed the text box in between, the keyboard would lose track of the word
  // and the first character could remain in front of the final text.
  await compose('ต');
  arrive();
  await expect(send).toBeEnabled();
  await compose('ต่อ');
  await keyboard.send('Input.insertText', {text: 'ต่อไป'});
  await expect(box).toHaveValue('ต่อไป');
});

test('uploads a document to the chat group without truncating it', async () => {
  await openGroup(agent);
  await openGroup(seller);
  // Each Thai character takes three bytes in UTF-8, so this content has 19 characters but 39
  // bytes. An upload that used the number of characters as its length would lose the end.
  const document = {name: 'ใบเสนอราคา.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4 ใบเสนอราคา')};
  const choosing = agent.waitForEvent('filechooser');
  await agent.getByRole('button', {name: 'แนบไฟล์ PDF'}).click();
  await (await choosing).setFiles(document);
  await agent.getByRole('button', {name: 'ตกลง'}).click();

  const opening = seller.waitForEvent('popup');
  await seller.getByRole('link', {name: 'เปิดไฟล์ ใบเสนอราคา.pdf'}).click();
  const address = (await opening).url();
  expect(Buffer.from(await (await fetch(address)).arrayBuffer())).toEqual(document.buffer);
});
