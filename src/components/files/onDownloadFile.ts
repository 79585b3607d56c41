import {currentTime} from '@/core/clock';
import {checkPermission} from '@/core/device/permissions';
import {findTypeFile, isWebUrl} from '@/core/lib/files';
import {downloadFile} from '@/platform/downloadFile';

/**
 * Called with the path of the file, with "error" if the download has failed, or with `undefined` if the download
 * couldn't start.
 */
export type DownloadCallback = (path?: string) => void;

/**
 * Starts a download and resolves immediately. Calls `callback` exactly once: when the download has ended, or if it
 * couldn't start.
 */
export async function onDownloadFile(url: string | undefined, callback: DownloadCallback = () => {}) {
  if (isWebUrl(url)) void download(url, callback);
  else callback();
}

/** Downloads a file and resolves to its path, or to `undefined` if it couldn't be downloaded. */
export const downloadToDevice = (url: string | undefined) =>
  new Promise<string | undefined>((resolve) => {
    void onDownloadFile(url, (path) => resolve(path === 'error' ? undefined : path));
  });

async function download(url: string, callback: DownloadCallback) {
  if (await checkPermission()) callback(await downloadFile(url, createFileName(url)).catch(() => 'error'));
  else callback();
}

/** Creates a file name with the URL's extension. Drops the URL's query, as apps can't open a file like `1.pdf?v=2`. */
function createFileName(url: string, now = currentTime()): string {
  const [urlWithoutQuery] = url.split(/[?#]/, 1);
  return `kuv_${Math.floor(now.getTime() + now.getSeconds() / 2)}.${findTypeFile(urlWithoutQuery)}`;
}
