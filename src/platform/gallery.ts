import {File} from 'expo-file-system';
import {requestPermissionsAsync, saveToLibraryAsync} from 'expo-media-library/legacy';
import {Platform} from 'react-native';
import {showSettingsPrompt} from './showSettingsPrompt';
import {toFileUrl} from './toFileUrl';

export interface SavingOptions {
  /** The picture is still shown, or sent on. */
  keepsFile?: boolean;
  /** Completes with whether the user is still where they asked for it. Browsers may have to open a sheet there. */
  waitForFocus?: () => Promise<boolean>;
}

/** Puts a picture into the device's gallery. Fails when the user forbids it or the device has no room. */
export async function saveToGallery(path: string, {keepsFile = false}: SavingOptions = {}) {
  const uri = toFileUrl(path);
  const {granted, canAskAgain} = await requestPermissionsAsync(true);
  if (!granted && !canAskAgain) showSettingsPrompt();
  if (!granted) throw new Error('The gallery may not be written to.');
  await saveToLibraryAsync(uri);
  if (keepsFile || Platform.OS !== 'android') return;
  try {
    // Android's gallery also shows the folder of downloads, from which most pictures come.
    new File(uri).delete();
  } catch {
    // Then it shows the picture twice.
  }
}
