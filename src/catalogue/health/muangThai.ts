/*
 * Builds two health forms of one insurer from a shared skeleton. `application` supplies the
 * sections for the insured, the addresses, the workplace and the person for whom the insurance is
 * bought; the caller passes in the fields about the insured, the label of the address choice, and
 * the headline and questions of the last section. Questions that both forms ask come from small
 * functions, so their refs and wording stay the same in both. A change to `application` or to
 * these functions therefore affects both forms.
 */
import type {FormField, FormGroup} from '@/core/types/form';
import {
  benefitType,
  birthDateDropdowns,
  body,
  email,
  firstAndLastName,
  idCard,
  nationality,
  occupation,
  occupationDetail,
  otherPhone,
  passport,
  region,
  sex,
  tel,
  title,
} from '../blocks/person';
import {workRows} from '../blocks/policyAddress';
import {common} from '../blocks/questions';
import {
  allExplained,
  everOrNever,
  explained,
  line,
  question,
  requiredDropdown,
  requiredText,
  smokes,
  specify,
} from '../blocks/words';
import {always, form, group, is, section} from '../fields';
import {homeAddress, newAddress, sameOrNewAddressChoice} from './address';
import {beneficiary, person, secondBeneficiary} from './person';
import {muangThai} from './questions';

/**
 * Both forms take their birth year options from `data_year_main` through this function, instead of
 * the default list of `birthDateDropdowns`.
 */
const bornIn = () => birthDateDropdowns('data_year_main');
/**
 * 'other' is the stored value of the option for parents in `buy_for`. The ID card and passport
 * groups combine this condition with `buyfor_region`, and a group needs all its conditions met.
 * Both write to `buyfor_id_card`; as the region has one value at a time, they never show together.
 * For example, 'other' with 'ต่างประเทศ' shows the passport field.
 */
const isForParents = is('buy_for', 'other');

/** Returns a form with everything that the insurer's two health insurance forms have in common. */
const application = (insured: FormField[], current: string, headline: string, questions: FormGroup[]) =>
  form(
    'เมืองไทยประกันภัย',
    section('1', 'กรุณากรอกข้อมูลเพิ่มเติม', [
      ...person(insured, nationality()),
      group('3', always, [benefitType()]),
      beneficiary('ผู้รับผลประโยชน์คนที่ 1'),
      secondBeneficiary(),
    ]),
    section('2', 'ที่อยู่ตามทะเบียน', [homeAddress(sameOrNewAddressChoice('ที่อยู่ตามทะเบียนบ้าน', current)), newAddress()]),
    section('3', 'ที่อยู่ที่ทำงาน', [
      group('1', always, [
        occupation(),
        occupationDetail(),
        otherPhone('occupation_tel', 'เบอร์โทรศัพท์ที่ทำงาน'),
        otherPhone('occupation_phone', 'เบอร์โทรศัพท์มือถือที่ทำงาน'),
        email('occupation_email'),
        ...workRows(),
      ]),
    ]),
    section('4', 'คำถามเพิ่มเติม', [
      question('buy_for', 'ท่านซื้อประกันสุขภาพให้กับใคร?', [
        ['ตนเอง', 'self'],
        ['บิดา มารดา', 'other'],
      ]),
      group('2', isForParents, [
        line(
          requiredText('buyfor_name', 'ชื่อ', {placeholder: 'กรอกชื่อ'}),
          requiredText('buyfor_lastname', 'นามสกุล', {placeholder: 'กรอกนามสกุล'}),
        ),
        region('buyfor_region'),
      ]),
      group('3', [isForParents, is('buyfor_region', 'ไทย')], [idCard('buyfor_id_card')]),
      group('4', [isForParents, is('buyfor_region', 'ต่างประเทศ')], [passport('buyfor_id_card')]),
    ]),
    section('4', headline, questions),
  );

/**
 * Returns a list of groups, so callers spread it. The field passed here asks for the name of the
 * company that refused.
 */
const refused = () => explained('ins_rejected', common.refused, [specify('rejected_ins_company')]);
/**
 * Passes no fields of its own, so the follow-up is the one that `explained` provides by default.
 */
const seriousIllness = () =>
  explained(
    'five_year',
    'ในระยะ 5 ปีที่ผ่านมา ท่านเคยได้รับการรักษาโรคร้ายแรง เช่น มะเร็ง โรคหัวใจ โรคหลอดเลือดสมอง ไตวายเรื้อรัง ตับแข็ง หรือเอดส์ หรือไม่',
  );
/**
 * These are plain questions without follow-up fields, which is why they use `question` and not
 * `explained`.
 */
