import {next} from '@/forms/fields/fields';
import {benefitType, body, email, idCard} from '../blocks/person';
import {headed, yesNo} from '../blocks/words';
import {always, group, suffix} from '../fields';
import {
  accidentForm,
  born,
  career,
  fields,
  insured,
  named,
  second,
  shortReceiver,
  taxConsent,
  work,
  workAddress,
  workPhone,
} from './blocks';
import {asked} from './questions';

const receiver = [...shortReceiver('benefit'), idCard('benefit_id_card')];

export const FORM_PA_CHUBB = accidentForm(
  'ชับบ์สามัคคีประกันภัย',
  insured(),
  fields(
    born(),
    body(next('height')),
    {...email(), isRequire: true},
    career(),
    work('ลักษณะงาน', 'กรอกตำเเหน่ง / ลักษณะงาน'),
    ...workAddress('ที่อยู่เลขที่ (ที่ทำงาน)'),
    workPhone(),
  ),
  group('choice', always, [benefitType()], 'รายละเอียดผู้รับผลประโยชน์'),
  named(suffix(receiver, '1'), 'คนที่ 1'),
  named(second(receiver), 'คนที่ 2'),
  headed('คำถามเพิ่มเติม', [taxConsent(asked.taxDeduction, yesNo)]),
);
