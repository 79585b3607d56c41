/*
 * Greets the user by name and offers a guide video. Both buttons go through `close`, which marks
 * the user as welcomed in the session and then calls `onModalHide`. The hint about the contact
 * button appears only if the user's menu has a label for it.
 */
import type {Ref} from 'react';
import {findMenuItemLabel} from '@/constants/menus/findMenuItemLabel';
import {settings} from '@/core/config';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {icon} from '@/core/theme/icons';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {LinkButton} from '@/dialogs/frame/LinkButton';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';

export type ModalWelcomeHandle = ModalHandle;

interface ModalWelcomeProps {
  ref?: Ref<ModalWelcomeHandle>;
  /** The user's full name. */
  name?: string;
  /**
   * Called directly while closing, whichever button was pressed. It doesn't wait until the dialog
   * has disappeared.
   */
  onModalHide?: () => void;
}

export function ModalWelcome({ref, name, onModalHide}: ModalWelcomeProps) {
  const dialog = useDialog('ModalWelcome', ref);
  // The session has to be updated before `onModalHide` runs. A caller that reads `user_status`
  // there to choose the next dialog would otherwise still see the old value.
  const close = () => {
    dialog.close();
    // Keeps the home screen from opening the dialog again in this session.
    sessionStore.set({user_status: 1});
    onModalHide?.();
  };
  // Closes first, so that the welcome also counts as seen if the user leaves for the video.
  const learn = () => {
    close();
    void openLink(settings.guideVideo);
  };
  // `undefined` for general users and tele-sales staff, as their home menu has no contact button.
  const contactButtonLabel = findMenuItemLabel('Line', sessionStore);

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        foot={
          <>
            <DialogButton title="เรียนรู้การใช้งาน" onPress={learn} />
            <LinkButton title="ปิด" onPress={close} />
          </>
        }
      >
        <DialogPicture source={icon.contact} />
        <Text style={styles.text_success}>ยินดีต้อนรับคุณ</Text>
        <Text style={[styles.text_success_2, {color: color.red_main}]}>{name}</Text>
        <Text style={styles.text}>เจ้าหน้าที่คูฟพร้อมดูแลให้คำแนะนำคุณ</Text>
        {contactButtonLabel && <Text style={styles.text}>{`สอบถามเพิ่มเติม กดปุ่ม "${contactButtonLabel}" ได้เลย`}</Text>}
      </DialogCard>
    </DialogFrame>
  );
}
