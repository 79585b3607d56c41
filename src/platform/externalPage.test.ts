/*
 * Runs the web version of `prepareExternalPage` against a fake `window.open`, which each test must
 * install through `browser` before it prepares a page, as the tab is opened at once.
 */
import {prepareExternalPage} from './externalPage.web';

function browser(allows = true) {
  const tab = {
    opener: {},
    document: {title: '', body: {textContent: '', style: {cssText: ''}}},
    location: {replace: jest.fn()},
    close: jest.fn(),
  };
  window.open = jest.fn(() => (allows ? tab : null)) as never;
  return tab;
}

test('in browsers, opens a tab before its URL is known', async () => {
  const tab = browser();
  const page = prepareExternalPage();
  expect(window.open).toHaveBeenCalledTimes(1);
  expect(tab.opener).toBeNull();
  await page.open('https://pay.example/1');
  expect(tab.location.replace.mock.calls).toEqual([['https://pay.example/1']]);

  // The URL check throws before the tab is touched, so the count of `replace` calls below is still
  // 1.
  await expect(page.open('javascript:alert(1)')).rejects.toThrow();
  page.cancel();
  expect([tab.location.replace.mock.calls.length, tab.close.mock.calls.length]).toEqual([1, 1]);
});

test('rejects with a message for the user if the browser blocks the tab', async () => {
  browser(false);
  const page = prepareExternalPage();
  await expect(page.open('https://pay.example/1')).rejects.toEqual({message: expect.stringContaining('กรุณาอนุญาต')});
  page.cancel();
});

test("opens no tab if the site was opened from an iPhone's home screen", () => {
  browser();
  jest.spyOn(navigator, 'userAgent', 'get').mockReturnValue('iPhone');
  // Jest's mock resets don't undo this assignment, so tests added below would also see
  // `standalone`.
  Object.assign(navigator, {standalone: true});
  prepareExternalPage();
  expect(window.open).not.toHaveBeenCalled();
});
