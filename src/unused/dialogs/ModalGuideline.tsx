/*
 * Offers a video link with two choices, learn more or skip. Both go through the same local
 * `close`, which hides the dialog and clears a flag in the session store. Choosing to learn more
 * then also opens the link from the settings.
 */
import type {Ref} from 'react';
import {settings} from '@/core/config';
import {sessionStore} from '@/core/session/sessionStore';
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

export type ModalGuidelineHandle = ModalHandle;

/** A dialog that offers a tutorial video about the app. */
export function ModalGuideline({ref}: {ref?: Ref<ModalGuidelineHandle>}) {
  const dialog = useDialog('ModalGuideline', ref);
  // Both buttons must use this function rather than `dialog.close`, as the latter alone would
  // leave `guidModal` unchanged in the store.
  const close = () => {
    dialog.close();
    sessionStore.set({guidModal: false});
  };
  const learn = () => {
    close();
    // The promise is deliberately not awaited: the dialog has been closed and the flag cleared
    // before the link starts to open.
    void openLink(settings.guideVideo);
  };

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        foot={
          <>
            <DialogButton title="เรียนรู้เพิ่มเติม" onPress={learn} />
            <LinkButton title="ข้าม" onPress={close} />
          </>
        }
      >
        <DialogPicture source={icon.guid} />
        <Text style={styles.text_success}>แนะนำการใช้งาน</Text>
        <Text style={styles.text}>ดูวิดีโอสอนการใช้งาน กด "เรียนรู้เพิ่มเติม"</Text>
      </DialogCard>
    </DialogFrame>
  );
}
