import {Linking} from 'react-native';
import {openFlashMessage} from '@/core/alert/dropDownHolder';

const DOUBLE_TAP = 400;
let opened: {address?: string | null; at: number} = {at: 0};

/** Whether a link was opened a moment ago. The clock may have been set back since. */
export const wasLinkJustOpened = () => Math.abs(Date.now() - opened.at) < DOUBLE_TAP;

/**
 * Opens an address outside the app, once for a double tap; the screen stays as it is. A user for whom nothing opens is
 * told so.
 */
export async function openLink(address?: string | null) {
  if (address === opened.address && wasLinkJustOpened()) return;
  opened = {address, at: Date.now()};
  try {
    if (!address) throw new Error('No address');
    await Linking.openURL(address);
  } catch {
    openFlashMessage({type: 'warn', header: 'เปิดไม่สำเร็จ', desc: 'กรุณาลองใหม่อีกครั้ง หรือติดต่อเจ้าหน้าที่คูฟ'});
  }
}
