import {isEmpty} from '@/core/forms/empty';
import {frozen} from '@/core/frozen';
import type {OpenRecord} from '@/core/types/records';

/** The keys of the answers that a screen needs before its button is enabled. */
export type RequiredKeys = readonly string[];

/**
 * What the state holds of the keys. A key that it never held is left out and so asks for nothing: screens take the last
 * name from their state when the holder is a company. They add and drop further answers before they call `isComplete`.
 */
export const requiredAnswers = (state: OpenRecord, keys: RequiredKeys): OpenRecord =>
  Object.fromEntries(
    keys.filter((key) => state[key] !== undefined && typeof state[key] !== 'function').map((key) => [key, state[key]]),
  );

/** Questions whose answer "no" is stored as false. Until they are answered they hold null. */
const yesOrNo = ['sameAddress', 'payer_sameAddress', 'payer_carreer_choice'];

/** Whether every answer is given. 0, false and the empty text are no answers; the text "0" is one. */
export const isComplete = (answers: OpenRecord): boolean =>
  !isEmpty(Object.entries(answers).map(([key, answer]) => (answer === false && yesOrNo.includes(key)) || answer));

export const keys = (...lists: (string | readonly string[])[]): RequiredKeys => frozen(lists.flat());

const birth = ['birth_day', 'birth_month', 'birth_year'];
const policyAddress = ['address', 'province', 'amphoe', 'district', 'zipcode', 'sendtype'];

export const checkStateCovid = keys(
  ['choice1', 'choice2', 'choice3', 'img_covid_idcard', 'img_covid_bill'],
  ['address', 'zipcode', 'amphoe', 'district', 'province'],
  ['name', 'title', 'lastname', 'idcard', 'email', 'telplan', 'tel'],
  birth,
  ['career', 'personal_name', 'personal', 'sex', 'title_2', 'typeworkcovid'],
);
export const checkStateAddress = keys(
  ['name', 'lastname', 'tel'],
  ['address', 'zipcode', 'amphoe', 'district', 'province'],
);
export const checkStateMember = keys('card_ins_type', 'card_ins_type_life', 'file_card_ins', 'file_card_ins_life');
export const checkStateKey = keys(
  ['title', 'name', 'lastname', 'tel', 'id_card', 'brand', 'label_prb', 'year', 'series', 'sub_series'],
  ['number_car', 'carprovince', 'no_car', 'type_work', 'camera', 'company', 'type_company', 'cuscode'],
  ['amount_inc_prb', 'assured_insurance_capital1'],
);
export const checkStateCalCom = keys('amount_prb', 'amount_inc', 'type', 'no_car', 'company');
export const checkStateWork1 = keys(
  policyAddress,
  ['name', 'lastname', 'title', ...birth, 'tel', 'id_card'],
  ['idcar', 'carprovince', 'chanel_main', 'id_motor1', 'id_motor2'],
);
export const checkStateWork1Non = keys(policyAddress, [
  'name',
  'lastname',
  'title',
  ...birth,
  'tel',
  'id_card',
  'chanel_main',
]);
export const checkStateEditWork = keys(
  policyAddress,
  ['title', 'name', 'lastname', ...birth, 'tel', 'id_card'],
  ['number_car', 'id_motor1', 'id_motor2', 'img_idcard', 'img_copy_car'],
);
export const checkStateEditWorkNon = keys(policyAddress, [
  'title',
  'name',
  'lastname',
  ...birth,
  'tel',
  'id_card',
  'img_idcard',
]);
export const checkStateCodeTran = keys('company', 'number_car', 'carprovince', 'cuscode', 'brand', 'model');
export const checkStateCodeNew = keys(
  ['number_car', 'id_car', 'company1', 'type_camera', 'type_company1'],
  ['carprovince', 'cuscode', 'model', 'brand'],
);
