import type {FormField} from '@/core/types/form';

/** The form with changes to some of its fields, by their `ref`. */
export const overrideFields = (
  form: readonly FormField[],
  changes: Readonly<Record<string, FormField | false>>,
): FormField[] =>
  form.map((field) => ({
    ...field,
    ...(field.rowitems && {rowitems: overrideFields(field.rowitems, changes)}),
    ...changes[field.ref ?? ''],
  }));
