import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {nameFor, readFile, savedName} from './browserFiles';
import {saveToGallery} from './gallery';
import type {SharedFile} from './shareFile';

/** Opens the device's share sheet. Where a page has none, the user gets the file among the downloads, to send it on, and is told so. */
export async function shareFile({path, type, message}: SharedFile) {
  const bytes = new Blob([await readFile(path)], {type});
  const files = [new File([bytes], savedName(path) ?? nameFor(bytes), {type})];
  try {
    if (navigator.canShare?.({files})) return await navigator.share({files, text: message});
  } catch (failure) {
    if ((failure as Error).name === 'AbortError') return;
  }
  await saveToGallery(path);
  openFlashMessage({type: 'success', header: 'ดาวน์โหลดไฟล์สำเร็จ'});
}
