import {keepFile, offerFile, readFile, savedName} from './browserFiles';

/** Tablets give themselves out as a Mac. */
const isApplePhone = () =>
  /iPhone|iPad|iPod/.test(navigator.userAgent) ||
  (navigator.userAgent.includes('Macintosh') && navigator.maxTouchPoints > 1);

/**
 * Puts a picture among the user's downloads, the only place that a page can write to. On iPhones no app looks for pictures
 * there: the share sheet can save it among the photos. Fails when the user closes that. What is drawn on the page can be
 * saved again then; a photo, which keeps its file, would be lost and goes to the downloads.
 */
export async function saveToGallery(uri: string, {keepsFile: isPhoto = false} = {}) {
  if (!isPhoto && !savedName(uri) && isApplePhone()) {
    const isChosen = await offerFile(await readFile(uri));
    if (isChosen === false) throw new Error('The user has closed the share sheet.');
    if (isChosen) return;
  }
  await keepFile(uri);
}
