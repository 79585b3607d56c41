import {changeFields} from '@/core/forms/fields';
import {frozen} from '@/core/frozen';
import type {FormCondition, FormDefinition, FormField, FormGroup, FormSection} from '@/core/types/form';

// The words in which the sectioned forms are written, beside those for single fields in `forms/fields/fields`. Each
// gives a new record, so that a form can differ from the block that it takes.

export const always: FormCondition = {ref: 'show', value: true};
export const is = (ref: string, value: string | number | boolean): FormCondition => ({ref, value});
export const not = (ref: string, text: string): FormCondition => ({ref, value: 'NOT_EQUAL', condition: text});
export const filled = (ref: string): FormCondition => ({ref, value: 'NOT_NULL'});

/** Fields that show while all conditions pass. */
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

/** A form of the catalogue: one record in a list, as the server sends it. */
export const form = (company: string, ...sections: FormSection[]): FormDefinition =>
  frozen([{id: '1', company, status: 'active', section: sections}]);

/** The fields with `keys` laid over the one named `ref`. */
export const change = (fields: readonly FormField[], ref: string, keys: FormField) =>
  changeFields(fields, (field) => (field.ref === ref ? {...field, ...keys} : field));

/** The fields as required ones, but for those that are named. */
export const required = (fields: readonly FormField[], ...but: string[]) =>
  changeFields(fields, (field) => (but.includes(field.ref!) ? field : {...field, isRequire: true}));

/** The fields without their requirement: all of them, or those that are named. */
export const optional = (fields: readonly FormField[], ...refs: string[]) =>
  changeFields(fields, (field) => {
    const {isRequire, ...rest} = field;
    return refs.length && !refs.includes(field.ref!) ? field : rest;
  });

/** The same questions about another person: every ref, and every link to one, gets an ending. */
export const suffix = (fields: readonly FormField[], ending: string) =>
  changeFields(fields, (field) => ({
    ...field,
    ref: `${field.ref}${ending}`,
    ...(field.nextRef && {nextRef: `${field.nextRef}${ending}`}),
  }));
