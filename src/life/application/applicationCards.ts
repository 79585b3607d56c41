/*
 * Builds the cards of the life insurance application from the answers given so far, and finds the
 * first answer that is still missing. `applicationCards` selects from fixed field lists by the
 * answers, then passes each selected entry through `LifeItemform`. `missingInApplication` takes
 * the finished cards, so a field that was left out isn't required either. The cards must therefore
 * come from the same answers that are checked. The beneficiaries have their own check, as one form
 * stands for several persons.
 */
import {entryKey, getInlineOptions} from '@/core/forms/fields';
import {findMissingAnswer} from '@/core/forms/missing';
import type {FormField} from '@/core/types/form';
import type {MissingAnswer} from '@/forms/fields/useScrollToMissing';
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
import type {ApplicationAnswers, ApplicationChoices} from './applicationAnswers';
import {findUnnamedBeneficiary, getBeneficiarySlots, invalidShareTotal} from './beneficiaries';
import {isSectionAsked} from './isSectionAsked';
import {LifeItemform} from './lifeItemform';

/** What a part of a card shows between its title and its fields. */
export type PartHead = 'line' | 'copyAddress' | 'bankConsent' | 'taxConsent' | 'persons';

interface ApplicationPart {
  title?: string;
  head?: PartHead;
  form: readonly FormField[];
}

/**
 * The `title` also identifies the card: `missingInApplication` compares it with `BENEFICIARY_CARD`
 * and returns it as `card`. Two cards with the same title couldn't be told apart there.
 */
export interface ApplicationCard {
  title: string;
  parts: readonly ApplicationPart[];
}

/**
 * Returns a new array, so the imported field list stays complete for the next call with other
 * answers.
 */
const withoutEntry = (form: readonly FormField[], key: string) => form.filter((entry) => entryKey(entry) !== key);

/** Whether a person is married and therefore has to name a spouse. */
const isMarried = (status: unknown) => status === 'สมรส';

/** Disables all options of the `sex` field except the current answer, as the quoted premium depends on the sex. */
const lockSexField = (entry: FormField, sex: unknown): FormField =>
  entry.ref === 'sex'
    ? {...entry, data: getInlineOptions(entry).map((option) => ({...option, disabled: option.value !== sex}))}
    : entry;

/**
 * Returns an empty list instead of `false`, so that callers can spread the result without a check.
 */
const fieldsIf = (isShown: boolean, form: readonly FormField[]) => (isShown ? form : []);

/**
 * Returns the fields for the insured's personal data. The expiry date is only included for citizen ID cards, as birth
 * certificates have none.
 */
function insuredFields({idcard_type, sex}: ApplicationChoices): readonly FormField[] {
  // `toApplication` uses the same comparison to decide whether to send `exp_idcard`. If the two
  // differed, the date could be asked for but not sent, or sent without having been asked for.
  const expires = idcard_type === 'บัตรประชาชน';
  const form = expires ? form_paymentInfo_life : withoutEntry(form_paymentInfo_life, 'exp_day');
  return form.map((entry) => lockSexField(entry, sex));
}

/**
 * Returns the parts of the insured's card in the order of display, with `false` for a part that
 * doesn't apply. A child gets the fields about the parents in place of the occupation, and no part
 * for the workplace.
 */
function insuredParts(answers: ApplicationChoices): (ApplicationPart | false)[] {
  // The conversion matters for the last part: `card` removes only `false`, so an `undefined` from
  // `isAdult && …` would stay in the list and fail when its `form` is read.
  const isAdult = Boolean(answers.isAdult);
  const hasSpouse = isMarried(answers.marital_status);
  const occupation = [...form_paymentInfo_life_2, ...form_paymentOtherCareer_life];
  // The spouse's fields come at the end of the first part, so the second part starts with a line
  // only if they are shown.
  return [
    {form: [...insuredFields(answers), ...fieldsIf(hasSpouse, form_paymentInfo_life_1)]},
    {
      head: hasSpouse ? 'line' : undefined,
      form: [
        ...fieldsIf(isAdult, occupation),
        ...fieldsIf(isSectionAsked.other_(answers), form_paymentOtherCareerForm_life),
        ...fieldsIf(!isAdult, form_parent_life),
        ...form_isuse_motorcycle,
      ],
    },
    {title: 'ที่อยู่ตามทะเบียนบ้าน', form: form_paymentAddress_life},
    {
      title: 'ที่อยู่ปัจจุบัน',
      form: [
        ...form_paymentCurrentSame_life,
        ...fieldsIf(isSectionAsked.current_(answers), form_paymentCurrentAddress_life),
      ],
    },
    {title: 'กรณีศึกษาอยู่', form: form_education_life},
    isAdult && {title: 'สถานที่ทำงาน', form: form_paymentWorkAddress_life},
  ];
}

/**
 * Returns the parts of the payer's card. Unlike for the insured, occupation and workplace don't
 * depend on `isAdult`, and the expiry date doesn't depend on the type of ID card. This matches
 * `payerFacts`, which includes the expiry date for each payer.
 */
