/*
 * Wraps the shared staff notice in a dialog with a single close button; the parent opens it
 * through the ref, and the content takes no values, so changes to the wording belong in
 * `StaffNotice`.
 */
import type {Ref} from 'react';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {StaffNotice} from '@/dialogs/modals/contact/StaffNotice';

export type ModalContactHandle = ModalHandle;

/** A dialog that tells the user to contact the staff. */
export function ModalContact({ref}: {ref?: Ref<ModalContactHandle>}) {
  const dialog = useDialog('ModalContact', ref);
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard foot={<DialogButton title="ปิด" onPress={dialog.close} />}>
        <StaffNotice />
      </DialogCard>
    </DialogFrame>
  );
}
