import {toList, withoutNulls} from '@/core/forms/given';
import {addressKeys} from '@/core/forms/scannedAnswersPatch';
import {splitBirthDate} from '@/core/lib/dates/birthDate';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {uniqueKey} from '@/core/lib/text/text';
import {joinResponses} from '@/core/net/joinResponses';
import type {JobLists} from '@/core/records/job';
import type {PaymentRecord} from '@/core/records/payment';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import {addressLists, type PostalTable} from '@/forms/fields/address';
import {juristicPerson, naturalPerson, titlesOf} from '@/forms/fields/holder';
import {anotherAddress} from '../address/deliveryAddress';
import {isCompany, nameForHolderType, splitHolderName} from '../holderName';

// Who holds the policy and where it goes, which the flat forms of all jobs ask alike.

/** What the server knows of a job, and what its form chooses from. */
export interface LoadedJob {
  /** All of it are answers of the form. */
  detail: OpenRecord;
  lists: JobLists;
  table: PostalTable;
}

/** A job out of the answers that tell of it. Without titles and places its form can't be filled in. */
export const joinJobAnswers = (answers: readonly ResponseEnvelope<unknown>[], job: LoadedJob) =>
  joinResponses(answers, job, job.table.length > 0 && toList(job.lists.data_title).length > 0);

/** What the form of one job starts from. */
export interface PaidJob extends LoadedJob {
  record: PaymentRecord;
}

const places = ['address', 'province', 'amphoe', 'district', 'zipcode'] as const;

/**
 * The number of the holder's ID card or passport. Keyed quotations take digits only: up to 8 are what is left of a
 * passport's number with letters, and it is asked for anew.
 */
function knownNumber({idcard, id_card_old}: PaymentRecord): string {
  const number = convertStrToFormat(idcard || id_card_old, 'id_card');
  return /^\d{1,8}$/.test(number) ? '' : number;
}

/** Where the policy goes. A job that the staff set back may have had another address for that. */
const deliveryOf = (record: PaymentRecord): ValueMap =>
  record.sendtype === anotherAddress
    ? {
        sendtype: anotherAddress,
        name_new: record.name_new ?? '',
        tel_new: convertStrToFormat(record.tel_new, 'phone_number'),
        ...Object.fromEntries(places.map((key) => [`${key}_new`, record[`${key}_new`] ?? ''])),
      }
    : {sendtype: 'ที่อยู่ตามกรมธรรม์'};

/** The answers with which the form begins: those of the payment record, and what the server knows besides. */
export function initialHolderAnswers({record, detail, lists, table}: PaidJob): ValueMap {
  const known = withoutNulls(detail);
  const titles = toList(lists.data_title);
  const isFirm = isCompany({title: known.title ?? record.title, data_title: titles});
  const answers: ValueMap = {
    ...splitHolderName(record, isFirm, titles),
    ...Object.fromEntries(places.map((key) => [key, record[key] ?? ''])),
    ...splitBirthDate(record.birthDate),
    tel: convertStrToFormat(record.tel, 'phone_number'),
    ...deliveryOf(record),
    coupon_addon: record.coupon_addon,
    ...known,
    // No field asks for it: it is how the sale was paid.
    chanel_main: known.chanel_main || record.chanel_main,
    id_card: knownNumber(record),
    idcar: convertStrToFormat(known.idcar, 'idcar'),
  };
  const type_holder = isFirm ? juristicPerson : naturalPerson;
  return {
    ...answers,
    ...(isFirm && {lastname: undefined}),
    type_holder,
    data_title: titlesOf(titles, type_holder),
    data_day: toList(lists.data_day),
    data_month: toList(lists.data_month),
    data_year: toList(lists.data_year),
    data_provinces: uniqueKey('province', table),
    ...addressLists(table, answers),
    ...addressLists(table, answers, '_new'),
  };
}

const pickAnswers = (answers: ValueMap, keys: readonly string[]): ValueMap =>
  Object.fromEntries(keys.map((key) => [key, answers[key]]));

/**
 * Name and address as they were before a person's ID card was read: it is that of whoever signs for the company. What was
 * typed since stays.
 */
function answersBeforeCard({card, ...answers}: ValueMap): ValueMap {
  if (!card) return {};
  const {before, after} = card;
  const isOfCard = (...keys: string[]) =>
    answers[keys[0]] === after[keys[0]] && keys.some((key) => before[key] !== after[key]);
  return {
    ...(isOfCard('name') && {name: before.name}),
    // Cards show no postcode. One that was only added makes no other address.
    ...(isOfCard('address', 'province', 'amphoe', 'district') && pickAnswers(before, addressKeys)),
  };
}

/** Remembers what the ID card of a person has changed, in case a company holds the policy. */
export function withIdCardChanges(change: ValueMap, answers: ValueMap): ValueMap {
  const keys = ['name', ...addressKeys];
  const before = {...pickAnswers(answers, keys), ...answersBeforeCard(answers)};
  return {...change, card: {before, after: pickAnswers({...answers, ...change}, keys)}};
}

/** What another holder type changes: companies have titles of their own and no last name. */
export function holderTypePatch(type: unknown, {record, lists, table}: PaidJob, answers: ValueMap): ValueMap {
  if (type === answers.type_holder) return {};
  const isFirm = type === juristicPerson;
  const titles = toList(lists.data_title);
  // Whoever chose the wrong type finds the other one as it was.
  const own: ValueMap = {...(isFirm && answersBeforeCard(answers)), ...answers.holders?.[String(type)]};
  const left = pickAnswers(answers, ['title', 'name', 'lastname', 'id_card', ...Object.keys(own)]);
  return {
    title: isFirm ? juristicPerson : '',
    // Undefined takes it out of the answers.
    lastname: isFirm ? undefined : splitHolderName(record, false, titles).lastname,
    // That of a person is none for the taxes of a company.
    id_card: '',
    ...own,
    ...('address' in own && addressLists(table, own)),
    name: nameForHolderType(record, own.name ?? answers.name, isFirm, titles),
    holders: {...answers.holders, [answers.type_holder]: left},
    data_title: titlesOf(titles, String(type)),
  };
}
