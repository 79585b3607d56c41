/*
 * Builds one insurer's health form, which keeps the current address apart from the place where
 * documents are sent. `current_address` decides whether the second address is entered, while
 * `sendtype` is asked later and picks among three places. The health questions come from the
 * `navakij` list, and a map adds conditions to some of them by ref; a ref without an entry yields
 * undefined, which leaves the condition to `question`.
 */
import {phonePad} from '@/forms/fields/fields';
import {
  benefitType,
  body,
  email,
  firstAndLastName,
  income,
  knownBirth,
  nationality,
  occupation,
  occupationDetail,
  otherPhone,
  region,
  sex,
  tel,
  title,
} from '../blocks/person';
import {workRows} from '../blocks/policyAddress';
import {question, requiredRadio, requiredText, text} from '../blocks/words';
import {always, form, group, is, section} from '../fields';
import {homeAddress, otherRows} from './address';
import {beneficiary, person, secondBeneficiary} from './person';
import {navakij} from './questions';

/** Conditions for questions that don't apply to everyone, keyed by ref. The form has no field for `chack_age`. */
const questionConditions = new Map([
  ['female_organs', is('sex', 'หญิง')],
  ['male_organs', is('sex', 'ชาย')],
  ['rsv', is('chack_age', 'more15')],
]);

/**
 * Serves both as the option of `current_address` and as the value that the address group is
 * compared with. A single constant keeps the two equal; if they differed, the group would never
 * appear.
 */
const ELSEWHERE = 'ที่อยู่อื่น';
/**
 * Offered in two questions, `current_address` and `sendtype`.
 */
const REGISTERED = 'ที่อยู่ตามทะเบียนบ้าน';

/**
 * `newAddress` doesn't fit here, as it depends on `sendtype` and appends "_new" to its refs.
 * `otherRows` is called directly instead, with a prefix: 'zipcode' becomes `current_zipcode`. Its
 * list of option keys must be in the order districts, subdistricts, provinces.
 */
export const FORM_HEALTH_NKI = form(
  'นวกิจประกันภัย',
  section('1', 'กรุณากรอกข้อมูลเพิ่มเติม', [
    ...person(
      [title(), sex(), firstAndLastName(), knownBirth(), body(), tel(), email('occupation_email'), region()],
      nationality(),
    ),
    group('3', always, [requiredText('child', 'จำนวนบุตร', {inputProp: phonePad}), benefitType()]),
    beneficiary('ผู้รับผลประโยชน์คนที่ 1'),
    secondBeneficiary(),
  ]),
  section('2', 'ที่อยู่ตามทะเบียน', [
    homeAddress(requiredRadio('current_address', 'เลือกที่อยู่ปัจจุบัน', REGISTERED, ELSEWHERE)),
    group(
      '2',
      is('current_address', ELSEWHERE),
      otherRows((ref) => `current_${ref}`, ['data_amphoes', 'data_districts', 'data_province']),
    ),
  ]),
  section('3', 'ข้อมูลการทำงาน', [
    group('1', always, [
      occupation(),
      requiredText('occupation_position', 'ตำแหน่งงาน', {placeholder: 'ตำแหน่งงาน', typeNext: 'next'}),
      occupationDetail({}),
      text('occupation_name', 'ชื่อสถานที่ทำงาน', {placeholder: 'ชื่อสถานที่ทำงาน'}),
      {...otherPhone('occupation_tel', 'เบอร์โทรศัพท์ที่ทำงาน'), typeNext: 'next'},
      income('รายได้ต่อเดือน', 'กรอกรายได้ต่อเดือน'),
      ...workRows(),
    ]),
  ]),
  section('10', 'สถานที่จัดเอกสาร', [
    group('5.1', always, [requiredRadio('sendtype', 'เลือกที่อยู่ปัจจุบัน', REGISTERED, 'ที่อยู่ปัจจุบัน', 'ที่อยู่ที่ทำงาน')]),
  ]),
  section(
    '4',
    'คำถามเพิ่มเติมเกี่ยวกับสุขภาพ',
    navakij.map(([ref, label]) => question(ref, label, undefined, questionConditions.get(ref))),
  ),
);
