import {ensureDownloaded, heldFileName, openShareSheet, readFile} from './browserFiles';
import {isApplePhone, isChatBrowser} from './browserLimits';
import type {SavingOptions} from './gallery';

/**
 * Puts a picture among the user's downloads, the only place that a page can write to. On iPhones no app looks for pictures
 * there: the share sheet can save it among the photos. Fails when the user closes that. What is drawn on the page can be
 * saved again then; a photo, which keeps its file, would be lost and goes to the downloads, if there are any. So does what
 * belongs to a screen that the user has left: the sheet would seem to offer what they see by now.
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
