/*
 * Shows a warning with two ways out. Cancelling just closes the dialog, while confirming closes it
 * and then tells the caller through `onPress`. The caller opens it through `ref`, and what follows
 * a confirmation is left to the caller.
 */
import type {Ref} from 'react';
import {icon} from '@/core/theme/icons';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {LinkButton} from '@/dialogs/frame/LinkButton';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Text} from '@/platform/Text';

/**
 * `openModal` takes no values, as the text is fixed.
 */
export type ModalPolicyHandle = ModalHandle;

interface ModalPolicyProps {
  ref?: Ref<ModalPolicyHandle>;
  /** Called when the user presses the confirm button. */
  onPress?: () => void;
}

/** Dialog that warns users that they can't use the app unless they accept the terms and conditions. */
export function ModalPolicy({ref, onPress}: ModalPolicyProps) {
  const dialog = useDialog('ModalPolicy', ref);
  // Closes the dialog before calling `onPress`, so the caller's handler runs when closing has
  // already been requested, for example if it opens another dialog.
  const confirm = () => {
    dialog.close();
    onPress?.();
  };
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        foot={
          <>
            <DialogButton title="ยกเลิก" onPress={dialog.close} />
            <LinkButton title="ยืนยัน" onPress={confirm} />
          </>
        }
      >
        <DialogPicture source={icon.sad} />
        <Text style={styles.text_success}>{'หากไม่ยินยอมรับเงื่อนไข\nจะไม่สามารถใช้งานแอปพลิเคชันได้'}</Text>
      </DialogCard>
    </DialogFrame>
  );
}
