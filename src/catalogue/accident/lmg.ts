/*
 * Builds the application form of one insurer when the module loads. It covers up to three people
 * besides the insured: two beneficiaries and another person whom the policy protects. Their fields
 * come from the same helpers, and prefixes and endings keep the refs apart. The answers about the
 * second beneficiary are optional, but those about the other covered person are mandatory.
 */
import type {FormField} from '@/core/types/form';
import {next} from '@/forms/fields/fields';
import {body, email, idCard, unlinked} from '../blocks/person';
import {explained, line, requiredRadio, specify, text, withHeadline} from '../blocks/words';
import {always, change, group, optional, required} from '../fields';
import {
  accidentFormWithAddresses,
  beneficiaryBirth,
  beneficiaryParts,
  birthDate,
  career,
  declare,
  fields,
  heading,
  insured,
  insuredBefore,
  insurerDropdown,
  monthlyIncome,
  positionAndWork,
  refusedBeforeQuestion,
  secondPerson,
  sumInsured,
} from './blocks';
import {type Illness, illnesses, questions} from './questions';

/**
 * Keeps the relation separate from the fields before it, so that an ID card can be placed between
 * the date of birth and the relation.
 */
const withBirth = (prefix: 'p' | 'benefit', birth: FormField) => {
  const {title, names, relation} = beneficiaryParts(prefix);
  return {before: [title, names, birth], relation};
};
const firstBeneficiary = withBirth('benefit', beneficiaryBirth());
/**
 * The prefixes differ because `beneficiaryParts` adds the underscore itself and `beneficiaryBirth`
 * doesn't: the results are `p_name` and `p_birth_day`.
 */
const otherPerson = withBirth('p', beneficiaryBirth('p_'));

/** Fields about another person whom the policy covers. */
const alsoCovered = [
  ...otherPerson.before,
  idCard('p_id_card'),
  {...otherPerson.relation, ref: 'p_role', id: 'p_role'},
];
/**
 * The parameter hides the imported function `fields` inside this helper. The ending is "_2" here,
 * not the default "2".
 */
const asSecondPerson = (fields: FormField[]) => secondPerson(fields, '_2');
const illness = (ref: Illness) => explained(ref, illnesses[ref]);

/**
 * `asSecondPerson` makes its fields optional, so `required` is applied afterwards for the covered
 * person; in the reverse order they would end up optional. The question about refused applications
 * doesn't use its default fields. Its refs start with `before_` and need the ending "_2" to differ
 * from those of `insuredBefore` just above.
 */
export const FORM_PA_LMG = accidentFormWithAddresses(
  'แอลเอ็มจีประกันภัย',
  insured(),
  fields(birthDate()),
  fields(
    body(next('height')),
    career(),
    positionAndWork(),
    text('career_source', 'หน่วยงาน', {placeholder: 'กรอกหน่วยงาน', ...unlinked}),
    monthlyIncome(),
    {...email(), isRequire: true},
  ),
  heading('รายละเอียดผู้รับผลประโยชน์'),
  group('receiver', always, [...firstBeneficiary.before, firstBeneficiary.relation], 'คนที่ 1'),
  group('second', always, asSecondPerson([...firstBeneficiary.before, firstBeneficiary.relation]), 'คนที่ 2'),
  group('covered', always, required(asSecondPerson(alsoCovered)), 'ผู้ได้รับความคุ้มครองเพิ่มเติม'),
  withHeadline('คำถามเพิ่มเติม', insuredBefore()),
  refusedBeforeQuestion(undefined, [
    line(
      ...optional(
        change(
          [insurerDropdown('before_ins_company_2'), sumInsured('before_ins_sum_insured_2')],
          'before_ins_company_2',
          {
            addon: true,
          },
        ),
      ),
    ),
  ]),
  illness('diabetes'),
  illness('convulsion'),
  illness('heart_disease'),
  illness('hypertension'),
  illness('musculoskeletal'),
  illness('cancer'),
  illness('hiv'),
  explained('other_disease', 'ท่านกำลังป่วยหรือเคยป่วยเป็นโรคอื่นใดหรือไม่', [specify('other_detail')]),
  // The values of "yes" and "no" are swapped, as this form asks about good health. Other forms ask about disabilities.
  declare.disabled('ผู้ได้รับความคุ้มครองในครอบครัวมีสุขภาพแข็งแรง ไม่มีอวัยวะส่วนใดผิดปกติหรือพิการใช่หรือไม่', [
    ['ใช่', 'no'],
    ['ไม่ใช่', 'yes'],
  ]),
  fields(
    requiredRadio('except_personal_income_tax', questions.taxConsent, ['ยินยอม', 'yes'], ['ไม่ยินยอม', 'no']),
    requiredRadio(
      'except_personal_income_duty',
      questions.payerExemption,
      ['มีความประสงค์', 'yes'],
      ['ไม่มีความประสงค์', 'no'],
    ),
    requiredRadio(
      'insurance_receive_type',
      'ท่านต้องการรับกรมธรรม์ประกันภัยผ่านช่องทางใด',
      ['อีเมล', 'epolicy'],
      ['เอกสาร', 'document'],
    ),
  ),
);
