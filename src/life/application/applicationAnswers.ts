import {lifeTestFill} from '@/constants/life/lifeTestFill';
import {data_divindOption, data_payOption, data_us_greencard, data_us_status, data_yesNo} from '@/constants/options';
import {currentTime} from '@/core/clock';
import {flattenRows, pickFieldAnswers} from '@/core/forms/fields';
import {isSet, toList} from '@/core/forms/given';
import {birthDate, calculateAge, splitBirthDate} from '@/core/lib/dates/birthDate';
import {toDate} from '@/core/lib/dates/dates';
import type {CovidDefaults} from '@/core/records/covid';
import type {LifeInformation, SavedLifeInformation} from '@/core/records/life';
import type {FieldOption, ValueMap} from '@/core/types/form';
import {type PostalTable, placeOptions} from '@/forms/fields/address';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {form_parent_life, form_paymentInfo_life_2, form_paymentWorkAddress_life} from '@/forms/life/lifeApplicant';
import {applicationAddressPatch, resetPlaceListsPatch} from './applicationAddress';
import {type BeneficiaryAnswers, inherit} from './beneficiaries';

/** The saved plan, and the option lists of the application form. */
export interface LoadedApplication {
  information: SavedLifeInformation;
  lists: CovidDefaults;
  titles: readonly FieldOption[];
  table: PostalTable;
}

/**
 * The answers that decide which fields and options the form shows. Some are preset, such as `sex`. Until the user has
 * answered, `career_choice` is `false`, `us_tax_payer` is an empty string, and the others are `null` or missing.
 */
export interface ApplicationChoices {
  isAdult?: boolean;
  sex?: string;
  /** Date of birth from the saved plan; empty if the user has to enter it. */
  birthDate?: string;
  idcard_type?: string;
  marital_status?: string;
  /** Whether the current address is the registered one. */
  sameAddress?: boolean | null;
  /** Whether the insured has a second occupation. */
  career_choice?: boolean | null;
  /** "true" if another person pays the premium. The answers about this person start with `payer_`. */
  is_have_payer?: string | null;
  payer_marital_status?: string;
  payer_sameAddress?: boolean | null;
  payer_carreer_choice?: boolean | null;
  payback_method?: string;
  tax_purpose?: string | null;
  /** "1" if there are beneficiaries. */
  is_have_beneficiary?: string | null;
  /** Whether the insured pays taxes in the United States. */
  us_tax_payer?: string;
}

/**
 * The answers on which other fields or the format of the request depend, except for the parts of addresses and dates:
 * `province`, `amphoe` and `zipcode` decide which places the form offers, and dates are sent as a single string.
 */
export interface ApplicationAnswers extends ApplicationChoices, BeneficiaryAnswers {
  quo_num: string;
  payer_sex?: string;
  us_status: string;
  us_greencard: string;
  us_tax_payer: string;
  us_tin?: string;
  us_tax: string;
}

/** Returns the option lists, keyed as the form fields expect them. */
const optionLists = ({lists, titles, table}: LoadedApplication): ValueMap => ({
  data_title: titles,
  data_day: toList(lists.data_day),
  data_month: toList(lists.data_month),
  data_year: toList(lists.data_year),
  data_personal: toList(lists.personal),
  data_province: placeOptions(table, 'province'),
  data_divindOption,
  data_payOption,
  data_us_status,
  data_us_greencard,
  data_yesNo,
});

