import {phonePad, readOnly} from '@/forms/fields/fields';
import {always, form, group, section} from '../fields';
import {homeAddress, newAddress, sendTo} from './address';
import {
  beneficiary,
  benefitType,
  email,
  homePhone,
  income,
  names,
  nationality,
  occupation,
  occupationDetail,
  person,
  region,
  tel,
  title,
} from './person';
import {common, thaisri} from './questions';
import {allExplained, everOrNever, explained, line, neededText, pick, specify, text} from './words';

const coded = (name: string) => ({labelKey: name, valueKey: `${name}_code`});

const beneficiaryAddress = [
  line(neededText('benefit_house_no', 'ที่อยู่ เลขที่'), text('benefit_moo_no', 'หมู่ที่')),
  line(text('benefit_soi', 'ซอย'), text('benefit_road', 'ถนน')),
  text('benefit_mooban', 'หมู่บ้าน'),
  line(
    neededText('benefit_postcode', 'รหัสไปรษณีย์', {inputProp: {...phonePad, maxLength: 5}}),
    pick('benefit_district', 'เขต/อำเภอ', 'data_amphoes_personal', undefined, coded('amphoe')),
  ),
  line(
    pick('benefit_sub_district', 'แขวง/ตำบล', 'data_districts_personal', undefined, coded('district')),
    pick('benefit_province', 'จังหวัด', 'data_provinces', undefined, {...coded('province'), inputProp: readOnly}),
  ),
];

export const FORM_HEALTH_TMW = form(
  'ไทยศรีประกันภัย',
  section('1', 'กรุณากรอกข้อมูลเพิ่มเติม', [
    ...person([title(), names(), tel(), homePhone(), email(), region()], nationality()),
    group('3', always, [
      occupation(),
      occupationDetail(),
      income('รายได้ต่อปี', 'กรอกรายได้ต่อปี'),
      text('other_income', 'รายได้อื่นๆ', {format: 'money', inputProp: phonePad}),
      benefitType(),
    ]),
  ]),
  section('2', 'ที่อยู่ตามทะเบียน', [homeAddress(sendTo('ที่อยู่ตามทะเบียนบ้าน', 'เลือกที่อยู่ปัจจุบัน')), newAddress()]),
  section('3', 'ผู้รับผลประโยชน์', [group('3', always, [benefitType()]), beneficiary(undefined, beneficiaryAddress)]),
  section('4', 'คำถามเพิ่มเติม', []),
  section('5', 'คำถามเพิ่มเติมเกี่ยวกับสุขภาพและอื่นๆ', [
    ...explained(
      'ins_before',
      'ท่านเคยทำประกันอุบัติเหตุไว้กับบริษัทประกันภัยอื่นหรือไม่',
      [specify('before_ins_company')],
      everOrNever,
    ),
    ...explained('ins_rejected', common.refused, [specify('rejected_ins_company')]),
    ...allExplained(thaisri),
  ]),
);
