import {Linking} from 'react-native';
import {openFlashMessage} from '@/core/alert/dropDownHolder';

/** Opens an address outside the app; the screen stays as it is. A user for whom nothing opens is told so. */
export async function openLink(address?: string | null) {
  try {
    if (!address) throw new Error('No address');
    await Linking.openURL(address);
  } catch {
    openFlashMessage({type: 'warn', header: 'เปิดไม่สำเร็จ', desc: 'กรุณาลองอีกครั้ง หรือติดต่อเจ้าหน้าที่'});
  }
}
