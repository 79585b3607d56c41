import {Keyboard} from 'react-native';
import {POSTCODE_DIGITS} from '@/core/lib/text/formats';
import {filterRowsBy, uniqueKey} from '@/core/lib/text/text';
import type {PostalRecord} from '@/core/records/job';
import type {FieldOption, ValueMap} from '@/core/types/form';
import type {FieldChange} from './useFormScreen';

/** The postcode table. A postcode can cover several districts, and places in different provinces can share a name. */
export type PostalTable = readonly PostalRecord[];

/**
 * The keys of an address in a form's answers. `amphoe` is the district and `district` the sub-district; `amphoes` and
 * `districts` are their options.
 */
export interface AddressKeys {
  zipcode: string;
  province: string;
  amphoe: string;
  district: string;
  amphoes: string;
  districts: string;
}

export const addressKeys = (suffix = ''): AddressKeys => ({
  zipcode: `zipcode${suffix}`,
  province: `province${suffix}`,
  amphoe: `amphoe${suffix}`,
  district: `district${suffix}`,
  amphoes: `data_amphoes${suffix}`,
  districts: `data_districts${suffix}`,
});

/** Returns the places that a postcode covers. Empty if the postcode is incomplete or unknown. */
export const findByPostcode = (table: PostalTable, zipcode: unknown) => {
  const code = String(zipcode ?? '');
  return code.length === POSTCODE_DIGITS ? table.filter((record) => String(record.zipcode) === code) : [];
};

/**
 * Returns the province, district and sub-district for a typed postcode, and the districts and sub-districts to choose
 * from. All are empty as long as the postcode is incomplete or unknown. Closes the keyboard once the postcode is
 * complete.
 */
export function addressPatchForPostcode(
  table: PostalTable,
  zipcode: string,
  keys: AddressKeys = addressKeys(),
): ValueMap {
  if (zipcode.length === POSTCODE_DIGITS) Keyboard.dismiss();
  const covered = findByPostcode(table, zipcode);
  return {
    [keys.amphoe]: covered.at(0)?.amphoe ?? '',
    [keys.amphoes]: uniqueKey('amphoe', covered),
    ...addressPatchForAmphoe(table, covered.at(0)?.amphoe_code, zipcode, keys),
  };
}

/**
 * Returns the province and the list of sub-districts for a selected district, and preselects a sub-district: the first
 * one with the typed postcode, or else the first in the list.
 * @param amphoeCode the district's code, as its name may not be unique
 */
export function addressPatchForAmphoe(
  table: PostalTable,
  amphoeCode: unknown,
  zipcode: string,
  keys: AddressKeys = addressKeys(),
): ValueMap {
  const rows = amphoeCode ? filterRowsBy(table, 'amphoe_code', amphoeCode) : [];
  const preselected = rows.find((record) => String(record.zipcode) === zipcode) ?? rows.at(0);
  return {
    [keys.province]: preselected?.province ?? '',
    [keys.district]: preselected?.district ?? '',
    [keys.districts]: uniqueKey('district', rows),
  };
}

/**
 * Returns the district and sub-district options for an address that is already filled in, such as one from the server.
 */
export function addressLists(table: PostalTable, answers: ValueMap, suffix = ''): ValueMap {
  const keys = addressKeys(suffix);
  const covered = findByPostcode(table, answers[keys.zipcode]);
  return {
    [keys.amphoes]: uniqueKey('amphoe', covered),
    [keys.districts]: uniqueKey(
      'district',
      covered.filter(({amphoe}) => amphoe === answers[keys.amphoe]),
    ),
  };
}

/**
 * Returns the other parts of an address that change when the user selects a district or sub-district. The postcode only
 * changes if it doesn't cover the selected place.
 */
export function addressPatchForPlace(
  table: PostalTable,
  place: 'amphoe' | 'district',
  code: unknown,
  answers: ValueMap,
  keys: AddressKeys,
): ValueMap | undefined {
  const zipcode = String(answers[keys.zipcode]);
  const rows = filterRowsBy(table, `${place}_code`, code);
  const needsOtherPostcode = rows.length > 0 && !rows.some((record) => String(record.zipcode) === zipcode);
  const zipcodePatch = needsOtherPostcode ? {[keys.zipcode]: rows[0].zipcode} : undefined;
  return place === 'amphoe' ? {...addressPatchForAmphoe(table, code, zipcode, keys), ...zipcodePatch} : zipcodePatch;
}

/**
 * Returns how a new answer changes the rest of the address, in forms that contain `postcodeRows`. If the user selects
 * the same district again, the selected sub-district stays.
 */
export function addressPatch(table: PostalTable, {ref, value, option}: FieldChange, answers: ValueMap) {
  if (value === answers[ref]) return undefined;
  const [, part, suffix = ''] = /^(zipcode|amphoe|district)(_new)?$/.exec(ref) ?? [];
  const keys = addressKeys(suffix);
  if (part === 'zipcode') return addressPatchForPostcode(table, String(value), keys);
  return part === 'amphoe' || part === 'district'
    ? addressPatchForPlace(table, part, option?.value, answers, keys)
    : undefined;
}

type Place = 'province' | 'amphoe' | 'district' | 'zipcode';

/**
 * Returns the table's rows for the places called `name`: if possible, only those that match the known parts of the
 * address (`within`).
 */
export function findPlaceRows(table: PostalTable, place: Place, name: string, within: Partial<PostalRecord>) {
  const named = table.filter((record) => String(record[place]) === name);
  const knownParts = Object.entries(within) as [Place, string][];
  const matching = named.filter((record) => knownParts.every(([part, value]) => record[part] === value));
  return matching.length ? matching : named;
}

/** Returns the names of the places as options, without duplicates. */
export const placeOptions = (rows: PostalTable, place: Place): FieldOption[] =>
  uniqueKey(place, rows).map(({[place]: name}) => ({label: name, value: name}));
