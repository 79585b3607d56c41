import type {FormField} from '@/core/types/form';

/** The form with changes to some of its fields, by their `ref`. */
export const withFields = (
  form: readonly FormField[],
  changes: Readonly<Record<string, FormField | false>>,
): FormField[] =>
  form.map((field) => ({
    ...field,
    ...(field.rowitems && {rowitems: withFields(field.rowitems, changes)}),
    ...changes[field.ref ?? ''],
  }));
