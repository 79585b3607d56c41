import {convertFormatToStr, PHONE_DIGITS} from '@/core/lib/text/formats';
import type {FormField, ValueMap} from '@/core/types/form';
import {withoutRows} from './fields';

/** Whether an answer is missing, or a text too short for its field. */
export const isMissing = (value: unknown, {format, minLength = 0}: FormField) =>
  !value ||
  (format === 'phone_number' && typeof value === 'string' && value.length < PHONE_DIGITS) ||
  convertFormatToStr(value).length < minLength;

/** Whether a form still lacks an answer that it requires. */
export const lacksAnswer = (form: readonly FormField[], answers: ValueMap) =>
  withoutRows(form).some((field) => field.isRequire && isMissing(answers[field.ref ?? ''], field));
