/*
 * Builds one insurer's health form, with question blocks for smoking and drinking that unfold step
 * by step. Each follow-up names the ref and the stored answer that reveal it, so those strings
 * must match the values in the question before it. The blocks are arrays of groups that are spread
 * into the last section, after the questions from the `lmg` list.
 */
import type {FormField} from '@/core/types/form';
import {
  benefitType,
  body,
  email,
  firstAndLastName,
  income,
  nationality,
  occupation,
  occupationDetail,
  region,
  sex,
  tel,
  title,
  unlinked,
} from '../blocks/person';
import {everOrNever, follow, line, question, requiredRadio, requiredText, specify} from '../blocks/words';
import {always, form, group, is, section} from '../fields';
import {homeAddress, newAddress, sameOrNewAddressChoice} from './address';
import {beneficiary, person, secondBeneficiary} from './person';
import {lmg} from './questions';

/**
 * `more` is spread last, so a caller can replace the placeholder, which otherwise repeats the
 * label.
 */
const requiredWithPlaceholder = (ref: string, label: string, more?: FormField) =>
  requiredText(ref, label, {placeholder: label, ...more});

/**
 * `inputProp` comes after the spread and replaces any that `specify` sets. `as const` keeps the
 * literal type 'numeric', which would otherwise widen to string.
 */
const smokingYears = () => ({
  ...specify('smoke_year', 'สูบมาแล้วกี่ปี'),
  inputProp: {editable: true, keyboardType: 'numeric' as const},
});
/**
 * The stored answer 'yes' means that the person has stopped smoking. For example, `smoke` =
 * 'yesless20' reveals this question, and answering it with 'yes' reveals the row for when and why;
 * 'no' ends the chain.
 */
const hasQuit = () => requiredRadio('smoke_quitted', 'ปัจจุบันท่านเลิกสูบหรือยัง?', ['เลิกแล้ว', 'yes'], ['ยังไม่เลิก', 'no']);

// The fields for smokers exist twice, once for each answer, as conditions can't be combined with "or".
const smoking = [
  question('smoke', 'ปัจจุบันท่านสูบบุหรี่หรือไม่', [
    ['สูบมากกว่า 20 มวนต่อวัน', 'yesmore20'],
    ['สูบน้อยกว่า 20 มวนต่อวัน', 'yesless20'],
    ['ไม่สูบ', 'no'],
  ]),
  follow('smoke', 'yesless20', smokingYears()),
  follow('smoke', 'yesmore20', smokingYears()),
  follow('smoke', 'yesmore20', hasQuit()),
  follow('smoke', 'yesless20', hasQuit()),
  follow(
    'smoke_quitted',
    'yes',
    line(
      requiredWithPlaceholder('ifquitted_when', 'เลิกสูบเมื่อไหร่'),
      requiredWithPlaceholder('ifquitted_reason', 'สาเหตุที่เลือกสูบ'),
    ),
  ),
];

/**
 * Both follow-ups depend on the same answer, 'yes': the first asks for the kind of drink, the
 * second for the amount and the weekly frequency in one row.
 */
const drinking = [
  question('drink_algohol', 'ปัจจุบันท่านดื่มเครื่องดื่มที่มีแอลกอฮอล์หรือไม่', [
    ['ดื่ม', 'yes'],
    ['ไม่ดื่ม', 'no'],
  ]),
  follow(
    'drink_algohol',
    'yes',
    requiredRadio(
      'algohol_specify',
      'โปรดระบุชนิด',
      ['สุรา', 'whiskey'],
      ['เบียร์', 'beer'],
      ['ไวน์', 'wine'],
      ['อื่นๆ', 'other'],
    ),
  ),
  follow(
    'drink_algohol',
    'yes',
    line(
      requiredWithPlaceholder('algohol_amount', 'ปริมาณที่ดื่มต่อครั้ง'),
      requiredWithPlaceholder('algohol_average', 'เฉลี่ยกี่ครั้งต่อสัปดาห์'),
    ),
  ),
];

/**
 * Compares with the stored answer of the `sex` field in section 1, so the text must equal that
 * option's value exactly.
 */
const isWoman = is('sex', 'หญิง');

/**
 * The sections appear in the order of this list, in which '3' precedes '2'; the ids are not
 * positions. `pregnant_month` hangs on the answer to `pregnant`, which itself shows for women.
 */
export const FORM_HEALTH_LMG = form(
  'แอลเอ็มจีประกันภัย',
  section('1', 'กรุณากรอกข้อมูลเพิ่มเติม', [
    ...person([title(), sex(), firstAndLastName(), tel(), email(), region()], nationality()),
    group('3', always, [
      body(),
      occupation(),
      occupationDetail(),
      income('รายได้ต่อเดือน', 'กรอรายได้ต่อเดือน'),
      benefitType(),
    ]),
  ]),
  section('3', 'ผู้รับผลประโยชน์คนที่ 1', [beneficiary(), secondBeneficiary('ผู้รับผลประโยชน์คนที่ 2 (ถ้ามี)', unlinked)]),
  section('2', 'ที่อยู่ตามทะเบียน', [homeAddress(sameOrNewAddressChoice('ที่อยู่ตามทะเบียนบ้าน', 'เลือกที่อยู่ปัจจุบัน')), newAddress()]),
  section('4', 'คำถามเพิ่มเติม', []),
  section('5', 'คำถามเพิ่มเติมเกี่ยวกับสุขภาพและอื่นๆ', [
    question('ins_before', 'ท่านเคยมีประกันสุขภาพ ประกันชีวิต ประกันอุบัติเหตุ หรือประกันชดเชยรายได้รายวันกับบริษัทอื่นหรือไม่', everOrNever),
    ...lmg.map(([ref, label]) => question(ref, label)),
    ...smoking,
    ...drinking,
    question('breast', 'ในระยะ 5 ปีที่ผ่านมา ท่านเคยมีความผิดปกติของเต้านมหรือระบบสืบพันธุ์สตรีหรือไม่', undefined, isWoman),
    question('pregnant', 'ขณะนี้ท่านตั้งครรภ์หรือไม่', undefined, isWoman),
    follow('pregnant', 'yes', requiredText('pregnant_month', 'อายุครรภ์กี่เดือน?')),
  ]),
);
