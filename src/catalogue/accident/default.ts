import {next} from '@/forms/fields/fields';
import {names, region, taxNumber, tel, title} from '../blocks/person';
import {choose, headed, neededText, yesNo} from '../blocks/words';
import {group, is, not} from '../fields';
import {
  accidentForm,
  born,
  career,
  foreigner,
  maritalStatus,
  receiver,
  receiverBirth,
  sexCode,
  shortReceiver,
  taxConsent,
  thai,
} from './blocks';
import {asked} from './questions';

const ACCIDENT = 'ประกันอุบัติเหตุส่วนบุคคล';
const isPerson = is('type_insure', ACCIDENT);
/** Condition for fields that are only shown if tele-sales staff sell a tele-sales plan of the insurer `SOMPO`. */
const isTeleSales = is('isTeleSompo', true);
const isOther = is('isTeleSompo', false);

const RECEIVER = 'รายละเอียดผู้รับผลประโยชน์';
const {title: receiverTitle, names: receiverNames, relation} = receiver('p');

export const FORM_PA_DEFAULT = accidentForm(
  'DEFAULT',
  group('1', isPerson, [title(), names(), tel()]),
  group('2', [isTeleSales, isPerson], [sexCode(), maritalStatus('personal_status', {inputProp: {editable: true}})]),
  group('3', isPerson, [region('p_region')]),
  foreigner(),
  thai(),
  group('6', isPerson, [born(), career()]),
  group('7', not('type_insure', ACCIDENT), [
    neededText('name', 'ชื่อบริษัท', {placeholder: 'กรอกชื่อ', ...next('lastname')}),
    tel('เบอร์โทรศัพท์', {}),
    taxNumber(),
  ]),
  group('8', [isOther, isPerson], [receiverTitle, receiverNames, receiverBirth('p_'), relation], RECEIVER),
  group(
    '9',
    [isTeleSales, isPerson],
    [...shortReceiver('p'), choose('question4', asked.payerExemption, ['มีความประสงค์', 'Y'], ['ไม่มีความประสงค์', 'N'])],
    RECEIVER,
  ),
  headed('คำถามเพิ่มเติม', [{...taxConsent(asked.taxDeduction, yesNo), form_condition: [isOther]}]),
);
