import {flattenRows} from '@/core/forms/fields';
import {convertFormatToStr, textCheckFormat} from '@/core/lib/text/formats';
import type {FormField} from '@/core/types/form';

/** Returns the field with the given `ref`. The field may be in a row. */
export const findField = (form: readonly FormField[], ref: string): FormField | undefined =>
  flattenRows(form).find((field) => field.ref === ref);

/**
 * Whether a field accepts a typed text. The text mustn't exceed the field's maximum length and, with `digitsOnly`, must
 * consist of digits or be blank. Characters that aren't stored, such as the commas of an amount, are ignored.
 */
export function isTextAllowed(field: FormField | undefined, text: string, digitsOnly = false): boolean {
  const cleaned = textCheckFormat(field?.ref ?? '', text, field);
  const maxLength = field?.maxLength ?? field?.inputProp?.maxLength ?? Infinity;
  return cleaned.length <= maxLength && (!digitsOnly || /^(\d*|\s*)$/.test(cleaned));
}

/** Whether an answer has `length` characters, not counting dashes and commas, e.g. the 10 digits of a phone number. */
export const hasLength = (answer: unknown, length: number) => convertFormatToStr(answer).length === length;
