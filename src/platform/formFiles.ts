import type {PickedFile} from '@/core/types/files';

/** Adds a file to a multipart form. The phone's network layer reads the bytes from the address itself. */
export function appendFile(form: FormData, name: string, file: PickedFile) {
  form.append(name, {uri: file.uri, name: file.name, type: file.type} as unknown as Blob);
}

/** Completes when the form holds the bytes of all its files. */
export const waitForFiles = async (_form: FormData) => {};
