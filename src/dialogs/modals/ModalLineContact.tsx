import type {Ref} from 'react';
import {HeadLineChat_Soon} from '@/components/headers/HeadLineChat';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {LinkButton} from '@/dialogs/frame/LinkButton';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {StaffNotice} from './contact/StaffNotice';

export type ModalLineContactHandle = ModalHandle;

/** Dialog that refers the user to the staff, who calculate the premium and submit the job. */
export function ModalLineContact({ref}: {ref?: Ref<ModalLineContactHandle>}) {
  const dialog = useDialog('ModalLineContact', ref);
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard foot={<LinkButton title="ปิด" onPress={dialog.close} />}>
        <StaffNotice />
        <HeadLineChat_Soon shared />
      </DialogCard>
    </DialogFrame>
  );
}
