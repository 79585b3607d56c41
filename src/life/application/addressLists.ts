import type {FieldOption} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {type PostalTable, placeNames, rowsNamed} from '@/forms/fields/address';

// The life application has seven addresses. A field's `ref` is the prefix of its address and the name of the part.

const parts = ['province', 'amphoe', 'district', 'zipcode'] as const;
type Part = (typeof parts)[number];

function split(ref: string) {
  const [, prefix, part] = /^(.*?)(province|amphoe|district|zipcode)$/.exec(ref) ?? [];
  return part ? {prefix, part: part as Part} : null;
}

/** The districts and sub-districts that an address offers, each under the key that the fields name. */
interface PlaceLists {
  data_district?: readonly FieldOption[];
  data_subDistrict?: readonly FieldOption[];
}

/** The answers keep the lists of every address by its prefix. */
const withLists = (answers: OpenRecord, prefix: string, lists: PlaceLists): OpenRecord =>
  Object.fromEntries(Object.entries(lists).map(([key, list]) => [key, {...answers[key], [prefix]: list}]));

/**
 * What a typed postcode or a picked place changes: the rest of its address, and what that offers from now on. A postcode
 * offers only the places that it covers. It may have been guessed: once it is taken back, or the present province picked
 * once more, the places stay, and all around them are offered.
 */
export function applicationAddressChange(
  answers: OpenRecord,
  table: PostalTable,
  ref: string,
  value: string,
): OpenRecord | undefined {
  const {prefix = '', part} = split(ref) ?? {};
  if (!part) return undefined;
  if (value === answers[ref]) return part === 'province' ? withoutLists(answers, prefix) : undefined;
  const above = parts.slice(0, part === 'zipcode' ? 0 : parts.indexOf(part));
  const rows = rowsNamed(
    table,
    part,
    value,
    Object.fromEntries(above.map((place) => [place, answers[prefix + place]])),
  );
  // A typed postcode stays where the picked place has it, too.
  const found = rows.find(({zipcode}) => String(zipcode) === String(answers[`${prefix}zipcode`])) ?? rows.at(0);
  if (!value || !found) return withoutLists(answers, prefix);
  const nearby = rows.filter(({province, amphoe}) => province === found.province && amphoe === found.amphoe);
  return {
    ...Object.fromEntries(parts.map((place) => [prefix + place, found[place]])),
    ...withLists(answers, prefix, {
      ...((part === 'zipcode' || part === 'province') && {data_district: placeNames(rows, 'amphoe')}),
      ...(part !== 'district' && {data_subDistrict: placeNames(nearby, 'district')}),
    }),
  };
}

/** Lets an address that was filled in as a whole offer all places around it. */
export const withoutLists = (answers: OpenRecord, prefix: string) =>
  withLists(answers, prefix, {data_district: undefined, data_subDistrict: undefined});

/** The options of a field that is a district or a sub-district; nothing for another one. */
export function offeredPlaces(
  answers: OpenRecord,
  table: PostalTable,
  ref: string,
): readonly FieldOption[] | undefined {
  const {prefix = '', part} = split(ref) ?? {};
  const own = ({province, amphoe}: PostalTable[number]) =>
    province === answers[`${prefix}province`] && (part === 'amphoe' || amphoe === answers[`${prefix}amphoe`]);
  switch (part) {
    case 'amphoe':
      return answers.data_district?.[prefix] ?? placeNames(table.filter(own), part);
    case 'district':
      return answers.data_subDistrict?.[prefix] ?? placeNames(table.filter(own), part);
    default:
      return undefined;
  }
}
