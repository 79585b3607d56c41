import type {FormField, FormGroup} from '@/core/types/form';
import {editable, next, phonePad, readOnly} from '@/forms/fields/fields';
import {group, is, optional, suffix} from '../fields';
import {choose, line, neededText, pick, text} from './words';

export const title = () => pick('title', 'คำนำหน้าชื่อ', 'data_title', undefined, {inputProp: editable});
export const names = () =>
  line(
    neededText('name', 'ชื่อ', {placeholder: 'กรอกชื่อ', ...next('lastname')}),
    neededText('lastname', 'นามสกุล', {placeholder: 'กรอกนามสกุล', ...next('tel')}),
  );
const phone = {placeholder: 'กรอกเบอร์โทร', format: 'phone_number', maxLength: 10, inputProp: phonePad} as const;
export const tel = (label = 'เบอร์โทรศัพท์ 10 หลัก', link: FormField = next('id_card')) =>
  neededText('tel', label, {...phone, ...link});
export const otherPhone = (ref: string, label: string) => text(ref, label, phone);
export const homePhone = () => otherPhone('phone', 'เบอร์โทรศัพท์บ้าน');
export const email = (ref = 'email') => text(ref, 'อีเมล', {format: 'email'});
export const sex = () => choose('sex', 'เพศ', 'ชาย', 'หญิง');
export const region = (ref = 'region') => choose(ref, 'สัญชาติ', 'ไทย', 'ต่างประเทศ');
export const nationality = () => pick('nationality', 'สัญชาติ', 'data_nationality');

/** The date of birth; a read-only one shows what the price was asked for. */
export const birth = (years = 'data_year', more?: FormField) =>
  line(
    pick('birth_day', 'วันเกิด', 'data_day', undefined, more),
    pick('birth_month', 'เดือนเกิด', 'data_month', undefined, more),
    pick('birth_year', 'ปีเกิด', years, undefined, more),
  );
export const knownBirth = () => birth('data_year_main', {inputProp: readOnly});

const unlinked = {typeNext: 'next'};
export const body = () =>
  line(
    text('weight', 'น้ำหนัก', {placeholder: 'กรอกน้ำหนัก', inputProp: phonePad, ...unlinked}),
    text('height', 'ส่วนสูง', {placeholder: 'กรอกส่วนสูง', inputProp: phonePad, ...unlinked}),
  );

export const occupation = () => pick('occupation', 'อาชีพ ผู้เอาประกัน', 'data_career', 'เลือกอาชีพ');
export const occupationDetail = (more: FormField = {placeholder: 'กรอกลักษณะงาน', ...unlinked}) =>
  neededText('occupation_detail', 'ลักษณะงาน', more);
export const income = (label: string, placeholder: string) =>
  neededText('salary', label, {placeholder, format: 'money', inputProp: phonePad, ...unlinked});

export const idCard = (ref = 'id_card') =>
  neededText(ref, 'เลขบัตรประชาชน 13 หลัก', {
    placeholder: 'กรอกเลขบัตรประชาชน',
    format: 'id_card',
    maxLength: 13,
    inputProp: phonePad,
  });
export const passport = (ref = 'id_card') => {
  const label = 'หมายเลขหนังสือเดินทาง 9 หลัก';
  return neededText(ref, label, {placeholder: label, format: 'passport', maxLength: 9});
};

const isPerson = is('type_holder', 'บุคคลทั่วไป');

/** A private person: the form's own fields, and the number of the document that goes with the nationality. */
export const person = (fields: FormField[], ...foreigner: FormField[]): FormGroup[] => [
  group('1.1', isPerson, fields),
  group('2.1', [isPerson, is('region', 'ไทย')], [idCard()]),
  group('2.2', [isPerson, is('region', 'ต่างประเทศ')], [passport(), ...foreigner]),
];

const isHealth = is('type_insure', 'ประกันสุขภาพ');

/** The insured of a form that serves every line: a person for health cover, else a company. */
export const insured = (): FormGroup[] => [
  group('0', isHealth, [title(), names(), tel()]),
  group('2', isHealth, [region('p_region')]),
  group('3', [is('p_region', 'ต่างประเทศ'), isHealth], [passport()]),
  group('4', [is('p_region', 'ไทย'), isHealth], [idCard()]),
  group('5', isHealth, [
    knownBirth(),
    pick('carreer', 'อาชีพ ผู้เอาประกัน', 'data_career_main', 'เลือกอาชีพ', {inputProp: readOnly}),
  ]),
  group('6', {ref: 'type_insure', value: 'NOT_EQUAL', condition: 'ประกันสุขภาพ'}, [
    title(),
    neededText('name', 'ชื่อบริษัท', {placeholder: 'กรอกชื่อ', ...next('tel')}),
    tel('เบอร์โทรศัพท์', {}),
    neededText('id_card', 'เลขประจำตัวผู้เสียภาษี', {
      placeholder: 'เลขประจำตัวผู้เสียภาษี',
      format: 'id_card',
      maxLength: 13,
      inputProp: phonePad,
    }),
  ]),
];

export const benefitType = () =>
  choose('benefit_type', 'ผู้รับผลประโยชน์', ['ระบุชื่อ', 'name'], ['ทายาทตามกฎหมาย', 'statutory']);

const beneficiaryFields = () => [
  pick('benefit_title', 'คำนำหน้าชื่อ', 'data_title_default'),
  line(
    neededText('benefit_name', 'ชื่อ', {placeholder: 'กรอกชื่อ', ...next('benefit_lastname')}),
    neededText('benefit_lastname', 'นามสกุล', {placeholder: 'กรอกนามสกุล', ...unlinked}),
  ),
  pick('benefit_personal', 'ความเกี่ยวข้อง', 'data_role'),
];

export const beneficiary = (headline?: string, more: FormField[] = []): FormGroup =>
  group('4', is('benefit_type', 'name'), [...beneficiaryFields(), ...more], headline);

/** A second one may stay empty. */
export const secondBeneficiary = (headline = 'ผู้รับผลประโยชน์คนที่ 2'): FormGroup =>
  group('5', is('benefit_type', 'name'), optional(suffix(beneficiaryFields(), '2')), headline);
