import {Keyboard} from 'react-native';
import {POSTCODE_DIGITS} from '@/core/lib/text/formats';
import {uniqueKey} from '@/core/lib/text/text';
import type {PostalRecord} from '@/core/records/job';
import type {FieldOption, ValueMap} from '@/core/types/form';
import type {FieldChange} from './useFormScreen';

/** The postal table. A postcode can cover several districts, and names return in other provinces. */
export type PostalTable = readonly PostalRecord[];

/** Where a screen keeps an address and the option lists behind it. */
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

const findByPostcode = (table: PostalTable, zipcode: unknown) => {
  const code = String(zipcode ?? '');
  return code.length === POSTCODE_DIGITS ? table.filter((record) => String(record.zipcode) === code) : [];
};

/**
 * What a typed postcode changes: it fills the places and their lists. Until it is complete and known, they are empty.
 * Once it is complete there is nothing more to type, and the keyboard leaves.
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
 * What a picked district changes: its sub-districts are offered, and the first with the typed postcode is chosen. The
 * province follows, since some postcodes lie in two and it can't be picked by hand. The district is told by its code:
 * other provinces have districts of the same name.
 */
export function addressPatchForAmphoe(
  table: PostalTable,
  amphoeCode: string | undefined,
  zipcode: string,
  keys: AddressKeys = addressKeys(),
): ValueMap {
  const inside = amphoeCode ? table.filter((record) => record.amphoe_code === amphoeCode) : [];
  const chosen = inside.find((record) => String(record.zipcode) === zipcode) ?? inside.at(0);
  return {
    [keys.province]: chosen?.province ?? '',
    [keys.district]: chosen?.district ?? '',
    [keys.districts]: uniqueKey('district', inside),
  };
}

/** What the lists of an address offer that wasn't typed here but came from a server. */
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
 * What a district or sub-district picked by its code changes. It brings its own postcode where the present one doesn't
 * reach into it: a district offers all its sub-districts, also those with another postcode than the typed one.
 */
export function addressPatchForPlace(
  table: PostalTable,
  place: 'amphoe' | 'district',
  code: unknown,
  answers: ValueMap,
  keys: AddressKeys,
): ValueMap | undefined {
  const typed = String(answers[keys.zipcode]);
  const inside = table.filter((record) => record[`${place}_code`] === code);
  const isOther = inside.length > 0 && !inside.some((record) => String(record.zipcode) === typed);
  const own = isOther ? {[keys.zipcode]: inside[0].zipcode} : undefined;
  return place === 'amphoe' ? {...addressPatchForAmphoe(table, String(code), typed, keys), ...own} : own;
}

/**
 * What a new answer changes in the rest of its address, in forms with the rows of `postcodeRows`. The present answer once
 * more leaves the places that were chosen after it.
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
 * The rows of a place that is known by its name. Names return in other provinces: it is looked for inside the address's
 * own province and district first, and by its name alone only when it isn't there.
 */
export function findPlaceRows(table: PostalTable, place: Place, name: string, within: Partial<PostalRecord>) {
  const named = table.filter((record) => String(record[place]) === name);
  const own = Object.entries(within) as [Place, string][];
  const inside = named.filter((record) => own.every(([above, its]) => record[above] === its));
  return inside.length ? inside : named;
}

/** The names of places as options, each once. */
export const placeOptions = (rows: PostalTable, place: Place): FieldOption[] =>
  uniqueKey(place, rows).map(({[place]: name}) => ({label: name, value: name}));
