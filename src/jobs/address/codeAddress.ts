import {getFormFields} from '@/core/forms/sectionedForm';
import {filterRowsBy, uniqueKey} from '@/core/lib/text/text';
import type {FormDefinition, ValueMap} from '@/core/types/form';
import {
  type AddressKeys,
  addressKeys,
  addressPatchForAmphoe,
  addressPatchForPlace,
  addressPatchForPostcode,
  type PostalTable,
} from '@/forms/fields/address';
import {anotherAddress, deliveryPatchFromProfileIfEmpty} from './deliveryAddress';
import {type NameKeys, pickedPlacePatch, postcodePatch} from './nameAddress';

// Address rules for the job form of accident insurance. Most of its addresses identify places by code, the others by
// name.

/** Returns the answer keys for a personal address or the address of a workplace. */
const personAddressKeys = (prefix: string, listName: string, suffix = ''): AddressKeys => ({
  zipcode: `${prefix}postcode${suffix}`,
  province: `${prefix}province${suffix}`,
  amphoe: `${prefix}district${suffix}`,
  district: `${prefix}sub_district${suffix}`,
  amphoes: `data_amphoes_${listName}${suffix}`,
  districts: `data_districts_${listName}${suffix}`,
});

const personAddresses = [
  personAddressKeys('occupation_', 'occupation'),
  personAddressKeys('p_', 'personal'),
  personAddressKeys('p_', 'personal', '2'),
];
const addresses = [addressKeys(), addressKeys('_new'), ...personAddresses];

/** Returns the keys of the address that contains the field `ref`, if that address identifies its places by name. */
function findNameKeys(form: FormDefinition, ref: string): NameKeys | undefined {
  const [, prefix] = /^(.+_)(?:zipcode|province|amphoe|district)$/.exec(ref) ?? [];
  if (!prefix) return undefined;
  const amphoe = `${prefix}amphoe`;
  const district = `${prefix}district`;
  const fields = getFormFields(form);
  const [amphoes, districts] = [amphoe, district].map((part) => fields.find((field) => field.ref === part)?.data);
  if (typeof amphoes !== 'string' || typeof districts !== 'string') return undefined;
  const zipcode = `${prefix}zipcode`;
  const province = `${prefix}province`;
  return {zipcode, province, amphoe, district, amphoes, districts, isPickedInTurn: true};
}

/**
 * Returns the answers to store after the user has typed text or selected a radio button: the new answer in `change`,
 * and the answers that depend on it.
 */
export function changeTextAddress(
  ref: string,
  change: ValueMap,
  table: PostalTable,
  text: string,
  answers: ValueMap,
): ValueMap {
  if (ref === 'p_region')
    return {...change, id_card: '', ...(text === 'ไทย' ? {nationality: text, id_country: text} : {nationality: ''})};
  if (ref === 'sendtype' && text === anotherAddress && answers.profile)
    return {...change, ...deliveryPatchFromProfileIfEmpty('house_no_new', answers, table)};
  const nameKeys = findNameKeys(answers.form, ref);
  if (nameKeys) return {...change, ...postcodePatch(table, text, nameKeys)};
  const keys = addresses.find(({zipcode}) => zipcode === ref);
  return keys ? {...change, ...addressPatchForPostcode(table, text, keys)} : change;
}

/**
 * Returns the answers to store after the user has selected an option in a sheet: the new answer in `change`, and the
 * answers that depend on it. `code` is the value of the option, such as the code of a place.
 */
export function selectAddress(
  ref: string,
  change: ValueMap,
  table: PostalTable,
  label: string,
  code: string,
  answers: ValueMap,
): ValueMap {
  const nameKeys = findNameKeys(answers.form, ref);
  if (nameKeys) return {...change, ...pickedPlacePatch(ref, table, label, nameKeys, answers)};
  const personAddress = personAddresses.find(({amphoe, district}) => ref === amphoe || ref === district);
  if (personAddress) {
    const place = ref === personAddress.amphoe ? 'amphoe' : 'district';
    return {...change, ...addressPatchForPlace(table, place, code, answers, personAddress)};
  }

  const keys = addressKeys(ref.endsWith('_new') ? '_new' : '');
  if (ref === keys.province) {
    const amphoes = filterRowsBy(table, 'province_code', code);
    if (!amphoes.length) return change;
    const emptied = {[keys.amphoe]: '', [keys.district]: '', [keys.zipcode]: '', [keys.districts]: []};
    return {...change, [keys.amphoes]: uniqueKey('amphoe', amphoes), ...emptied};
  }
  if (ref === keys.amphoe)
    return {...change, ...addressPatchForAmphoe(table, code, '', keys), [keys.district]: '', [keys.zipcode]: ''};
  const row = ref === keys.district && filterRowsBy(table, 'district_code', code).at(0);
  return row ? {...change, [keys.district]: row.district, [keys.zipcode]: row.zipcode} : change;
}
