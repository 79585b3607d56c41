/*
 * Provides small builders for form definitions: fields go into groups, and groups into sections.
 * `choice` builds on `input`, and both spread `more` last, so a caller can replace any default,
 * such as `isRequire: true`.
 */
import type {FormCondition, FormField, FormGroup, FormSection} from '@/core/types/form';

/**
 * Groups without their own condition share this array. A caller that passes conditions replaces it
 * instead of adding to it.
 */
const always: readonly FormCondition[] = [{ref: 'show', value: true}];

export const group = (form_input: FormField[], form_condition = always, form_headline = ''): FormGroup => ({
  form_id: '1',
  form_headline,
  form_condition,
  form_input,
});

export const section = (
  section_headline: string,
  section_form: FormGroup[],
  more: Partial<FormSection> = {},
): FormSection => ({
  section_id: section_headline,
  section_headline,
  section_form,
  ...more,
});

export const input = (ref: string, label: string, more: Partial<FormField> = {}): FormField => ({
  ref,
  type: 'INPUT',
  label,
  isRequire: true,
  placeholder: label,
  ...more,
});

export const choice = (ref: string, label: string, data: FormField['data'], more: Partial<FormField> = {}) =>
  input(ref, label, {type: 'DROPDOWN', data, placeholder: `เลือก${label}`, ...more});

export const row = (...rowitems: FormField[]): FormField => ({type: 'ROW', rowitems});

export const digits = {keyboardType: 'number-pad'} as const;
