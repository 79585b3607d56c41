/*
 * Browser tests for attaching, stamping, uploading, saving and sharing files, on a page that is
 * opened directly without signing in. Uploads are checked through the requests that the mock
 * server records. Files that leave the app are checked as downloads, which `downloadsOf` collects,
 * or through a fake `navigator.share`, which `answerBy` installs. The last two groups change the
 * user agent, and the same buttons must then behave differently: on an iPhone they share and fall
 * back to a download, and in the in-app browser saving ends in a warning.
 */
import {readFile, rename, stat, writeFile} from 'node:fs/promises';
import {expect, type Page} from '@playwright/test';
import {glimpse, mockServer, test} from './app';

const UPLOAD = '/auth/update_bookbank_img';
// A photo in the HEIC format of some phones, red on the left and blue on the right.
const photo = {path: 'e2e/files/IMG_0001.HEIC', width: 1000, height: 750, left: [200, 40, 40], right: [20, 90, 200]};

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

async function choose(page: Page, title: string, file: string) {
  const dialog = page.waitForEvent('filechooser');
  await button(page, title).click();
  await (await dialog).setFiles(file);
}

/** Returns the size of the displayed image, and its colours at the given positions. */
const coloursAt = (page: Page, places: [x: number, y: number][]) =>
  page.evaluate(async (all) => {
    // A `blob:` address can only be read inside the browser, so the pixels are examined there and
    // only plain numbers are returned.
    const {src} = document.querySelector<HTMLImageElement>('img[src^="blob:"]')!;
    // The bitmap has the image's own size, not the size at which it is displayed, so positions are
    // in image pixels.
    const image = await createImageBitmap(await (await fetch(src)).blob());
    const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d')!;
    canvas.drawImage(image, 0, 0);
    // Drops the alpha value and turns the typed array into a plain one, which compares easily with
    // the expected colours.
    const colours = all.map(([x, y]) => [...canvas.getImageData(x, y, 1, 1).data.slice(0, 3)]);
    return {width: image.width, height: image.height, colours};
  }, places);

/** Returns a list that collects the names of the files that the page downloads from now on. */
function downloadsOf(page: Page) {
  const downloads: string[] = [];
  page.on('download', (download) => downloads.push(download.suggestedFilename()));
  return downloads;
}

/**
 * The largest difference in any one channel: [200, 40, 40] and [195, 48, 40] are 8 apart.
 */
const distance = (a: number[], b: number[]) => Math.max(...a.map((part, i) => Math.abs(part - b[i])));

test.beforeEach(async ({page}) => {
  await mockServer.reset();
  await page.goto('http://localhost:8086/?page=files');
});

test('stamps an uploaded photo with the logo', async ({page}) => {
  await button(page, 'แนบรูป').click();
  await choose(page, 'ถ่ายภาพ', photo.path);
  // The HEIC photo has become a JPEG by now, with its name in lower case.
  await expect(page.getByText('img_0001.jpeg image/jpeg')).toBeVisible();

  // A row of 100 points near the bottom right corner, from x = 970 down to x = 871 at y = 718,
  // which crosses the text stamped there.
  const line = Array.from({length: 100}, (_, i): [number, number] => [photo.width - 30 - i, photo.height - 32]);
  // The first point lies in the logo, and the next two in the middle of the photo's left and right
  // halves.
  const {width, height, colours} = await coloursAt(page, [[30, 80], [250, 375], [750, 375], ...line]);
  const [logo, left, right, ...text] = colours;
  expect([width, height]).toEqual([photo.width, photo.height]);
  // JPEG compression shifts colours slightly, so an exact match can't be expected.
  expect(distance(left, photo.left)).toBeLessThan(10);
  expect(distance(right, photo.right)).toBeLessThan(10);
  expect(distance(logo, [255, 255, 255])).toBeLessThan(10);
  // Letters have gaps, so many points still show the photo. Six clearly different ones are enough:
  // white is 235 away from the photo's blue.
  expect(text.filter((colour) => distance(colour, photo.right) > 60).length).toBeGreaterThan(5);

  await button(page, 'ส่ง').click();
  await expect.poll(() => mockServer.requests(UPLOAD)).toHaveLength(1);
  const [{files}] = await mockServer.requests(UPLOAD);
  // The form contains two files under the same field name, and both must arrive.
  expect(files).toHaveLength(2);
  // The size depends on the encoder, so it only gets a lower limit, while the other properties
  // must match exactly.
  for (const {size, ...file} of files) {
    expect(file).toEqual({field: 'file', name: 'img_0001.jpeg', type: 'image/jpeg'});
    expect(size).toBeGreaterThan(5000);
  }
});

test('sends an attached file even if the user has renamed the original', async ({page}, info) => {
  const send = async (title: string, file: string, content: string | Buffer) => {
    // Works on a copy in the test's own output folder, as the file is renamed below.
    const own = info.outputPath(file);
    await writeFile(own, content);
    await choose(page, title, own);
    await expect(page.getByText(file)).toBeVisible();
    // The chosen path no longer exists after this, so the upload can only succeed with content
    // taken from the file beforehand. The wait above gives the app time to do so.
    await rename(own, `${own}.old`);
    await button(page, 'ส่ง').click();
  };
  await button(page, 'แนบรูป').click();
  await send('เลือกภาพ', 'a.png', await readFile('src/resource/images/logo_kuv.png'));
  // Keeps the two uploads apart, so that each count belongs to one kind of file.
  await expect.poll(() => mockServer.requests(UPLOAD)).toHaveLength(1);
  await send('แนบ PDF', 'b.pdf', '%PDF-1.4');
  await expect.poll(() => mockServer.requests(UPLOAD)).toHaveLength(2);
});

