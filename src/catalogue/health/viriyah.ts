/*
 * Builds one insurer's health form, with the beneficiary in a section of its own instead of next
 * to the insured. The choice of `sendtype` in section 2 reveals the new address, and 'name' as
 * `benefit_type` reveals the beneficiary's fields.
 */
import {
  benefitType,
  birthDateDropdowns,
  body,
  firstAndLastName,
  homePhone,
  nationality,
  occupation,
  occupationDetail,
  region,
  tel,
  title,
} from '../blocks/person';
import {common} from '../blocks/questions';
import {allExplained, explained, question, specify} from '../blocks/words';
import {always, form, group, section} from '../fields';
import {homeAddress, newAddress, sameOrNewAddressChoice} from './address';
import {beneficiary, person} from './person';
import {viriyah} from './questions';

/**
 * Birth date, body and occupation are in an `always` group, so unlike the fields given to `person`
 * they don't depend on `type_holder`. Group ids repeat between sections: '3' occurs in sections 1
 * and 3.
 */
export const FORM_HEALTH_VIB = form(
  'วิริยะประกันภัย',
  section('1', 'กรุณากรอกข้อมูลเพิ่มเติม', [
    ...person([title(), firstAndLastName(), tel(), homePhone(), region()], nationality()),
    group('3', always, [birthDateDropdowns(), body(), occupation(), occupationDetail()]),
  ]),
  section('2', 'ที่อยู่ปัจจุบัน', [homeAddress(sameOrNewAddressChoice('ที่อยู่ปัจจุบัน', 'สถานที่จัดส่งเอกสาร')), newAddress()]),
  section('3', 'ผู้รับผลประโยชน์', [group('3', always, [benefitType()]), beneficiary()]),
  section('5', 'คำถามเพิ่มเติมเกี่ยวกับสุขภาพและอื่นๆ', [
    ...explained('ins_rejected', common.refused, [specify('rejected_ins_company', 'โปรดระบุชื่อบริษัท', 'โปรดระบุ')]),
    ...allExplained(viriyah),
    ...explained('disabled_organ', 'ท่านมีอวัยวะส่วนใดพิการหรือบกพร่องหรือไม่', [specify('disabled_detail')]),
    question('except_personal_income_tax', common.taxConsent),
  ]),
);
