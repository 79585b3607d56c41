import {next} from '@/forms/fields/fields';
import {benefitType, body, email, idCard, nationality} from '../blocks/person';
import {explained, headed, pick, question} from '../blocks/words';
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
  insuredBefore,
  insurer,
  maritalStatus,
  monthlyIncome,
  named,
  otherIncome,
  position,
  receiver,
  receiverBirth,
  receiverElsewhere,
  receiverHome,
  receiverPhone,
  refused,
  taxConsent,
  work,
  workAddress,
  workPhone,
  yearlyIncome,
} from './blocks';
import {asked, type Illness, illnesses} from './questions';

const {title, names, relation} = receiver('p');
const receiverGroups = [
  group('choice', always, [benefitType()], 'รายละเอียดผู้รับผลประโยชน์'),
  named([title, names, receiverBirth(), relation, receiverPhone(), idCard('p_id_card'), receiverHome()]),
  receiverElsewhere(),
];
const illness = (ref: Illness) => question(ref, illnesses[ref]);
const EMPLOYER_TITLE = 'คำนำหน้าชื่อนายจ้าง';

export const FORM_PA_SMD = accidentForm(
  'คุ้มภัยโตเกียวมารีนประกันภัย',
  insured([nationality()]),
  fields(
    born(),
    body(next('height')),
    career(),
    position(),
    work(),
    yearlyIncome(),
    {...pick('employer_name_title', EMPLOYER_TITLE, 'data_title_default'), isRequire: undefined},
    employer('ชื่อ - นามสกุล นายจ้าง'),
    employerType(),
    ...workAddress(),
  ),
  receiverGroups,
  headed('คำถามเพิ่มเติม', insuredBefore()),
  refused(),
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
  question('two_year_admit_hospital', asked.hospital),
  taxConsent(),
);

export const FORM_PA_TIP = accidentForm(
  'ทิพยประกันภัย',
  insured([nationality()]),
  fields(
    born(),
    maritalStatus('status'),
    {...email(), isRequire: true},
    body(next('height')),
    career(),
    work(),
    monthlyIncome(),
    otherIncome(),
    employer(),
    workPhone(),
  ),
  receiverGroups,
  headed('คำถามเพิ่มเติม', insuredBefore(undefined, undefined, [insurer('before_ins_company')])),
  refused(undefined, [insurer('rejected_ins_company')]),
  declare.disease(undefined, 'โปรดระบุ'),
  explained('five_year', 'ในระยะ 5 ปีที่ผ่านมา ท่านเคยผ่าตัดเนื่องจากอุบัติเหตุหรือการเจ็บป่วยหรือไม่'),
  declare.disabled('ขณะนี้ท่านเจ็บป่วย บาดเจ็บ หรือทุพพลภาพหรือไม่'),
  declare.narcotics('ท่านเคยใช้ยาเสพติดให้โทษร้ายแรง หรือเป็นโรคพิษสุราเรื้อรังหรือไม่'),
  taxConsent(),
);
