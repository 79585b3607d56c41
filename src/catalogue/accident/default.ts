/*
 * Builds a form with the company name "DEFAULT", which serves both persons and companies. The
 * value of `type_insure` separates these two, and `isTeleSompo` selects between two sets of
 * beneficiary questions. None of the fields listed here asks for either value, so both have to be
 * set elsewhere.
 */
import {next} from '@/forms/fields/fields';
import {firstAndLastName, region, taxNumber, tel, title} from '../blocks/person';
import {requiredRadio, requiredText, withHeadline, yesNo} from '../blocks/words';
import {group, is, not} from '../fields';
import {
  accidentFormWithAddresses,
  beneficiary,
  beneficiaryBirth,
  beneficiaryParts,
  birthDate,
  career,
  foreignerPassport,
  maritalStatus,
  sexFieldWithCodes,
  taxConsent,
  thaiIdCard,
} from './blocks';
import {questions} from './questions';

/**
 * Compared with `type_insure` as text, so it has to match that value exactly.
 */
const ACCIDENT = 'ประกันอุบัติเหตุส่วนบุคคล';
const isPerson = is('type_insure', ACCIDENT);
/** Whether tele-sales staff are selling one of the `SOMPO` plans for tele-sales. */
const isTeleSales = is('isTeleSompo', true);
const isOther = is('isTeleSompo', false);

const BENEFICIARY = 'รายละเอียดผู้รับผลประโยชน์';
/**
 * Renamed because `title` is already imported for the insured person.
 */
const {title: beneficiaryTitle, names: beneficiaryNames, relation} = beneficiaryParts('p');

/**
 * Groups 8 and 9 use the same refs, such as `p_name`, and rely on opposite values of `isTeleSompo`
 * never to appear together. The last question has its condition replaced by `isOther`, as
 * tele-sales customers answer `question4` instead.
 */
export const FORM_PA_DEFAULT = accidentFormWithAddresses(
  'DEFAULT',
  group('1', isPerson, [title(), firstAndLastName(), tel()]),
  group(
    '2',
    [isTeleSales, isPerson],
    [sexFieldWithCodes(), maritalStatus('personal_status', {inputProp: {editable: true}})],
  ),
  group('3', isPerson, [region('p_region')]),
  foreignerPassport(),
  thaiIdCard(),
  group('6', isPerson, [birthDate(), career()]),
  group('7', not('type_insure', ACCIDENT), [
    requiredText('name', 'ชื่อบริษัท', {placeholder: 'กรอกชื่อ', ...next('lastname')}),
    tel('เบอร์โทรศัพท์', {}),
    taxNumber(),
  ]),
  group('8', [isOther, isPerson], [beneficiaryTitle, beneficiaryNames, beneficiaryBirth('p_'), relation], BENEFICIARY),
  group(
    '9',
    [isTeleSales, isPerson],
    [
      ...beneficiary('p'),
      requiredRadio('question4', questions.payerExemption, ['มีความประสงค์', 'Y'], ['ไม่มีความประสงค์', 'N']),
    ],
    BENEFICIARY,
  ),
  withHeadline('คำถามเพิ่มเติม', [{...taxConsent(questions.taxDeduction, yesNo), form_condition: [isOther]}]),
);
