import {chooseFile, createCopyUrl} from './browserFiles';
import type {PickedDocument} from './documents';

/**
 * Lets the user pick a document of a MIME type. Resolves to `null` if the user cancels, and to `false` for a document
 * of another type. `onChosen` is called before the document is read, which takes a while if it is stored in the cloud.
 */
export async function chooseDocument(accept: string, onChosen?: () => void): Promise<PickedDocument | null | false> {
  const file = await chooseFile({accept});
  if (!file) return null;
  // Checks the type, as users can make the file dialog show all files.
  if (file.type !== accept) return false;
  onChosen?.();
  const {type, name, size} = file;
  return {uri: await createCopyUrl(file), type, name, size};
}
