import type {PickedFile} from '@/core/types/files';
import type {OpenRecord} from '@/core/types/records';
import {appendFile} from '@/platform/formFiles';

/** The extension of a file name in small letters. */
export const fileType = (name: string) => textAfterLast(name, '.').toLowerCase();

/** The extension of the last segment of a path, as it is written. */
export const findTypeFile = (path = '') => textAfterLast(textAfterLast(path, '/'), '.');

export const isImage = (path = '') => /[/.](gif|jpg|jpeg|tiff|png)$/i.test(path);

/** Whether a file lies on a server. */
export const isWebUrl = (address: unknown): address is string =>
  typeof address === 'string' && /^https?:\/\//i.test(address);

/** An address out of a message, which anybody may have sent: nothing unless it leads to a web page, mail or the phone. */
export const pickSafeUrl = (address: unknown) =>
  /^(https?:\/\/|mailto:|tel:)/i.test(String(address)) ? String(address) : undefined;

/** The address of a PDF that the server sends by its address, or as it is in Base64. */
export const toPdfUrl = (document: string) =>
  isWebUrl(document) ? document : `data:application/pdf;base64,${document}`;

export const isPdf = (address: string) => address.startsWith('data:application/pdf') || fileType(address) === 'pdf';

/** One part of a multipart form. */
export type FormPart = readonly [name: string, value: unknown];

/** Some of a record's values as parts, by name. */
export const pickFormParts = <T extends object>(record: T, ...names: (keyof T & string)[]): FormPart[] =>
  names.map((name) => [name, record[name]]);

/** A multipart form of these parts, in their order. Names may repeat; files travel as files. */
export function partsToFormData(parts: readonly FormPart[]): FormData {
  const form = new FormData();
  for (const [name, value] of parts) {
    if (value === undefined) continue;
    if (isFile(value)) appendFile(form, name, value);
    else form.append(name, isNested(value) ? JSON.stringify(value) : String(value ?? ''));
  }
  return form;
}

/** The parts of a record. A list gives one part for each field of each element. */
export const toFormParts = (record: OpenRecord): FormPart[] =>
  Object.entries(record).flatMap(([key, value]) =>
    Array.isArray(value)
      ? value.flatMap((element, index) => elementParts(`${key}[${index}]`, element))
      : [[key, value] as const],
  );

export const objToformData = (record: OpenRecord): FormData => partsToFormData(toFormParts(record));

const textAfterLast = (text: string, mark: string) => text.slice(text.lastIndexOf(mark) + 1);

const isNested = (value: unknown): value is OpenRecord =>
  typeof value === 'object' && value !== null && !(value instanceof Date);

const isFile = (value: unknown): value is PickedFile =>
  isNested(value) && Boolean(value.uri && value.name && value.type);

const elementParts = (name: string, element: unknown): FormPart[] =>
  isNested(element) && !isFile(element)
    ? Object.entries(element).map(([field, value]) => [`${name}[${field}]`, value])
    : [[name, element]];
