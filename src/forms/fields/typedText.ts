import {flattenRows} from '@/core/forms/fields';
import {convertFormatToStr, textCheckFormat} from '@/core/lib/text/formats';
import type {FormField} from '@/core/types/form';

/** The field with that `ref`, also within a row. */
export const findField = (form: readonly FormField[], ref: string): FormField | undefined =>
  flattenRows(form).find((field) => field.ref === ref);

/** Whether a field takes a typed text. A longer one is refused as a whole; the separators don't count. */
export function isTextAllowed(field: FormField | undefined, text: string, digitsOnly = false): boolean {
  const typed = textCheckFormat(field?.ref ?? '', text, field);
  const longest = field?.maxLength ?? field?.inputProp?.maxLength ?? Infinity;
  return typed.length <= longest && (!digitsOnly || /^(\d*|\s*)$/.test(typed));
}

/** Whether an answer has exactly that many characters, such as the 10 of a phone number. */
export const hasLength = (answer: unknown, length: number) => convertFormatToStr(answer).length === length;