export function initialApplicationAnswers(item: LifeInformation, loaded: LoadedApplication) {
  const {information} = loaded;
  const {birthDate, type_status = '', pay_period} = information;
  const isAdult = isSet(information.isAdult);
  return {
    title: item.assuredTitle,
    name: item.assuredName,
    lastname: item.assuredLastname,
    tel: item.assuredTel,
    age: String(item.age),
    sex: item.gender,
    quo_num: item.quo_num,
    race: 'ไทย',
    nationality: 'ไทย',
    payer_race: 'ไทย',
    payer_nationality: 'ไทย',
    sameAddress: null,
    payer_sameAddress: null,
    payer_carreer_choice: null,
    career_choice: false,
    tax_purpose: null,
    tax_purpose_id: '',
    // A minor always has a payer.
    is_have_payer: isAdult ? null : 'true',
    is_have_beneficiary: null,
    us_status: '',
    us_greencard: '',
    us_tax_payer: '',
    us_tax: '',
    person_index: 0,
    beneficiary: [inherit, inherit, inherit, inherit],
    birthDate: toDate(birthDate) ? birthDate : '',
    ...splitBirthDate(birthDate),
    type_status,
    isAdult,
    pay_period: pay_period || 'รายปี',
    questionList: toList(information.questionList),
    questionList_payer: toList(information.questionList_payer),
    ...optionLists(loaded),
  };
}

/** Returns the age for the date of birth in the form, or `undefined` while that date is incomplete or invalid. */
function agePatch(answers: ValueMap, now: Date, prefix = ''): ValueMap | undefined {
  const age = calculateAge(birthDate(answers, prefix), now);
  return age === undefined ? undefined : {[`${prefix}age`]: String(age)};
}

/**
 * Returns the answers to change when an application is reopened. Clears those that no longer apply after a correction
 * of the date of birth, such as the parents' names once the insured is an adult. Recalculates the age if the date of
 * birth was entered in this form.
 */
export function outdatedAnswersPatch(answers: ApplicationChoices, now = currentTime()): ApplicationChoices {
  const {isAdult} = answers;
  const hidden = isAdult ? form_parent_life : [...form_paymentInfo_life_2, ...form_paymentWorkAddress_life];
  const hiddenAnswers = pickFieldAnswers(flattenRows(hidden), answers);
  const outdatedRefs = Object.keys(hiddenAnswers).filter((ref) => hiddenAnswers[ref]);
  return {
    ...Object.fromEntries(outdatedRefs.map((ref) => [ref, ''])),
    ...(!isAdult && {is_have_payer: 'true', career_choice: false}),
    ...(!answers.birthDate && agePatch(answers, now)),
  };
}

/** Matches the `ref`s of fields that only accept digits, unlike `other_annual_income`, which accepts any text. */
const digitsOnlyRefs =
  /(^|_)(idcard|tel|zipcode|exp_year|class_year|tax_purpose_id)$|^(payer_)?annual_income$|^inherit_(age|percent)$/;

/** Returns the answers to store together with a new answer, or `false` to reject the new answer. */
export function applicationPatch(
  {ref, value}: FieldChange,
  answers: ValueMap,
  table: PostalTable,
  now = currentTime(),
): ValueMap | false | undefined {
  // The sex can't be changed, as the premium depends on it.
  if (ref === 'sex') return false;
  const text = String(value);
  if (digitsOnlyRefs.test(ref) && !/^\d*$/.test(text)) return false;
  const [isBirthday, prefix = ''] = /^(payer_)?birth_/.exec(ref) ?? [];
  if (isBirthday) return agePatch({...answers, [ref]: value}, now, prefix);
  switch (ref) {
    case 'email':
      return lifeTestFill(text) ?? undefined;
    case 'inherit_percent':
      return Number(text) > 100 ? {inherit_percent: '100'} : undefined;
    default:
      return applicationAddressPatch(answers, table, ref, text);
  }
}

const addressParts = ['house_number', 'village', 'moo', 'alley', 'road', 'zipcode', 'district', 'amphoe', 'province'];

/** Returns the payer's address and home phone number, copied from the insured. */
export const copyAddressToPayerPatch = (answers: ValueMap): ValueMap => ({
  ...Object.fromEntries([...addressParts, 'home_tel'].map((part) => [`payer_${part}`, answers[part] ?? ''])),
  ...resetPlaceListsPatch(answers, 'payer_'),
});
