import {useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {UPLOAD_FILE} from '@/core/net/endpoints';
import {apiChat, getFailureMessage, UPLOAD} from '@/core/net/request';
import type {Id} from '@/core/records/chat';
import {sessionStore} from '@/core/session/sessionStore';
import type {PickedFile} from '@/core/types/files';
import {appendFile} from '@/platform/formFiles';
import type {MessageContent} from './Outbox';
import type {useSending} from './useSending';

type Send = ReturnType<typeof useSending>['send'];

/** Uploads images and documents to a group, and sends them as messages. */
export function useAttachments(roomId: Id, send: Send, {openFlashMessage}: Pick<ScreenProps, 'openFlashMessage'>) {
  const [isUploading, setUploading] = useState(false);
  /** The URLs of uploaded files. A file isn't uploaded again if only its message has failed. */
  const urls = useRef(new WeakMap<PickedFile, string>()).current;
  /** Files whose message was treated as lost but arrived later. They aren't sent again. */
  const arrivedLate = useRef(new WeakSet<PickedFile>()).current;

  /** Returns the URL of the uploaded file, or `undefined` if the upload failed or the user is no longer signed in. */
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
      if (cuscode === sessionStore.cuscode) openFlashMessage({type: 'warn', header: getFailureMessage(failure)});
    }
  };

  /** Uploads and sends a file, and resolves to whether its message has arrived. */
  const sendFile = async (file: PickedFile, createContent: (url: string) => MessageContent) => {
    const url = urls.get(file) ?? (await upload(file));
    if (!url) return false;
    urls.set(file, url);
    if (arrivedLate.has(file)) return true;
    return send(createContent(url), () => arrivedLate.add(file));
  };

  const sendPicture = (picture: PickedFile) => sendFile(picture, (image): MessageContent => ({type: 'image', image}));

  const sendDocument = async (document: PickedFile) => {
    setUploading(true);
    const hasArrived = await sendFile(
      document,
      (url): MessageContent => ({type: 'file', text: `${url};${document.name}`}),
    );
    setUploading(false);
    if (hasArrived) openFlashMessage({type: 'success', header: 'อัพโหลดไฟล์สำเร็จ'});
    return hasArrived;
  };

  return {isUploading, sendPicture, sendDocument};
}
