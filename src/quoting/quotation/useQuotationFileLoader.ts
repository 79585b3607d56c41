import {useRef} from 'react';
import {checkPermissionSave} from '@/components/files/checkPermissionSave';
import {downloadToDevice} from '@/components/files/onDownloadFile';
import {NOT_SAVED_MESSAGE, SAVED_MESSAGE} from '@/components/files/remoteFile';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {checkPermission} from '@/core/device/permissions';
import {fileType, isWebUrl, pdfUrlFromUrlOrBase64} from '@/core/lib/files';
import type {IssuedItem} from '@/core/records/quotation';
import type {QuotationFile} from '@/dialogs/share/RBShared';
import type {PdfViewHandle} from '@/platform/pdfTypes';

/**
 * Returns functions that load a quotation's files for sharing, and save its image on the device.
 * @param imageUrl URL of the quotation's image. If not set, the PDF in `pdfView` is captured
 */
export function useQuotationFileLoader(screen: ScreenProps, {quo_url, name}: IssuedItem, imageUrl?: string) {
  const pdfView = useRef<PdfViewHandle>(null);

  /** Resolves to the path of the image, or to `undefined` if it can't be downloaded or captured. */
  const loadImage = async () => {
    try {
      return await (imageUrl ? downloadToDevice(imageUrl) : pdfView.current?.capture(1));
    } catch {
      return undefined;
    }
  };

  const loadFile = async (format: string): Promise<QuotationFile> => {
    if (format === 'pdf') {
      const document = pdfUrlFromUrlOrBase64(quo_url ?? '');
      return ['pdf', isWebUrl(document) ? await downloadToDevice(document) : document, name];
    }
    const isPng = fileType(imageUrl ?? '') === 'png';
    return [isPng ? 'png' : 'jpg', await loadImage(), name];
  };

  /** Saves the image on the device. Returns the message for the user. */
  const saveToGallery = async (): Promise<FlashMessage> => {
    if (!(await checkPermission())) return {type: 'warn', header: 'กรุณาอนุญาตให้เข้าถึงไฟล์'};
    const image = await loadImage();
    const isSaved = image && (await checkPermissionSave(image));
    return isSaved ? SAVED_MESSAGE : NOT_SAVED_MESSAGE;
  };
  const saveImage = async () => {
    screen.openLoading();
    const message = await saveToGallery();
    screen.closeLoading();
    screen.openFlashMessage(message);
  };

  return {pdfView, loadFile, saveImage};
}
