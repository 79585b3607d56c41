/*
 * Browser tests for an agent's sales totals, referral fees, commission and monthly bonus, run
 * against a mock server. Each one signs in, walks through the screens, and checks a screen against
 * figures read from the screen before it, fixed texts, or the requests that the mock server has
 * recorded. The request counts rely on the reset before each test.
 */
import {expect} from '@playwright/test';
import {mockServer, openDrawer, signIn, test} from './app';
import {pick, press} from './steps';

const NOW = '2026-06-04T10:00:00+07:00';

test.beforeEach(async ({page}) => {
  await mockServer.reset(NOW);
  // The browser gets the same moment as the mock server, before any page is loaded. The month
  // `2026-06` expected in the last test depends on it.
  await page.clock.install({time: NOW});
});

test("an agent filters the team's sales and opens those of one team member", async ({page}) => {
  await signIn(page, 'KV10001');
  await press(page, 'ยอดสะสม');
  await page.getByRole('radio', {name: '6เดือน'}).click();
  await page.getByRole('radio', {name: 'อัคคีภัย'}).click();
  // Needs a figure that starts with 1 to 9 after the position, so "ตำแหน่ง 2 0" is passed over.
  const member = page.getByRole('link', {name: /ตำแหน่ง \d [1-9]/}).first();
  const sales = (await member.innerText()).split('\n').at(-1) ?? '';
  await member.click();
  await expect(page.getByRole('heading', {name: '6เดือน', exact: true})).toBeVisible();
  await expect(page.getByText(`${sales} บาท`)).toBeVisible();
  await expect.poll(() => mockServer.requests('/rank/get_sale_member')).toHaveLength(1);
  const [{body}] = await mockServer.requests('/rank/get_sale_member');
  // Takes the latest team request, as choosing a period and a filter can send several.
  const [team] = (await mockServer.requests('/rank/get_sale_team')).slice(-1);
  // The option is labelled อัคคีภัย on the screen, but the request carries another name for it.
  expect(team.body.filter).toBe('ประกันบ้าน');
  expect(body).toMatchObject(team.body);
});

test('an agent checks paid referral fees and the details of a commission', async ({page}) => {
  await signIn(page, 'KV10001');
  await page.getByRole('tab', {name: /โปรไฟล์/}).click();
  const paid = page.getByRole('link', {name: /^จ่ายแล้ว [\d,]+ รายการ/}).first();
  // The lookahead leaves the units out: "3 รายการ 1,250 บาท" gives "3" and "1,250".
  const [count, total] = (await paid.innerText()).match(/[\d,.]+(?= (?:รายการ|บาท))/g) ?? [];
  await paid.click();
  await expect(page.getByText(`${count} รายการ`).last()).toBeVisible();
  await expect(page.getByText(total, {exact: true}).last()).toBeVisible();
  await page.getByRole('radio', {name: 'ประกันกลุ่ม'}).click();
  await expect(page.getByText('ไม่พบรายการ')).toBeVisible();
  await press(page, 'ย้อนกลับ');

  await page.getByRole('tab', {name: 'หน้าหลัก'}).click();
  await openDrawer(page, 'รายงานค่าคอม');
  await page.getByRole('button', {name: 'ดูข้อมูล'}).first().click();
  await expect(page.getByText('ค่าคอมสุทธิ')).toBeVisible();
});

test('an agent checks the special bonus of a month', async ({page}) => {
  await signIn(page, 'KV10001');
  await page.getByRole('tab', {name: /โปรไฟล์/}).click();
  await press(page, 'การจัดอันดับ');
  await press(page, 'Kuv Special Bonus 2%');
  // The months and years can only be selected once they have loaded.
  await expect(page.getByText(/^ข้อมูล ณ วันที่/).last()).toBeVisible();
  await pick(page, 'เลือกปี', '2568');
  await pick(page, 'เลือกเดือน', 'สิงหาคม');
  // The chosen year is shown beside the one before it, hence 2567 for 2568.
  await expect(page.getByText('ยอดขาย สิงหาคม 2567')).toBeVisible();
  const asked = await mockServer.requests('/report/get_dashboard_sales');
  // Each choice sends its own request. Picking 2568 (2025, as the Buddhist year is 543 ahead)
  // keeps June, and picking the month then changes June to August.
  expect(asked.map(({body}) => body.date_filter)).toEqual(['2026-06', '2025-06', '2025-08']);
});
