import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {UPLOAD_FILE} from '@/core/net/endpoints';
import {apiChat, messageOf, UPLOAD} from '@/core/net/request';
import type {Id} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';
import type {PickedFile} from '@/core/types/files';
import {appendFile} from '@/platform/formFiles';
import type {useSending} from './useSending';

/** Uploads pictures and documents to a group and then sends them as messages. */
export function useAttachments(
  roomId: Id,
  send: ReturnType<typeof useSending>['send'],
  {openFlashMessage}: Pick<ScreenProps, 'openFlashMessage'>,
) {
  const [isUploading, setUploading] = useState(false);

  /**
   * The address of the stored file; nothing when it couldn't be stored, which the user is told, or when another one has
   * signed in meanwhile.
   */
  const upload = async (file: PickedFile) => {
    const {cuscode} = sessionStore;
    const form = new FormData();
    form.append('roomId', String(roomId));
    appendFile(form, 'attachment_file', file);
    try {
      const {success, result, message} = await UPLOAD(UPLOAD_FILE, form, undefined, apiChat);
      if (!success) throw {message};
      if (cuscode === sessionStore.cuscode) return result;
    } catch (failure) {
      if (cuscode === sessionStore.cuscode) openFlashMessage({type: 'warn', header: messageOf(failure)});
    }
  };

  const sendPicture = async (picture: PickedFile) => {
    const image = await upload(picture);
    if (image) void send({type: 'image', image});
  };

  const sendDocument = async ({name, type, uri}: PickedFile) => {
    setUploading(true);
    const address = await upload({name, type, uri, file: 'pdf'});
    setUploading(false);
    if (!address) return;
    void send({type: 'file', text: `${address};${name}`});
    openFlashMessage({type: 'success', header: 'อัพโหลดไฟล์สำเร็จ'});
  };

  return {isUploading, sendPicture, sendDocument};
}