/** Makes the mock server return an image for the next document that is to be converted. */
const drawNext = () =>
  mockServer.answer('/pdf/convert_img', {
    answer: {success: true, result: {url_download: 'http://localhost:2025/manual.png'}},
  });

test('saves a document as an image, and shares it as a PDF', async ({page}) => {
  await drawNext();
  const downloads = downloadsOf(page);

  const saving = page.waitForEvent('download');
  await button(page, 'บันทึกรูป').click();
  const picture = await readFile(await (await saving).path());
  // A PNG file starts with one byte that isn't text, followed by these three letters.
  expect(picture.subarray(1, 4).toString()).toBe('PNG');
  await glimpse(page, 'ดาวน์โหลดรูปภาพสำเร็จ');

  const sharing = page.waitForEvent('download');
  await button(page, 'แชร์').first().click();
  expect((await stat(await (await sharing).path())).size).toBeGreaterThan(1000);
  expect(downloads).toEqual([expect.stringMatching(/^kuv_\d+\.png$/), expect.stringMatching(/^kuv_\d+\.pdf$/)]);
});

const IPHONE = 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) AppleWebKit/605.1.15 Version/17.0 Safari/604.1';

test.describe('saving and sharing files on an iPhone', () => {
  test.use({userAgent: IPHONE});

  /**
   * Sets how the next share sheets end: `chosen` (the file is shared), `silent` (the promise never settles), or the
   * name of an error that is thrown.
   */
  const answerBy = (page: Page, end: string) =>
    page.evaluate((name) => {
      // Each call starts a new list. It is stored in the page's global scope, where a later
      // `evaluate` can read it.
      const files: string[] = [];
      const share = async (data: ShareData) => {
        files.push(...(data.files ?? []).map((file) => file.name));
        // The wait never ends, so the next line isn't reached. With `chosen`, neither line applies
        // and the promise resolves.
        if (name === 'silent') await new Promise(() => {});
        if (name !== 'chosen') throw {name};
      };
      // The fake `canShare` accepts everything, so that the app tries the share sheet at all.
      Object.assign(navigator, {canShare: () => true, share});
      Object.assign(globalThis, {files});
    }, end);

  test('saves a QR code through the share sheet', async ({page}) => {
    const downloads = downloadsOf(page);
    const save = button(page, 'บันทึกภาพ').last();

    // `share` fails with this error when the user closes the sheet. The app then reports a
    // failure, but must not start a download instead.
    await answerBy(page, 'AbortError');
    await save.click();
    await glimpse(page, 'บันทึกภาพไม่สำเร็จ กรุณาลองใหม่อีกครั้ง');
    expect(downloads).toEqual([]);

    // On iOS 15, the promise of `share` never settles after an image has been saved. The app then treats the user's
    // next touch as success.
    await answerBy(page, 'silent');
    // The second click comes while the first share is still pending, and must not cause a download
    // either.
    await save.dblclick();
    // A tap may come before the app waits for one, so it is repeated. The short timeout lets the
    // next attempt start soon.
    await expect(async () => {
      await page.getByText('ชำระเงินด้วยคิวอาร์').tap();
      await expect(page.getByText('ดาวน์โหลดรูปภาพสำเร็จ')).toBeVisible({timeout: 500});
    }).toPass();
    expect(downloads).toEqual([]);

    // With this error the browser refuses to share, and the app falls back to a download.
    await answerBy(page, 'NotAllowedError');
    const saving = page.waitForEvent('download');
    await save.click();
    await saving;
  });

  test('shares documents through the share sheet', async ({page}) => {
    const downloads = downloadsOf(page);
    const offered = () => page.evaluate(() => (globalThis as unknown as {files: string[]}).files);
    await answerBy(page, 'chosen');
    await button(page, 'แชร์').first().click();
    await expect.poll(offered).toEqual([expect.stringMatching(/^kuv_\d+\.pdf$/)]);
    await drawNext();
    await button(page, 'บันทึกรูป').click();
    // `answerBy` hasn't been called again, so the list still starts with the PDF.
    await expect.poll(offered).toEqual([expect.stringMatching(/pdf$/), expect.stringMatching(/^kuv_\d+\.png$/)]);
    await glimpse(page, 'ดาวน์โหลดรูปภาพสำเร็จ');
    expect(downloads).toEqual([]);

    await answerBy(page, 'NotAllowedError');
    const saving = page.waitForEvent('download');
    await button(page, 'แชร์').first().click();
    // The list was restarted above, so it holds just the refused file. The download must have the
    // same name.
    expect([(await saving).suggestedFilename()]).toEqual(await offered());
  });
});

test.describe('saving files in the in-app browser of a chat app', () => {
  test.use({userAgent: 'Mozilla/5.0 (Linux; Android 14) Mobile Safari/537.36 Line/14.9.0/IAB'});

  test("shows a warning when an image can't be saved", async ({page}) => {
    // The conversion succeeds, so the warning comes from the saving itself.
    await drawNext();
    await button(page, 'บันทึกรูป').click();
    await glimpse(page, 'บันทึกภาพไม่สำเร็จ กรุณาลองใหม่อีกครั้ง');
  });
});
