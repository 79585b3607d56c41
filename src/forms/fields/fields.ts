import {frozen} from '@/core/frozen';
import type {FieldOption, FieldType, FormField} from '@/core/types/form';

// Functions and settings for writing form definitions.

type Id = FormField['id'];

/** Creates a shared, immutable form definition. `copyForm` returns a copy that can be changed. */
export const form = (...fields: FormField[]): readonly FormField[] => frozen(fields);

const field =
  (type: FieldType) =>
  (id: Id, ref: string, label?: string, settings: FormField = {}): FormField => ({id, ref, type, label, ...settings});

export const input = field('INPUT');
export const numeric = field('NUMERIC');

/** Creates a tile for attaching an image or a document. */
export const file = field('FILE');

/**
 * Creates a field whose options open in a sheet.
 * @param data the key of the option list, which the screen stores together with the answers
 * @param placeholder also the title of the sheet
 */
export const dropdown = (
  id: Id,
  ref: string,
  label: string | undefined,
  data: string | undefined,
  placeholder?: string,
  settings: FormField = {},
): FormField => ({
  id,
  ref,
  type: 'DROPDOWN',
  label,
  data,
  labelKey: 'label',
  valueKey: 'value',
  placeholder,
  ...settings,
});

/** An option: a string that is both its label and its value, or a label with a separate value. */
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
  settings: FormField = {},
): FormField => ({id, ref, type: 'RADIO', label, data: options(...choices), ...settings});

/** Creates a row of fields, which are displayed side by side. */
export const row = (id: Id, rowitems: FormField[], settings: FormField = {}): FormField => ({
  id,
  type: 'ROW',
  ...settings,
  rowitems,
});

/** Like `form`, but marks every field as required. */
export const requiredForm = (...fields: FormField[]) => form(...fields.map(required));

/** Marks a field, or each field of a row, as required. Modifies the given object. */
export function required(entry: FormField): FormField {
  if (entry.rowitems) for (const item of entry.rowitems) required(item);
  else entry.isRequire = true;
  return entry;
}

// Settings for the `inputProp` of fields.
export const readOnly = {editable: false} as const;
export const editable = {editable: true} as const;
export const phonePad = {keyboardType: 'phone-pad', returnKeyType: 'done'} as const;
export const numberPad = {keyboardType: 'numeric', returnKeyType: 'done'} as const;

/** Returns settings for a field: the return key moves the focus to the field `nextRef`. */
export const next = (nextRef: string) => ({nextRef, typeNext: 'next'}) as const;
