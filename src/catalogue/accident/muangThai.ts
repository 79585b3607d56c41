/*
 * Builds the application form of one insurer, in a short and a full version. Plans that match
 * `isFullPlan` also get the workplace, a second beneficiary and the questions about insurance and
 * health. Other plans only show the insured, the occupation and the first beneficiary before the
 * addresses.
 */
import type {FormGroup} from '@/core/types/form';
import {benefitType, idCard, nationality, unlinked} from '../blocks/person';
import {explained, follow, question, requiredText, withHeadline} from '../blocks/words';
import {always, group, is} from '../fields';
import {
  accidentFormWithAddresses,
  beneficiary,
  birthDate,
  career,
  consent,
  declare,
  drinkingFrequency,
  fields,
  hospital,
  insured,
  insuredBefore,
  insurerDropdown,
  monthlyIncome,
  motorcycleRidingFrequency,
  namedBeneficiary,
  natureOfWorkField,
  position,
  refusedBeforeQuestion,
  secondPerson,
  treatmentFields,
  workAddress,
} from './blocks';

/** Matches the plans "mti1", "mti2" etc., which have more questions than others. `plan_select` omits the number. */
const isFullPlan = is('plan_select', 'mti');
/**
 * Returns copies of the groups with the plan as their first condition. A condition on `show` is
 * dropped, and others stay, so a follow-up field still waits for its question: conditions on
 * `show` and `disease` become conditions on the plan and `disease`. Each group must have a
 * `form_condition`, as a missing one would throw here.
 */
const ofFullPlan = (groups: readonly FormGroup[]): FormGroup[] =>
  groups.map((each) => ({
    ...each,
    form_condition: [isFullPlan, ...each.form_condition!.filter(({ref}) => ref !== 'show')],
  }));

/**
 * Inside `ofFullPlan`, results that are arrays have to be spread, while `question` and `consent`
 * give single groups. The last group needs no condition on the plan: it waits for "parent" in
 * `buy_for`, a question that only full plans show.
 */
export const FORM_PA_MTI = accidentFormWithAddresses(
  'เมืองไทยประกันภัย',
  insured([nationality()]),
  fields(birthDate(), career(), position(), natureOfWorkField(), monthlyIncome()),
  group('workplace', isFullPlan, workAddress()),
  group('choice', always, [benefitType()], 'รายละเอียดผู้รับผลประโยชน์'),
  namedBeneficiary(beneficiary('p'), 'คนที่ 1'),
  namedBeneficiary(secondPerson(beneficiary('p'), '_2'), 'คนที่ 2 (ถ้ามี)', [isFullPlan]),
  ofFullPlan([
    ...withHeadline('คำถามเพิ่มเติม', insuredBefore()),
    ...refusedBeforeQuestion(undefined, [insurerDropdown('rejected_ins_company')]),
    motorcycleRidingFrequency('อาชีพของท่านต้องขับขี่หรือโดยสารรถจักรยานยนต์หรือไม่'),
    drinkingFrequency(),
    ...declare.narcotics(),
    ...hospital(treatmentFields()),
    ...explained('currently_admit', 'ขณะนี้ท่านยังอยู่ระหว่างการรักษาตัวหรือไม่'),
    ...declare.disabled('ท่านมีร่างกายส่วนใดผิดปกติหรือมีอวัยวะพิการหรือไม่'),
    ...declare.disease(
      'ท่านกำลังป่วยหรือเคยป่วยเป็นโรคลมชัก มะเร็ง โรคหัวใจ ติดเชื้อเอชไอวี ความดันโลหิตสูง หลอดเลือดสมอง เบาหวาน โรคกระดูกหรือกล้ามเนื้อ สายตาผิดปกติ หรือการได้ยินผิดปกติหรือไม่',
      'โปรดระบุ',
    ),
    consent(
      'except_personal_income_tax',
      'ท่านยินยอมให้บริษัทส่งข้อมูลการเอาประกันของท่านแก่กรมสรรพากร เพื่อใช้สิทธิยกเว้นภาษีเงินได้หรือไม่',
    ),
    consent('data_public', 'ท่านยินยอมให้บริษัทเปิดเผยข้อมูลการเอาประกันของท่าน เพื่อใช้สิทธิยกเว้นภาษีเงินได้หรือไม่'),
    question('buy_for', 'ท่านซื้อความคุ้มครองนี้ให้กับใคร', [
      ['ตนเอง', 'self'],
      ['บิดา มารดา', 'parent'],
    ]),
  ]),
  follow(
    'buy_for',
    'parent',
    requiredText('buyfor_detail', 'ระบุชื่อ', {placeholder: 'ระบุชื่อ', ...unlinked}),
    idCard('buyfor_id_card'),
  ),
);
