import {File, Paths} from 'expo-file-system';

/** Writes a PNG picture into the app's own storage, over an earlier one of the same name, and gives its address. */
export async function writePng(name: string, base64: string): Promise<string> {
  const file = new File(Paths.cache, name);
  file.write(base64, {encoding: 'base64'});
  return file.uri;
}
