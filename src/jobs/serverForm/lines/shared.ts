import {Keyboard} from 'react-native';
import {type FlashMessage, openFlashMessage} from '@/core/alert/dropDownHolder';
import {toList} from '@/core/forms/given';
import {loadEngine} from '@/core/forms/handlers/engine';
import {getLabelAndValue} from '@/core/forms/pickedOption';
import {getFieldGroups} from '@/core/forms/sectionedForm';
import type {ServerFormRules} from '@/core/forms/serverRules';
import {getGroupConditions} from '@/core/forms/visibility';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {uniqueKey} from '@/core/lib/text/text';
import {GET_FROM_NON} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {
  FormRequest,
  HolderAnswers,
  JobDetail,
  JobLists,
  JobRecord,
  PostalRecord,
  SentForm,
} from '@/core/records/job';
import type {PaymentRecord} from '@/core/records/payment';
import type {FieldOption, FormField, FormGroup, ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {findPlaceRows, placeOptions} from '@/forms/fields/address';
import {filterTitles, juristicPerson, naturalPerson} from '@/forms/fields/holder';
import {anotherAddress} from '../../address/deliveryAddress';
import {type HolderNames, isCompany, splitHolderName, typedOrRecordedName} from '../../holderName';
import {idNumber, isPassport} from '../../idNumber';
import {insuredBeforeAnswer} from '../../insuredBeforeAnswer';

// Functions that the job forms of several lines of business share.

/** Returns the fields `keys` of a record as answers. Missing fields become empty strings. */
export const pickAnswers = <T extends object>(record: T, keys: readonly (keyof T)[]): ValueMap =>
  Object.fromEntries(keys.map((key) => [key, record[key] ?? '']));

/** Returns the initial answers that the forms of all lines of business share. */
export const initialCommonAnswers = (record: PaymentRecord): Partial<JobRecord> => ({
  ...pickAnswers(record, ['address', 'province', 'amphoe', 'district', 'zipcode', 'carprovince']),
  tel: convertStrToFormat(record.tel, 'phone_number'),
  id_card: convertStrToFormat(record.idcard, 'id_card'),
  // If the staff return a job with a separate delivery address, the user has to select the delivery option again, as
  // the address may have been corrected since.
  sendtype: record.sendtype === anotherAddress ? '' : 'ที่อยู่ตามกรมธรรม์',
  quetions1: insuredBeforeAnswer(record),
  coupon_addon: record.coupon_addon,
});

/**
 * Returns the number of the customer's ID card or passport. A passport number also sets the nationality, for which the
 * forms use two keys (`p_region` and `region`).
 */
export function idNumberAnswers(record: PaymentRecord): ValueMap {
  const number = idNumber(record);
  const isForeigner = isPassport(number) || (!record.idcard && record.id_passport);
  if (!isForeigner) return {id_card: convertStrToFormat(number, 'id_card')};
  const abroad = 'ต่างประเทศ';
  return {p_region: abroad, region: abroad, id_card: convertStrToFormat(number, 'passport')};
}

/** Returns the holder type, person or company, according to the title. */
export const getHolderType = ({title}: HolderAnswers, titles: readonly FieldOption[]): string =>
  isCompany({title, data_title: titles}) ? juristicPerson : naturalPerson;

const isForCompanies = (group: FormGroup) =>
  getGroupConditions(group).some(({ref, value}) => ref === 'type_holder' && value === juristicPerson);

/**
 * Returns the holder type and the titles to select from. Many insurers' forms are for persons only. In the others, the
 * title determines the holder type.
 */
export function holderTypeAnswers({form}: SentForm, record: PaymentRecord, titles: readonly FieldOption[]): ValueMap {
  return getFieldGroups(form).some(isForCompanies)
    ? {type_holder: getHolderType(record, titles), data_title: titles}
    : {type_holder: naturalPerson, data_title: filterTitles(titles, naturalPerson)};
}

/**
 * Returns the answers that change with the holder type. Clears the ID number, as persons and companies have different
 * ones, but keeps a name that the user has typed. Switching back restores the previous answers.
 */
export function newHolderTypePatch(record: PaymentRecord, type_holder: string, values: HolderAnswers): HolderAnswers {
  const {title, name, lastname, id_card, data_title_default: titles = []} = values;
  const isCompany = type_holder === juristicPerson;
  const lastNamePatch: HolderAnswers = isCompany
    ? {}
    : {lastname: lastname || splitHolderName(record, false, titles).lastname};
  return {
    name: typedOrRecordedName(record, name, isCompany, titles),
    ...lastNamePatch,
    id_card: '',
    ...values.holders?.[type_holder],
    holders: {...values.holders, [String(values.type_holder)]: {title, name, lastname, id_card}},
  };
}

/** Extends the rules of a form so that the selected title determines the holder type. */
export const withHolderTypeByTitle = (record: PaymentRecord, rules: ServerFormRules): ServerFormRules => ({
  ...rules,
  onPick(field, option, values, help) {
    const patch = rules.onPick?.(field, option, values, help);
    if (field.ref !== 'title') return patch;
    const title = pickedTexts(field, option).label;
    const type_holder = getHolderType({title}, values.data_title);
    return type_holder === values.type_holder
      ? patch
      : {...patch, type_holder, ...newHolderTypePatch(record, type_holder, values), title};
  },
});

/** Returns the title and names of the policyholder. */
const holderNames = (record: PaymentRecord, titles: readonly FieldOption[]): HolderNames =>
  splitHolderName(record, isCompany({title: record.title, data_title: titles}), titles);

/**
 * Returns the province options of the policy address and the delivery address. Adds a `label` and a `value` to each
 * option, for forms that don't specify other keys.
 */
const provinceLists = (places: readonly PostalRecord[]): ValueMap => {
  const provinces = uniqueKey('province', places).map((place) => ({
    ...place,
    label: place.province,
    value: place.province,
  }));
  return {data_provinces: provinces, data_provinces_new: provinces};
};

/** Returns the options for the places in the policy address, in forms that identify places by their names. */
const placeLists = (places: readonly PostalRecord[], {province = '', amphoe = ''}: PaymentRecord): ValueMap => ({
  data_province: placeOptions(places, 'province'),
  data_district: placeOptions(findPlaceRows(places, 'province', province, {}), 'amphoe'),
  data_sub_district: placeOptions(findPlaceRows(places, 'amphoe', amphoe, {province}), 'district'),
});

/**
 * Returns the birth years within the plan's age limits. `years` has to start with the latest year, as the age
 * determines the index.
 */
export function insurableBirthYears(years: readonly FieldOption[], {min_age, max_age}: PaymentRecord): FieldOption[] {
  const youngest = Number(min_age) || 1;
  const oldest = Number(max_age) || years.length;
  return years.slice(youngest - 1, oldest);
}

/** Returns a record without the given keys, and without values that are `null`. */
export const omitKeysAndNulls = (record: OpenRecord, keys: readonly string[]): OpenRecord =>
  Object.fromEntries(Object.entries(record).filter(([key, value]) => value !== null && !keys.includes(key)));

/**
 * Returns the known answers about the job and its policyholder, and the province options. `overrides` takes precedence
 * over the server's data on the job.
 */
export const knownJobAnswers = (
  record: PaymentRecord,
  detail: JobDetail,
  titles: readonly FieldOption[],
  overrides: ValueMap = {},
): ValueMap => {
  const places = toList(detail.arr_address);
  const job = {...record, ...detail};
  return {
    ...placeLists(places, job),
    ...omitKeysAndNulls(detail, ['arr_address']),
    ...holderNames(job, titles),
    ...overrides,
    data_title_default: titles,
    ...idNumberAnswers(record),
    idcar: convertStrToFormat(detail.idcar, 'idcar'),
    ...provinceLists(places),
  };
};

/**
 * Fetches a form and the source code of its event handlers. Loads the engine for this code at the same time, as it is
 * large.
 */
export function fetchFormWithHandlers(body: FormRequest) {
  loadEngine().catch(() => {});
  return POST(GET_FROM_NON, body);
}

/** Returns the form and the source code of its event handlers. */
export const formWithHandlers = ({form, function_str, select_str}: SentForm): ValueMap => ({
  form,
  function_str,
  select_str,
});

/** Keys of option lists from the server. */
export type ListKeys = readonly (keyof JobLists)[];

export const pickLists = (record: OpenRecord, keys: readonly string[]): ValueMap =>
  Object.fromEntries(keys.map((key) => [key, toList(record[key])]));

/** Returns the label and the value of the selected option as strings. */
export function pickedTexts(field: FormField, option: FieldOption) {
  const {label, value} = getLabelAndValue(field, option);
  return {label: String(label ?? ''), value: String(value ?? '')};
}

/**
 * Shows why an amount was rejected, and closes the keyboard, so that further digits don't end up in the cleared field.
 */
export function warnAndCloseKeyboard(why: FlashMessage) {
  openFlashMessage(why);
  Keyboard.dismiss();
}
