import {toList, withoutBlanks} from '@/core/forms/given';
import {scannedAddressKeys} from '@/core/forms/scannedAnswersPatch';
import {splitBirthDate} from '@/core/lib/dates/birthDate';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {uniqueKey} from '@/core/lib/text/text';
import {joinResponses} from '@/core/net/joinResponses';
import type {JobDetail, JobLists} from '@/core/records/job';
import type {PaymentRecord} from '@/core/records/payment';
import type {ValueMap} from '@/core/types/form';
import type {ResponseEnvelope} from '@/core/types/records';
import {addressLists, type PostalTable} from '@/forms/fields/address';
import {filterTitles, juristicPerson, naturalPerson} from '@/forms/fields/holder';
import {anotherAddress} from '../address/deliveryAddress';
import type {Step1Answers} from '../formAnswers';
import {isCompany, splitHolderName, typedOrRecordedName} from '../holderName';

// Rules for the policyholder and the delivery address, shared by the job forms for motor and group insurance.

/** The server's data on a job, and the option lists of its form. */
export interface LoadedJob {
  /** The server's data on the job. Merged into the answers of the form. */
  detail: JobDetail;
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
 * Returns the policyholder's ID card or passport number. Leaves out a passport number that lacks its letters (up to 8
 * digits), as in manually entered quotations.
 */
function initialIdNumber({idcard, id_card_old}: PaymentRecord): string {
  const number = convertStrToFormat(idcard || id_card_old, 'id_card');
  return /^\d{1,8}$/.test(number) ? '' : number;
}

/**
 * Returns the initial answers about the delivery. If the staff have returned the job, it may already contain a separate
 * delivery address.
 */
const initialDeliveryAnswers = (record: PaymentRecord): Step1Answers =>
  record.sendtype === anotherAddress
    ? {
        sendtype: anotherAddress,
        name_new: record.name_new ?? '',
        tel_new: convertStrToFormat(record.tel_new, 'phone_number'),
        ...Object.fromEntries(places.map((key) => [`${key}_new`, record[`${key}_new`] ?? ''])),
      }
    : {sendtype: 'ที่อยู่ตามกรมธรรม์'};

/** Returns the initial answers of the job form, from the payment record and the server's data on the job. */
export function initialHolderAnswers({record, detail, lists, table}: PaidJob): Step1Answers {
  const serverAnswers = withoutBlanks(detail);
  const titles = toList(lists.data_title);
  const isFirm = isCompany({title: serverAnswers.title ?? record.title, data_title: titles});
  const answers: Step1Answers = {
    ...Object.fromEntries(places.map((key) => [key, record[key] ?? ''])),
    ...splitBirthDate(record.birthDate),
    tel: convertStrToFormat(record.tel, 'phone_number'),
    ...initialDeliveryAnswers(record),
    coupon_addon: record.coupon_addon,
    // The payment method. The form has no field for it, but it is submitted with the job.
    chanel_main: record.chanel_main,
    ...serverAnswers,
    ...splitHolderName({...record, ...serverAnswers}, isFirm, titles),
    id_card: initialIdNumber(record),
    idcar: convertStrToFormat(serverAnswers.idcar, 'idcar'),
  };
  const type_holder = isFirm ? juristicPerson : naturalPerson;
  return {
    ...answers,
    lastname: isFirm ? undefined : answers.lastname,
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
 * Returns the name and the address from before an ID card was scanned, unless the user has retyped them since. They are
 * restored for companies, as the card belongs to the person who signs for the company. The address only counts as
 * retyped if the address line has changed.
 */
function answersBeforeCard(answers: Step1Answers): Step1Answers {
  if (!answers.card) return {};
  const {before, after} = answers.card;
  const isFromCard = (...keys: (keyof Step1Answers)[]) =>
    answers[keys[0]] === after[keys[0]] && keys.some((key) => before[key] !== after[key]);
  const namePatch: Step1Answers = isFromCard('name') ? {name: before.name} : {};
  // Doesn't compare the postcode, as ID cards don't show one.
  const isAddressFromCard = isFromCard('address', 'province', 'amphoe', 'district');
  return {...namePatch, ...(isAddressFromCard ? pickAnswers(before, scannedAddressKeys) : {})};
}

/**
 * Returns the answers from a scanned document, together with the name and address that an ID card has replaced. These
 * are restored if the user changes the policyholder to a company.
 */
export function rememberDataBeforeIdCardScan(change: ValueMap, answers: Step1Answers): Step1Answers {
  const keys = ['name', ...scannedAddressKeys];
  const before = {...pickAnswers(answers, keys), ...answersBeforeCard(answers)};
  return {...change, card: {before, after: pickAnswers({...answers, ...change}, keys)}};
}

/** Returns the answers that change with the holder type, such as the title and the last name. */
export function holderPatchForNewType(
  type: unknown,
  {record, lists, table}: PaidJob,
  answers: Step1Answers,
): Step1Answers {
  if (type === answers.type_holder) return {};
  const isFirm = type === juristicPerson;
  const titles = toList(lists.data_title);
  // Switching back to a type restores its previous answers.
  const restored: Step1Answers = {...(isFirm && answersBeforeCard(answers)), ...answers.holders?.[String(type)]};
  const previous = pickAnswers(answers, ['title', 'name', 'lastname', 'id_card', ...Object.keys(restored)]);
  return {
    title: isFirm ? juristicPerson : '',
    // `undefined` removes the last name from the answers.
    lastname: isFirm ? undefined : splitHolderName(record, false, titles).lastname,
    // Cleared, as a person's ID number isn't valid as a company's tax number.
    id_card: '',
    ...restored,
    ...('address' in restored && addressLists(table, restored)),
    name: typedOrRecordedName(record, restored.name ?? answers.name, isFirm, titles),
    holders: {...answers.holders, [String(answers.type_holder)]: previous},
    data_title: filterTitles(titles, String(type)),
  };
}
