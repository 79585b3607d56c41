/*
 * Builds the application forms of three insurers when the module loads. Each form lists its groups
 * in display order and passes them to `accidentFormWithAddresses`, which adds the section with the
 * policy address. The first form asks for a beneficiary only if the customer chooses to name one,
 * while the other two show the beneficiary fields at all times.
 */
import type {FormField} from '@/core/types/form';
import {benefitType, body, email, idCard, nationality, sex, tel} from '../blocks/person';
import {explained, withHeadline, yesNo} from '../blocks/words';
import {always, group} from '../fields';
import {
  accidentFormWithAddresses,
  beneficiary,
  birthDate,
  career,
  declare,
  fields,
  insured,
  insuredElsewhere,
  monthlyIncome,
  namedBeneficiary,
  natureOfWorkField,
  positionAndWork,
  refusedBeforeQuestion,
  secondPerson,
  taxConsent,
  workPhone,
} from './blocks';
import {questions} from './questions';

/**
 * Changes the wording only. The follow-up fields keep the default refs `rejected_ins_company` and
 * `rejected_ins_sum_insured`.
 */
const refusedAny = () => refusedBeforeQuestion(questions.refusedAny);
/**
 * Passes a ref of its own, so the answer isn't stored under `except_personal_income_tax`, the
 * default of `taxConsent`.
 */
const exemption = () => taxConsent(questions.taxExemption, yesNo, 'except_personal_income_tax_exemption');

/**
 * The receiver group waits until `benefit_type` is "name", so the group with that choice has to
 * come before it. The nationality field is an extra of the passport group, and therefore only
 * concerns foreigners.
 */
export const FORM_PA_ANC = accidentFormWithAddresses(
  'อลิอันซ์ อยุธยา ประกันภัย',
  insured([nationality()]),
  fields(birthDate(), career(), natureOfWorkField(), monthlyIncome(), email(), workPhone()),
  group('choice', always, [benefitType()], 'ผู้รับผลประโยชน์'),
  namedBeneficiary([...beneficiary('p'), idCard('p_id_card')]),
  withHeadline('คำถามเพิ่มเติม', insuredElsewhere()),
  refusedAny(),
  declare.disease(),
  taxConsent(),
);

export const FORM_PA_BKI = accidentFormWithAddresses(
  'กรุงเทพประกันภัย',
  insured([nationality()]),
  fields(birthDate()),
  fields(sex(), body(), tel(), email(), career(), positionAndWork()),
  group('receiver', always, beneficiary('benefit'), 'ผู้รับผลประโยชน์'),
  refusedAny(),
  explained(
    'five_year',
    'ในระยะ 5 ปีที่ผ่านมา ท่านเคยได้รับการรักษาโรคมะเร็ง เนื้องอก ก้อนเนื้อ ถุงน้ำ หลอดเลือดสมอง โรคหัวใจ ไตวาย ความดันโลหิตสูง เบาหวาน ปอดอุดกั้น ถุงลมโป่งพอง ติดเชื้อเอชไอวี ธาลัสซีเมีย ตับแข็ง พิษสุราเรื้อรัง อัมพฤกษ์ อัมพาต ความพิการ หรือโรคร้ายแรงอื่นหรือไม่',
  ),
  explained(
    'five_year_suggestion',
    'ในระยะ 5 ปีที่ผ่านมา แพทย์เคยแนะนำให้ท่านรักษาอาการเจ็บป่วยหรือความผิดปกติ หรือท่านเคยพักรักษาตัวในโรงพยาบาลเกินกว่า 14 วันเพราะการเจ็บป่วยหรืออุบัติเหตุหรือไม่',
  ),
  exemption(),
);

/**
 * Only the second beneficiary is asked for an ID number. Both groups start from the same `benefit`
 * refs, so this field goes through `secondPerson` with the others, which gives them the ending "2"
 * and makes them optional.
 */
const idNumber: FormField = idCard('benefit_id_card');

export const FORM_PA_KPI = accidentFormWithAddresses(
  'กรุงไทยพาณิชย์ประกันภัย',
  insured(),
  fields(birthDate()),
  fields(email(), career(), positionAndWork()),
  group('receiver', always, beneficiary('benefit'), 'ผู้รับผลประโยชน์ คนที่ 1'),
  group('second', always, secondPerson([...beneficiary('benefit'), idNumber]), 'ผู้รับผลประโยชน์ คนที่ 2'),
  withHeadline('คำถามเพิ่มเติม', insuredElsewhere()),
  refusedAny(),
  declare.disease(),
  exemption(),
);
