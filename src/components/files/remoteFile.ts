import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {saveToCameraRoll} from '@/core/device/gallery';
import {isImage} from '@/core/lib/files';
import {CONVERT_IMG} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {shareFile} from '@/platform/shareFile';
import {onDownloadFile} from './onDownloadFile';

export interface RemoteFileProps {
  /** Gives the web address of the file. */
  getUri: () => string | undefined;
  openFlashMessage?: (message: FlashMessage) => void;
}

export const saved: FlashMessage = {type: 'success', header: 'ดาวน์โหลดรูปภาพสำเร็จ'};

/** Calls `use` with the path of the downloaded file, or not at all. */
const withFile = (address: string | undefined, use: (path: string) => void) =>
  onDownloadFile(address, (path) => path && path !== 'error' && use(path));

/** The server draws a document as a picture. The file itself has to do when it can't. */
async function pictureOf(address: string): Promise<string> {
  const {success, result} = await POST<{url_download: string}>(CONVERT_IMG, {url: address});
  return success ? result.url_download : address;
}

/** Saves a file as a picture into the gallery. Only a success is told. */
export async function savePicture({getUri, openFlashMessage}: RemoteFileProps) {
  const address = getUri();
  if (!address) return;
  try {
    const picture = isImage(address) ? address : await pictureOf(address);
    await withFile(picture, async (path) => {
      if ((await saveToCameraRoll(path)) !== null) openFlashMessage?.(saved);
    });
  } catch (failure) {
    if (__DEV__) console.warn(failure);
  }
}

/** Sends a file on through the device's share sheet. */
export const sharePDF = ({getUri}: RemoteFileProps) =>
  withFile(getUri(), (path) =>
    shareFile({path, type: 'application/pdf', message: '📄 เอกสารกรมธรรม์'}).catch(
      (failure) => __DEV__ && console.warn(failure),
    ),
  );
