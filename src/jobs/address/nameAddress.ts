import {convertStrToFormat} from '@/core/lib/text/formats';
import type {PostalRecord} from '@/core/records/job';
import type {FieldOption, ValueMap} from '@/core/types/form';
import {
  type AddressKeys,
  addressKeys,
  findByPostcode,
  findPlaceRows,
  type PostalTable,
  placeOptions,
} from '@/forms/fields/address';
import {filterTitles, juristicPerson, naturalPerson} from '@/forms/fields/holder';

// Address rules for forms that identify the selected places by name, such as the home job form.

/** The keys of an address whose places are identified by name. */
export interface NameKeys extends AddressKeys {
  /** Whether selecting a province or district clears the sub-district and the postcode. Otherwise, it fills them in. */
  isPickedInTurn?: boolean;
}

const prefixedKeys = (prefix: string): NameKeys => ({
  zipcode: `${prefix}postcode`,
  province: `${prefix}province`,
  amphoe: `${prefix}district`,
  district: `${prefix}sub_district`,
  amphoes: `${prefix}data_district`,
  districts: `${prefix}data_sub_district`,
});

const policyKeys: NameKeys = {...addressKeys(), amphoes: 'data_district', districts: 'data_sub_district'};
/** The keys of the separate delivery address. */
export const deliveryKeys: NameKeys = {...addressKeys('_new'), isPickedInTurn: true};
const addresses = [policyKeys, deliveryKeys, prefixedKeys('ins_'), prefixedKeys('doc_')];

/** Returns the province, district and sub-district in `rows[0]`, and the options for district and sub-district. */
function firstPlacesPatch(rows: PostalTable, keys: NameKeys): ValueMap {
  const [{province, amphoe, district}] = rows;
  return {
    [keys.province]: province,
    [keys.amphoe]: amphoe,
    [keys.district]: district,
    [keys.amphoes]: placeOptions(rows, 'amphoe'),
    [keys.districts]: placeOptions(
      rows.filter((row) => row.amphoe === amphoe),
      'district',
    ),
  };
}

const clearedPlacesPatch = ({province, amphoe, district, amphoes, districts}: NameKeys): ValueMap => ({
  [province]: '',
  [amphoe]: '',
  [district]: '',
  [amphoes]: [],
  [districts]: [],
});

/**
 * Returns the province, district and sub-district for a typed postcode. An incomplete or unknown postcode only clears
 * them if `isPickedInTurn` is set.
 */
export function postcodePatch(table: PostalTable, zipcode: string, keys: NameKeys): ValueMap {
  const rows = findByPostcode(table, zipcode);
  if (rows.length) return firstPlacesPatch(rows, keys);
  return keys.isPickedInTurn ? clearedPlacesPatch(keys) : {};
}

/**
 * Maps the keys of the policyholder's data to those of the first insured person. Both are the same person, unless the
 * policyholder is a company.
 */
const insuredKeys: Readonly<Record<string, string | undefined>> = {
  name: 'family_name1',
  lastname: 'family_lastname1',
  id_card: 'family_id_card1',
  birth_day: 'p_birth_day1',
  birth_month: 'p_birth_month1',
  birth_year: 'p_birth_year1',
};

/** Returns the answers about the first insured person, copied from the policyholder. Unknown answers are empty. */
export const firstInsuredAnswers = (answers: ValueMap): ValueMap =>
  Object.fromEntries(
    Object.entries(insuredKeys).map(([holderKey, insuredKey = '']) => [insuredKey, answers[holderKey] ?? '']),
  );

const digitsOnlyRefs = new Set([
  'before_ins_sum_insured',
  'building_ins_sum_insured',
  'property_inside_ins_sum_insured',
  'building_detail_floor',
  'building_detail_age',
  'building_detail_booth',
  'machinery_ins_sum_insured',
  'limit_ins_sum_insured',
  'total_ins_sum_insured',
  'co_insurance_sum_insured',
  'stocks_ins_sum_insured',
]);

interface HomeTextChange {
  ref: string;
  /** The answers that have changed so far, including the typed text. */
  obj: ValueMap;
  postlist: PostalTable;
  text: string;
  /** All titles, for persons and for companies. */
  data_title_defalut: readonly FieldOption[];
  /** All answers before the change. */
  state?: ValueMap;
}

