import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {saveToCameraRoll} from '@/core/device/gallery';
import {isImage} from '@/core/lib/files';
import {CONVERT_IMG} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {shareFile} from '@/platform/shareFile';
import {downloadToDevice} from './onDownloadFile';

export interface RemoteFileProps {
  getUri: () => string | undefined;
  openFlashMessage?: (message: FlashMessage) => void;
}

export const SAVED_MESSAGE: FlashMessage = {type: 'success', header: 'ดาวน์โหลดรูปภาพสำเร็จ'};
export const NOT_SAVED_MESSAGE: FlashMessage = {type: 'warn', header: 'บันทึกภาพไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'};
export const NOT_SHARED_MESSAGE: FlashMessage = {type: 'warn', header: 'แชร์ไฟล์ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'};

/**
 * Lets the server convert a document to an image, and returns the image's URL. Returns the URL of the document if the
 * server can't convert it.
 */
async function fetchImageUrl(url: string): Promise<string> {
  const {success, result} = await POST(CONVERT_IMG, {url});
  return success ? result.url_download : url;
}

/** Saves a file to the gallery as an image. */
export async function saveAsImage({getUri, openFlashMessage}: RemoteFileProps, waitForFocus: () => Promise<boolean>) {
  const url = getUri();
  if (!url) return;
  try {
    const path = await downloadToDevice(isImage(url) ? url : await fetchImageUrl(url));
    openFlashMessage?.(
      path && (await saveToCameraRoll(path, {waitForFocus})) !== null ? SAVED_MESSAGE : NOT_SAVED_MESSAGE,
    );
  } catch (failure) {
    if (__DEV__) console.warn(failure);
    openFlashMessage?.(NOT_SAVED_MESSAGE);
  }
}

/**
 * Downloads a file and shares it. If the user has opened another screen meanwhile, the share sheet only opens when they
 * return, as they might otherwise share the wrong customer's file.
 */
export async function sharePDF({getUri, openFlashMessage}: RemoteFileProps, waitForFocus: () => Promise<boolean>) {
  const url = getUri();
  if (!url) return;
  try {
    const path = await downloadToDevice(url);
    if (!(await waitForFocus())) return;
    if (!path) throw new Error("The file couldn't be downloaded.");
    await shareFile({path, type: 'application/pdf', message: '📄 เอกสารกรมธรรม์'});
  } catch (failure) {
    if (__DEV__) console.warn(failure);
    openFlashMessage?.(NOT_SHARED_MESSAGE);
  }
}
