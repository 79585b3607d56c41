import type {FormField} from '@/core/types/form';
import {benefitType, body, email, idCard, nationality, sex, tel} from '../blocks/person';
import {explained, headed, yesNo} from '../blocks/words';
import {always, group} from '../fields';
import {
  accidentForm,
  born,
  career,
  declare,
  fields,
  insured,
  insuredElsewhere,
  monthlyIncome,
  named,
  positionAndWork,
  refused,
  second,
  shortReceiver,
  taxConsent,
  work,
  workPhone,
} from './blocks';
import {asked} from './questions';

const refusedAny = () => refused(asked.refusedAny);
const exemption = () => taxConsent(asked.taxExemption, yesNo, 'except_personal_income_tax_exemption');

export const FORM_PA_ANC = accidentForm(
  'อลิอันซ์ อยุธยา ประกันภัย',
  insured([nationality()]),
  fields(born(), career(), work(), monthlyIncome(), email(), workPhone()),
  group('choice', always, [benefitType()], 'ผู้รับผลประโยชน์'),
  named([...shortReceiver('p'), idCard('p_id_card')]),
  headed('คำถามเพิ่มเติม', insuredElsewhere()),
  refusedAny(),
  declare.disease(),
  taxConsent(),
);

export const FORM_PA_BKI = accidentForm(
  'กรุงเทพประกันภัย',
  insured([nationality()]),
  fields(born()),
  fields(sex(), body(), tel(), email(), career(), positionAndWork()),
  group('receiver', always, shortReceiver('benefit'), 'ผู้รับผลประโยชน์'),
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

const idNumber: FormField = idCard('benefit_id_card');

export const FORM_PA_KPI = accidentForm(
  'กรุงไทยพาณิชย์ประกันภัย',
  insured(),
  fields(born()),
  fields(email(), career(), positionAndWork()),
  group('receiver', always, shortReceiver('benefit'), 'ผู้รับผลประโยชน์ คนที่ 1'),
  group('second', always, second([...shortReceiver('benefit'), idNumber]), 'ผู้รับผลประโยชน์ คนที่ 2'),
  headed('คำถามเพิ่มเติม', insuredElsewhere()),
  refusedAny(),
  declare.disease(),
  exemption(),
);
