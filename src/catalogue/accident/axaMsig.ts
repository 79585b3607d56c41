import {readOnly} from '@/forms/fields/fields';
import {email, income, occupationDetail} from '../blocks/person';
import {choose, everOrNever, headed, yesNo} from '../blocks/words';
import {always, group} from '../fields';
import {
  accidentForm,
  born,
  career,
  declare,
  employer,
  employerType,
  fields,
  insured,
  insuredElsewhere,
  positionAndWork,
  receiver,
  receiverPhone,
  shortReceiver,
} from './blocks';
import {asked, type Illness, illnesses} from './questions';

const RECEIVER = 'รายละเอียดผู้รับผลประโยชน์';
const {title, names, relation} = receiver('p');

const yes = (ref: string, label: string) => choose(ref, label, ...yesNo);
const illness = (ref: Illness) => yes(ref, illnesses[ref]);

export const FORM_PA_AXA = accidentForm(
  'แอกซ่าประกันภัย',
  insured(),
  fields(born()),
  fields(
    email(),
    career(),
    occupationDetail(),
    income('รายได้ต่อเดือน', 'รายได้ต่อเดือน'),
    employer('ชื่อสถานประกอบการ'),
    employerType(),
    // This field has no `type`, so it isn't rendered. `occupation` is still submitted with the other answers.
    {
      id: 'occupation',
      ref: 'occupation',
      label: 'อาชีพ ผู้เอาประกัน',
      data: 'data_career_main',
      labelKey: 'label',
      valueKey: 'value',
      placeholder: 'เลือกอาชีพ',
      inputProp: readOnly,
    },
  ),
  group('receiver', always, [title, names, receiverPhone(), relation], RECEIVER),
  group(
    'questions',
    always,
    [
      choose('ins_before', asked.insuredBefore, ...everOrNever),
      choose('ins_rejected', 'ท่านเคยถูกปฏิเสธการขอเอาประกันอุบัติเหตุ หรือถูกเรียกเก็บเบี้ยประกันภัยเพิ่มหรือไม่', ...everOrNever),
      yes('two_year_admit_hospital', asked.hospital),
      illness('convulsion'),
      illness('heart_disease'),
      illness('hypertension'),
      illness('hiv'),
      illness('diabetes'),
      illness('cancer'),
      illness('musculoskeletal'),
      yes('disabled_organ', asked.disabled),
      choose('except_personal_income_tax', asked.taxConsent, ['ยินยอม', 'yes'], ['ไม่ยินยอม', 'no']),
    ],
    'คำถามเพิ่มเติม',
  ),
);

export const FORM_PA_MSIG = accidentForm(
  'เอ็มเอสไอจีประกันภัย',
  insured(),
  fields(born(), career(), positionAndWork(), {...email(), isRequire: true}),
  group('receiver', always, shortReceiver('p'), RECEIVER),
  headed('คำถามเพิ่มเติม', insuredElsewhere('ท่านมีประกันอุบัติเหตุหรือประกันชีวิตกับบริษัทอื่นหรือไม่')),
  declare.disease(),
  declare.disabled(),
);