function payerParts(answers: ApplicationChoices): ApplicationPart[] {
  const hasSpouse = isMarried(answers.payer_marital_status);
  return [
    {form: [...form_paymentInfo_payer_life, ...fieldsIf(hasSpouse, form_paymentInfo_payer_life_1)]},
    {
      head: hasSpouse ? 'line' : undefined,
      form: [
        ...form_paymentInfo_payer_life_2,
        ...form_paymentOtherCareer_payer_life,
        ...fieldsIf(isSectionAsked.payer_other_(answers), form_paymentOtherCareerForm_payer_life),
      ],
    },
    {title: 'ที่อยู่ตามทะเบียนบ้าน', head: 'copyAddress', form: form_paymentAddress_payer_life},
    {
      title: 'ที่อยู่ปัจจุบัน',
      form: [
        ...form_paymentCurrentSame_payer_life,
        ...fieldsIf(isSectionAsked.payer_current_(answers), form_paymentCurrentAddress_payer_life),
      ],
    },
    {title: 'สถานที่ทำงาน', form: form_paymentWorkAddress_payer_life},
  ];
}

/**
 * Shared by the code that builds this card and the check that treats it differently. The card
 * before it, with the yes/no question, has a shorter title and goes through the ordinary check.
 */
export const BENEFICIARY_CARD = 'รายละเอียดผู้รับผลประโยชน์';

/** Returns the cards of the application form, with the fields that apply to the given answers. */
export function applicationCards(answers: ApplicationChoices): ApplicationCard[] {
  // Removes the parts that are `false`, and adapts the entries of the others to the answers. As
  // this happens while the card is built, the cards have to be built again after an answer
  // changes.
  const card = (title: string, ...parts: readonly (ApplicationPart | false)[]): ApplicationCard => ({
    title,
    parts: parts
      .filter((part) => part !== false)
      .map((part) => ({...part, form: part.form.map((entry) => LifeItemform(entry, answers))})),
  });
  // An unanswered question gives `false` as well, so the bank details are asked for only once a
  // transfer has been chosen.
  const hasTransfer = answers.payback_method === 'โอนเข้าบัญชีธนาคาร';
  const paysUsTax = answers.us_tax_payer === 'มี';
  // The order of the cards is also the order in which `missingInApplication` checks them. The
  // filter at the end removes each falsy entry, so a condition may be `undefined` here, unlike the
  // conditions for parts inside `card`.
  return [
    card('กรอกข้อมูลผู้เอาประกัน', ...insuredParts(answers)),
    answers.isAdult && card('ผู้ชำระเบี้ย', {form: form_life_check_payer}),
    isSectionAsked.payer_(answers) && card('กรอกข้อมูลผู้ชำระเบี้ยประกัน', ...payerParts(answers)),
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
    answers.is_have_beneficiary === '1' && card(BENEFICIARY_CARD, {head: 'persons', form: form_paymentInherit_life}),
    card('การรับรองสถานะ (FATCA)', {
      form: paysUsTax ? form_payment_confirmStatus_life : withoutEntry(form_payment_confirmStatus_life, 'us_tin'),
    }),
  ].filter((shown): shown is ApplicationCard => Boolean(shown));
}

/**
 * Returns the first missing or invalid answer about the beneficiaries. The result has no error message, as the card of
 * the beneficiaries shows what is wrong.
 */
function missingInBeneficiaries(form: readonly FormField[], answers: ApplicationAnswers): MissingAnswer | undefined {
  // `answers.beneficiary` lacks the latest changes to the selected beneficiary, so the checks
  // across all four need the merged list.
  const persons = getBeneficiarySlots(answers);
  // Covers only the selected beneficiary, whose answers are stored under the `ref`s of the form.
  // If just another one lacks a name, `entry` is `undefined` in the result below.
  const missing = findMissingAnswer(form, answers);
  // Checks the names of all beneficiaries, not only the selected one, as those with incomplete names aren't sent.
  if (missing || findUnnamedBeneficiary(persons)) return {entry: missing?.entry};
  // Reached only when all names are complete. Shares of '50' and '40' add up to 90, so the result
  // points to the share field. '33', '33' and '34' pass, and so do four empty shares.
  return invalidShareTotal(persons) === undefined ? undefined : {entry: {ref: 'inherit_percent'}};
}

/** Returns the first missing or invalid answer of the application. */
export function missingInApplication(
  cards: readonly ApplicationCard[],
  answers: ApplicationAnswers,
): MissingAnswer | undefined {
  for (const {title, parts} of cards) {
    const form = parts.flatMap((part) => part.form);
    const missing =
      title === BENEFICIARY_CARD ? missingInBeneficiaries(form, answers) : findMissingAnswer(form, answers);
    // Tests the object and not its `entry`, which is `undefined` if only an unselected beneficiary
    // lacks a name. Testing `entry` would let such an application pass as complete.
    if (missing) return {card: title, ...missing};
  }
  return undefined;
}
