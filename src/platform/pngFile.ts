import {Directory, File} from 'expo-file-system';
import {lastingFolder} from './moveToLastingFolder';

/**
 * Writes a PNG picture into the app's own storage and gives its address. Each gets a folder of its own: a picture of the
 * same name may still wait to be uploaded with something else.
 */
export async function writePng(name: string, base64: string): Promise<string> {
  const folder = new Directory(lastingFolder(), 'png', String(Date.now()));
  folder.create({intermediates: true, idempotent: true});
  const file = new File(folder, name);
  await file.write(base64, {encoding: 'base64'});
  return file.uri;
}
