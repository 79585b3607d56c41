import {nameFor, readFile, savedName, saveFile} from './browserFiles';

/** Puts a picture among the user's downloads, the only place that a page can write to. */
export async function saveToGallery(uri: string) {
  if (savedName(uri)) return;
  const file = await readFile(uri);
  saveFile(file, nameFor(file));
}
