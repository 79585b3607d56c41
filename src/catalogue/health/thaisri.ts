/*
 * Builds one insurer's health form, in which a named beneficiary also needs an address. The
 * address fields are prepared once and handed to `beneficiary`, which puts them in the same group
 * as the name, so they appear and disappear together when `benefit_type` changes. The registered
 * address and the optional new one use the shared groups, linked by `sendtype`.
 */
import {phonePad} from '@/forms/fields/fields';
import {otherAddress} from '../blocks/address';
import {
  benefitType,
  email,
  firstAndLastName,
  homePhone,
  income,
  nationality,
  occupation,
  occupationDetail,
  region,
  tel,
  title,
} from '../blocks/person';
import {common} from '../blocks/questions';
import {allExplained, everOrNever, explained, specify, text} from '../blocks/words';
import {always, form, group, section} from '../fields';
import {homeAddress, newAddress, sameOrNewAddressChoice} from './address';
import {beneficiary, person} from './person';
import {thaisri} from './questions';

/**
 * The prefix keeps these refs apart from those of the insured's own address, and the beneficiary
 * has separate option keys for districts and subdistricts.
 */
const beneficiaryAddress = otherAddress(
  'benefit_',
  {amphoes: 'data_amphoes_personal', districts: 'data_districts_personal'},
  'ที่อยู่ เลขที่',
);

/**
 * Passing undefined as the headline makes `group` leave out `form_headline` altogether, while the
 * second argument appends the address after the relationship field.
 */
export const FORM_HEALTH_TMW = form(
  'ไทยศรีประกันภัย',
  section('1', 'กรุณากรอกข้อมูลเพิ่มเติม', [
    ...person([title(), firstAndLastName(), tel(), homePhone(), email(), region()], nationality()),
    group('3', always, [
      occupation(),
      occupationDetail(),
      income('รายได้ต่อปี', 'กรอกรายได้ต่อปี'),
      text('other_income', 'รายได้อื่นๆ', {format: 'money', inputProp: phonePad}),
      benefitType(),
    ]),
  ]),
  section('2', 'ที่อยู่ตามทะเบียน', [homeAddress(sameOrNewAddressChoice('ที่อยู่ตามทะเบียนบ้าน', 'เลือกที่อยู่ปัจจุบัน')), newAddress()]),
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
