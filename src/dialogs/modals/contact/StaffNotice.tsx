import {icon} from '@/core/theme/icons';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {styles} from '@/dialogs/frame/modalStyles';
import {Text} from '@/platform/Text';

/** A message that asks the user to contact the staff, who calculate the premium and submit the job. */
export const StaffNotice = () => (
  <>
    <DialogPicture source={icon.contact} />
    <Text style={styles.text_success}>กรุณาติดต่อเจ้าหน้าที่คูฟ</Text>
    <Text style={[styles.text, {marginBottom: 16}]}>เพื่อเช็คเบี้ยและแจ้งงาน</Text>
  </>
);
