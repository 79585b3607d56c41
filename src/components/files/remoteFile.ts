import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {saveToCameraRoll} from '@/core/device/gallery';
import {isImage} from '@/core/lib/files';
import {CONVERT_IMG} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {shareFile} from '@/platform/shareFile';
import {downloadToDevice} from './onDownloadFile';

export interface RemoteFileProps {
  /** Gives the web address of the file. */
  getUri: () => string | undefined;
  openFlashMessage?: (message: FlashMessage) => void;
}

export const SAVED_MESSAGE: FlashMessage = {type: 'success', header: 'ดาวน์โหลดรูปภาพสำเร็จ'};
export const NOT_SAVED_MESSAGE: FlashMessage = {type: 'warn', header: 'บันทึกภาพไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'};
export const NOT_SHARED_MESSAGE: FlashMessage = {type: 'warn', header: 'แชร์ไฟล์ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'};

/** The server draws a document as a picture. The file itself has to do when it can't. */
async function fetchImageUrl(address: string): Promise<string> {
  const {success, result} = await POST(CONVERT_IMG, {url: address});
  return success ? result.url_download : address;
}

/** Saves a file as a picture into the gallery. */
export async function saveAsImage({getUri, openFlashMessage}: RemoteFileProps, waitForFocus: () => Promise<boolean>) {
  const address = getUri();
  if (!address) return;
  try {
    const path = await downloadToDevice(isImage(address) ? address : await fetchImageUrl(address));
    openFlashMessage?.(
      path && (await saveToCameraRoll(path, {waitForFocus})) !== null ? SAVED_MESSAGE : NOT_SAVED_MESSAGE,
    );
  } catch (failure) {
    if (__DEV__) console.warn(failure);
    openFlashMessage?.(NOT_SAVED_MESSAGE);
  }
}

/**
 * Sends a file on through the device's share sheet. Who has left meanwhile gets none: over the next customer's paper it
 * would pass for theirs.
 */
export async function sharePDF({getUri, openFlashMessage}: RemoteFileProps, waitForFocus: () => Promise<boolean>) {
  const address = getUri();
  if (!address) return;
  try {
    const path = await downloadToDevice(address);
    if (!(await waitForFocus())) return;
    if (!path) throw new Error("The file can't be had.");
    await shareFile({path, type: 'application/pdf', message: '📄 เอกสารกรมธรรม์'});
  } catch (failure) {
    if (__DEV__) console.warn(failure);
    openFlashMessage?.(NOT_SHARED_MESSAGE);
  }
}
