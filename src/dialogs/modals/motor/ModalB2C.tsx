/*
 * Advertises another app and offers a button that opens its page. The `ref` goes straight to
 * `useDialog`, so no handle is built here. Closing through the frame also updates the session
 * store, while the button's handler just opens the link.
 */
import type {Ref} from 'react';
import {settings} from '@/core/config';
import {sessionStore} from '@/core/session/sessionStore';
import {image} from '@/core/theme/images';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';

export type ModalB2CHandle = ModalHandle;

/** Dialog that refers members to the separate app for customers. */
export function ModalB2C({ref}: {ref?: Ref<ModalB2CHandle>}) {
  const dialog = useDialog('ModalB2C', ref);
  // Replaces the plain `dialog.close` as the frame's `onClose`, because `guidModal` has to be
  // reset in the session store too. A new way to close this dialog should call this function, or
  // the flag keeps its old value.
  const close = () => {
    dialog.close();
    sessionStore.set({guidModal: false});
  };

  return (
    <DialogFrame dialog={dialog} onClose={close}>
      <DialogCard foot={<DialogButton title="กดเพื่อดาวน์โหลด" onPress={() => openLink(settings.customerAppPage)} />}>
        <DialogPicture source={image.logo_b2c} size={120} />
        <Text style={styles.text_success}>ดาวน์โหลดได้แล้ววันนี้</Text>
        <Text style={styles.text_success_2}>แอปพลิเคชัน "คูฟ ประกันรถ"</Text>
        <Text style={styles.text}>สำหรับสมาชิกซื้อใช้เอง</Text>
      </DialogCard>
    </DialogFrame>
  );
}
