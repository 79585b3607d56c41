import type {Ref} from 'react';
import {icon} from '@/core/theme/icons';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';

export type ModalBoardcastHandle = ModalHandle<[item: {title?: string; body?: string}]>;

interface ModalBoardcastProps {
  ref?: Ref<ModalBoardcastHandle>;
  onModalHide?: () => void;
}

/** Dialog with a push notification that the user has tapped. */
export function ModalBoardcast({ref, onModalHide}: ModalBoardcastProps) {
  const dialog = useDialog('ModalBoardcast', ref);
  const [item] = dialog.values;
  const close = () => {
    dialog.close();
    onModalHide?.();
  };

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard foot={<DialogButton title="ปิด" onPress={close} />}>
        <DialogPicture source={icon.noti} />
        <FitText style={styles.text_success}>{item?.title}</FitText>
        <Text style={styles.text}>{item?.body}</Text>
      </DialogCard>
    </DialogFrame>
  );
}
