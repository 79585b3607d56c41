import {sexOption} from '@/constants/options';
import {isEmptyAnswer} from '@/core/forms/empty';
import {listOf, withoutNulls} from '@/core/forms/given';
import {convertFormatToStr, convertStrToFormat, PHONE_DIGITS} from '@/core/lib/text/formats';
import {uniqueKey} from '@/core/lib/text/text';
import type {NamedDriver} from '@/core/records/job';
import type {PaymentRecord} from '@/core/records/payment';
import type {FieldOption, ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {addressChange, addressLists, type PostalTable} from '@/forms/fields/address';
import {juristicPerson, naturalPerson, titlesOf} from '@/forms/fields/holder';
import {checkStateWork1, isComplete, requiredAnswers} from '@/forms/fields/requiredKeys';
import {hasLength} from '@/forms/fields/typing';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {anotherAddress, deliveryStart} from '../address/deliveryAddress';
import {birthParts, nameOf} from '../person';
import {birthYears, ID_DIGITS, isDriverComplete} from './namedDrivers';

export interface JobLists extends OpenRecord {
  /** The titles of all holder types; `type` tells to which one each belongs. */
  data_title?: readonly FieldOption[];
  data_day?: readonly FieldOption[];
  data_month?: readonly FieldOption[];
  data_year?: readonly FieldOption[];
}

/** What the form of one job starts from. */
export interface OpenedJob {
  record: PaymentRecord;
  drivers: readonly NamedDriver[];
  /** What the server knows of the job besides. All of it are answers of the form. */
  detail: OpenRecord;
  lists: JobLists;
  table: PostalTable;
}

/** The answers with which the form begins: those of the payment record, and what the server knows besides. */
export function startAnswers({record, drivers, detail, lists, table}: OpenedJob): ValueMap {
  const known = withoutNulls(detail);
  const titles = listOf(lists.data_title);
  const years = listOf(lists.data_year);
  const kept = ['title', 'lastname', 'address', 'province', 'amphoe', 'district', 'zipcode'];
  const answers: ValueMap = {
    ...Object.fromEntries(kept.map((key) => [key, record[key] ?? ''])),
    ...birthParts(record.birthDate),
    tel: convertStrToFormat(record.tel, 'phone_number'),
    sendtype: 'ที่อยู่ตามกรมธรรม์',
    coupon_addon: record.coupon_addon,
    ...known,
    id_card: convertStrToFormat(record.idcard || record.id_card_old, 'id_card'),
    idcar: convertStrToFormat(known.idcar, 'idcar'),
    carprovince: record.carprovince ?? '',
    // One that the record lacks isn't asked for.
    id_motor1: record.id_motor1 ?? undefined,
    id_motor2: record.id_motor2 ?? undefined,
    drivers,
  };
  const isCompany = titles.find(({label}) => label === answers.title)?.type === juristicPerson;
  return {
    name: nameOf(record, isCompany),
    ...answers,
    ...(isCompany && {lastname: undefined}),
    type_holder: isCompany ? juristicPerson : naturalPerson,
    data_title: titlesOf(titles, isCompany ? juristicPerson : naturalPerson),
    data_person_title: titlesOf(titles, naturalPerson),
    data_sex: sexOption,
    data_day: listOf(lists.data_day),
    data_month: listOf(lists.data_month),
    data_year: years,
    ...Object.fromEntries(drivers.map((driver) => [`data_driver${driver.idx}_year`, birthYears(driver, years)])),
    data_provinces: uniqueKey('province', table),
    ...addressLists(table, answers),
  };
}

/** What another holder type changes: companies have titles of their own and no last name. */
function holderChange(type: unknown, {record, lists}: OpenedJob, answers: ValueMap): ValueMap {
  if (type === answers.type_holder) return {};
  const isCompany = type === juristicPerson;
  return {
    title: isCompany ? juristicPerson : '',
    name: answers.name === nameOf(record, !isCompany) ? nameOf(record, isCompany) : answers.name,
    // Undefined takes it out of the answers. Whoever chose the wrong type gets it back with the first name.
    lastname: isCompany ? undefined : (answers.person_lastname ?? record.lastname ?? ''),
    person_lastname: answers.lastname,
    data_title: titlesOf(listOf(lists.data_title), String(type)),
  };
}

/** What else changes with an answer. */
export function answerChange(change: FieldChange, job: OpenedJob, answers: ValueMap): ValueMap | undefined {
  const {ref, value} = change;
  switch (ref) {
    case 'type_holder':
      return holderChange(value, job, answers);
    case 'id_motor1':
    case 'id_motor2':
      return {[ref]: String(value).toUpperCase()};
    case 'sendtype':
      return value === anotherAddress ? deliveryStart('address_new', answers, job.table) : undefined;
    default:
      return addressChange(job.table, change, answers);
  }
}

const whom = ['name', 'lastname', 'id_card'];
const person = [...whom, 'title', 'birth_day', 'birth_month', 'birth_year'];
const places = ['province', 'amphoe', 'district', 'zipcode'] as const;
const address = ['address', ...places];

/**
 * What the picture of a document changes. A part that couldn't be read leaves what is there, but no mixture of two
 * people or two addresses: there it is asked for again.
 */
export function readChange(read: OpenRecord, {table}: OpenedJob, answers: ValueMap): ValueMap {
  const change: ValueMap = Object.fromEntries(
    Object.entries(read).filter(([key, text]) => !isEmptyAnswer(text) || isEmptyAnswer(answers[key])),
  );
  if (answers.type_holder === juristicPerson) {
    // The ID card is that of whoever signs for the company.
    for (const key of [...person, ...address]) delete change[key];
    return change;
  }
  const isOther = (key: string) => {
    const [before, after] = [answers[key], change[key]].map(convertFormatToStr);
    return before !== '' && after !== '' && before !== after;
  };
  if (whom.some(isOther)) for (const key of person) change[key] ??= '';
  if (address.some(isOther)) for (const key of address) change[key] ??= '';

  // ID cards show no postcode.
  const after = {...answers, ...change};
  const fitting = table.filter((row) => places.every((key) => !after[key] || String(row[key]) === String(after[key])));
  for (const key of places)
    if (!after[key] && uniqueKey(key, fitting).length === 1) change[key] = String(fitting[0][key]);
  return {...change, ...addressLists(table, {...answers, ...change})};
}

const newAddress = ['name_new', 'address_new', 'province_new', 'amphoe_new', 'district_new', 'zipcode_new', 'tel_new'];

/** Whether the job can go on to its documents. */
export const isJobComplete = (answers: ValueMap): boolean =>
  isComplete(requiredAnswers(answers, checkStateWork1)) &&
  !isEmptyAnswer(answers.id_motor2) &&
  hasLength(answers.tel, PHONE_DIGITS) &&
  hasLength(answers.id_card, ID_DIGITS) &&
  (answers.sendtype !== anotherAddress || newAddress.every((key) => !isEmptyAnswer(answers[key]))) &&
  listOf<NamedDriver>(answers.drivers).every((driver) => isDriverComplete(driver, answers));
