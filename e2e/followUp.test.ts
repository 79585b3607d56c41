/*
 * Browser tests for following insurance jobs, from the list to the details of one job. The longest
 * test is a single session whose steps build on each other: it scrolls, filters and searches the
 * list, opens a job, reads its policy and sends an endorsement request. The others cover returning
 * to the list and what a member sees.
 */
import {expect} from '@playwright/test';
import {glimpse, mockServer, signIn, test} from './app';
import {press, SEARCH} from './steps';

test.beforeEach(() => mockServer.reset());

test('an agent tracks a job, reads the policy and requests an endorsement', async ({page}) => {
  await signIn(page, 'KV10001');
  await page.getByText('ติดตามงาน').click();
  const rows = page.getByRole('button', {name: 'ดูข้อมูล'});
  await expect(rows).toHaveCount(8);
  // Wheel events go to whatever is under the pointer, so it must be over the list first.
  await page.mouse.move(180, 600);
  await page.mouse.wheel(0, 3000);
  // Scrolling adds eight more rows below the first eight.
  await expect(rows).toHaveCount(16);

  await page.getByLabel(SEARCH).fill('kv2');
  await page.getByRole('radio', {name: 'ประกันชีวิต'}).click();
  await expect(rows).toHaveCount(1);
  await page.getByRole('radio', {name: 'ประกันรถ'}).click();
  await page.getByLabel(SEARCH).clear();
  // Simulates a phone's keyboard, which is still composing the word when its search key is pressed.
  const keyboard = await page.context().newCDPSession(page);
  // The text goes to the focused element, which is the search field since it was cleared. Position
  // 6 puts the cursor behind its six characters.
  await keyboard.send('Input.imeSetComposition', {text: 'งง2525', selectionStart: 6, selectionEnd: 6});
  await page.keyboard.press('Enter');
  await expect(rows).toHaveCount(2);
  await rows.last().click();

  await page.getByRole('button', {name: /ส่งสำเนากรมธรรม์/}).click();
  await expect(page.locator('canvas').first()).toBeVisible();
  await press(page, 'แจ้งสลักหลัง');
  const box = page.getByLabel('รายละเอียด', {exact: true});
  await expect(box).toBeFocused();
  await box.fill('บ้านเลขที่ 99/1-2, หมู่ 3');
  // The same label is used twice: the first press opened the form, and this one sends it.
  await press(page, 'แจ้งสลักหลัง');
  await glimpse(page, 'แจ้งสลักหลังสำเร็จ');
  const [{body}] = await mockServer.requests('/system/save-endorse');
  expect(body.reply_reject_back).toBe('บ้านเลขที่ 99/1-2, หมู่ 3');

  await press(page, 'ย้อนกลับ');
  await press(page, 'ข้อมูลแก้ไขงาน');
  await expect(page.getByText('กำลังดำเนินการ')).toBeVisible();
});

test('the lines of business stay scrolled when the user returns from a job', async ({page}) => {
  await signIn(page, 'KV10001');
  await page.getByText('ติดตามงาน').click();
  const last = page.getByRole('radiogroup').getByRole('radio').last();
  await last.scrollIntoViewIfNeeded();
  await page.getByRole('button', {name: 'ดูข้อมูล'}).first().click();
  // Makes sure that the job has replaced the list. Otherwise the check after going back could pass
  // without any return.
  await expect(last).toBeHidden();
  await press(page, 'ย้อนกลับ');
  await expect(last).toBeVisible();
  // Time in which the row would scroll back to the selected line of business.
  await page.waitForTimeout(500);
  // An element that is scrolled out of sight still counts as visible, so only this check proves
  // that the row has kept its position.
  await expect(last).toBeInViewport();
});

test('a member sees the progress and the cover of a job', async ({page}) => {
  await signIn(page, 'KV50001');
  await page.getByText('ติดตามงาน').click();
  await press(page, 'ดูข้อมูล');
  await expect(page.getByRole('button', {name: /บริษัทประกันรับเรื่อง/})).toBeVisible();
  await page.getByRole('link', {name: 'ดูความคุ้มครองเพิ่มเติม'}).click();
  await expect(page.getByText('ความรับผิดชอบต่อบุคคลภายนอก')).toBeVisible();
});
