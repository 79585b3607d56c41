import {entryKey} from '@/core/forms/fields';
import {missingIn} from '@/core/forms/missing';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import type {MissingAnswer} from '@/forms/fields/useWayToMissing';
import {
  form_education_life,
  form_isuse_motorcycle,
  form_parent_life,
  form_paymentAddress_life,
  form_paymentCurrentAddress_life,
  form_paymentCurrentSame_life,
  form_paymentInfo_life,
  form_paymentInfo_life_1,
  form_paymentInfo_life_2,
  form_paymentOtherCareer_life,
  form_paymentOtherCareerForm_life,
  form_paymentWorkAddress_life,
} from '@/forms/life/lifeApplicant';
import {
  form_life_check_payer,
  form_paymentAddress_payer_life,
  form_paymentCurrentAddress_payer_life,
  form_paymentCurrentSame_payer_life,
  form_paymentInfo_payer_life,
  form_paymentInfo_payer_life_1,
  form_paymentInfo_payer_life_2,
  form_paymentOtherCareer_payer_life,
  form_paymentOtherCareerForm_payer_life,
  form_paymentWorkAddress_payer_life,
} from '@/forms/life/lifePayer';
import {
  form_life_check_beneficiary,
  form_payment_confirmStatus_life,
  form_paymentBank_life,
  form_paymentInherit_life,
  form_paymentOption_life,
  tax_purpose_id_form,
  tax_purpose_q,
} from '@/forms/life/lifePolicy';
import {beneficiariesOf, unnamedBeneficiary, wrongTotal} from './beneficiaries';
import {LifeItemform} from './lifeItemform';
import {isAsked} from './sections';

/** What stands above the fields of a part, beside its title. */
export type PartHead = 'line' | 'copyAddress' | 'bankConsent' | 'taxConsent' | 'persons';

interface ApplicationPart {
  title?: string;
  head?: PartHead;
  form: readonly FormField[];
}

export interface ApplicationCard {
  title: string;
  parts: readonly ApplicationPart[];
}

const withoutEntry = (form: readonly FormField[], key: string) => form.filter((entry) => entryKey(entry) !== key);

/** The married name their husband or wife. */
const isMarried = (status: unknown) => status === 'สมรส';

/** The premium depends on the sex, so the quotation has settled it. */
const settledSex = (entry: FormField, sex: unknown): FormField =>
  entry.ref === 'sex'
    ? {...entry, data: (entry.data as FieldOption[]).map((option) => ({...option, disabled: option.value !== sex}))}
    : entry;

function insuredParts(answers: ValueMap): (ApplicationPart | false)[] {
  const {isAdult} = answers;
  const hasCitizenCard = answers.idcard_type === 'บัตรประชาชน';
  return [
    {
      form: [
        // Only the citizen's card runs out.
        ...(hasCitizenCard ? form_paymentInfo_life : withoutEntry(form_paymentInfo_life, 'exp_day')).map((entry) =>
          settledSex(entry, answers.sex),
        ),
        ...(isMarried(answers.marital_status) ? form_paymentInfo_life_1 : []),
      ],
    },
    {
      head: isMarried(answers.marital_status) ? 'line' : undefined,
      form: [
        ...(isAdult ? [...form_paymentInfo_life_2, ...form_paymentOtherCareer_life] : []),
        ...(isAsked.other_(answers) ? form_paymentOtherCareerForm_life : []),
        ...(isAdult ? [] : form_parent_life),
        ...form_isuse_motorcycle,
      ],
    },
    {title: 'ที่อยู่ตามทะเบียนบ้าน', form: form_paymentAddress_life},
    {
      title: 'ที่อยู่ปัจจุบัน',
      form: [...form_paymentCurrentSame_life, ...(isAsked.current_(answers) ? form_paymentCurrentAddress_life : [])],
    },
    {title: 'กรณีศึกษาอยู่', form: form_education_life},
    isAdult && {title: 'สถานที่ทำงาน', form: form_paymentWorkAddress_life},
  ];
}

