import {delay} from '@/core/clock';
import {isChatBrowser} from './browserLimits';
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
 * Used in the in-app browsers of chat apps, which have no tabs: the external page replaces the app. The browser's back
 * button then leads to the app's home screen.
 */
const samePage: ExternalPage = {
  async open(url) {
    (window.top ?? window).location.assign(readableUrl(requireWebUrl(url)));
    await Promise.race([
      new Promise((end) => window.addEventListener('pagehide', end, {once: true})),
      delay(LEAVE_TIMEOUT),
    ]);
  },
  cancel() {},
};

/**
 * Prepares a page outside the app. Opens a tab right away, as browsers only allow new tabs in direct response to a
 * press. The URL of the tab is set later. In chat apps, which have no tabs, the page replaces the app.
 */
export function prepareExternalPage(): ExternalPage {
  if (isChatBrowser()) return samePage;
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
