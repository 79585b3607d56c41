import type {FormField} from '@/core/types/form';
import {type Choice, dropdown, editable, input, next, phonePad, radio, row} from '@/forms/fields/fields';

// Functions that create common form fields, most of them required.

type Id = FormField['id'];

export const must = {isRequire: true} as const;
export const ask = (id: Id, ref: string, label: string, more?: FormField) => input(id, ref, label, {...must, ...more});
export const pick = (id: Id, ref: string, label: string, data?: string, placeholder?: string, more?: FormField) =>
  dropdown(id, ref, label, data, placeholder, {...must, ...more});
/** Returns a dropdown without `labelKey` and `valueKey`. Their defaults in the app are "label" and "value". */
export const omitLabelAndValueKeys = ({labelKey, valueKey, ...field}: FormField): FormField => field;
export const choose = (id: Id, ref: string, label: string, choices: readonly Choice[], more?: FormField) =>
  radio(id, ref, label, choices, {...must, ...more});

/** Returns a field for a number, with a phone keypad. */
export const count = (id: Id, ref: string, label: string) => ask(id, ref, label, {inputProp: phonePad});

const shared = (isTyped: boolean) => (id: Id, ref: string, label: string, more?: FormField) =>
  input(id, ref, label, {...more, format: 'money', calIns: true, inputProp: {...phonePad, editable: isTyped}});
/** Returns a field for a part of the sum insured, such as the sum for the building. */
export const partialSumInsured = shared(true);
/** Returns a read-only field for the rest of the sum insured. */
export const rest = shared(false);

export const title = (id: Id) => pick(id, 'title', 'คำนำหน้าชื่อ', 'data_title', 'เลือกคำนำหน้าชื่อ', {inputProp: editable});
/** Returns the fields for first and last name, in one row. */
export const fullName = () =>
  row(2, [
    ask('2.1', 'name', 'ชื่อ', {placeholder: 'กรอกชื่อ', ...next('lastname')}),
    ask('2.2', 'lastname', 'นามสกุล', {placeholder: 'กรอกนามสกุล', ...next('tel')}),
  ]);
export const phone = (id: Id, label: string, more?: FormField) =>
  ask(id, 'tel', label, {
    placeholder: 'กรอกเบอร์โทร',
    format: 'phone_number',
    maxLength: 10,
    inputProp: phonePad,
    ...more,
  });
/** Returns a field for the 13 digits of a person's ID card or a company's tax number. */
export const idCardOrTaxNumber = (id: Id, label: string, placeholder = label) =>
  ask(id, 'id_card', label, {placeholder, format: 'id_card', maxLength: 13, inputProp: phonePad});
export const passport = (id: Id, label: string, placeholder = label, ref = 'id_card') =>
  ask(id, ref, label, {placeholder, format: 'passport', maxLength: 9});

/** Returns the dropdowns for a date of birth, in one row. The second argument contains their ids. */
export const birth = (id: Id, [day, month, year]: readonly string[]) =>
  row(id, [
    pick(day, 'birth_day', 'วันเกิด', 'data_day', 'เลือกวันเกิด'),
    pick(month, 'birth_month', 'เดือนเกิด', 'data_month', 'เลือกเดือนเกิด'),
    pick(year, 'birth_year', 'ปีเกิด', 'data_year', 'เลือกปีเกิด'),
  ]);

/** Returns the fields with new ids. For a row, `ids` contains a list: the id of the row, then those of its fields. */
export const renumbered = (fields: readonly FormField[], ids: readonly (Id | readonly [Id, ...Id[]])[]): FormField[] =>
  fields.map((field, index) => {
    const own = ids[index];
    if (!Array.isArray(own)) return {...field, id: own as Id};
    const [id, ...inner] = own as Id[];
    return {...field, id, rowitems: field.rowitems!.map((item, itemIndex) => ({...item, id: inner[itemIndex]}))};
  });
