import {Directory, File, Paths} from 'expo-file-system';
import {Platform} from 'react-native';

/**
 * Where pictures and documents lie that forms hold. Android empties the caches of all apps when it runs out of room, also
 * under an open form. An iPhone would copy the other place to its user's cloud.
 */
export const lastingFolder = () => (Platform.OS === 'android' ? Paths.document : Paths.cache);

/** Moves a copy there from the cache, which takes no room, and gives its address. */
export async function moveToLastingFolder(uri: string): Promise<string> {
  if (Platform.OS !== 'android') return uri;
  try {
    const folder = new Directory(lastingFolder(), 'copies');
    folder.create({intermediates: true, idempotent: true});
    const copy = new File(uri);
    await copy.move(folder);
    return copy.uri;
  } catch {
    // There may be no room left for the folder. What is in the cache can still be sent.
    return uri;
  }
}
