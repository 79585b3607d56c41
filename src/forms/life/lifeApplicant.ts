import {birthDate, names, title} from '@/forms/fields/entries';
import {editable, form, input, radio, requiredForm} from '@/forms/fields/fields';
import {
  addressRows,
  contactPlace,
  email,
  hasOtherOccupation,
  homePhone,
  idCard,
  idCardExpiry,
  maritalStatus,
  mobile,
  motorcycle,
  occupation,
  origin,
  sameAddress,
  sex,
  workPhone,
} from './lifeEntries';

// The life application: the insured person.

export const form_paymentInfo_life = requiredForm(
  title(0),
  names(1),
  sex(2),
  mobile(3),
  email(4),
  birthDate(5, '', undefined, {inputProp: editable}),
  input(6, 'age', 'อายุ', {minLength: 1, maxLength: 2}),
  radio(7, 'idcard_type', 'ประเภทบัตร', ['บัตรประชาชน', 'สูติบัตร']),
  idCard(8),
  idCardExpiry(9),
  origin(10),
  maritalStatus(11),
);

export const form_paymentInfo_life_1 = requiredForm(input(0, 'couple_name', 'ชื่อ-นามสกุลคู่สมรส'));
export const form_paymentInfo_life_2 = requiredForm(...occupation(10));
export const form_paymentOtherCareer_life = requiredForm(hasOtherOccupation('career_choice'));
export const form_paymentOtherCareerForm_life = requiredForm(...occupation(0, 'other_'));
export const form_isuse_motorcycle = requiredForm(motorcycle(0));

const alive = (id: number, ref: string, label: string) => radio(id, ref, label, ['ยังมีชีวิตอยู่', 'เสียชีวิต']);

/** The parents of a minor. */
export const form_parent_life = requiredForm(
  input(0, 'father_name', 'ชื่อ-นามสกุลของบิดา'),
  input(2, 'father_carreer', 'อาชีพของบิดา'),
  alive(3, 'father_alive', 'สถานะของบิดา'),
  input(4, 'mother_name', 'ชื่อ-นามสกุลของมารดา'),
  input(5, 'mother_carreer', 'อาชีพของมารดา'),
  alive(6, 'mother_alive', 'สถานะของมารดา'),
);

/** The school of who still goes to one. */
export const form_education_life = form(
  input(0, 'school_name', 'ชื่อสถานศึกษาปัจจุบัน'),
  input(1, 'class_year', 'ชั้นปีที่ศึกษา', {maxLength: 2, inputProp: {keyboardType: 'phone-pad'}}),
);

export const form_paymentAddress_life = form(...addressRows(''), homePhone());
export const form_paymentCurrentSame_life = requiredForm(sameAddress());
export const form_paymentCurrentAddress_life = form(...addressRows('current_', {alsoRequired: ['moo', 'road']}));
export const form_paymentWorkAddress_life = form(...addressRows('work_', {headed: true}), workPhone(), contactPlace());
