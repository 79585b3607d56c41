import type {OpenRecord} from '@/core/types/records';
import {type PostalTable, placeNames, rowsNamed} from '@/forms/fields/address';

// The life application has seven addresses. A field's `ref` is the prefix of its address and the name of the part.

type Part = 'province' | 'amphoe' | 'district' | 'zipcode';
const places: readonly Part[] = ['province', 'amphoe', 'district'];

function split(ref: string) {
  const [, prefix, part] = /^(.*?)(province|amphoe|district|zipcode)$/.exec(ref) ?? [];
  return part ? {prefix, part: part as Part} : null;
}

/**
 * The districts and sub-districts that the address of a field offers. All addresses share the two lists, so the screen
 * takes them anew whenever the option sheet of a place opens.
 */
export function lifeAddressLists(answers: OpenRecord, table: PostalTable, ref: string) {
  const prefix = split(ref)?.prefix ?? '';
  const province = table.filter((record) => record.province === answers[`${prefix}province`]);
  const amphoe = province.filter((record) => record.amphoe === answers[`${prefix}amphoe`]);
  return {data_district: placeNames(province, 'amphoe'), data_subDistrict: placeNames(amphoe, 'district')};
}

/** What a typed postcode or a picked place changes in the rest of its address. */
export function lifeAddressChange(answers: OpenRecord, table: PostalTable, ref: string, value: string): OpenRecord {
  const {prefix, part} = split(ref) ?? {};
  if (!part) return {};
  const above = places.slice(0, Math.max(places.indexOf(part), 0));
  const own = Object.fromEntries(above.map((place) => [place, answers[prefix + place]]));
  const [found] = rowsNamed(table, part, value, own);
  if (!found) return {};
  const below: readonly Part[] = part === 'zipcode' ? places : [...places.slice(above.length + 1), 'zipcode'];
  return Object.fromEntries(below.map((place) => [prefix + place, found[place]]));
}