const tax = () => [
  question('except_personal_income_tax', common.taxConsent),
  question('except_personal_income_tax_exemption', common.taxExemption),
];

/**
 * This variant asks for the phone number but not the sex of the insured; `FORM_HEALTH_MTI3` does
 * the reverse. The order of the list is the order of the questions, with the tax questions last.
 */
export const FORM_HEALTH_MTI = application(
  [title(), firstAndLastName(), bornIn(), body(), tel(), region()],
  'เลือกที่อยู่ปัจจุบัน',
  'คำถามเพิ่มเติมเกี่ยวกับสุขภาพ',
  [
    ...refused(),
    ...seriousIllness(),
    ...explained(
      'five_year_suggestion',
      'ในระยะ 5 ปีที่ผ่านมา แพทย์เคยแนะนำให้ท่านเข้ารับการรักษา หรือท่านเคยพักรักษาตัวเกินกว่า 14 วันหรือไม่',
    ),
    ...tax(),
  ],
);

/**
 * Follow-up fields for `ten_year_suggestion`: the date of treatment in one row, then the place,
 * the diagnosis and the result. The diagnosis is stored under `suggestion`.
 */
const treatment = [
  line(
    requiredDropdown('suggestion_day', 'วันที่รักษา', 'data_day', 'เลือกวันที่่รักษา'),
    requiredDropdown('suggestion_month', 'เดือนที่รักษา', 'data_month'),
    requiredDropdown('suggestion_year', 'ปีที่รักษา', 'data_year'),
  ),
  specify('hospital', 'สถานพยาบาล'),
  specify('suggestion', 'คำวินิจฉัย'),
  specify('result', 'ผลการรักษา'),
];

/**
 * The refs are parameters because the form uses this pair twice and each answer needs a key of its
 * own: `smoke_period` and `smoke_year` after `past_smoke`, `current_smoke_period` and
 * `current_smoke_year` after `current_smoke`. The mapping replaces `inputProp` on both fields so
 * that they open a numeric keyboard.
 */
const smoking = (period: string, years: string) =>
  [specify(period, 'วันละกี่มวน'), specify(years, 'สูบมาแล้วกี่ปี')].map((field) => ({
    ...field,
    inputProp: {editable: true, keyboardType: 'numeric' as const},
  }));
const SMOKES = 'ปัจจุบันท่านสูบบุหรี่หรือไม่';

/**
 * Shares `refused`, `seriousIllness` and `tax` with the other form, and adds the `muangThai` list
 * and questions that reach back ten years. `everOrNever` replaces the default answers of
 * `ins_before`, and `smokes` those of the two smoking questions.
 */
export const FORM_HEALTH_MTI3 = application(
  [title(), firstAndLastName(), sex(), bornIn(), body(), region()],
  'เลือกที่อยู่ปัจจุบันที่สะดวกติดต่อ',
  'คำถามเพิ่มเติมเกี่ยวกับสุขภาพ และอื่นๆ',
  [
    ...explained(
      'ins_before',
      'ท่านเคยมีประกันสุขภาพ ประกันโรคร้ายแรง ประกันชีวิต หรือประกันอุบัติเหตุกับบริษัทนี้หรือบริษัทอื่นหรือไม่',
      [specify('before_ins_company')],
      everOrNever,
    ),
    ...refused(),
    ...allExplained(muangThai),
    ...seriousIllness(),
    ...explained(
      'ten_year_suggestion',
      'ในระยะ 10 ปีที่ผ่านมา ท่านเคยพบแพทย์เพื่อขอคำปรึกษา รักษาอาการเจ็บป่วย หรือผ่าตัดหรือไม่',
      treatment,
    ),
    ...explained('recuperate', 'ขณะนี้ท่านยังอยู่ระหว่างพักฟื้นหรือไม่'),
    ...explained(
      'ten_year_diagnose',
      'ในระยะ 10 ปีที่ผ่านมา ท่านเคยได้รับการตรวจวินิจฉัย เช่น ภาพถ่ายทางรังสี ตรวจชิ้นเนื้อ ตรวจหัวใจ ตรวจเลือด หรือตรวจปัสสาวะ หรือไม่',
    ),
    ...explained('incise', common.advisedSurgery),
    ...explained('any_diseases', 'ท่านมีหรือเคยมีอาการเจ็บป่วยอื่นที่ยังไม่ได้รักษาหรือไม่'),
    ...explained('past_smoke', SMOKES, smoking('smoke_period', 'smoke_year'), smokes),
    ...explained('current_smoke', SMOKES, smoking('current_smoke_period', 'current_smoke_year'), smokes),
    ...tax(),
  ],
);
