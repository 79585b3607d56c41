import {delay} from '@/core/clock';
import {isChatBrowser} from './browserLimits';
import {documentViewerUrl} from './documentViewerUrl';
import {type ExternalPage, requireWebUrl} from './externalPageTypes';

const BLOCKED = {message: 'เบราว์เซอร์บล็อกหน้าต่างใหม่ กรุณาอนุญาตป๊อปอัป แล้วลองใหม่อีกครั้ง'};

/** Those of Android can't read a PDF. */
const readableUrl = (address: string) =>
  /Android/.test(navigator.userAgent) && /\.pdf($|[?#])/i.test(address) ? documentViewerUrl(address) : address;

/** So long the app waits for a slow page that takes its place, in milliseconds. The user may have stopped it. */
const PATIENCE = 10_000;

/** The browsers within chats have no tabs. The whole page leads there, and their back button to the home screen. */
const samePage: ExternalPage = {
  async open(address) {
    (window.top ?? window).location.assign(readableUrl(requireWebUrl(address)));
    await Promise.race([new Promise((end) => window.addEventListener('pagehide', end, {once: true})), delay(PATIENCE)]);
  },
  cancel() {},
};

/**
 * Opens an empty tab at once: a browser blocks one that comes later than the tap. It waits there for its address, and
 * can't reach back into the app.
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
    async open(address) {
      const checked = requireWebUrl(address);
      if (!tab) throw BLOCKED;
      tab.location.replace(checked);
    },
    cancel: () => tab?.close(),
  };
}
