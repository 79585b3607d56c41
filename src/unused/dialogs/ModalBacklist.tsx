/*
 * Asks for confirmation, then posts this device's id to the server. The confirm button runs the
 * request through `useBusy`, whose busy state also drives the button's loading display. On success
 * the dialog closes first and the parent is told afterwards; the other button just closes the
 * dialog and sends nothing.
 */
import type {Ref} from 'react';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {delay} from '@/core/clock';
import {BACKLIST_DEVICE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {icon} from '@/core/theme/icons';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {LinkButton} from '@/dialogs/frame/LinkButton';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {deviceId} from '@/platform/deviceId';
import {Text} from '@/platform/Text';

export type ModalBacklistHandle = ModalHandle;

interface ModalBacklistProps {
  ref?: Ref<ModalBacklistHandle>;
  /** Called after the user has been signed out on other devices and the dialog has closed. */
  onBacklist?: () => void;
}

/** A dialog that offers to sign the user out on other devices. */
export function ModalBacklist({ref, onBacklist}: ModalBacklistProps) {
  const dialog = useDialog('ModalBacklist', ref);
  const request = useRequest();
  // The device id is looked up again on each run, inside the function that makes the request, so
  // nothing is fetched when the dialog is merely shown.
  const endOthers = useBusy(async () => {
    // The dialog stays open if the request fails.
    await request(
      async () => POST(BACKLIST_DEVICE, {device_id: await deviceId()}),
      async () => {
        dialog.close();
        // Waits 400 ms between closing the dialog and calling the parent, so that whatever
        // `onBacklist` opens or changes does not start at the same moment as the closing. Keep
        // this order.
        await delay(400);
        onBacklist?.();
      },
    );
  });

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        foot={
          <>
            <DialogButton title="ต้องการ" onPress={endOthers.run} isLoading={endOthers.isBusy} />
            <LinkButton title="ไม่ต้องการ" onPress={dialog.close} />
          </>
        }
      >
        <DialogPicture source={icon.noti} />
        <Text style={styles.text_success}>จัดการอุปกรณ์</Text>
        <Text style={styles.text}>ต้องการออกจากระบบ ในอุปกรณ์เครื่องอื่น หรือไม่?</Text>
      </DialogCard>
    </DialogFrame>
  );
}
