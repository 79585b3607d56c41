import {listOf, withoutNulls} from '@/core/forms/given';
import {convertStrToFormat, textCheckFormat} from '@/core/lib/text/formats';
import {uniqueKey} from '@/core/lib/text/text';
import type {ValueMap} from '@/core/types/form';
import type {PostalTable} from '@/forms/fields/address';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {openedLine} from '../address/addressLine';
import {anotherAddress, deliveryStart} from '../address/deliveryAddress';
import {isCompany} from '../holderName';
import type {LoadedJob} from '../step1/policyHolder';
import {correctedAddress, placeLists} from './editAddress';

/** Whether a building is insured, which the form then asks for in place of the policy's address. */
export const isBuilding = ({flow}: ValueMap): boolean => flow === 'HOME' || flow === 'RISK';

/** What insurers' own forms call the delivery to the insured building. It has another name among the choices here. */
const toBuilding: readonly unknown[] = ['ที่อยู่ตามกรมธรรม์', 'ที่อยู่ตามที่ตั้งเอาประกัน'];

/** The job as it was handed in. `start` has answers for a job without. */
export function startOfEdit({detail, lists, table}: LoadedJob, start: ValueMap = {}): ValueMap {
  const answers: ValueMap = {
    ...start,
    ...withoutNulls(detail),
    data_title: listOf(lists.data_title),
    data_day: listOf(lists.data_day),
    data_month: listOf(lists.data_month),
    data_year: listOf(lists.data_year),
  };
  return {
    ...answers,
    // A company has one name, though it may be stored in two parts.
    ...(isCompany(answers) && {name: [answers.name, answers.lastname].filter(Boolean).join(' '), lastname: ''}),
    ...(isBuilding(answers) && toBuilding.includes(answers.sendtype) && {sendtype: 'ที่อยู่ตามสถานที่ตั้ง'}),
    tel: convertStrToFormat(answers.tel, 'phone_number'),
    tel_new: convertStrToFormat(answers.tel_new, 'phone_number'),
    id_card: convertStrToFormat(answers.id_card, 'id_card'),
    number_car: convertStrToFormat(answers.number_car, 'idcar'),
    ...openedLine(answers),
    data_provinces: uniqueKey('province', table),
    ...placeLists(table, answers),
    ...(answers.zipcode_new && placeLists(table, answers, '_new')),
  };
}

/** What else changes with an answer. */
export function correction(change: FieldChange, {table}: LoadedJob, answers: ValueMap): ValueMap | undefined {
  const {ref, value} = change;
  switch (ref) {
    case 'id_motor1':
    case 'id_motor2':
      return {[ref]: textCheckFormat(ref, String(value)).toUpperCase()};
    case 'sendtype':
      return value === anotherAddress && answers.profile ? deliveryStart('address_new', answers, table) : undefined;
    default:
      return correctedAddress(table, change, answers);
  }
}

const places = ['province', 'amphoe', 'district', 'zipcode'] as const;

/**
 * The addresses of a job whose corrections were begun earlier. Where somebody else has corrected one since, only some of
 * its places are the user's: when they make no address that exists, the job's own holds.
 */
export const fittingAddresses = (table: PostalTable, own: ValueMap, answers: ValueMap): ValueMap => ({
  ...fittingAddress(table, own, answers),
  ...(answers.zipcode_new && fittingAddress(table, own, answers, '_new')),
});

function fittingAddress(table: PostalTable, own: ValueMap, answers: ValueMap, suffix = ''): ValueMap {
  const exists = table.some((row) =>
    places.every((place) => String(row[place]) === String(answers[`${place}${suffix}`])),
  );
  const keys = places.map((place) => `${place}${suffix}`);
  const isUnfinished = keys.some((key) => !answers[key]);
  const from = exists || isUnfinished ? answers : own;
  const address = Object.fromEntries(keys.map((key) => [key, from[key]]));
  return {...address, ...placeLists(table, address, suffix)};
}
