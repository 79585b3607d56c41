import {toList, withoutNulls} from '@/core/forms/given';
import {isPdf, isWebUrl} from '@/core/lib/files';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {uniqueKey} from '@/core/lib/text/text';
import type {ValueMap} from '@/core/types/form';
import type {PostalTable} from '@/forms/fields/address';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {getChangedAnswers} from '@/forms/fields/useSaveOnLeave';
import {splitAddressLine} from '../address/addressLine';
import {anotherAddress, deliveryPatchFromProfileIfEmpty} from '../address/deliveryAddress';
import type {EditedJob} from '../formAnswers';
import {isCompany} from '../holderName';
import type {LoadedJob} from '../step1/policyHolder';
import {correctedAddressPatch, districtAndSubdistrictLists} from './editAddress';

/**
 * Whether a building is insured. The correction form then asks for the building's address instead of the one on the
 * policy.
 */
export const isBuildingInsured = ({flow}: EditedJob): boolean => flow === 'HOME' || flow === 'RISK';

/** Moves the rest of a company's name from `lastname` to `name`, as the form has a single field for it. */
function companyNamePatch(answers: EditedJob): EditedJob {
  if (!isCompany(answers)) return {};
  return {name: [answers.name, answers.lastname].filter(Boolean).join(' '), lastname: ''};
}

/** Delivery options that both mean the building's address if a building is insured. */
const buildingDelivery: readonly unknown[] = ['ที่อยู่ตามกรมธรรม์', 'ที่อยู่ตามที่ตั้งเอาประกัน'];

/** If a building is insured, replaces an option in `buildingDelivery` by the equivalent one of the correction form. */
function deliveryPatch(answers: EditedJob): EditedJob {
  if (!isBuildingInsured(answers)) return {};
  return buildingDelivery.includes(answers.sendtype) ? {sendtype: 'ที่อยู่ตามสถานที่ตั้ง'} : {};
}

/** Converts attachments that the server sends as URLs to files, which the form can show. */
function attachmentsPatch(answers: EditedJob): ValueMap {
  const attachments = Object.entries(answers).filter(([key, value]) => key.startsWith('img_') && isWebUrl(value));
  return Object.fromEntries(
    attachments.map(([key, uri]) => [
      key,
      isPdf(uri) ? {name: 'ไฟล์ PDF', type: 'application/pdf', uri} : {name: 'รูปภาพ', type: 'image/jpeg', uri},
    ]),
  );
}

/** Returns the initial answers of the correction form, taken from the submitted job. */
export function initialCorrectionAnswers({detail, lists, table}: LoadedJob, defaultAnswers: EditedJob = {}): EditedJob {
  const answers: EditedJob = {
    ...defaultAnswers,
    ...withoutNulls(detail),
    data_title: toList(lists.data_title),
    data_day: toList(lists.data_day),
    data_month: toList(lists.data_month),
    data_year: toList(lists.data_year),
  };
  return {
    ...answers,
    ...companyNamePatch(answers),
    ...deliveryPatch(answers),
    ...attachmentsPatch(answers),
    tel: convertStrToFormat(answers.tel, 'phone_number'),
    tel_new: convertStrToFormat(answers.tel_new, 'phone_number'),
    id_card: convertStrToFormat(answers.id_card, 'id_card'),
    number_car: convertStrToFormat(answers.number_car, 'idcar'),
    ...splitAddressLine(answers),
    data_provinces: uniqueKey('province', table),
    ...placeListsOfJob(table, answers),
  };
}

/** Returns how a new answer changes the form. For example, a new postcode also changes the district. */
export function correctionPatch(change: FieldChange, {table}: LoadedJob, answers: EditedJob): EditedJob | undefined {
  const {ref, value} = change;
  switch (ref) {
    case 'id_motor1':
    case 'id_motor2':
      return {[ref]: String(value).toUpperCase()};
    case 'title': {
      if (isCompany({...answers, title: String(value)}) === isCompany(answers)) return undefined;
      // Clears the ID number, as persons and companies have different ones. Switching back restores the old answers.
      const {name, lastname, id_card, otherHolder} = answers;
      return {id_card: '', ...otherHolder, otherHolder: {name, lastname, id_card}};
    }
    case 'sendtype':
      return value === anotherAddress && answers.profile
        ? deliveryPatchFromProfileIfEmpty('address_new', answers, table)
        : undefined;
    default:
      return correctedAddressPatch(table, change, answers);
  }
}

/** Returns the district and sub-district options for the addresses of a submitted job. */
export const placeListsOfJob = (table: PostalTable, answers: EditedJob): ValueMap => ({
  ...districtAndSubdistrictLists(table, answers),
  ...(answers.zipcode_new && districtAndSubdistrictLists(table, answers, '_new')),
});

type Keys = readonly (keyof EditedJob)[];

const places = ['address', 'province', 'amphoe', 'district', 'zipcode'] as const;
const address: Keys = [...places, 'endsInPlaces'];
const delivery: Keys = ['sendtype', 'name_new', 'tel_new', ...places.map((place) => `${place}_new` as const)];
const birthday: Keys = ['birth_day', 'birth_month', 'birth_year'];
const holder: Keys = ['title', 'name', 'lastname', 'id_card', ...birthday];

/**
 * Returns the answers that the user has corrected since the job was loaded. If one part of an address has changed, for
 * example, returns all of its parts, so that they aren't mixed with somebody else's corrections.
 * @param current the job as it is on the server now
 */
export function correctedAnswers(answers: EditedJob, loaded: EditedJob, current = loaded): EditedJob {
  const hasDeliveryAddress = answers.sendtype === anotherAddress;
  const hasOtherHolderType = [loaded, current].some((job) => isCompany(job) !== isCompany(answers));
  const groups = [address, birthday, hasDeliveryAddress ? delivery : [], hasOtherHolderType ? holder : []];
  const changes = Object.entries(getChangedAnswers(answers, loaded, groups)).filter(
    // Leaves out the option lists, which aren't answers, and the delivery address if it isn't used.
    ([key]) => !key.startsWith('data_') && (hasDeliveryAddress || !key.endsWith('_new')),
  );
  return Object.fromEntries(changes);
}

/**
 * Returns the corrections to send. Fields of the previous attempt are sent again, even if the user has reverted them:
 * the server may have saved that attempt although no response arrived.
 * @param current the job as it is on the server now
 * @param lastCorrections the corrections that this function returned for the previous attempt
 */
export function correctionsToSend(
  answers: ValueMap,
  loaded: ValueMap,
  current: ValueMap,
  lastCorrections: ValueMap,
): ValueMap {
  const keys = Object.keys({...lastCorrections, ...correctedAnswers(answers, loaded, current)});
  return Object.fromEntries(keys.map((key) => [key, answers[key]]));
}
