import type {PickedFile} from '@/core/types/files';
import {readFile} from './browserFiles';

/** The content of each file, which may still be loading, keyed by the file's placeholder in the form. */
const loading = new WeakMap<File, Promise<Blob>>();

/**
 * Adds a placeholder for a file to a multipart form, and starts to read the file. `waitForFiles` inserts the content.
 */
export function appendFile(form: FormData, name: string, file: PickedFile) {
  const placeholder = new File([], file.name, {type: file.type});
  const bytes = readFile(file.uri);
  // Prevents an unhandled rejection: `waitForFiles` reports a file that can't be read.
  bytes.catch(() => {});
  loading.set(placeholder, bytes);
  form.append(name, placeholder);
}

/** Resolves when the form contains the content of all its files. Rejects if a file can't be read. */
export async function waitForFiles(form: FormData) {
  const fillPart = ([name, part]: [string, FormDataEntryValue]) => {
    const bytes = part instanceof File && loading.get(part);
    if (!bytes) return [name, part] as const;
    return bytes.then((blob) => [name, new File([blob], part.name, {type: part.type})] as const);
  };
  const parts = await Promise.all([...form.entries()].map(fillPart));
  // Replaces all parts together, as parts with the same name can't be replaced one by one.
  for (const [name] of parts) form.delete(name);
  for (const [name, part] of parts) form.append(name, part as File);
}
