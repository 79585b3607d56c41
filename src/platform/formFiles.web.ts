import type {PickedFile} from '@/core/types/files';

const loading = new WeakMap<FormData, Promise<void>[]>();

/** Adds a file to a multipart form. Its place is taken at once; the bytes follow from its address. */
export function appendFile(form: FormData, name: string, file: PickedFile) {
  form.append(name, new Blob([], {type: file.type}), file.name);
  const bytes = fetch(file.uri)
    .then((answer) => answer.blob())
    .then((blob) => form.set(name, new Blob([blob], {type: file.type}), file.name));
  // A file that cannot be read fails the request, not the screen that builds the form.
  bytes.catch(() => {});
  loading.set(form, [...(loading.get(form) ?? []), bytes]);
}

/** Completes when the form holds the bytes of all its files; fails when one could not be read. */
export async function filesReady(form: FormData) {
  await Promise.all(loading.get(form) ?? []);
}
