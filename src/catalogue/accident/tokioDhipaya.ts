/*
 * Builds two accident forms that share their beneficiary section and differ in the job fields and
 * health questions. The shared groups are created once, when the module is loaded, and the same
 * list is passed to both forms. Fields from the common blocks are adjusted by spreading them into
 * a new object and overriding a setting, which leaves the blocks unchanged for other forms.
 */
import {next} from '@/forms/fields/fields';
import {benefitType, body, email, idCard, nationality} from '../blocks/person';
import {explained, question, requiredDropdown, withHeadline} from '../blocks/words';
import {always, group} from '../fields';
import {
  accidentFormWithAddresses,
  beneficiaryAddressChoice,
  beneficiaryBirth,
  beneficiaryParts,
  beneficiaryPhone,
  birthDate,
  career,
  declare,
  employer,
  employerType,
  fields,
  insured,
  insuredBefore,
  insurerDropdown,
  maritalStatus,
  monthlyIncome,
  namedBeneficiary,
  natureOfWorkField,
  otherBeneficiaryAddress,
  otherIncome,
  position,
  refusedBeforeQuestion,
  taxConsent,
  workAddress,
  workPhone,
  yearlyIncome,
} from './blocks';
import {type Illness, illnesses, questions} from './questions';

/**
 * Taken apart, rather than used as one list, so that the date of birth can go between the names
 * and the relation.
 */
const {title, names, relation} = beneficiaryParts('p');
/**
 * A change here affects both forms and their expected counts: one more optional field would raise
 * the number of fields from 89 to 90 for `FORM_PA_SMD` and from 75 to 76 for `FORM_PA_TIP`. The
 * radio field in the first group supplies the `benefit_type` that the named beneficiary depends
 * on.
 */
const beneficiaryGroups = [
  group('choice', always, [benefitType()], 'รายละเอียดผู้รับผลประโยชน์'),
  namedBeneficiary([
    title,
    names,
    beneficiaryBirth(),
    relation,
    beneficiaryPhone(),
    idCard('p_id_card'),
    beneficiaryAddressChoice(),
  ]),
  otherBeneficiaryAddress(),
];
/**
 * Asks with the default choices of `question`, so the answer is "yes" or "no" and no field for
 * details follows.
 */
const illness = (ref: Illness) => question(ref, illnesses[ref]);
const EMPLOYER_TITLE = 'คำนำหน้าชื่อนายจ้าง';

/**
 * `requiredDropdown` marks its field as required, so the override after the spread makes the
 * employer's title optional. The order matters, as a setting before the spread would be lost. The
 * second question about bones has the ref `musculoskeletal2` because `illness('musculoskeletal')`
 * already uses the plain one, and a ref is also the id. The question about hospital stays takes
 * only the shared wording and asks for no details of the treatment.
 */
export const FORM_PA_SMD = accidentFormWithAddresses(
  'คุ้มภัยโตเกียวมารีนประกันภัย',
  insured([nationality()]),
  fields(
    birthDate(),
    body(next('height')),
    career(),
    position(),
    natureOfWorkField(),
    yearlyIncome(),
    {...requiredDropdown('employer_name_title', EMPLOYER_TITLE, 'data_title_default'), isRequire: undefined},
    employer('ชื่อ - นามสกุล นายจ้าง'),
    employerType(),
    ...workAddress(),
  ),
  beneficiaryGroups,
  withHeadline('คำถามเพิ่มเติม', insuredBefore()),
  refusedBeforeQuestion(),
  illness('convulsion'),
  illness('heart_disease'),
  illness('hypertension'),
  illness('diabetes'),
  illness('musculoskeletal'),
  illness('hiv'),
  illness('cancer'),
  question('musculoskeletal2', 'ท่านกำลังป่วยหรือเคยป่วยเป็นโรคกระดูกหรือไม่'),
  question('alcoholism', 'ท่านเป็นผู้ป่วยโรคพิษสุราเรื้อรังหรือไม่'),
  question('narcotic_drug', 'ท่านติดยาเสพติดให้โทษหรือไม่'),
  question('disabled_organ', 'ท่านมีร่างกายส่วนใดพิการหรือผิดปกติหรือไม่'),
  question('two_year_admit_hospital', questions.hospital),
  taxConsent(),
);

/**
 * `email()` is optional by itself and becomes required through the override. An argument of
 * `undefined` counts as left out, which is how the calls reach the later parameter for the insurer
 * dropdown. `explained` adds two groups: the question `five_year`, and `five_year_yes` with the
 * required text field `five_year_detail`, shown after the answer "yes".
 */
export const FORM_PA_TIP = accidentFormWithAddresses(
  'ทิพยประกันภัย',
  insured([nationality()]),
  fields(
    birthDate(),
    maritalStatus('status'),
    {...email(), isRequire: true},
    body(next('height')),
    career(),
    natureOfWorkField(),
    monthlyIncome(),
    otherIncome(),
    employer(),
    workPhone(),
  ),
  beneficiaryGroups,
  withHeadline('คำถามเพิ่มเติม', insuredBefore(undefined, undefined, [insurerDropdown('before_ins_company')])),
  refusedBeforeQuestion(undefined, [insurerDropdown('rejected_ins_company')]),
  declare.disease(undefined, 'โปรดระบุ'),
  explained('five_year', 'ในระยะ 5 ปีที่ผ่านมา ท่านเคยผ่าตัดเนื่องจากอุบัติเหตุหรือการเจ็บป่วยหรือไม่'),
  declare.disabled('ขณะนี้ท่านเจ็บป่วย บาดเจ็บ หรือทุพพลภาพหรือไม่'),
  declare.narcotics('ท่านเคยใช้ยาเสพติดให้โทษร้ายแรง หรือเป็นโรคพิษสุราเรื้อรังหรือไม่'),
  taxConsent(),
);