const payerParts = (answers: ValueMap): ApplicationPart[] => [
  {
    form: [
      ...form_paymentInfo_payer_life,
      ...(isMarried(answers.payer_marital_status) ? form_paymentInfo_payer_life_1 : []),
    ],
  },
  {
    head: isMarried(answers.payer_marital_status) ? 'line' : undefined,
    form: [
      ...form_paymentInfo_payer_life_2,
      ...form_paymentOtherCareer_payer_life,
      ...(isAsked.payer_other_(answers) ? form_paymentOtherCareerForm_payer_life : []),
    ],
  },
  {title: 'ที่อยู่ตามทะเบียนบ้าน', head: 'copyAddress', form: form_paymentAddress_payer_life},
  {
    title: 'ที่อยู่ปัจจุบัน',
    form: [
      ...form_paymentCurrentSame_payer_life,
      ...(isAsked.payer_current_(answers) ? form_paymentCurrentAddress_payer_life : []),
    ],
  },
  {title: 'สถานที่ทำงาน', form: form_paymentWorkAddress_payer_life},
];

export const BENEFICIARY = 'รายละเอียดผู้รับผลประโยชน์';

/** The cards that the answers call for, with their fields as they are drawn. */
export function applicationCards(answers: ValueMap): ApplicationCard[] {
  const card = (title: string, ...parts: readonly (ApplicationPart | false)[]): ApplicationCard => ({
    title,
    parts: parts
      .filter((part) => part !== false)
      .map((part) => ({...part, form: part.form.map((entry) => LifeItemform(entry, answers))})),
  });
  const hasTransfer = answers.payback_method === 'โอนเข้าบัญชีธนาคาร';
  const paysUsTax = answers.us_tax_payer === 'มี';
  return [
    card('กรอกข้อมูลผู้เอาประกัน', ...insuredParts(answers)),
    answers.isAdult && card('ผู้ชำระเบี้ย', {form: form_life_check_payer}),
    isAsked.payer_(answers) && card('กรอกข้อมูลผู้ชำระเบี้ยประกัน', ...payerParts(answers)),
    card(
      'การรับเงินผลประโยชน์ตามกรมธรรม์',
      {form: form_paymentOption_life},
      hasTransfer && {head: 'bankConsent', form: form_paymentBank_life},
    ),
    card(
      'ความประสงค์ด้านภาษี',
      {form: tax_purpose_q},
      answers.tax_purpose === 'yes' && {head: 'taxConsent', form: tax_purpose_id_form},
    ),
    card('ผู้รับผลประโยชน์', {form: form_life_check_beneficiary}),
    answers.is_have_beneficiary === '1' && card(BENEFICIARY, {head: 'persons', form: form_paymentInherit_life}),
    card('การรับรองสถานะ (FATCA)', {
      form: paysUsTax ? form_payment_confirmStatus_life : withoutEntry(form_payment_confirmStatus_life, 'us_tin'),
    }),
  ].filter((shown): shown is ApplicationCard => Boolean(shown));
}

/** The first answer that is missing. */
export function missingInApplication(cards: readonly ApplicationCard[], answers: ValueMap): MissingAnswer | undefined {
  for (const {title, parts} of cards) {
    const missing = missingIn(
      parts.flatMap(({form}) => form),
      answers,
    );
    const persons = title === BENEFICIARY ? beneficiariesOf(answers) : [];
    // The beneficiaries' card tells itself what they lack. One who isn't on show would be left out without a word.
    if (missing || unnamedBeneficiary(persons))
      return {card: title, ...missing, ...(title === BENEFICIARY && {why: undefined})};
    if (wrongTotal(persons) !== undefined) return {card: title, entry: {ref: 'inherit_percent'}};
  }
  return undefined;
}
