import {mapFields} from '@/core/forms/fields';
import {frozen} from '@/core/frozen';
import type {FormCondition, FormDefinition, FormField, FormGroup, FormSection} from '@/core/types/form';

// Functions for defining forms with sections. Functions for single fields are in `forms/fields/fields`.

export const always: FormCondition = {ref: 'show', value: true};
export const is = (ref: string, value: string | number | boolean): FormCondition => ({ref, value});
export const not = (ref: string, text: string): FormCondition => ({ref, value: 'NOT_EQUAL', condition: text});
export const filled = (ref: string): FormCondition => ({ref, value: 'NOT_NULL'});

/** Returns a group of fields that is visible while all conditions are met. */
export const group = (
  form_id: FormGroup['form_id'],
  when: FormCondition | readonly FormCondition[],
  form_input: FormField[],
  form_headline?: string,
): FormGroup => ({
  form_id,
  form_condition: 'ref' in when ? [when] : when,
  ...(form_headline !== undefined && {form_headline}),
  form_input,
});

export const section = (
  section_id: string,
  section_headline: string,
  section_form: FormGroup[],
  more: Partial<FormSection> = {},
): FormSection => ({section_id, section_headline, section_condition: [always], section_form, ...more});

/** Returns a form in the server's format: a list that contains one object. */
export const form = (company: string, ...sections: FormSection[]): FormDefinition =>
  frozen([{id: '1', company, status: 'active', section: sections}]);

/** Returns the fields, with `keys` merged into the field that has the given `ref`. */
export const change = (fields: readonly FormField[], ref: string, keys: FormField) =>
  mapFields(fields, (field) => (field.ref === ref ? {...field, ...keys} : field));

/** Makes all fields required, except those named in `exceptions`. */
export const required = (fields: readonly FormField[], ...exceptions: string[]) =>
  mapFields(fields, (field) => (exceptions.includes(field.ref!) ? field : {...field, isRequire: true}));

/** Makes the fields named in `refs` optional, or all fields if no refs are given. */
export const optional = (fields: readonly FormField[], ...refs: string[]) =>
  mapFields(fields, (field) => {
    const {isRequire, ...rest} = field;
    return refs.length && !refs.includes(field.ref!) ? field : rest;
  });

/** Returns copies of the fields with `ending` appended to their refs, such as "2" for a second beneficiary. */
export const suffix = (fields: readonly FormField[], ending: string) =>
  mapFields(fields, (field) => ({
    ...field,
    ref: `${field.ref}${ending}`,
    ...(field.nextRef && {nextRef: `${field.nextRef}${ending}`}),
  }));
