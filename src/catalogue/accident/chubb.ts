/*
 * Builds the application form of one insurer when the module loads. The customer first chooses the
 * kind of beneficiary, and two groups for named persons then depend on that answer.
 */
import {next} from '@/forms/fields/fields';
import {benefitType, body, email, idCard} from '../blocks/person';
import {withHeadline, yesNo} from '../blocks/words';
import {always, group, suffix} from '../fields';
import {
  accidentFormWithAddresses,
  beneficiary,
  birthDate,
  career,
  fields,
  insured,
  namedBeneficiary,
  natureOfWorkField,
  secondPerson,
  taxConsent,
  workAddress,
  workPhone,
} from './blocks';
import {questions} from './questions';

/**
 * Serves as the template for both beneficiaries. The first gets the ending "1" and the second "2",
 * so `suffix` must not change the fields it receives.
 */
const beneficiaryWithId = [...beneficiary('benefit'), idCard('benefit_id_card')];

/**
 * The label for the house number already mentions the workplace, and `workAddress` recognises it
 * and adds nothing to it.
 */
export const FORM_PA_CHUBB = accidentFormWithAddresses(
  'ชับบ์สามัคคีประกันภัย',
  insured(),
  fields(
    birthDate(),
    body(next('height')),
    {...email(), isRequire: true},
    career(),
    natureOfWorkField('ลักษณะงาน', 'กรอกตำเเหน่ง / ลักษณะงาน'),
    ...workAddress('ที่อยู่เลขที่ (ที่ทำงาน)'),
    workPhone(),
  ),
  group('choice', always, [benefitType()], 'รายละเอียดผู้รับผลประโยชน์'),
  namedBeneficiary(suffix(beneficiaryWithId, '1'), 'คนที่ 1'),
  namedBeneficiary(secondPerson(beneficiaryWithId), 'คนที่ 2'),
  withHeadline('คำถามเพิ่มเติม', [taxConsent(questions.taxDeduction, yesNo)]),
);
