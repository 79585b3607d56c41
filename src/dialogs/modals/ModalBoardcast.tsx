import type {Ref} from 'react';
import {icon} from '@/core/theme/icons';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';
import {DialogButton} from './frame/DialogButton';
import {DialogCard} from './frame/DialogCard';
import {DialogFrame} from './frame/DialogFrame';
import {DialogPicture} from './frame/DialogPicture';
import {styles} from './frame/modalStyles';
import {type ModalHandle, useDialog} from './frame/useDialog';

export type ModalBoardcastHandle = ModalHandle<[item: {title?: string; body?: string}]>;

interface ModalBoardcastProps {
  ref?: Ref<ModalBoardcastHandle>;
  onModalHide?: () => void;
}

/** Shows a push message that the user has tapped. */
export function ModalBoardcast({ref, onModalHide}: ModalBoardcastProps) {
  const dialog = useDialog('ModalBoardcast', ref);
  const [item] = dialog.values;
  const close = () => {
    dialog.close();
    onModalHide?.();
  };

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard>
        <DialogPicture source={icon.noti} />
        <FitText style={styles.text_success}>{item?.title}</FitText>
        <Text style={styles.text}>{item?.body}</Text>
        <DialogButton title="ปิด" onPress={close} />
      </DialogCard>
    </DialogFrame>
  );
}
