import {Linking} from 'react-native';
import {openFlashMessage} from '@/core/alert/dropDownHolder';

/** Milliseconds in which the same address is asked for only by a double tap. The device's clock may be set back. */
const DOUBLE_TAP = 400;

let latest = {address: '', at: 0};

/** Opens an address outside the app; the screen stays as it is. A user for whom nothing opens is told so. */
export async function openLink(address?: string | null) {
  const at = Date.now();
  if (address && address === latest.address && Math.abs(at - latest.at) < DOUBLE_TAP) return;
  latest = {address: address ?? '', at};
  try {
    if (!address) throw new Error('No address');
    await Linking.openURL(address);
  } catch {
    openFlashMessage({type: 'warn', header: 'เปิดไม่สำเร็จ', desc: 'กรุณาลองอีกครั้ง หรือติดต่อเจ้าหน้าที่'});
  }
}
