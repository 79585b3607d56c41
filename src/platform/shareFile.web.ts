import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {ensureDownloaded, heldFileName, openShareSheet, readFile} from './browserFiles';
import type {SharedFile} from './shareFile';

/** Opens the device's share sheet. Where a page has none, the user gets the file among the downloads, to send it on, and is told so. */
export async function shareFile({path, type, message}: SharedFile) {
  const file = new Blob([await readFile(path)], {type});
  if ((await openShareSheet(file, heldFileName(path), message)) !== undefined) return;
  await ensureDownloaded(path);
  openFlashMessage({type: 'success', header: 'ดาวน์โหลดไฟล์สำเร็จ'});
}
