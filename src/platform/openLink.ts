import {Linking} from 'react-native';
import {openFlashMessage} from '@/core/alert/dropDownHolder';

const DOUBLE_TAP = 400;
let opened: {url?: string | null; at: number} = {at: 0};

/** Whether a link was opened a moment ago. Uses `Math.abs`, as the clock may have been set back since. */
export const wasLinkJustOpened = () => Math.abs(Date.now() - opened.at) < DOUBLE_TAP;

/** Opens a URL outside the app, and only once for a double tap. Shows a warning if the URL can't be opened. */
export async function openLink(url?: string | null) {
  if (url === opened.url && wasLinkJustOpened()) return;
  opened = {url, at: Date.now()};
  try {
    if (!url) throw new Error('No URL');
    await Linking.openURL(url);
  } catch {
    openFlashMessage({type: 'warn', header: 'เปิดไม่สำเร็จ', desc: 'กรุณาลองใหม่อีกครั้ง หรือติดต่อเจ้าหน้าที่คูฟ'});
  }
}
