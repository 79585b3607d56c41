import {delay} from '@/core/clock';
import {fileCopies} from '@/platform/fileCopies';
import {pickUnusedFiles} from './begunJob';

/** The screen that opens is drawn first. Nobody has picked a picture in it by then. */
const RENDER_DELAY = 1000;

/**
 * Removes the customers' pictures and documents of which nothing is left but the file. It is called when the first screen
 * opens after a start, a sign-in or a sign-out: then no form is open, and only the jobs that the user has begun still name
 * files.
 */
export async function removeUnusedFiles() {
  await delay(RENDER_DELAY);
  try {
    const files = await fileCopies.list();
    // A form that has just been closed keeps its answers a moment later.
    await delay(RENDER_DELAY);
    await Promise.allSettled(pickUnusedFiles(files).map(fileCopies.remove));
  } catch (failure) {
    // The next time removes them.
    if (__DEV__) console.warn(failure);
  }
}
