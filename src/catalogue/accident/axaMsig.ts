/*
 * Builds the application forms of two insurers when the module loads. Both pass their groups in
 * display order to `accidentFormWithAddresses`, and always show the beneficiary. They differ in
 * how they ask about health: the first puts plain radio questions into a single group, and the
 * second uses the shared questions that come with follow-up fields.
 */
import {readOnly} from '@/forms/fields/fields';
import {email, income, occupationDetail} from '../blocks/person';
import {everOrNever, requiredRadio, withHeadline, yesNo} from '../blocks/words';
import {always, group} from '../fields';
import {
  accidentFormWithAddresses,
  beneficiary,
  beneficiaryParts,
  beneficiaryPhone,
  birthDate,
  career,
  declare,
  employer,
  employerType,
  fields,
  insured,
  insuredElsewhere,
  positionAndWork,
} from './blocks';
import {type Illness, illnesses, questions} from './questions';

const BENEFICIARY = 'รายละเอียดผู้รับผลประโยชน์';
/**
 * Taken apart here because the first form puts the phone number between the names and the
 * relation. The second form needs no extra field and calls `beneficiary` instead.
 */
const {title, names, relation} = beneficiaryParts('p');

const yesNoQuestion = (ref: string, label: string) => requiredRadio(ref, label, ...yesNo);
/**
 * The ref is also the key of the wording: `illness('hiv')` stores its answer under `hiv` and shows
 * the text of `illnesses.hiv`.
 */
const illness = (ref: Illness) => yesNoQuestion(ref, illnesses[ref]);

/**
 * The refs `ins_before` and `ins_rejected` are those of `insuredBefore` and
 * `refusedBeforeQuestion`, but as plain radio fields they don't ask for an insurer or a sum.
 * Adding either of those blocks to this form would use the same ref twice.
 */
export const FORM_PA_AXA = accidentFormWithAddresses(
  'แอกซ่าประกันภัย',
  insured(),
  fields(birthDate()),
  fields(
    email(),
    career(),
    occupationDetail(),
    income('รายได้ต่อเดือน', 'รายได้ต่อเดือน'),
    employer('ชื่อสถานประกอบการ'),
    employerType(),
    // A field without a `type` isn't rendered, but its answer is submitted.
    {
      id: 'occupation',
      ref: 'occupation',
      label: 'อาชีพ ผู้เอาประกัน',
      data: 'data_career_main',
      labelKey: 'label',
      valueKey: 'value',
      placeholder: 'เลือกอาชีพ',
      inputProp: readOnly,
    },
  ),
  group('receiver', always, [title, names, beneficiaryPhone(), relation], BENEFICIARY),
  group(
    'questions',
    always,
    [
      requiredRadio('ins_before', questions.insuredBefore, ...everOrNever),
      requiredRadio('ins_rejected', 'ท่านเคยถูกปฏิเสธการขอเอาประกันอุบัติเหตุ หรือถูกเรียกเก็บเบี้ยประกันภัยเพิ่มหรือไม่', ...everOrNever),
      yesNoQuestion('two_year_admit_hospital', questions.hospital),
      illness('convulsion'),
      illness('heart_disease'),
      illness('hypertension'),
      illness('hiv'),
      illness('diabetes'),
      illness('cancer'),
      illness('musculoskeletal'),
      yesNoQuestion('disabled_organ', questions.disabled),
      requiredRadio('except_personal_income_tax', questions.taxConsent, ['ยินยอม', 'yes'], ['ไม่ยินยอม', 'no']),
    ],
    'คำถามเพิ่มเติม',
  ),
);

/**
 * The e-mail field is copied before `isRequire` is set, which makes it mandatory in this form
 * without affecting others.
 */
export const FORM_PA_MSIG = accidentFormWithAddresses(
  'เอ็มเอสไอจีประกันภัย',
  insured(),
  fields(birthDate(), career(), positionAndWork(), {...email(), isRequire: true}),
  group('receiver', always, beneficiary('p'), BENEFICIARY),
  withHeadline('คำถามเพิ่มเติม', insuredElsewhere('ท่านมีประกันอุบัติเหตุหรือประกันชีวิตกับบริษัทอื่นหรือไม่')),
  declare.disease(),
  declare.disabled(),
);
