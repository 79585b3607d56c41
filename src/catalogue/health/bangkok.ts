/*
 * Builds one insurer's health form as a constant, evaluated when the module loads. Answers drive
 * what shows: `region` selects the ID card or passport group, `benefit_type` opens the
 * beneficiary, and `sendtype` opens the new address.
 */
import {
  benefitType,
  birthDateDropdowns,
  email,
  firstAndLastName,
  homePhone,
  nationality,
  region,
  tel,
  title,
} from '../blocks/person';
import {common} from '../blocks/questions';
import {allExplained, explained, question, requiredRadio, specify} from '../blocks/words';
import {always, form, group, optional, section} from '../fields';
import {newAddress, policyAddressAndDeliveryChoice} from './address';
import {beneficiary, person} from './person';
import {bangkok} from './questions';

/**
 * Kept in a constant because the last section reads it twice: once for the group's id and
 * condition, once for its fields.
 */
const delivery = newAddress({recipient: true});

/**
 * `optional` strips `isRequire` from the five named refs, so of the new address `house_no_new` and
 * `zipcode_new` stay required. Calling it without refs would make those two optional as well.
 */
export const FORM_HEALTH = form(
  'กรุงเทพประกันภัย',
  section('1', 'กรุณากรอกข้อมูลเพิ่มเติม', [
    ...person([title(), firstAndLastName(), tel(), birthDateDropdowns('data_year_main'), region()], nationality()),
    group('3', always, [homePhone(), {...email(), isRequire: true}, benefitType()]),
    beneficiary(),
  ]),
  section('2', 'คำถามเกี่ยวกับสุขภาพ', [
    ...allExplained(bangkok),
    ...explained('covid19', 'ท่านกำลังติดเชื้อหรือเคยติดเชื้อไวรัสโควิด-19 หรือไม่', [
      specify('covid19_hospital', 'โรงพยาบาลที่เข้ารักษา'),
      specify('covid19_day', 'จำนวนวันที่เข้ารักษา'),
      requiredRadio('covid19_detail', 'ท่านเข้ารับการรักษาในฐานะผู้ป่วยแบบใด', 'ผู้ป่วยปกติ', 'ผู้ป่วยหนัก'),
    ]),
    ...explained('any_diseases', 'ท่านกำลังป่วยหรือเคยป่วยเป็นโรคอื่นใดนอกเหนือจากที่กล่าวมาหรือไม่'),
    question('except_personal_income_tax', common.taxConsent),
  ]),
  section('3', 'ที่อยู่หน้ากรมธรรม์', [
    policyAddressAndDeliveryChoice(),
    {
      ...delivery,
      form_input: optional(
        [...delivery.form_input],
        'name_new',
        'tel_new',
        'amphoe_new',
        'district_new',
        'province_new',
      ),
    },
  ]),
);
