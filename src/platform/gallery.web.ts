import {ensureDownloaded, heldFileName, openShareSheet, readFile} from './browserFiles';
import {isIphoneOrIpad, isLimitedBrowser} from './browserLimits';
import type {SavingOptions} from './gallery';

/**
 * Saves an image to the user's downloads, or opens the share sheet, from which the user can save the image. The share
 * sheet is used on iPhones and iPads, where photo apps don't find images in the downloads, and in browsers that can't
 * save files. Rejects if the user closes the share sheet or the file can't be saved.
 *
 * If the user has opened another screen in the meantime, the share sheet waits until they return, as it would otherwise
 * seem to share that screen. If the screen with the image has been closed, the app tries to download the image instead.
 *
 * Photos from the camera (`keepsFile`) are saved to the downloads wherever possible, as they would be lost if the user
 * closed the share sheet.
 */
export async function saveToGallery(
  uri: string,
  {keepsFile: isPhoto = false, waitForFocus = async () => true}: SavingOptions = {},
) {
  const hasSheet = isLimitedBrowser() || (isIphoneOrIpad() && !isPhoto);
  if (hasSheet && (await waitForFocus())) {
    const isChosen = await openShareSheet(await readFile(uri), heldFileName(uri));
    if (isChosen === false) throw new Error('The user has closed the share sheet.');
    if (isChosen) return;
  }
  await ensureDownloaded(uri);
}
