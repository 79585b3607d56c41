import type {Ref} from 'react';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {icon} from '@/core/theme/icons';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Text} from '@/platform/Text';

export type ModalCloseAppHandle = ModalHandle;

/** Dialog that asks the user to restart the app. The dialog can't be closed. */
export function ModalCloseApp({ref}: {ref?: Ref<ModalCloseAppHandle>}) {
  const dialog = useDialog('ModalCloseApp', ref);
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard look="content_success" style={{minHeight: normalize(220)}}>
        <DialogPicture source={icon.noti} />
        <Text style={styles.text_success}>อัพเดทข้อมูลเสร็จสิ้น</Text>
        <Text style={[styles.note, {color: color.red_main}]}>{' * กรุณา ปิด-เปิด แอปพลิเคชันใหม่'}</Text>
      </DialogCard>
    </DialogFrame>
  );
}
