import {Directory, File} from 'expo-file-system';
import {attachmentFolder} from './moveOutOfCacheOnAndroid';

/**
 * Saves a PNG image to the app's own storage and returns its URI. Each image gets its own folder, as an earlier image
 * with the same name may still be waiting to be uploaded.
 */
export async function writePng(name: string, base64: string): Promise<string> {
  const folder = new Directory(attachmentFolder(), 'png', String(Date.now()));
  folder.create({intermediates: true, idempotent: true});
  const file = new File(folder, name);
  await file.write(base64, {encoding: 'base64'});
  return file.uri;
}
