import type {Ref} from 'react';
import {useBusy} from '@/components/screen/useBusy';
import {delay} from '@/core/clock';
import {biometricRecord} from '@/core/device/biometricRecord';
import {sessionStore} from '@/core/session/sessionStore';
import {icon} from '@/core/theme/icons';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {biometrics} from '@/platform/biometrics';
import {Text} from '@/platform/Text';

export type ModalForceLoginHandle = ModalHandle;

interface ModalForceLoginProps {
  ref?: Ref<ModalForceLoginHandle>;
  /** Whether sign-in by fingerprint or face stays enabled on this device. */
  keepsBiometrics?: boolean;
  /** Called after the dialog has closed, to sign the user out. */
  onForce?: () => void;
}

const ignoreFailure = () => {};

/** Dialog that tells users that their session has ended and they have to sign in again. */
export function ModalForceLogin({ref, keepsBiometrics = false, onForce}: ModalForceLoginProps) {
  const dialog = useDialog('ModalForceLogin', ref);
  const leave = useBusy(async () => {
    if (!keepsBiometrics) {
      // Ignores failures, so that the user can always sign in again.
      await biometricRecord.remove(sessionStore).catch(ignoreFailure);
      biometrics.deleteKeys().catch(ignoreFailure);
    }
    dialog.close();
    await delay(400);
    onForce?.();
  });

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard foot={<DialogButton title="เข้าสู่ระบบอีกครั้ง" onPress={leave.run} />}>
        <DialogPicture source={icon.noti} />
        <Text style={styles.text_success}>จัดการอุปกรณ์</Text>
        <Text style={styles.text}>Session Expired กรุณาเข้าสู่ระบบใหม่</Text>
      </DialogCard>
    </DialogFrame>
  );
}
