import {isBlankAnswer} from '@/core/forms/missing';
import {frozen} from '@/core/frozen';
import type {OpenRecord} from '@/core/types/records';

// Lists of required answers for a few screens. Most other screens mark required fields in the form definition, and
// check them with `findMissingAnswer`.

/** The keys of the answers that a screen requires before the user can continue. */
export type RequiredKeys = readonly string[];

/**
 * Returns the answers with the given keys, to be checked with `hasNoBlankAnswers`. Leaves out answers that are
 * `undefined`, so that they don't count as missing.
 */
export const pickDefinedAnswers = (state: OpenRecord, keys: RequiredKeys): OpenRecord =>
  Object.fromEntries(
    keys.filter((key) => state[key] !== undefined && typeof state[key] !== 'function').map((key) => [key, state[key]]),
  );

/** Whether all answers are filled in. The number 0, `false` and whitespace count as missing, but not the string "0". */
export const hasNoBlankAnswers = (answers: OpenRecord): boolean => !Object.values(answers).some(isBlankAnswer);

export const keys = <Key extends string>(...names: Key[]): readonly Key[] => frozen(names);

const birth = ['birth_day', 'birth_month', 'birth_year'] as const;

export const checkStateCovid = keys(
  'choice1',
  'choice2',
  'choice3',
  'img_covid_idcard',
  'img_covid_bill',
  'address',
  'zipcode',
  'amphoe',
  'district',
  'province',
  'name',
  'title',
  'lastname',
  'idcard',
  'email',
  'telplan',
  'tel',
  ...birth,
  'career',
  'personal_name',
  'personal',
  'sex',
  'title_2',
  'typeworkcovid',
);
export const checkStateMember = keys('card_ins_type', 'card_ins_type_life', 'file_card_ins', 'file_card_ins_life');
export const checkStateKey = keys(
  'title',
  'name',
  'lastname',
  'tel',
  'id_card',
  'brand',
  'label_prb',
  'year',
  'series',
  'sub_series',
  'number_car',
  'carprovince',
  'no_car',
  'type_work',
  'camera',
  'company',
  'type_company',
  'cuscode',
  'amount_inc_prb',
  'assured_insurance_capital1',
);
export const checkStateCalCom = keys('amount_prb', 'amount_inc', 'type', 'no_car', 'company');
