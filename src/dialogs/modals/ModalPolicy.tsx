import type {Ref} from 'react';
import {icon} from '@/core/theme/icons';
import {Text} from '@/platform/Text';
import {DialogButton} from './frame/DialogButton';
import {DialogCard} from './frame/DialogCard';
import {DialogFrame} from './frame/DialogFrame';
import {DialogPicture} from './frame/DialogPicture';
import {LinkButton} from './frame/LinkButton';
import {styles} from './frame/modalStyles';
import {type ModalHandle, useDialog} from './frame/useDialog';

export type ModalPolicyHandle = ModalHandle;

interface ModalPolicyProps {
  ref?: Ref<ModalPolicyHandle>;
  /** The user stays with his refusal. */
  onPress?: () => void;
}

/** Tells what it means to refuse the consent. */
export function ModalPolicy({ref, onPress}: ModalPolicyProps) {
  const dialog = useDialog('ModalPolicy', ref);
  const confirm = () => {
    dialog.close();
    onPress?.();
  };
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard>
        <DialogPicture source={icon.sad} />
        <Text style={styles.text_success}>{'หากไม่ยินยอมรับเงื่อนไข\nจะไม่สามารถใช้งานแอปพลิเคชันได้'}</Text>
        <DialogButton title="ยกเลิก" onPress={dialog.close} />
        <LinkButton title="ยืนยัน" onPress={confirm} />
      </DialogCard>
    </DialogFrame>
  );
}
