import type {FormField} from '@/core/types/form';
import {next} from '@/forms/fields/fields';
import {body, email, idCard, unlinked} from '../blocks/person';
import {choose, explained, headed, line, specify, text} from '../blocks/words';
import {always, change, group, optional, required} from '../fields';
import {
  accidentForm,
  born,
  career,
  declare,
  fields,
  heading,
  insured,
  insuredBefore,
  insurer,
  monthlyIncome,
  positionAndWork,
  receiver,
  receiverBirth,
  refused,
  second,
  sumInsured,
} from './blocks';
import {asked, type Illness, illnesses} from './questions';

const withBirth = (prefix: 'p' | 'benefit', birth: FormField) => {
  const {title, names, relation} = receiver(prefix);
  return {before: [title, names, birth], relation};
};
const first = withBirth('benefit', receiverBirth());
const other = withBirth('p', receiverBirth('p_'));

/** Fields about another person covered by the policy: the same as for a beneficiary, plus the ID card number. */
const alsoCovered = [...other.before, idCard('p_id_card'), {...other.relation, ref: 'p_role', id: 'p_role'}];
const numbered = (fields: FormField[]) => second(fields, '_2');
const illness = (ref: Illness) => explained(ref, illnesses[ref]);

export const FORM_PA_LMG = accidentForm(
  'แอลเอ็มจีประกันภัย',
  insured(),
  fields(born()),
  fields(
    body(next('height')),
    career(),
    positionAndWork(),
    text('career_source', 'หน่วยงาน', {placeholder: 'กรอกหน่วยงาน', ...unlinked}),
    monthlyIncome(),
    {...email(), isRequire: true},
  ),
  heading('รายละเอียดผู้รับผลประโยชน์'),
  group('receiver', always, [...first.before, first.relation], 'คนที่ 1'),
  group('second', always, numbered([...first.before, first.relation]), 'คนที่ 2'),
  group('covered', always, required(numbered(alsoCovered)), 'ผู้ได้รับความคุ้มครองเพิ่มเติม'),
  headed('คำถามเพิ่มเติม', insuredBefore()),
  refused(undefined, [
    line(
      ...optional(
        change([insurer('before_ins_company_2'), sumInsured('before_ins_sum_insured_2')], 'before_ins_company_2', {
          addon: true,
        }),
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
  // Unlike other forms, this one asks whether the insured are healthy, so the values of "yes" and "no" are swapped.
  declare.disabled('ผู้ได้รับความคุ้มครองในครอบครัวมีสุขภาพแข็งแรง ไม่มีอวัยวะส่วนใดผิดปกติหรือพิการใช่หรือไม่', [
    ['ใช่', 'no'],
    ['ไม่ใช่', 'yes'],
  ]),
  fields(
    choose('except_personal_income_tax', asked.taxConsent, ['ยินยอม', 'yes'], ['ไม่ยินยอม', 'no']),
    choose('except_personal_income_duty', asked.payerExemption, ['มีความประสงค์', 'yes'], ['ไม่มีความประสงค์', 'no']),
    choose(
      'insurance_receive_type',
      'ท่านต้องการรับกรมธรรม์ประกันภัยผ่านช่องทางใด',
      ['อีเมล', 'epolicy'],
      ['เอกสาร', 'document'],
    ),
  ),
);
