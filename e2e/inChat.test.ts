/*
 * Plays two journeys in the in-app browser of a chat app: a card payment that leaves the app and
 * comes back, and an invoice that opens in a viewer. Before each test the mock server is reset and
 * window.open is replaced, so an outside page takes over the current one. The tests therefore go
 * back in the history or wait for a URL, where other tests wait for a popup.
 */
import {expect} from '@playwright/test';
import {mockServer, signIn, test} from './app';
import {press, row} from './steps';

/** User agent of a chat app's in-app browser on Android. */
const userAgent =
  'Mozilla/5.0 (Linux; Android 14; SM-A155F) AppleWebKit/537.36 Version/4.0 Chrome/126.0.0.0 Mobile Safari/537.36 Line/14.9.0/IAB';
test.use({userAgent});

test.beforeEach(async ({page}) => {
  await mockServer.reset();
  // This browser has no tabs, so a new window replaces the page.
  await page.addInitScript(() => {
    // Init scripts run in each new document before its own scripts, so the replacement survives
    // navigation. It must be registered before the app is loaded.
    window.open = (address) => {
      window.location.href = String(address || 'about:blank');
      return window;
    };
  });
});

test('shows the sale as paid when the user returns from the card payment page', async ({page}) => {
  await signIn(page, 'KV10001');
  const openSale = async () => {
    await page.getByText('รอแจ้งงาน').click();
    await row(page, 'วิชัย พูนผล').click();
  };
  await openSale();
  await page.getByRole('radio', {name: 'ตัดบัตรเครดิต (เต็มจำนวน)'}).click();
  await press(page, 'ทำรายการต่อ');
  await page.getByText('ตัดบัตรออนไลน์').click();
  await page.getByText('ตัดบัตรเอง').click();
  await press(page, 'ชำระเงิน');
  const home = page.getByRole('tablist');
  // The number of history entries between the payment page and the app isn't assumed. Each attempt
  // goes back once more and gives the tab list 5 seconds to appear.
  await expect(async () => {
    await page.goBack();
    await expect(home).toBeVisible({timeout: 5000});
  }).toPass();
  await openSale();
  await press(page, 'ยืนยันการชำระเงิน');
  await expect(page.getByRole('button', {name: 'ถัดไป', exact: true})).toBeVisible();
  const [{body}] = await mockServer.requests('/payment/save-final-credit');
  expect(body).toMatchObject({clickbank: 'CreditCard'});
});

test('opens an invoice in a web viewer', async ({page}) => {
  await signIn(page, 'KV10001');
  await page.getByText('ติดตามค่างวด').click();
  await row(page, '1กข1234').click();
  await press(page, 'ใบแจ้งหนี้ งวดที่ 3');
  await press(page, 'ใบแจ้งหนี้');
  await page.waitForURL(/\/viewer\?url=http.*\/invoice_.*\.pdf$/);
});
