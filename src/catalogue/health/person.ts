import type {FormField, FormGroup} from '@/core/types/form';
import {next, readOnly} from '@/forms/fields/fields';
import {
  firstAndLastName,
  idCard,
  knownBirth,
  passport,
  region,
  taxNumber,
  tel,
  title,
  unlinked,
} from '../blocks/person';
import {line, requiredDropdown, requiredText} from '../blocks/words';
import {group, is, not, optional, suffix} from '../fields';

const isPerson = is('type_holder', 'บุคคลทั่วไป');

/** Returns the groups about a person: the given fields, and the number of the ID card or passport. */
export const person = (fields: FormField[], ...foreigner: FormField[]): FormGroup[] => [
  group('1.1', isPerson, fields),
  group('2.1', [isPerson, is('region', 'ไทย')], [idCard()]),
  group('2.2', [isPerson, is('region', 'ต่างประเทศ')], [passport(), ...foreigner]),
];

/** Returns the fields about a company, which has a single name and a tax number. */
export const companyFields = (): FormField[] => [
  title(),
  requiredText('name', 'ชื่อบริษัท', {placeholder: 'กรอกชื่อ', ...next('tel')}),
  tel('เบอร์โทรศัพท์', {}),
  taxNumber(),
];

const HEALTH = 'ประกันสุขภาพ';
const isHealth = is('type_insure', HEALTH);

/** Returns the groups about the insured: a person for health insurance, a company for all other insurance types. */
export const insuredPersonOrCompany = (): FormGroup[] => [
  group('0', isHealth, [title(), firstAndLastName(), tel()]),
  group('2', isHealth, [region('p_region')]),
  group('3', [is('p_region', 'ต่างประเทศ'), isHealth], [passport()]),
  group('4', [is('p_region', 'ไทย'), isHealth], [idCard()]),
  group('5', isHealth, [
    knownBirth(),
    requiredDropdown('carreer', 'อาชีพ ผู้เอาประกัน', 'data_career_main', 'เลือกอาชีพ', {inputProp: readOnly}),
  ]),
  group('6', not('type_insure', HEALTH), companyFields()),
];

const beneficiaryFields = (link: FormField = next('benefit_lastname')) => [
  requiredDropdown('benefit_title', 'คำนำหน้าชื่อ', 'data_title_default'),
  line(
    requiredText('benefit_name', 'ชื่อ', {placeholder: 'กรอกชื่อ', ...link}),
    requiredText('benefit_lastname', 'นามสกุล', {placeholder: 'กรอกนามสกุล', ...unlinked}),
  ),
  requiredDropdown('benefit_personal', 'ความเกี่ยวข้อง', 'data_role'),
];

export const beneficiary = (headline?: string, more: FormField[] = []): FormGroup =>
  group('4', is('benefit_type', 'name'), [...beneficiaryFields(), ...more], headline);

/** Returns the group for a second beneficiary. All fields are optional. */
export const secondBeneficiary = (headline = 'ผู้รับผลประโยชน์คนที่ 2', link?: FormField): FormGroup =>
  group('5', is('benefit_type', 'name'), optional(suffix(beneficiaryFields(link), '2')), headline);
