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
import {filterTitles, juristicPerson, naturalPerson} from '@/forms/fields/holder';
import {anotherAddress} from '../address/deliveryAddress';
import {isCompany, nameForHolderType, splitHolderName} from '../holderName';

// Rules for the policyholder and the delivery address that the motor and group job forms have in common.

/** The server's data on a job, and the option lists of its form. */
export interface LoadedJob {
  /** The server's data on the job. Merged into the answers of the form. */
  detail: OpenRecord;
  lists: JobLists;
  table: PostalTable;
}

/**
 * Combines the responses about a job into one. Its `success` is `false` if a response has failed, or if the title
 * options or the postcode table are empty, as the form needs them.
 */
export const joinJobResponses = (answers: readonly ResponseEnvelope<unknown>[], job: LoadedJob) =>
  joinResponses(answers, job, job.table.length > 0 && toList(job.lists.data_title).length > 0);

/** A job that the customer has paid for, and the data for its form. */
export interface PaidJob extends LoadedJob {
  record: PaymentRecord;
}

const places = ['address', 'province', 'amphoe', 'district', 'zipcode'] as const;

/**
 * Returns the number of the policyholder's ID card or passport. Empty for a number of up to 8 digits: it is a passport
 * number without its letters, as manually entered quotations only contain digits.
 */
function initialIdNumber({idcard, id_card_old}: PaymentRecord): string {
  const number = convertStrToFormat(idcard || id_card_old, 'id_card');
  return /^\d{1,8}$/.test(number) ? '' : number;
}

/** Returns the initial delivery answers. A job that the staff have returned may have a separate delivery address. */
const initialDeliveryAnswers = (record: PaymentRecord): ValueMap =>
  record.sendtype === anotherAddress
    ? {
        sendtype: anotherAddress,
        name_new: record.name_new ?? '',
        tel_new: convertStrToFormat(record.tel_new, 'phone_number'),
        ...Object.fromEntries(places.map((key) => [`${key}_new`, record[`${key}_new`] ?? ''])),
      }
    : {sendtype: 'ที่อยู่ตามกรมธรรม์'};

/**
 * Returns initial answers for the motor and group job forms, from the payment record and the server's data on the job.
 */
export function initialHolderAnswers({record, detail, lists, table}: PaidJob): ValueMap {
  const serverAnswers = withoutNulls(detail);
  const titles = toList(lists.data_title);
  const isFirm = isCompany({title: serverAnswers.title ?? record.title, data_title: titles});
  const answers: ValueMap = {
    ...splitHolderName(record, isFirm, titles),
    ...Object.fromEntries(places.map((key) => [key, record[key] ?? ''])),
    ...splitBirthDate(record.birthDate),
    tel: convertStrToFormat(record.tel, 'phone_number'),
    ...initialDeliveryAnswers(record),
    coupon_addon: record.coupon_addon,
    ...serverAnswers,
    // The payment method of the sale. It is submitted with the job, although it isn't a field of the form.
    chanel_main: serverAnswers.chanel_main || record.chanel_main,
    id_card: initialIdNumber(record),
    idcar: convertStrToFormat(serverAnswers.idcar, 'idcar'),
  };
  const type_holder = isFirm ? juristicPerson : naturalPerson;
  return {
    ...answers,
    ...(isFirm && {lastname: undefined}),
    type_holder,
    data_title: filterTitles(titles, type_holder),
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
 * Returns the name and address that a scanned ID card has replaced, unless the user has typed another name or address
 * line since. They are restored if the policyholder is a company, as the card belongs to the person who signs for it.
 */
function answersBeforeCard({card, ...answers}: ValueMap): ValueMap {
  if (!card) return {};
  const {before, after} = card;
  const isFromCard = (...keys: string[]) =>
    answers[keys[0]] === after[keys[0]] && keys.some((key) => before[key] !== after[key]);
  return {
    ...(isFromCard('name') && {name: before.name}),
    // ID cards show no postcode, so a new postcode alone doesn't mean that the address comes from the card.
    ...(isFromCard('address', 'province', 'amphoe', 'district') && pickAnswers(before, addressKeys)),
  };
}

/**
 * Adds the replaced name and address to the answers from a scanned ID card, to restore them if the policyholder turns
 * out to be a company.
 */
export function withIdCardUndo(change: ValueMap, answers: ValueMap): ValueMap {
  const keys = ['name', ...addressKeys];
  const before = {...pickAnswers(answers, keys), ...answersBeforeCard(answers)};
  return {...change, card: {before, after: pickAnswers({...answers, ...change}, keys)}};
}

/** Returns the answers that change with the holder type, such as the title and the last name. */
export function holderTypePatch(type: unknown, {record, lists, table}: PaidJob, answers: ValueMap): ValueMap {
  if (type === answers.type_holder) return {};
  const isFirm = type === juristicPerson;
  const titles = toList(lists.data_title);
  // Switching back to a type restores its previous answers.
  const restored: ValueMap = {...(isFirm && answersBeforeCard(answers)), ...answers.holders?.[String(type)]};
  const previous = pickAnswers(answers, ['title', 'name', 'lastname', 'id_card', ...Object.keys(restored)]);
  return {
    title: isFirm ? juristicPerson : '',
    // `undefined` removes the last name from the answers.
    lastname: isFirm ? undefined : splitHolderName(record, false, titles).lastname,
    // Cleared, as a person's ID number isn't valid as a company's tax number.
    id_card: '',
    ...restored,
    ...('address' in restored && addressLists(table, restored)),
    name: nameForHolderType(record, restored.name ?? answers.name, isFirm, titles),
    holders: {...answers.holders, [answers.type_holder]: previous},
    data_title: filterTitles(titles, String(type)),
  };
}
