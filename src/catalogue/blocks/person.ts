/*
 * Creates fields about a person or company with fixed refs, labels and formats, so that forms ask
 * for the same thing under the same key. The functions add settings to the builders in `words.ts`,
 * which use the ref as the id too. Many also say where the return key moves the focus, by naming
 * the ref of another field, so the order of fields in a form should match these links.
 */
import type {FormField} from '@/core/types/form';
import {editable, next, phonePad, readOnly} from '@/forms/fields/fields';
import {line, requiredDropdown, requiredRadio, requiredText, text} from './words';

// Functions that create fields about a person or a company.

export const title = () => requiredDropdown('title', 'คำนำหน้าชื่อ', 'data_title', undefined, {inputProp: editable});
/**
 * The focus goes from `name` to `lastname` and then to `tel`. The row gets its id from the refs of
 * its fields, here "name,lastname".
 */
export const firstAndLastName = () =>
  line(
    requiredText('name', 'ชื่อ', {placeholder: 'กรอกชื่อ', ...next('lastname')}),
    requiredText('lastname', 'นามสกุล', {placeholder: 'กรอกนามสกุล', ...next('tel')}),
  );
const phone = {placeholder: 'กรอกเบอร์โทร', format: 'phone_number', maxLength: 10, inputProp: phonePad} as const;
/**
 * `link` is merged last, so it can also override the phone settings. A form in which another field
 * follows should pass its own link instead of the default, `id_card`.
 */
export const tel = (label = 'เบอร์โทรศัพท์ 10 หลัก', link: FormField = next('id_card')) =>
  requiredText('tel', label, {...phone, ...link});
export const otherPhone = (ref: string, label: string) => text(ref, label, phone);
export const homePhone = () => otherPhone('phone', 'เบอร์โทรศัพท์บ้าน');
/**
 * Optional, unlike most contact fields here. A form that needs it spreads the result and sets
 * `isRequire`.
 */
export const email = (ref = 'email') => text(ref, 'อีเมล', {format: 'email'});
export const sex = () => requiredRadio('sex', 'เพศ', 'ชาย', 'หญิง');
/**
 * Has the same label as `nationality`, but offers just Thai or foreign and has a ref of its own,
 * so conditions written for one don't work with the other.
 */
export const region = (ref = 'region') => requiredRadio(ref, 'สัญชาติ', 'ไทย', 'ต่างประเทศ');
export const nationality = () => requiredDropdown('nationality', 'สัญชาติ', 'data_nationality');

/** Returns the fields for a date of birth. `more` contains settings for all three of them. */
export const birthDateDropdowns = (years = 'data_year', more?: FormField) =>
  line(
    requiredDropdown('birth_day', 'วันเกิด', 'data_day', undefined, more),
    requiredDropdown('birth_month', 'เดือนเกิด', 'data_month', undefined, more),
    requiredDropdown('birth_year', 'ปีเกิด', years, undefined, more),
  );
/**
 * Shows a date of birth that can't be edited here, so the values have to be in the form already.
 * The years come from a different list than the default.
 */
export const knownBirth = () => birthDateDropdowns('data_year_main', {inputProp: readOnly});

/** Settings for a text field: the return key moves the focus to the field `nextRef`, if there is one. */
export const unlinked = {typeNext: 'next'};
/**
 * `link` affects the weight only: `body(next('height'))` leads from weight to height, and the
 * height never names a next field. Both are optional.
 */
export const body = (link: FormField = unlinked) =>
  line(
    text('weight', 'น้ำหนัก', {placeholder: 'กรอกน้ำหนัก', inputProp: phonePad, ...link}),
    text('height', 'ส่วนสูง', {placeholder: 'กรอกส่วนสูง', inputProp: phonePad, ...unlinked}),
  );

export const occupation = () => requiredDropdown('occupation', 'อาชีพ ผู้เอาประกัน', 'data_career', 'เลือกอาชีพ');
/**
 * An argument replaces the default as a whole, so a caller that only wants another placeholder has
 * to pass `unlinked` again.
 */
export const occupationDetail = (more: FormField = {placeholder: 'กรอกลักษณะงาน', ...unlinked}) =>
  requiredText('occupation_detail', 'ลักษณะงาน', more);
export const income = (label: string, placeholder: string) =>
  requiredText('salary', label, {placeholder, format: 'money', inputProp: phonePad, ...unlinked});

export const idCard = (ref = 'id_card') =>
  requiredText(ref, 'เลขบัตรประชาชน 13 หลัก', {
    placeholder: 'กรอกเลขบัตรประชาชน',
    format: 'id_card',
    maxLength: 13,
    inputProp: phonePad,
  });
export const passport = (ref = 'id_card') => {
  const label = 'หมายเลขหนังสือเดินทาง 9 หลัก';
  // Shares the default ref with `idCard`, so either document ends up under `id_card`. There is no
  // phone keypad, since passport numbers can contain letters.
  return requiredText(ref, label, {placeholder: label, format: 'passport', maxLength: 9});
};

/**
 * Groups for named beneficiaries depend on the value "name", so it can't be changed here alone.
 */
export const benefitType = () =>
  requiredRadio('benefit_type', 'ผู้รับผลประโยชน์', ['ระบุชื่อ', 'name'], ['ทายาทตามกฎหมาย', 'statutory']);

/** Returns a field for the tax number of a company. */
export const taxNumber = () => {
  const label = 'เลขประจำตัวผู้เสียภาษี';
  // Uses the ref and format of an ID card, as both numbers have 13 digits.
  return requiredText('id_card', label, {placeholder: label, format: 'id_card', maxLength: 13, inputProp: phonePad});
};
