import type {PickedFile} from '@/core/types/files';
import type {OpenRecord} from '@/core/types/records';
import {appendFile} from '@/platform/formFiles';

/** The extension of a file name in small letters. */
export const fileType = (name: string) => afterLast(name, '.').toLowerCase();

/** The extension of the last segment of a path, as it is written. */
export const findTypeFile = (path = '') => afterLast(afterLast(path, '/'), '.');

export const isImage = (path = '') => /[/.](gif|jpg|jpeg|tiff|png)$/i.test(path);

/** A record as a multipart form. A list gives one part for each field of each element; files travel as files. */
export function objToformData(record: OpenRecord): FormData {
  const form = new FormData();
  for (const [key, value] of Object.entries(record)) {
    if (!Array.isArray(value)) append(form, key, value);
    else for (const [index, element] of value.entries()) appendElement(form, `${key}[${index}]`, element);
  }
  return form;
}

const afterLast = (text: string, mark: string) => text.slice(text.lastIndexOf(mark) + 1);

const isRecord = (value: unknown): value is OpenRecord =>
  typeof value === 'object' && value !== null && !(value instanceof Date);

const isFile = (value: unknown): value is PickedFile =>
  isRecord(value) && Boolean(value.uri && value.name && value.type);

function appendElement(form: FormData, name: string, element: unknown) {
  if (!isRecord(element) || isFile(element)) append(form, name, element);
  else for (const [field, value] of Object.entries(element)) append(form, `${name}[${field}]`, value);
}

function append(form: FormData, name: string, value: unknown) {
  if (value === undefined) return;
  if (isFile(value)) appendFile(form, name, value);
  else form.append(name, isRecord(value) ? JSON.stringify(value) : String(value ?? ''));
}
