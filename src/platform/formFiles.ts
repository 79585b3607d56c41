import type {PickedFile} from '@/core/types/files';

/** Adds a file to a multipart form. On phones, the network layer reads the content of the file from its URI. */
export function appendFile(form: FormData, name: string, file: PickedFile) {
  form.append(name, {uri: file.uri, name: file.name, type: file.type} as unknown as Blob);
}

/** Resolves when the form contains the content of all its files. On phones, there is nothing to wait for. */
export const waitForFiles = async (_form: FormData) => {};
