import {frozen} from '@/core/frozen';
import type {FieldOption, FieldType, FormField} from '@/core/types/form';

// The words in which the form definitions are written. Each gives a new record.

type Id = FormField['id'];

/** A shared definition. Screens change a copy of it (`copyForm`). */
export const form = (...fields: FormField[]): readonly FormField[] => frozen(fields);

const field =
  (type: FieldType) =>
  (id: Id, ref: string, label?: string, more: FormField = {}): FormField => ({id, ref, type, label, ...more});

export const input = field('INPUT');
export const numeric = field('NUMERIC');

/** The tile of a picture or document. */
export const file = field('FILE');

/** `data` is the key under which the screen holds the options. The placeholder heads the option sheet. */
export const dropdown = (
  id: Id,
  ref: string,
  label: string | undefined,
  data: string | undefined,
  placeholder?: string,
  more: FormField = {},
): FormField => ({id, ref, type: 'DROPDOWN', label, data, labelKey: 'label', valueKey: 'value', placeholder, ...more});

/** A choice is a text that is both shown and stored, or a shown text with the value that it stores. */
export type Choice = string | readonly [label: string, value: unknown];

export const options = (...choices: readonly Choice[]): FieldOption[] =>
  choices.map((choice) => {
    const [label, value] = typeof choice === 'string' ? [choice, choice] : choice;
    return {label, value};
  });

export const radio = (
  id: Id,
  ref: string,
  label: string | undefined,
  choices: readonly Choice[],
  more: FormField = {},
): FormField => ({id, ref, type: 'RADIO', label, data: options(...choices), ...more});

/** Fields side by side. */
export const row = (id: Id, rowitems: FormField[], more: FormField = {}): FormField => ({
  id,
  type: 'ROW',
  ...more,
  rowitems,
});

/** A form in which every field is required. */
export const requiredForm = (...fields: FormField[]) => form(...fields.map(required));

/** Marks a field, or each field of a row, as required. */
export function required(entry: FormField): FormField {
  if (entry.rowitems) for (const item of entry.rowitems) required(item);
  else entry.isRequire = true;
  return entry;
}

// Settings of the text inputs.
export const readOnly = {editable: false} as const;
export const editable = {editable: true} as const;
export const phonePad = {keyboardType: 'phone-pad', returnKeyType: 'done'} as const;
export const numberPad = {keyboardType: 'numeric', returnKeyType: 'done'} as const;

/** The return key moves the focus to the field `nextRef`. */
export const next = (nextRef: string) => ({nextRef, typeNext: 'next'}) as const;
