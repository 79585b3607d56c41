/*
 * Walks two levels down a team and back up again, on data that the mock server resets before the
 * test. On the way back, it checks that the first row of each list is still expanded.
 */
import {expect} from '@playwright/test';
import {mockServer, signIn, test} from './app';
import {press} from './steps';

test.beforeEach(() => mockServer.reset());

test('an agent browses their team level by level', async ({page}) => {
  await signIn(page, 'KV10001');
  await page.getByRole('tab', {name: /โปรไฟล์/}).click();
  await page.getByRole('link', {name: /^สมาชิกทีม/}).click();
  const down = page.getByRole('link', {name: 'กดเพื่อดูสมาชิก'}).first();
  // `\\S+` stands for the one word before the family name, so the pattern picks out the rows of
  // one level.
  const lists = (family: string) => page.getByRole('button', {name: new RegExp(`^\\S+ ${family} `)});

  await press(page, /^กานต์ รุ่งเรือง/);
  await down.click();
  await expect(page.getByText('กานต์ แก้วมณี').last()).toBeVisible();
  await expect(lists('สุขเกษม')).toHaveCount(8);
  await press(page, /^กานต์ สุขเกษม/);
  await down.click();
  await expect(page.getByText('กานต์ ทองดี').last()).toBeVisible();
  await expect(lists('พูนทรัพย์').first()).toBeVisible();

  await press(page, 'ย้อนกลับ');
  await expect(lists('สุขเกษม').first()).toHaveAttribute('aria-expanded', 'true');
  await page.getByRole('link', {name: 'กลับหน้าแรก'}).click();
  await expect(lists('รุ่งเรือง').first()).toHaveAttribute('aria-expanded', 'true');
});
