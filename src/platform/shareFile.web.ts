import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {ensureDownloaded, heldFileName, openShareSheet, readFile} from './browserFiles';
import type {SharedFile} from './shareFile';

/**
 * Opens the device's share sheet for a file. If the page can't open one, saves the file to the user's downloads and
 * shows a message.
 */
export async function shareFile({path, type, message}: SharedFile) {
  const file = new Blob([await readFile(path)], {type});
  if ((await openShareSheet(file, heldFileName(path), message)) !== undefined) return;
  await ensureDownloaded(path);
  openFlashMessage({type: 'success', header: 'ดาวน์โหลดไฟล์สำเร็จ'});
}
