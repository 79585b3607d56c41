import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {saveToCameraRoll} from '@/core/device/gallery';
import {isSavingRefused} from '@/core/device/permissions';
import {useWaitForFocus} from '@/kit/base/useInView';
import {shareFile} from '@/platform/shareFile';
import {NOT_SAVED_MESSAGE, NOT_SHARED_MESSAGE, SAVED_MESSAGE} from './remoteFile';
import {SaveAndShareButtons} from './SaveAndShareButtons';

interface ButtonQRsaveProps {
  /** Captures the QR code as an image. Resolves to the image's file path, or in browsers to its URL. */
  capture: () => Promise<string>;
  openFlashMessage?: (message: FlashMessage) => void;
}

/** Buttons for saving or sharing the image of a payment QR code. */
export function ButtonQRsave({capture, openFlashMessage}: ButtonQRsaveProps) {
  const waitForFocus = useWaitForFocus();
  const withCapturedImage = async (action: (path: string) => Promise<void>, failureMessage: FlashMessage) => {
    try {
      const path = await capture();
      if (await isSavingRefused()) openFlashMessage?.({type: 'warn', header: 'กรุณาอนุญาติการเข้าถึง'});
      else await action(path);
    } catch (failure) {
      if (__DEV__) console.warn(failure);
      openFlashMessage?.(failureMessage);
    }
  };
  const save = async (path: string) =>
    openFlashMessage?.((await saveToCameraRoll(path)) === null ? NOT_SAVED_MESSAGE : SAVED_MESSAGE);
  const share = async (path: string) => {
    if (await waitForFocus()) await shareFile({path, type: 'image/jpeg', message: '📄 QR Code สำหรับการชำระเงิน'});
  };

  return (
    <SaveAndShareButtons
      onSave={() => withCapturedImage(save, NOT_SAVED_MESSAGE)}
      onShare={() => withCapturedImage(share, NOT_SHARED_MESSAGE)}
    />
  );
}
