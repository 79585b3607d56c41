import {expect} from '@playwright/test';
import {glimpse, mockServer, signIn, test} from './app';

const UPLOAD = '/auth/update_form_agent';

test.beforeEach(() => mockServer.reset());

test('uploads the signature that an agent has drawn', async ({page}) => {
  // Prevents the dialog about the agent's licences, which could open first.
  const nothing = {success: true, result: {checkCard: false, checkMember: false}, message: ''};
  await mockServer.answer('/auth/check_card', {answer: nothing, times: 9});
  await signIn(page, 'KV80001');
  const save = page.getByRole('button', {name: 'บันทึกข้อมูล'});
  await expect(save).toBeDisabled();
  await page.keyboard.press('Escape');
  await page.mouse.click(5, 5);

  const paper = page.getByLabel('ลายมือชื่อ', {exact: true});
  // A dialog ignores presses for a moment after opening. `hover` waits until it accepts them.
  await paper.hover();
  const pad = (await paper.boundingBox())!;
  const penTo = (x: number, y: number) => page.mouse.move(pad.x + pad.width * x, pad.y + pad.height * y);
  await penTo(0.1, 0.5);
  await page.mouse.down();
  for (let x = 0.1; x < 0.9; x += 0.02) await penTo(x, 0.5 + 0.3 * Math.sin(x * 14));
  await page.mouse.up();
  await save.click();

  await glimpse(page, 'อัพเดทฟอร์มสำเร็จ');
  await expect(save).toBeHidden();
  const [{files}] = await mockServer.requests(UPLOAD);
  expect(files).toEqual([
    {field: 'signature', name: 'signature_KV80001.png', type: 'image/png', size: expect.any(Number)},
  ]);
  // The image contains a signature: the image of an empty pad has only 2,100 bytes.
  expect(files[0].size).toBeGreaterThan(4000);
  expect(await mockServer.requests('/cover/generateFormAgentPDF')).toHaveLength(1);
});