/**
 * Returns the answers to store after the user has typed text or selected a radio button: `obj`, and the answers that
 * depend on the new answer. Returns `undefined` to reject the text.
 */
export function changeTextHome({
  ref,
  obj,
  postlist,
  text,
  data_title_defalut,
  state,
}: HomeTextChange): ValueMap | undefined {
  if (digitsOnlyRefs.has(ref)) return /^(\d*|\s*)$/.test(text) ? obj : undefined;
  if (ref === 'type_holder') return {...obj, title: '', data_title: filterTitles(data_title_defalut, text)};
  if (ref === 'region') return {...obj, id_card: '', family_id_card1: ''};
  // A company's data isn't copied, as the first insured person is a family member.
  const insuredKey = state?.type_holder === juristicPerson ? undefined : insuredKeys[ref];
  if (insuredKey) return {...obj, [insuredKey]: ref === 'id_card' ? convertStrToFormat(text, 'id_card') : text};
  const keys = addresses.find(({zipcode}) => zipcode === ref);
  return keys ? {...obj, ...postcodePatch(postlist, text, keys)} : obj;
}

function pickedProvincePatch(table: PostalTable, name: string, keys: NameKeys): ValueMap {
  const rows = findPlaceRows(table, 'province', name, {});
  if (!rows.length) return {};
  if (!keys.isPickedInTurn) return {...firstPlacesPatch(rows, keys), [keys.zipcode]: rows[0].zipcode};
  return {
    [keys.amphoe]: '',
    [keys.district]: '',
    [keys.zipcode]: '',
    [keys.amphoes]: placeOptions(rows, 'amphoe'),
    [keys.districts]: [],
  };
}

/** Returns the row with the current postcode, or else the first row. */
const findPickedRow = (rows: PostalTable, zipcode: unknown) =>
  rows.find((row) => String(row.zipcode) === String(zipcode)) ?? rows.at(0);

function pickedAmphoePatch(table: PostalTable, name: string, keys: NameKeys, answers: ValueMap): ValueMap {
  const rows = findPlaceRows(table, 'amphoe', name, {province: answers[keys.province]});
  const row = findPickedRow(rows, answers[keys.zipcode]);
  if (!row) return {};
  return {
    // Some postcodes cover districts in two provinces, so the province may change, too.
    [keys.province]: row.province,
    [keys.district]: keys.isPickedInTurn ? '' : row.district,
    [keys.zipcode]: keys.isPickedInTurn ? '' : row.zipcode,
    [keys.districts]: placeOptions(rows, 'district'),
  };
}

function pickedDistrictPatch(table: PostalTable, name: string, keys: NameKeys, answers: ValueMap): ValueMap {
  const knownParts: Partial<PostalRecord> = {province: answers[keys.province], amphoe: answers[keys.amphoe]};
  const row = findPickedRow(findPlaceRows(table, 'district', name, knownParts), answers[keys.zipcode]);
  return row ? {[keys.zipcode]: row.zipcode} : {};
}

/** Returns how selecting a place changes the rest of the address, or an empty object if the place is unknown. */
export function pickedPlacePatch(
  ref: string,
  table: PostalTable,
  name: string,
  keys: NameKeys,
  answers: ValueMap,
): ValueMap {
  if (ref === keys.province) return pickedProvincePatch(table, name, keys);
  if (ref === keys.amphoe) return pickedAmphoePatch(table, name, keys, answers);
  return pickedDistrictPatch(table, name, keys, answers);
}

/**
 * Returns the answers to store after the user has selected an option in a sheet: the new answer in `change`, and the
 * answers that depend on it.
 */
export function onSelectHome(
  ref: string,
  change: ValueMap,
  table: PostalTable,
  _label: string,
  name: string,
  answers: ValueMap,
): ValueMap {
  if (ref === 'title') {
    const isCompany = answers.type_holder === juristicPerson;
    // Removes the last name of a company from the answers.
    const lastname = isCompany ? undefined : (answers.lastname ?? '');
    return {...change, type_holder: isCompany ? juristicPerson : naturalPerson, lastname};
  }
  const insuredKey = insuredKeys[ref];
  if (insuredKey) return {...change, [insuredKey]: name};
  const keys = addresses.find(({province, amphoe, district}) => [province, amphoe, district].includes(ref));
  return keys ? {...change, ...pickedPlacePatch(ref, table, name, keys, answers)} : change;
}
