import {currentTime} from '@/core/clock';
import {checkPermission} from '@/core/device/permissions';
import {findTypeFile, isWebUrl} from '@/core/lib/files';
import {downloadFile} from '@/platform/downloadFile';

/** The file's path; "error" when it couldn't be had, and nothing when it wasn't asked for. */
export type DownloadCallback = (path?: string) => void;

/**
 * Downloads a file to where the user finds it. It completes at once; `callback` tells, exactly once, how the download
 * has ended.
 */
export async function onDownloadFile(address: string | undefined, callback: DownloadCallback = () => {}) {
  if (isWebUrl(address)) void download(address, callback);
  else callback();
}

/** The path of a downloaded file; nothing when it can't be had. */
export const downloadToDevice = (address: string | undefined) =>
  new Promise<string | undefined>((resolve) => {
    void onDownloadFile(address, (path) => resolve(path === 'error' ? undefined : path));
  });

async function download(address: string, callback: DownloadCallback) {
  if (await checkPermission()) callback(await downloadFile(address, createFileName(address)).catch(() => 'error'));
  else callback();
}

/** Without the query: a file whose name ends with it opens in no app. */
function createFileName(address: string, now = currentTime()): string {
  const [plain] = address.split(/[?#]/, 1);
  return `kuv_${Math.floor(now.getTime() + now.getSeconds() / 2)}.${findTypeFile(plain)}`;
}
