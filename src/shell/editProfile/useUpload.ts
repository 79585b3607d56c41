import {useCallback, useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {objToformData} from '@/core/lib/files';
import {getFailureMessage, UPLOAD} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import {getCurrentUserCode} from '@/core/session/currentUser';
import {sessionStore} from '@/core/session/sessionStore';
import type {PickedFile} from '@/core/types/files';

/**
 * Returns a function that uploads images of the user's profile one after the other, so that the image picked last
 * replaces the others. The user sees the result even after leaving the screen, but not after signing out.
 */
export function useUpload({openFlashMessage}: Pick<ScreenProps, 'openFlashMessage'>) {
  const queue = useRef(Promise.resolve());

  return useCallback(
    (path: string, image: Record<string, PickedFile>, onFailed?: () => void) => {
      // Stored now, as another user may have signed in by the time the image is uploaded.
      const user = getCurrentUserCode();
      const {returnToken} = sessionStore;
      const send = async () => {
        const response = await catchFailure(UPLOAD(path, objToformData(image), returnToken));
        if (user !== getCurrentUserCode()) return;
        if (!response.success) openFlashMessage({type: 'warn', header: getFailureMessage(response)});
        await sessionStore.updateProfile();
        if (response.success) openFlashMessage({type: 'success', header: 'อัพโหลดรูปภาพสำเร็จ'});
        else onFailed?.();
      };
      queue.current = queue.current.then(send);
      return queue.current;
    },
    [openFlashMessage],
  );
}
