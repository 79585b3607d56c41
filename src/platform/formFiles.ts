import type {PickedFile} from '@/core/types/files';

/** A part of a form, as React Native sends it. Only files have a `uri`. */
interface NativePart {
  headers: Record<string, string>;
  uri?: string;
  name?: string;
}

/**
 * Restores the file name in a part's headers. React Native percent-encodes it, so the servers would store and show a
 * Thai name as "%E0%B8%81…". Like in browsers, only the characters that would end the name stay encoded.
 */
function restoreFileName(part: NativePart): NativePart {
  if (!part.uri || !part.name) return part;
  const name = part.name.replace(/["\r\n]/g, encodeURIComponent);
  const disposition = part.headers['content-disposition'].replace(/filename=".*"/, () => `filename="${name}"`);
  return {...part, headers: {...part.headers, 'content-disposition': disposition}};
}

/** Adds a file to a multipart form. On phones, the network layer reads the content of the file from its URI. */
export function appendFile(form: FormData, name: string, file: PickedFile) {
  form.append(name, {uri: file.uri, name: file.name, type: file.type} as unknown as Blob);
  const {getParts} = FormData.prototype as FormData & {getParts(): NativePart[]};
  Object.assign(form, {getParts: () => getParts.call(form).map(restoreFileName)});
}

/** Resolves when the form contains the content of all its files. On phones, there is nothing to wait for. */
export const waitForFiles = async (_form: FormData) => {};
