import type {FormField} from '@/core/types/form';

/** Returns a copy of the form with changed settings for some of its fields. `changes` is keyed by `ref`. */
export const overrideFields = (
  form: readonly FormField[],
  changes: Readonly<Record<string, FormField | false>>,
): FormField[] =>
  form.map((field) => ({
    ...field,
    ...(field.rowitems && {rowitems: overrideFields(field.rowitems, changes)}),
    ...changes[field.ref ?? ''],
  }));
