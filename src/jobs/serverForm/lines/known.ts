import {Keyboard} from 'react-native';
import {type FlashMessage, openFlashMessage} from '@/core/alert/dropDownHolder';
import {toList} from '@/core/forms/given';
import {loadEngine} from '@/core/forms/handlers/engine';
import {getLabelAndValue} from '@/core/forms/pickedOption';
import {getFieldGroups} from '@/core/forms/sectionedForm';
import type {ServerFormRules} from '@/core/forms/serverRules';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {uniqueKey} from '@/core/lib/text/text';
import {GET_FROM_NON} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {JobDetail, PostalRecord, SentForm} from '@/core/records/job';
import type {PaymentRecord} from '@/core/records/payment';
import type {FieldOption, FormField, FormGroup, ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {juristicPerson, naturalPerson, titlesOf} from '@/forms/fields/holder';
import {anotherAddress} from '../../address/deliveryAddress';
import {type HolderNames, isCompany, nameForHolderType, splitHolderName} from '../../holderName';
import {idNumber, isPassport} from '../../idNumber';
import {insuredBeforeAnswer} from '../../insuredBeforeAnswer';

// What several lines know of a job before its form is filled in.

/** Some of a record's entries as answers. */
export const pickAnswers = (record: OpenRecord, keys: readonly string[]): ValueMap =>
  Object.fromEntries(keys.map((key) => [key, record[key] ?? '']));

/** What every form begins with. */
export const initialCommonAnswers = (record: PaymentRecord): ValueMap => ({
  ...pickAnswers(record, ['address', 'province', 'amphoe', 'district', 'zipcode', 'carprovince']),
  tel: convertStrToFormat(record.tel, 'phone_number'),
  id_card: convertStrToFormat(record.idcard, 'id_card'),
  // A job that the staff set back had another address for that, which may have been corrected since: it is asked for anew.
  sendtype: record.sendtype === anotherAddress ? '' : 'ที่อยู่ตามกรมธรรม์',
  quetions1: insuredBeforeAnswer(record),
  coupon_addon: record.coupon_addon,
});

/** The number of the customer's ID card. That of a passport comes with the nationality, for which forms have two names. */
export function idNumberAnswers(record: PaymentRecord): ValueMap {
  const number = idNumber(record);
  const isForeigner = isPassport(number) || (!record.idcard && record.id_passport);
  if (!isForeigner) return {id_card: convertStrToFormat(number, 'id_card')};
  const abroad = 'ต่างประเทศ';
  return {p_region: abroad, region: abroad, id_card: convertStrToFormat(number, 'passport')};
}

/** Whether a person or a company holds the policy, as their title tells. */
export const getHolderType = ({title}: OpenRecord, titles: readonly FieldOption[]): string =>
  isCompany({title, data_title: titles}) ? juristicPerson : naturalPerson;

const isForCompanies = ({form_condition, form_rule}: FormGroup) =>
  toList(form_condition ?? form_rule).some(({ref, value}) => ref === 'type_holder' && value === juristicPerson);

/**
 * Whom a form asks for, and the titles to choose from. Many insurers have questions for persons only. The others leave it
 * to the title, for which price lists don't ask.
 */
export function holderTypeAnswers({form}: SentForm, record: OpenRecord, titles: readonly FieldOption[]): ValueMap {
  return getFieldGroups(form).some(isForCompanies)
    ? {type_holder: getHolderType(record, titles), data_title: titles}
    : {type_holder: naturalPerson, data_title: titlesOf(titles, naturalPerson)};
}

/**
 * What another type of holder changes: a company has its whole name, a person their two, and the number of a person is
 * none for the taxes of a company. A name that was typed stays. Whoever chose the wrong type finds the other holder again
 * as they were.
 */
export function otherHolderPatch(record: PaymentRecord, type_holder: string, values: ValueMap): ValueMap {
  const {title, name, lastname, id_card, data_title_default: titles} = values;
  const isCompany = type_holder === juristicPerson;
  return {
    name: nameForHolderType(record, name, isCompany, titles),
    ...(!isCompany && {lastname: lastname || splitHolderName(record, false, titles).lastname}),
    id_card: '',
    ...values.holders?.[type_holder],
    holders: {...values.holders, [values.type_holder]: {title, name, lastname, id_card}},
  };
}

/** The rules of a form for which the picked title tells the type of its holder. */
export const withHolderTypeByTitle = (record: PaymentRecord, rules: ServerFormRules): ServerFormRules => ({
  ...rules,
  onPick(field, option, values, help) {
    const change = rules.onPick?.(field, option, values, help);
    if (field.ref !== 'title') return change;
    const title = pickedTexts(field, option).label;
    const type_holder = getHolderType({title}, values.data_title);
    return type_holder === values.type_holder
      ? change
      : {...change, type_holder, ...otherHolderPatch(record, type_holder, values), title};
  },
});

/** How the holder is called. What the server knows of the job goes before what was paid for. */
function holderNames(record: PaymentRecord, detail: OpenRecord, titles: readonly FieldOption[]): HolderNames {
  const names = splitHolderName(record, isCompany({title: record.title, data_title: titles}), titles);
  return {
    title: detail.title || names.title,
    name: detail.name || names.name,
    lastname: detail.lastname || names.lastname,
  };
}

/** The lists of an address, of which the lower ones follow the answers. Not every form names the keys of its provinces. */
const provinceLists = (places: readonly PostalRecord[]): ValueMap => {
  const provinces = uniqueKey('province', places).map((place) => ({
    ...place,
    label: place.province,
    value: place.province,
  }));
  return {data_provinces: provinces, data_provinces_new: provinces};
};

/** The birth years of those whom a plan insures: entry n of the list is for someone aged n - 1. */
export function insurableBirthYears(years: readonly FieldOption[], {min_age, max_age}: OpenRecord): FieldOption[] {
  const youngest = Number(min_age) || 1;
  const oldest = Number(max_age) || years.length;
  return years.slice(youngest - 1, oldest);
}

/** What a record of the server holds, without some of its entries. Null stands for nothing. */
export const omitKeysAndNulls = (record: OpenRecord, keys: readonly string[]): OpenRecord =>
  Object.fromEntries(Object.entries(record).filter(([key, value]) => value !== null && !keys.includes(key)));

/**
 * What every line knows of the job and its holder, and what an address is chosen from. `more` is laid over what the server
 * knows of the job, but under the holder's number and the lists.
 */
export const knownJobAnswers = (
  record: PaymentRecord,
  detail: JobDetail,
  titles: readonly FieldOption[],
  more: ValueMap = {},
): ValueMap => ({
  ...omitKeysAndNulls(detail, ['arr_address']),
  ...holderNames(record, detail, titles),
  ...more,
  data_title_default: titles,
  ...idNumberAnswers(record),
  idcar: convertStrToFormat(detail.idcar, 'idcar'),
  ...provinceLists(toList(detail.arr_address)),
});

/** Asks for a form with handlers. Their engine is large, and loads meanwhile. */
export function fetchFormWithHandlers(asked: OpenRecord) {
  loadEngine().catch(() => {});
  return POST(GET_FROM_NON, asked);
}

/** The form and its handlers. */
export const formWithHandlers = ({form, function_str, select_str}: SentForm): ValueMap => ({
  form,
  function_str,
  select_str,
});

export const pickLists = (record: OpenRecord, keys: readonly string[]): ValueMap =>
  Object.fromEntries(keys.map((key) => [key, toList(record[key])]));

/** What the picked option shows, and what it stands for. */
export function pickedTexts(field: FormField, option: FieldOption) {
  const {label, value} = getLabelAndValue(field, option);
  return {label: String(label ?? ''), value: String(value ?? '')};
}

/** Tells why a typed sum was refused. Its box is left, or what is typed after it would stand there as another sum. */
export function notifySumRefused(why: FlashMessage) {
  openFlashMessage(why);
  Keyboard.dismiss();
}
