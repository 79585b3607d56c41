import {useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {UPLOAD_FILE} from '@/core/net/endpoints';
import {apiChat, messageOf, UPLOAD} from '@/core/net/request';
import type {Id} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';
import type {PickedFile} from '@/core/types/files';
import {appendFile} from '@/platform/formFiles';
import type {useSending} from './useSending';

type Send = ReturnType<typeof useSending>['send'];

/** Uploads pictures and documents to a group and then sends them as messages. Completes with whether one has arrived. */
export function useAttachments(roomId: Id, send: Send, {openFlashMessage}: Pick<ScreenProps, 'openFlashMessage'>) {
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

  // A file whose message alone has failed isn't uploaded again.
  const stored = useRef(new WeakMap<PickedFile, string>()).current;
  const late = useRef(new WeakSet<PickedFile>()).current;
  const sendFile = async (file: PickedFile, contentOf: (address: string) => Parameters<Send>[0]) => {
    const address = stored.get(file) ?? (await upload(file));
    if (!address) return false;
    stored.set(file, address);
    return late.has(file) || send(contentOf(address), () => late.add(file));
  };

  const sendPicture = (picture: PickedFile) => sendFile(picture, (image) => ({type: 'image', image}));

  const sendDocument = async (document: PickedFile) => {
    setUploading(true);
    const hasArrived = await sendFile(document, (address) => ({type: 'file', text: `${address};${document.name}`}));
    setUploading(false);
    if (hasArrived) openFlashMessage({type: 'success', header: 'อัพโหลดไฟล์สำเร็จ'});
    return hasArrived;
  };

  return {isUploading, sendPicture, sendDocument};
}
