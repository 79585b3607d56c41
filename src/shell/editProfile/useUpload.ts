import {useCallback, useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {objToformData} from '@/core/lib/files';
import {messageOf, UPLOAD} from '@/core/net/request';
import {currentUser} from '@/core/session/currentUser';
import {sessionStore} from '@/core/session/sessionStore';
import type {PickedFile} from '@/core/types/files';

/**
 * Sends pictures of the profile one after the other, so that the one picked last is the one that stays. How it ended is
 * told also to whoever has left the screen. Completes with that.
 */
export function useUpload({openFlashMessage}: Pick<ScreenProps, 'openFlashMessage'>) {
  const last = useRef(Promise.resolve());

  return useCallback(
    (path: string, picture: Record<string, PickedFile>, onFailed?: () => void) => {
      // Its turn may come when somebody else has signed in.
      const user = currentUser();
      const {returnToken} = sessionStore;
      const send = async () => {
        const answer = await UPLOAD(path, objToformData(picture), returnToken).catch((failure) => failure);
        if (user !== currentUser()) return;
        if (!answer?.success) openFlashMessage({type: 'warn', header: messageOf(answer)});
        await sessionStore.updateProfile();
        if (answer?.success) openFlashMessage({type: 'success', header: 'อัพโหลดรูปภาพสำเร็จ'});
        else onFailed?.();
      };
      last.current = last.current.then(send);
      return last.current;
    },
    [openFlashMessage],
  );
}
