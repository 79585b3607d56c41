import {useCallback, useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {objToformData} from '@/core/lib/files';
import {UPLOAD} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import type {PickedFile} from '@/core/types/files';

/** Sends pictures of the profile one after the other, so that the one picked last is the one that stays. */
export function useUpload({openFlashMessage}: Pick<ScreenProps, 'openFlashMessage'>) {
  const last = useRef(Promise.resolve());
  const request = useRequest();

  return useCallback(
    (path: string, picture: Record<string, PickedFile>, onFailed?: () => void) => {
      // Its turn may come when somebody else has signed in.
      const {returnToken} = sessionStore;
      const send = async () => {
        const isSent = await request(() => UPLOAD(path, objToformData(picture), returnToken));
        await sessionStore.updateProfile();
        if (isSent) openFlashMessage({type: 'success', header: 'อัพโหลดรูปภาพสำเร็จ'});
        else onFailed?.();
      };
      last.current = last.current.then(send);
    },
    [openFlashMessage, request],
  );
}
