/*
 * Builds two accident forms for one insurer from shared parts. `holder` and `insurance` are
 * functions that each form calls for itself, while the fields of a beneficiary are lists that are
 * reused for the first and second person. The forms are created when the module is loaded, so the
 * limits for the expiry date are computed from the clock at that moment and stay fixed until it is
 * loaded again.
 */
import {currentTime} from '@/core/clock';
import {addYears} from '@/core/lib/dates/dates';
import type {FormField} from '@/core/types/form';
import {editable, next} from '@/forms/fields/fields';
import {benefitType, body, nationality} from '../blocks/person';
import {explained, requiredRadio, withHeadline} from '../blocks/words';
import {always, group, is} from '../fields';
import {
  accidentFormWithAddresses,
  beneficiaryAddress,
  beneficiaryBirth,
  beneficiaryParts,
  beneficiaryPhone,
  birthDate,
  career,
  declare,
  drinkingFrequency,
  fields,
  heading,
  hospital,
  insured,
  insuredElsewhere,
  monthlyIncome,
  motorcycleRidingFrequency,
  namedBeneficiary,
  natureOfWorkField,
  placeOfIssue,
  position,
  provinceOfIssue,
  refusedBeforeQuestion,
  secondPerson,
  taxConsent,
  treatmentFields,
  yearlyIncome,
} from './blocks';

/** Returns the field for the expiry date of the ID card, which can be up to ten years in the past or future. */
const expiry = (now = currentTime()): FormField => ({
  id: 'id_expire_date',
  ref: 'id_expire_date',
  type: 'DATE_V2',
  label: 'วันหมดอายุ',
  isRequire: true,
  format: 'date',
  type_calendar: 'between',
  firstDate: addYears(now, -10),
  lastDate: addYears(now, 10),
  inputProp: editable,
});

/**
 * Each call reads the clock through `expiry()`. If the module is loaded in 2030, the form accepts
 * years from 2020 to 2040.
 */
const holder = () => insured([nationality()], [placeOfIssue(), provinceOfIssue(), expiry()]);
/**
 * Replaces the usual wording because this question covers policies with this insurer too, not just
 * those with other companies.
 */
const ELSEWHERE = 'ท่านมีประกันอุบัติเหตุหรือประกันชีวิตกับวิริยะประกันภัยหรือบริษัทอื่นหรือไม่';
/**
 * The headline is attached to the first group only, so the question about refusals has to follow
 * directly to appear under it.
 */
const insurance = () => [...withHeadline('คำถามเพิ่มเติม', insuredElsewhere(ELSEWHERE)), ...refusedBeforeQuestion()];

const {title, names, relation} = beneficiaryParts('p');
/**
 * Holds what both forms ask about a beneficiary. The first form adds `contact`, the second uses
 * the list as it is and therefore needs no address groups.
 */
const person = [title, names, beneficiaryBirth(), relation];
/**
 * The value "other" is what the address groups of the first form wait for. Renaming it here
 * without changing their conditions would keep those groups hidden, and the test would report the
 * conditions as unanswerable.
 */
const contact = [
  beneficiaryPhone(),
  requiredRadio('benefit_address', 'ที่อยู่ติดต่อ', ['ที่อยู่เดียวกับผู้เอาประกัน', 'same'], ['อื่นๆ', 'other']),
];
const HOUSE = 'ที่อยู่ เลขที่';

/**
 * Each address group follows the person it belongs to. The condition on `benefit_address2` relies
 * on `secondPerson` giving the copied radio field that ref, and the "2" passed to
 * `beneficiaryAddress` sets the second address apart from the first. `treatmentFields()` takes the
 * place of the single text field that `explained` would otherwise show after "yes".
 */
export const FORM_PA_VIB_1 = accidentFormWithAddresses(
  'วิริยะประกันภัย',
  holder(),
  fields(birthDate(), body(next('height')), career(), position(), natureOfWorkField(), yearlyIncome()),
  group('choice', always, [benefitType()], 'รายละเอียดผู้รับผลประโยชน์'),
  namedBeneficiary([...person, ...contact], 'คนที่ 1'),
  group('address', is('benefit_address', 'other'), beneficiaryAddress(HOUSE)),
  namedBeneficiary(secondPerson([...person, ...contact]), 'คนที่ 2'),
  group('address2', is('benefit_address2', 'other'), beneficiaryAddress(HOUSE, '2')),
  insurance(),
  explained('two_year', 'ในระยะ 2 ปีที่ผ่านมา ท่านเคยผ่าตัดเนื่องจากอุบัติเหตุหรือการเจ็บป่วยหรือไม่', treatmentFields()),
  declare.disease(),
  declare.senses(),
  declare.disabled(),
  drinkingFrequency(),
  motorcycleRidingFrequency(),
  declare.conviction(),
  declare.narcotics(),
  taxConsent(),
);

/** This form has no field for `benefit_type`, but only shows the beneficiaries if its value is "name". */
export const FORM_PA_VIB_2 = accidentFormWithAddresses(
  'วิริยะประกันภัย',
  holder(),
  fields(birthDate(), career(), position(), natureOfWorkField(), monthlyIncome()),
  heading('รายละเอียดผู้รับผลประโยชน์'),
  namedBeneficiary(person, 'คนที่ 1'),
  namedBeneficiary(secondPerson(person), 'คนที่ 2 (ถ้ามี)'),
  insurance(),
  hospital(treatmentFields()),
  declare.disease(undefined, 'โปรดระบุ'),
  declare.disabled(),
  drinkingFrequency(),
  declare.conviction(),
);
