import {delay} from '@/core/clock';
import {isIosHomeScreenApp, isLimitedBrowser} from './browserLimits';
import {documentViewerUrl} from './documentViewerUrl';
import {type ExternalPage, requireWebUrl} from './externalPageTypes';

const BLOCKED = {message: 'เบราว์เซอร์บล็อกหน้าต่างใหม่ กรุณาอนุญาตป๊อปอัป แล้วลองใหม่อีกครั้ง'};

/**
 * Returns a URL that an in-app browser can display. On Android, these browsers can't display PDFs, so PDFs open in a
 * document viewer.
 */
const readableUrl = (url: string) =>
  /Android/.test(navigator.userAgent) && /\.pdf($|[?#])/i.test(url) ? documentViewerUrl(url) : url;

/** Time limit in milliseconds for an external page to replace the app, as the user may stop it from loading. */
const LEAVE_TIMEOUT = 10_000;

/**
 * An external page that replaces the app, for browsers without tabs. The browser's back button then leads to the app's
 * home screen. If the site was opened from an iPhone's home screen, iOS shows the page on top of it instead, with a
 * button that closes the page.
 */
const samePage: ExternalPage = {
  async open(url) {
    (window.top ?? window).location.assign(readableUrl(requireWebUrl(url)));
    if (isIosHomeScreenApp()) return;
    await Promise.race([
      new Promise((end) => window.addEventListener('pagehide', end, {once: true})),
      delay(LEAVE_TIMEOUT),
    ]);
  },
  cancel() {},
};

/**
 * Opens an empty tab for an external page whose URL isn't known yet. Browsers only allow new tabs in direct response to
 * a press, so the tab can't be opened later. In browsers without tabs, the page replaces the app.
 */
export function prepareExternalPage(): ExternalPage {
  if (isLimitedBrowser()) return samePage;
  const tab = window.open('', '_blank');
  if (tab) {
    tab.opener = null;
    tab.document.title = 'กรุณารอสักครู่';
    tab.document.body.textContent = 'กรุณารอสักครู่';
    tab.document.body.style.cssText = 'margin:40vh 0 0;font:20px sans-serif;color:#666;text-align:center';
  }
  return {
    async open(url) {
      const checked = requireWebUrl(url);
      if (!tab) throw BLOCKED;
      tab.location.replace(checked);
    },
    cancel: () => tab?.close(),
  };
}
