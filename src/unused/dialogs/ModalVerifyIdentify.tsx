/*
 * Shows one of two messages, chosen by a status that the caller passes on opening. The status is
 * kept in local state, set before the dialog opens and cleared when it closes through the buttons.
 * It selects the three texts and decides whether the button leading to the identity check appears.
 */
import {type Ref, useImperativeHandle, useState} from 'react';
import {image} from '@/core/theme/images';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {LinkButton} from '@/dialogs/frame/LinkButton';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Text} from '@/platform/Text';

export type ModalVerifyIdentifyHandle = ModalHandle<[status: string]>;

interface ModalVerifyIdentifyProps {
  ref?: Ref<ModalVerifyIdentifyHandle>;
  /** Called to open the identity check. */
  route?: () => void;
}

/**
 * A dialog that asks users to verify their identity: in the app if `openModal` was called with "wait-check", otherwise
 * through the link in a text message.
 */
export function ModalVerifyIdentify({ref, route}: ModalVerifyIdentifyProps) {
  // No ref is passed here, because the component builds its own handle below in order to store the
  // status before opening.
  const dialog = useDialog('ModalVerifyIdentify');
  const [status, setStatus] = useState('');
  useImperativeHandle(ref, () => ({
    openModal(newStatus) {
      // An empty or omitted status leaves the state as it is. After `close` that is an empty
      // string, so the text message version is shown.
      if (newStatus) setStatus(newStatus);
      dialog.open();
    },
  }));
  const close = () => {
    dialog.close();
    // Without this reset, a later `openModal()` with no status would still show the "wait-check"
    // version.
    setStatus('');
  };
  const verify = () => {
    route?.();
    close();
  };

  // The order matters: title, explanation, then the label of the link that closes the dialog.
  const texts =
    status === 'wait-check'
      ? ['กรุณายืนยันตัวตน E-KYC', 'ตรวจสอบข้อมูลของท่านเพื่อยืนยันตัวตน', 'ยืนยันตัวตนภายหลัง']
      : ['กรุณายืนยันตัวตนให้สำเร็จ', 'โดยกดลิงค์ที่ได้รับจาก sms', 'ปิดหน้าต่าง'];
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard style={styles.content_veri} foot={<LinkButton title={texts[2]} onPress={close} />}>
        <DialogPicture source={image.success_verify} size={230} />
        <Text style={styles.text_success_2}>{texts[0]}</Text>
        <Text style={styles.text}>{texts[1]}</Text>
        {status === 'wait-check' && <DialogButton title="ทำรายการต่อ" onPress={verify} />}
      </DialogCard>
    </DialogFrame>
  );
}
