import {delay} from '@/core/clock';
import {fileCopies} from '@/platform/fileCopies';
import {pickUnusedFiles} from './begunJob';

/**
 * Delay in milliseconds before files are removed, so that a newly opened screen can render first. It has to be so short
 * that the user can't pick an image on that screen in the meantime, as the image would be removed, too.
 */
const RENDER_DELAY = 1000;

/**
 * Removes the customers' images and documents that are no longer needed. Called when the first screen opens after the
 * app's start, a sign-in or a sign-out: no form is open then, so only the begun jobs refer to files.
 */
export async function removeUnusedFiles() {
  await delay(RENDER_DELAY);
  try {
    const files = await fileCopies.list();
    // Forms that have just been closed store their answers a moment later.
    await delay(RENDER_DELAY);
    await Promise.allSettled(pickUnusedFiles(files).map(fileCopies.remove));
  } catch (failure) {
    // The files are removed next time.
    if (__DEV__) console.warn(failure);
  }
}
