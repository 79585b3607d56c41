import {Directory, File, Paths} from 'expo-file-system';
import {Platform} from 'react-native';

/**
 * Returns the folder for images and documents that are attached to forms. On Android, this is the document folder, as
 * the OS may clear the cache while a form is open. On iPhones, it is the cache, as iOS copies the document folder to
 * the user's cloud.
 */
export const attachmentFolder = () => (Platform.OS === 'android' ? Paths.document : Paths.cache);

/** On Android, moves a file from the cache into `attachmentFolder`. Returns the URI of the file. */
export async function moveOutOfCacheOnAndroid(uri: string): Promise<string> {
  if (Platform.OS !== 'android') return uri;
  try {
    const folder = new Directory(attachmentFolder(), 'copies');
    folder.create({intermediates: true, idempotent: true});
    const copy = new File(uri);
    await copy.move(folder);
    return copy.uri;
  } catch {
    // If the file can't be moved, for example because the storage is full, it can still be sent from the cache.
    return uri;
  }
}
