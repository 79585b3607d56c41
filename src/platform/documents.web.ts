import {chooseFile, holdFile} from './browserFiles';
import type {Document} from './documents';

/** Lets the user pick one document of a MIME type. Nothing when they cancel. */
export async function chooseDocument(accept: string): Promise<Document | null> {
  const file = await chooseFile({accept});
  // The dialog can be told to show all files.
  if (file?.type !== accept) return null;
  const {type, name, size} = file;
  return {uri: holdFile(file), type, name, size};
}
