import {delay} from '@/core/clock';
import {fileCopies} from '@/platform/fileCopies';
import {pickUnusedFiles} from './begunJob';

/**
 * Delay in milliseconds before files are removed, so that a newly opened screen can render first. If it were longer,
 * the user could already have picked an image on that screen, which would be removed, too.
 */
const RENDER_DELAY = 1000;

/** Removes the cached images of the signed-out user, such as photos of customers' ID cards. */
export async function removeCachedImages() {
  // Waits for the closed screens, which may still have been loading images.
  await delay(RENDER_DELAY);
  await fileCopies.removeCachedImages();
}

/**
 * Removes the customers' images and documents that no begun job uses. Only call this when no form is open, such as
 * right after the app's start, a sign-in or a sign-out. Otherwise, it could remove files that the form still needs.
 */
export async function removeUnusedFiles() {
  await delay(RENDER_DELAY);
  try {
    const files = await fileCopies.list();
    // Waits for forms that have just been closed, as they store their answers a moment later.
    await delay(RENDER_DELAY);
    await Promise.allSettled(pickUnusedFiles(files).map(fileCopies.remove));
  } catch (failure) {
    // The files are removed next time.
    if (__DEV__) console.warn(failure);
  }
}
