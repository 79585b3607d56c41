import {nameFor, readFile, savedName} from './browserFiles';
import {saveToGallery} from './gallery';
import type {SharedFile} from './shareFile';

/** Opens the device's share sheet. Where a page has none, the user gets the file among his downloads, to send it on. */
export async function shareFile({path, type, message}: SharedFile) {
  const bytes = new Blob([await readFile(path)], {type});
  const files = [new File([bytes], savedName(path) ?? nameFor(bytes), {type})];
  try {
    if (navigator.canShare?.({files})) return await navigator.share({files, text: message});
  } catch (failure) {
    if ((failure as Error).name === 'AbortError') return;
  }
  await saveToGallery(path);
}
