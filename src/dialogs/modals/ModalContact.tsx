import type {Ref} from 'react';
import {StaffNotice} from './contact/StaffNotice';
import {DialogButton} from './frame/DialogButton';
import {DialogCard} from './frame/DialogCard';
import {DialogFrame} from './frame/DialogFrame';
import {type ModalHandle, useDialog} from './frame/useDialog';

export type ModalContactHandle = ModalHandle;

/** Sends the user to the staff, without a way there. */
export function ModalContact({ref}: {ref?: Ref<ModalContactHandle>}) {
  const dialog = useDialog('ModalContact', ref);
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard>
        <StaffNotice />
        <DialogButton title="ปิด" onPress={dialog.close} />
      </DialogCard>
    </DialogFrame>
  );
}
