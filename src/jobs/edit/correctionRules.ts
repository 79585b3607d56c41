import {toList, withoutNulls} from '@/core/forms/given';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {uniqueKey} from '@/core/lib/text/text';
import type {ValueMap} from '@/core/types/form';
import type {PostalTable} from '@/forms/fields/address';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {changesIn} from '@/forms/fields/useKeeping';
import {splitAddressLine} from '../address/addressLine';
import {anotherAddress, deliveryAddressPatch} from '../address/deliveryAddress';
import {isCompany} from '../holderName';
import type {LoadedJob} from '../step1/policyHolder';
import {correctedAddressPatch, placeLists} from './editAddress';

/** Whether a building is insured, which the form then asks for in place of the policy's address. */
export const isBuildingInsured = ({flow}: ValueMap): boolean => flow === 'HOME' || flow === 'RISK';

/** What insurers' own forms call the delivery to the insured building. It has another name among the choices here. */
const toBuilding: readonly unknown[] = ['ที่อยู่ตามกรมธรรม์', 'ที่อยู่ตามที่ตั้งเอาประกัน'];

/** The job as it was handed in. `start` has answers for a job without. */
export function initialCorrectionAnswers({detail, lists, table}: LoadedJob, start: ValueMap = {}): ValueMap {
  const answers: ValueMap = {
    ...start,
    ...withoutNulls(detail),
    data_title: toList(lists.data_title),
    data_day: toList(lists.data_day),
    data_month: toList(lists.data_month),
    data_year: toList(lists.data_year),
  };
  return {
    ...answers,
    // A company has one name, though it may be stored in two parts.
    ...(isCompany(answers) && {name: [answers.name, answers.lastname].filter(Boolean).join(' '), lastname: ''}),
    ...(isBuildingInsured(answers) && toBuilding.includes(answers.sendtype) && {sendtype: 'ที่อยู่ตามสถานที่ตั้ง'}),
    tel: convertStrToFormat(answers.tel, 'phone_number'),
    tel_new: convertStrToFormat(answers.tel_new, 'phone_number'),
    id_card: convertStrToFormat(answers.id_card, 'id_card'),
    number_car: convertStrToFormat(answers.number_car, 'idcar'),
    ...splitAddressLine(answers),
    data_provinces: uniqueKey('province', table),
    ...placeListsOfJob(table, answers),
  };
}

/** What else changes with an answer. */
export function correctionPatch(change: FieldChange, {table}: LoadedJob, answers: ValueMap): ValueMap | undefined {
  const {ref, value} = change;
  switch (ref) {
    case 'id_motor1':
    case 'id_motor2':
      return {[ref]: String(value).toUpperCase()};
    case 'title': {
      if (isCompany({...answers, title: value}) === isCompany(answers)) return undefined;
      // A person's number is none for the taxes of a company. Whoever chose the wrong title finds the other holder again.
      const {name, lastname, id_card, otherHolder} = answers;
      return {id_card: '', ...otherHolder, otherHolder: {name, lastname, id_card}};
    }
    case 'sendtype':
      return value === anotherAddress && answers.profile
        ? deliveryAddressPatch('address_new', answers, table)
        : undefined;
    default:
      return correctedAddressPatch(table, change, answers);
  }
}

/** Places of an address that was loaded or left offer the same as when they were chosen. */
export const placeListsOfJob = (table: PostalTable, answers: ValueMap): ValueMap => ({
  ...placeLists(table, answers),
  ...(answers.zipcode_new && placeLists(table, answers, '_new')),
});

const places = ['address', 'province', 'amphoe', 'district', 'zipcode'];
const address = [...places, 'endsInPlaces'];
const delivery = ['sendtype', 'name_new', 'tel_new', ...places.map((place) => `${place}_new`)];
const birthday = ['birth_day', 'birth_month', 'birth_year'];
const holder = ['title', 'name', 'lastname', 'id_card', ...birthday];

/**
 * The answers that the user has corrected since the job was loaded. What only holds together is one answer: mixed with
 * what somebody else has corrected meanwhile, an address would lead nowhere, and a company get a person's name.
 * @param held the job as the server holds it by now
 */
export function correctedAnswers(answers: ValueMap, loaded: ValueMap, held = loaded): ValueMap {
  const isElsewhere = answers.sendtype === anotherAddress;
  const isOtherKind = [loaded, held].some((job) => isCompany(job) !== isCompany(answers));
  const wholes = [address, birthday, isElsewhere ? delivery : [], isOtherKind ? holder : []];
  const changes = Object.entries(changesIn(answers, loaded, wholes)).filter(
    // Lists follow from the answers. An address that isn't chosen is none.
    ([key]) => !key.startsWith('data_') && (isElsewhere || !key.endsWith('_new')),
  );
  return Object.fromEntries(changes);
}
