import type {FormField} from '@/core/types/form';
import {body, idCard, names, nationality, tel, title} from '../blocks/person';
import {workRows} from '../blocks/policyAddress';
import {choose, question, specify, withHeadline, yesNo} from '../blocks/words';
import {always, group} from '../fields';
import {
  accidentForm,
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
  refused,
  secondPerson,
  taxConsent,
  treatment,
  treatmentFieldsAfter,
  yearlyIncome,
} from './blocks';
import {type Illness, illnesses, questions} from './questions';

const refusedAny = () => refused(questions.refusedAny);
const FIRST_BENEFICIARY = 'ผู้รับผลประโยชน์ คนที่ 1';
const firstBeneficiary = beneficiaryParts('benefit');
const illness = (ref: Illness) => choose(ref, illnesses[ref], ...yesNo);

export const FORM_PA_JP = accidentForm(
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

/** The second beneficiary is only visible if the server has set the job's `benefit_type` to "name". */
export const FORM_PA_SJNK = accidentForm(
  'ซมโปะประกันภัย',
  insured(),
  fields(birthDate()),
  fields(career(), choose('place_contact', 'สถานที่สะดวกให้ติดต่อ', 'บ้าน', 'ที่ทำงาน')),
  group('workplace', always, [...workRows(true), yearlyIncome(), otherIncome()], 'รายละเอียดที่ทำงาน'),
  group('receiver', always, beneficiary('benefit'), FIRST_BENEFICIARY),
  namedBeneficiary(secondPerson(beneficiary('benefit')), 'ผู้รับผลประโยชน์คนที่ 2'),
  withHeadline('คำถามเพิ่มเติม', insuredElsewhere('ท่านมีประกันอุบัติเหตุ ประกันสุขภาพ หรือประกันชีวิตกับซมโปะประกันภัยหรือบริษัทอื่นหรือไม่')),
  refusedAny(),
  declare.disease(),
  taxConsent(undefined, yesNo),
);

export const FORM_PA_TPB = accidentForm(
  'ไทยไพบูลย์ประกันภัย',
  fields(title(), names(), tel()),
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
