/*
 * Builds two accident forms as constants when the module is loaded. The arguments of
 * `accidentFormWithAddresses` after the insurer's name are groups or lists of groups, in the order
 * in which the form asks them. Groups that depend on an answer, such as the one for business
 * owners, name the ref and the value they wait for, so these strings have to stay in step with the
 * fields that supply them.
 */
import {next, phonePad, readOnly} from '@/forms/fields/fields';
import {benefitType, body, idCard, nationality} from '../blocks/person';
import {question, requiredDropdown, requiredRadio, requiredText, text, withHeadline} from '../blocks/words';
import {always, group, is} from '../fields';
import {
  accidentFormWithAddresses,
  beneficiary,
  beneficiaryAddressChoice,
  beneficiaryPhone,
  birthDate,
  career,
  declare,
  drinkingFrequency,
  employer,
  employerType,
  fields,
  hospital,
  insured,
  insuredBefore,
  insuredElsewhere,
  monthlyIncome,
  motorcycleRidingFrequency,
  namedBeneficiary,
  natureOfWorkField,
  otherBeneficiaryAddress,
  otherIncome,
  placeOfIssue,
  position,
  provinceOfIssue,
  refusedBeforeQuestion,
  taxConsent,
  treatment,
  treatmentFieldsAfter,
  workAddress,
  workPhone,
  yearlyIncome,
} from './blocks';
import {type Illness, illnesses} from './questions';

/**
 * Label of both `id_country` fields below. The dropdown gets its placeholder from the default in
 * `requiredDropdown`, "เลือก" plus the label, and the read-only text field repeats that pattern by
 * hand, so both show the same prompt.
 */
const COUNTRY = 'ประเทศที่ออกบัตร';
/**
 * Makes the key the name of the group as well as the id and ref of its one required radio field,
 * which has the values "yes" and "no".
 */
const illness = (ref: Illness) => question(ref, illnesses[ref]);

/**
 * The choice of `benefit_type` comes before the beneficiary, who is only asked for if the answer
 * is "name". Adding another `illness` here adds one group with one required field, so the counts
 * expected in `catalogue.test.ts` would go from 33, 102 and 71 to 34, 103 and 72.
 */
export const FORM_PA_TMW = accidentFormWithAddresses(
  'ไทยศรีประกันภัย',
  insured(
    [requiredDropdown('id_country', COUNTRY, 'data_country'), nationality()],
    [
      placeOfIssue(),
      provinceOfIssue(),
      requiredText('id_country', COUNTRY, {placeholder: `เลือก${COUNTRY}`, inputProp: readOnly}),
    ],
  ),
  fields(
    birthDate(),
    body(next('height')),
    career(),
    position(),
    natureOfWorkField(),
    yearlyIncome(),
    otherIncome(),
    text('source_other_income', 'แหล่งที่มารายได้อื่นๆ'),
    employer(),
    employerType(),
    ...workAddress(),
    workPhone(),
  ),
  group('choice', always, [benefitType()], 'รายละเอียดผู้รับผลประโยชน์'),
  namedBeneficiary([
    ...beneficiary('p'),
    requiredText('p_ratio', 'สัดส่วน(ร้อยละ)', {inputProp: {...phonePad, editable: true}}),
    beneficiaryPhone(),
    beneficiaryAddressChoice(),
  ]),
  otherBeneficiaryAddress(),
  withHeadline('คำถามเพิ่มเติม', insuredBefore()),
  refusedBeforeQuestion(),
  motorcycleRidingFrequency(),
  drinkingFrequency(),
  hospital(treatmentFieldsAfter(treatment.period(), treatment.kind())),
  illness('convulsion'),
  illness('heart_disease'),
  illness('hypertension'),
  illness('diabetes'),
  illness('musculoskeletal'),
  illness('cancer'),
  illness('hiv'),
  declare.senses(),
  declare.disabled('ท่านมีอวัยวะส่วนใดพิการหรือไม่'),
  declare.narcotics(),
  declare.conviction(),
  taxConsent(),
);

/**
 * A condition applies to a whole group, which is why the question for business owners splits the
 * job fields from the work address. The text in `is('career', …)` must equal the value of the
 * career field to the letter. The test compares expected values with the options of radio fields
 * only, so it can't notice a difference in another type of field.
 */
export const FORM_PA_ABI = accidentFormWithAddresses(
  'ไอโออิ กรุงเทพประกันภัย',
  insured([nationality()]),
  fields(birthDate(), career(), position(), natureOfWorkField(), monthlyIncome()),
  group('owner', is('career', 'เจ้าของกิจการ / ธุรกิจส่วนตัว'), [
    requiredRadio(
      'behavior',
      'กรณีเจ้าของธุรกิจ ลักษณะการทำงาน',
      ['เป็นประจำ', 'regularly'],
      ['เป็นครั้งคราว', 'occasionally'],
      ['ไม่ลงมือปฏิบัติ', 'no'],
    ),
  ]),
  fields(...workAddress(), workPhone()),
  fields(benefitType()),
  namedBeneficiary([...beneficiary('p'), idCard('p_id_card')]),
  insuredElsewhere(),
  declare.disease(),
  declare.disabled(),
);
