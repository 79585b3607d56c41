import {ensureDownloaded, heldFileName, openShareSheet, readFile} from './browserFiles';
import {isApplePhone, isChatBrowser} from './browserLimits';
import type {SavingOptions} from './gallery';

/**
 * Saves an image to the user's downloads, the only place to which a page can write. On iPhones and iPads, photo apps
 * don't find images there, so this opens the share sheet, from which the user can save the image to their photos. The
 * same happens in chat apps, whose browsers can't save files. Rejects if the user closes the share sheet or the file
 * can't be saved.
 *
 * The share sheet isn't used if the user has left the screen, as they would think that it shares what they see now.
 * Outside chat apps, it isn't used for photos from the camera (`keepsFile`) either: they would be lost if the user
 * closed it, while other images can be saved again.
 */
export async function saveToGallery(
  uri: string,
  {keepsFile: isPhoto = false, waitForFocus = async () => true}: SavingOptions = {},
) {
  const hasSheet = isChatBrowser() || (isApplePhone() && !isPhoto);
  if (hasSheet && (await waitForFocus())) {
    const isChosen = await openShareSheet(await readFile(uri), heldFileName(uri));
    if (isChosen === false) throw new Error('The user has closed the share sheet.');
    if (isChosen) return;
  }
  await ensureDownloaded(uri);
}
