import type {FieldOption} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {findPlaceRows, type PostalTable, placeOptions} from '@/forms/fields/address';

// The life insurance application has seven addresses. The `ref`s of an address's fields start with the same prefix,
// such as "payer_" in "payer_zipcode". The insured's registered address has no prefix.

const parts = ['province', 'amphoe', 'district', 'zipcode'] as const;
type Part = (typeof parts)[number];

/**
 * For each part of an address, the other parts that distinguish it from places with the same name, such as the province
 * of a district.
 */
const enclosingParts: Record<Part, readonly Part[]> = {
  province: [],
  amphoe: ['province'],
  district: ['province', 'amphoe'],
  zipcode: [],
};

/**
 * Splits a `ref` such as "payer_zipcode" into its prefix and the part of the address. Returns `undefined` if the `ref`
 * doesn't end with one of the `parts`.
 */
function parsePlaceRef(ref: string): {prefix: string; part: Part} | undefined {
  const part = parts.find((name) => ref.endsWith(name));
  return part && {prefix: ref.slice(0, -part.length), part};
}

/** The option lists for the district and sub-district of an address. The form fields refer to them by these keys. */
interface PlaceLists {
  data_district?: readonly FieldOption[];
  data_subDistrict?: readonly FieldOption[];
}

/**
 * Returns a patch that replaces the option lists of one address. In the answers, `data_district` and `data_subDistrict`
 * each hold the lists of all addresses, keyed by the prefix of the address.
 */
const placeListsPatch = (answers: OpenRecord, prefix: string, lists: PlaceLists): OpenRecord =>
  Object.fromEntries(Object.entries(lists).map(([key, list]) => [key, {...answers[key], [prefix]: list}]));

/**
 * Returns the new option lists of an address after the user has changed one part of it. Omits lists that stay the same.
 * `rows` are the places that match the new value.
 */
function changedPlaceLists(part: Part, rows: PostalTable, {province, amphoe}: PostalTable[number]): PlaceLists {
  if (part === 'district') return {};
  const inDistrict = rows.filter((row) => row.province === province && row.amphoe === amphoe);
  const data_subDistrict = placeOptions(inDistrict, 'district');
  return part === 'amphoe' ? {data_subDistrict} : {data_district: placeOptions(rows, 'amphoe'), data_subDistrict};
}

/**
 * Returns the answers that change when the user types a postcode or selects a place: the rest of the address, and the
 * options for its district and sub-district. A postcode limits these options to its area, until the user edits it or
 * selects a province. After selecting a district, the user can choose from all its sub-districts.
 */
export function applicationAddressPatch(
  answers: OpenRecord,
  table: PostalTable,
  ref: string,
  value: string,
): OpenRecord | undefined {
  const place = parsePlaceRef(ref);
  if (!place) return undefined;
  const {prefix, part} = place;
  if (value === answers[ref]) return part === 'province' ? resetPlaceListsPatch(answers, prefix) : undefined;

  const enclosing = Object.fromEntries(enclosingParts[part].map((name) => [name, answers[prefix + name]]));
  const rows = findPlaceRows(table, part, value, enclosing);
  // If several places match, prefers one with the current postcode.
  const selected = rows.find(({zipcode}) => String(zipcode) === String(answers[`${prefix}zipcode`])) ?? rows.at(0);
  if (!value || !selected) return resetPlaceListsPatch(answers, prefix);
  return {
    ...Object.fromEntries(parts.map((name) => [prefix + name, selected[name]])),
    ...placeListsPatch(answers, prefix, changedPlaceLists(part, rows, selected)),
  };
}

/**
 * Returns a patch that resets the option lists of an address to all districts of its province and all sub-districts of
 * its district.
 */
export const resetPlaceListsPatch = (answers: OpenRecord, prefix: string) =>
  placeListsPatch(answers, prefix, {data_district: undefined, data_subDistrict: undefined});

/** Returns the options of a field for a district or sub-district; `undefined` for any other field. */
export function findDistrictOrSubdistrictOptions(
  answers: OpenRecord,
  table: PostalTable,
  ref: string,
): readonly FieldOption[] | undefined {
  const place = parsePlaceRef(ref);
  if (place?.part !== 'amphoe' && place?.part !== 'district') return undefined;
  const {prefix, part} = place;
  const lists = part === 'amphoe' ? answers.data_district : answers.data_subDistrict;
  const isInSelectedArea = ({province, amphoe}: PostalTable[number]) =>
    province === answers[`${prefix}province`] && (part === 'amphoe' || amphoe === answers[`${prefix}amphoe`]);
  return lists?.[prefix] ?? placeOptions(table.filter(isInSelectedArea), part);
}
