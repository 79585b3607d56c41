import {File} from 'expo-file-system';
import {requestPermissionsAsync, saveToLibraryAsync} from 'expo-media-library/legacy';
import {Platform} from 'react-native';
import {showSettingsPrompt} from './showSettingsPrompt';
import {toFileUrl} from './toFileUrl';

export interface SavingOptions {
  /** Whether to keep the original, which is otherwise deleted on Android. Set this if the photo stays on the screen. */
  keepsFile?: boolean;
  /**
   * Waits until the screen with the image has the focus. Resolves to `false` if that screen has been closed. Only
   * called in browsers, before the share sheet opens.
   */
  waitForFocus?: () => Promise<boolean>;
}

/** Saves an image to the device's gallery. Rejects if the user denies access or the image can't be saved. */
export async function saveToGallery(path: string, {keepsFile = false}: SavingOptions = {}) {
  const uri = toFileUrl(path);
  const {granted, canAskAgain} = await requestPermissionsAsync(true);
  if (!granted && !canAskAgain) showSettingsPrompt();
  if (!granted) throw new Error('The app has no access to the gallery.');
  await saveToLibraryAsync(uri);
  if (keepsFile || Platform.OS !== 'android') return;
  try {
    // Deletes the original. If it is in the downloads folder, Android's gallery would show the image twice.
    new File(uri).delete();
  } catch {
    // The gallery may then show the image twice, which is harmless.
  }
}
