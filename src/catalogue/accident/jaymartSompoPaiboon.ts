/*
 * Builds the application forms of three insurers when the module loads. They share the headline of
 * the first beneficiary and the question about refused applications, but arrange the beneficiary's
 * fields differently. The health questions range from a single question about diseases to one for
 * each illness.
 */
import type {FormField} from '@/core/types/form';
import {body, firstAndLastName, idCard, nationality, tel, title} from '../blocks/person';
import {workRows} from '../blocks/policyAddress';
import {question, requiredRadio, specify, withHeadline, yesNo} from '../blocks/words';
import {always, group} from '../fields';
import {
  accidentFormWithAddresses,
  beneficiary,
  beneficiaryAddress,
  beneficiaryParts,
  beneficiaryPhone,
  birthDate,
  career,
  declare,
  fields,
  hospital,
  insured,
  insuredElsewhere,
  namedBeneficiary,
  otherIncome,
  placeOfIssue,
  position,
  positionAndWork,
  provinceOfIssue,
  refusedBeforeQuestion,
  secondPerson,
  taxConsent,
  treatment,
  treatmentFieldsAfter,
  yearlyIncome,
} from './blocks';
import {type Illness, illnesses, questions} from './questions';

/**
 * Replaces the wording only, and keeps the default fields for the insurer and the sum.
 */
const refusedAny = () => refusedBeforeQuestion(questions.refusedAny);
const FIRST_BENEFICIARY = 'ผู้รับผลประโยชน์ คนที่ 1';
/**
 * Kept in parts because two forms insert a field before the relation: one the phone number, the
 * other the ID card.
 */
const firstBeneficiary = beneficiaryParts('benefit');
/**
 * Gives a single field, so the illnesses can share one group. The last form calls `question`
 * instead, which makes a group of each.
 */
const illness = (ref: Illness) => requiredRadio(ref, illnesses[ref], ...yesNo);

/**
 * `body()` returns a row, and its items are spread so that they become separate fields of the
 * group. This only works as long as the row has `rowitems`, since spreading `undefined` into the
 * arguments would throw when the module loads. The district and province of issue are asked of
 * Thais only. The beneficiary's title, names and relation have refs that start with `benefit`, but
 * the phone number and address use `p_`.
 */
export const FORM_PA_JP = accidentFormWithAddresses(
  'เจมาร์ทประกันภัย',
  insured([nationality()], [placeOfIssue('อำเภอที่ออกบัตร'), provinceOfIssue()]),
  fields(birthDate()),
  fields(...(body().rowitems as FormField[]), career(), positionAndWork(), yearlyIncome(), otherIncome()),
  group(
    'receiver',
    always,
    [
      firstBeneficiary.title,
      firstBeneficiary.names,
      beneficiaryPhone(),
      firstBeneficiary.relation,
      ...beneficiaryAddress(),
    ],
    FIRST_BENEFICIARY,
  ),
  withHeadline('คำถามเพิ่มเติม', insuredElsewhere()),
  refusedAny(),
  hospital(treatmentFieldsAfter(specify('admit_detail', 'ลักษณะของการบาดเจ็บ'), treatment.period())),
  fields(
    illness('convulsion'),
    illness('heart_disease'),
    illness('hypertension'),
    illness('hiv'),
    illness('diabetes'),
    illness('cancer'),
    illness('musculoskeletal'),
  ),
  declare.senses(),
  declare.disabled(),
  declare.narcotics(),
  declare.conviction(),
);

/** This form has no field for `benefit_type`, but only shows the second beneficiary if its value is "name". */
export const FORM_PA_SJNK = accidentFormWithAddresses(
  'ซมโปะประกันภัย',
  insured(),
  fields(birthDate()),
  fields(career(), requiredRadio('place_contact', 'สถานที่สะดวกให้ติดต่อ', 'บ้าน', 'ที่ทำงาน')),
  group('workplace', always, [...workRows(true), yearlyIncome(), otherIncome()], 'รายละเอียดที่ทำงาน'),
  group('receiver', always, beneficiary('benefit'), FIRST_BENEFICIARY),
  namedBeneficiary(secondPerson(beneficiary('benefit')), 'ผู้รับผลประโยชน์คนที่ 2'),
  withHeadline('คำถามเพิ่มเติม', insuredElsewhere('ท่านมีประกันอุบัติเหตุ ประกันสุขภาพ หรือประกันชีวิตกับซมโปะประกันภัยหรือบริษัทอื่นหรือไม่')),
  refusedAny(),
  declare.disease(),
  taxConsent(undefined, yesNo),
);

/**
 * Doesn't use `insured`, so there is no question about the region, and the ID card is asked of
 * everyone. `position` and `positionAndWork` can both appear, as they fill `career_position` and
 * `career_detail`. In `taxConsent`, `undefined` keeps the standard wording while the choices
 * change to yes and no.
 */
export const FORM_PA_TPB = accidentFormWithAddresses(
  'ไทยไพบูลย์ประกันภัย',
  fields(title(), firstAndLastName(), tel()),
  fields(idCard(), placeOfIssue(), provinceOfIssue()),
  fields(birthDate()),
  fields(career(), position(), positionAndWork(), yearlyIncome()),
  group(
    'receiver',
    always,
    [firstBeneficiary.title, firstBeneficiary.names, idCard('benefit_id_card'), firstBeneficiary.relation],
    FIRST_BENEFICIARY,
  ),
  withHeadline('คำถามเพิ่มเติม', insuredElsewhere('ท่านมีประกันอุบัติเหตุ ประกันสุขภาพ หรือประกันชีวิตกับบริษัทนี้หรือบริษัทอื่นหรือไม่')),
  refusedAny(),
  question('convulsion', illnesses.convulsion),
  question('heart_disease', illnesses.heart_disease),
  question('hypertension', illnesses.hypertension),
  question('musculoskeletal', illnesses.musculoskeletal),
  declare.senses(),
  declare.narcotics(),
  taxConsent(undefined, yesNo),
);
