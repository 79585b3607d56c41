import {useCallback, useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {objToformData} from '@/core/lib/files';
import type {Path} from '@/core/net/endpoints';
import {getFailureMessage, UPLOAD} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import {getCurrentUserCode} from '@/core/session/currentUser';
import {sessionStore} from '@/core/session/sessionStore';
import type {PickedFile} from '@/core/types/files';

/**
 * Returns a function that uploads an image for the user's profile, and then shows whether this succeeded. Uploads one
 * image after another, so that the last picked one replaces the others.
 */
export function useProfileImageUpload({openFlashMessage}: Pick<ScreenProps, 'openFlashMessage'>) {
  const queue = useRef(Promise.resolve());

  return useCallback(
    <Image extends Record<string, PickedFile>>(
      path: Path<unknown, Image>,
      image: NoInfer<Image>,
      onFailed?: () => void,
    ) => {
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
