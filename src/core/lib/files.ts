import type {PickedFile} from '@/core/types/files';
import type {OpenRecord} from '@/core/types/records';
import {appendFile} from '@/platform/formFiles';

/** Returns the extension of a file name in lower case, or the whole name if it has no extension. */
export const fileType = (name: string) => textAfterLast(name, '.').toLowerCase();

/** Returns the extension of a file path in its original case, or the file name if it has no extension. */
export const findTypeFile = (path = '') => textAfterLast(textAfterLast(path, '/'), '.');

export const isImage = (path = '') => /[/.](gif|jpg|jpeg|tiff|png)$/i.test(path);

/** Whether a value is an HTTP or HTTPS URL. */
export const isWebUrl = (value: unknown): value is string => typeof value === 'string' && /^https?:\/\//i.test(value);

/**
 * Returns a URL from a chat message or a notification if it is a web, e-mail or phone link. Other URLs may be harmful.
 */
export const pickSafeUrl = (url: unknown) =>
  /^(https?:\/\/|mailto:|tel:)/i.test(String(url)) ? String(url) : undefined;

/** Returns a URL for a PDF that the server sends as a URL or as Base64 data. */
export const pdfUrlFromUrlOrBase64 = (document: string) =>
  isWebUrl(document) ? document : `data:application/pdf;base64,${document}`;

/** Whether a URL leads to a PDF, judging by its extension, which may be followed by a query. */
export const isPdf = (url: string) => /^data:application\/pdf|\.pdf([?#]|$)/i.test(url);

/** One part of a multipart form. */
export type FormPart = readonly [name: string, value: unknown];

/** Returns the given fields of a record as form parts. */
export const pickFormParts = <T extends object>(record: T, ...names: (keyof T & string)[]): FormPart[] =>
  names.map((name) => [name, record[name]]);

/**
 * Creates a multipart form with the given parts, in their order. Several parts can have the same name. Omits parts with
 * the value `undefined`, and converts arrays and records to JSON.
 */
export function partsToFormData(parts: readonly FormPart[]): FormData {
  const form = new FormData();
  for (const [name, value] of parts) {
    if (value === undefined) continue;
    if (isFile(value)) appendFile(form, name, value);
    else form.append(name, isNested(value) ? JSON.stringify(value) : String(value ?? ''));
  }
  return form;
}

/**
 * Converts a record to form parts. An array becomes one part per element, such as "images[0]". An array of records
 * becomes one part per field, such as "drivers[0][name]".
 */
export const toFormParts = (record: OpenRecord): FormPart[] =>
  Object.entries(record).flatMap(([key, value]) =>
    Array.isArray(value)
      ? value.flatMap((element, index) => elementParts(`${key}[${index}]`, element))
      : [[key, value] as const],
  );

export const objToformData = (record: OpenRecord): FormData => partsToFormData(toFormParts(record));

const textAfterLast = (text: string, separator: string) => text.slice(text.lastIndexOf(separator) + 1);

const isNested = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !(value instanceof Date);

const isFile = (value: unknown): value is PickedFile =>
  isNested(value) && Boolean(value.uri && value.name && value.type);

const elementParts = (name: string, element: unknown): FormPart[] =>
  isNested(element) && !isFile(element)
    ? Object.entries(element).map(([field, value]) => [`${name}[${field}]`, value])
    : [[name, element]];
