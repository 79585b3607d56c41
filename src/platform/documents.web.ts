import {chooseFile, createCopyUrl} from './browserFiles';
import type {PickedDocument} from './documents';

/**
 * Lets the user pick one document of a MIME type. Nothing when they cancel, false when it is of another type. `onChosen` is
 * called before it is read, which takes a while where it lies in the cloud.
 */
export async function chooseDocument(accept: string, onChosen?: () => void): Promise<PickedDocument | null | false> {
  const file = await chooseFile({accept});
  if (!file) return null;
  // The dialog can be told to show all files.
  if (file.type !== accept) return false;
  onChosen?.();
  const {type, name, size} = file;
  return {uri: await createCopyUrl(file), type, name, size};
}
