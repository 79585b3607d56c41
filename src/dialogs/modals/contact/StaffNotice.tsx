import {icon} from '@/core/theme/icons';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {styles} from '@/dialogs/frame/modalStyles';
import {Text} from '@/platform/Text';

/** Tells that the staff takes over from here. */
export const StaffNotice = () => (
  <>
    <DialogPicture source={icon.contact} />
    <Text style={styles.text_success}>กรุณาติดต่อเจ้าหน้าที่คูฟ</Text>
    <Text style={[styles.text, {marginBottom: 16}]}>เพื่อเช็คเบี้ยและแจ้งงาน</Text>
  </>
);
