import {requiredBirthDateRow, requiredNameRow, requiredTitleField} from '@/forms/fields/entries';
import {editable, form, input, radio, requiredForm} from '@/forms/fields/fields';
import {
  emailField,
  homePhoneField,
  idCardExpiryRow,
  lifeAddressRows,
  maritalStatusField,
  mobileField,
  motorcycleField,
  occupationFields,
  originRow,
  otherOccupationField,
  requiredContactPlaceField,
  requiredIdCardField,
  sameAddressField,
  sexField,
  workPhoneField,
} from './lifeEntries';

// Life insurance application: forms about the insured person.

export const form_paymentInfo_life = requiredForm(
  requiredTitleField(0),
  requiredNameRow(1),
  sexField(2),
  mobileField(3),
  emailField(4),
  requiredBirthDateRow(5, '', undefined, {inputProp: editable}),
  input(6, 'age', 'อายุ', {minLength: 1, maxLength: 2}),
  radio(7, 'idcard_type', 'ประเภทบัตร', ['บัตรประชาชน', 'สูติบัตร']),
  requiredIdCardField(8),
  idCardExpiryRow(9),
  originRow(10),
  maritalStatusField(11),
);

export const form_paymentInfo_life_1 = requiredForm(input(0, 'couple_name', 'ชื่อ-นามสกุลคู่สมรส'));
export const form_paymentInfo_life_2 = requiredForm(...occupationFields(10));
export const form_paymentOtherCareer_life = requiredForm(otherOccupationField('career_choice'));
export const form_paymentOtherCareerForm_life = requiredForm(...occupationFields(0, 'other_'));
export const form_isuse_motorcycle = requiredForm(motorcycleField(0));

const aliveField = (id: number, ref: string, label: string) => radio(id, ref, label, ['ยังมีชีวิตอยู่', 'เสียชีวิต']);

/** The fields about the parents of an insured minor. */
export const form_parent_life = requiredForm(
  input(0, 'father_name', 'ชื่อ-นามสกุลของบิดา'),
  input(2, 'father_carreer', 'อาชีพของบิดา'),
  aliveField(3, 'father_alive', 'สถานะของบิดา'),
  input(4, 'mother_name', 'ชื่อ-นามสกุลของมารดา'),
  input(5, 'mother_carreer', 'อาชีพของมารดา'),
  aliveField(6, 'mother_alive', 'สถานะของมารดา'),
);

/** The fields about the school of an insured person who still attends one. */
export const form_education_life = form(
  input(0, 'school_name', 'ชื่อสถานศึกษาปัจจุบัน'),
  input(1, 'class_year', 'ชั้นปีที่ศึกษา', {maxLength: 2, inputProp: {keyboardType: 'phone-pad'}}),
);

export const form_paymentAddress_life = form(...lifeAddressRows(''), homePhoneField());
export const form_paymentCurrentSame_life = requiredForm(sameAddressField());
export const form_paymentCurrentAddress_life = form(...lifeAddressRows('current_', {alsoRequired: ['moo', 'road']}));
export const form_paymentWorkAddress_life = form(
  ...lifeAddressRows('work_', {hasPlaceholders: true}),
  workPhoneField(),
  requiredContactPlaceField(),
);
