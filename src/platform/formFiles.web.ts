import type {PickedFile} from '@/core/types/files';
import {readFile} from './browserFiles';

/** The bytes of files that so far only hold their place in a form. */
const loading = new WeakMap<File, Promise<Blob>>();

/** Adds a file to a multipart form. Its place is taken at once; the bytes follow from its address. */
export function appendFile(form: FormData, name: string, file: PickedFile) {
  const place = new File([], file.name, {type: file.type});
  const bytes = readFile(file.uri);
  // A file that cannot be read fails the request, not the screen that builds the form.
  bytes.catch(() => {});
  loading.set(place, bytes);
  form.append(name, place);
}

/** Completes when the form holds the bytes of all its files; fails when one could not be read. */
export async function waitForFiles(form: FormData) {
  const filled = ([name, part]: [string, FormDataEntryValue]) => {
    const bytes = part instanceof File && loading.get(part);
    if (!bytes) return [name, part] as const;
    return bytes.then((blob) => [name, new File([blob], part.name, {type: part.type})] as const);
  };
  const parts = await Promise.all([...form.entries()].map(filled));
  // Parts of one name can't be replaced one by one.
  for (const [name] of parts) form.delete(name);
  for (const [name, part] of parts) form.append(name, part as File);
}
