import {convertStrToFormat} from '@/core/lib/text/formats';
import type {FieldOption, ValueMap} from '@/core/types/form';
import {type PostalTable, placeNames, rowsNamed} from '@/forms/fields/address';
import {juristicPerson, naturalPerson, titlesOf} from '@/forms/fields/holder';

// The home job form. Its address lists hold the names of the places, and a pick gives the name.

/** Where the screen keeps an address and the lists behind it. */
export interface NameKeys {
  zipcode: string;
  province: string;
  amphoe: string;
  district: string;
  amphoes: string;
  districts: string;
  /** What lies below a picked place is picked in turn. Elsewhere the first that lies there is taken. */
  isPickedInTurn?: boolean;
}

const prefixed = (prefix: string): NameKeys => ({
  zipcode: `${prefix}postcode`,
  province: `${prefix}province`,
  amphoe: `${prefix}district`,
  district: `${prefix}sub_district`,
  amphoes: `${prefix}data_district`,
  districts: `${prefix}data_sub_district`,
});

const policy: NameKeys = {
  zipcode: 'zipcode',
  province: 'province',
  amphoe: 'amphoe',
  district: 'district',
  amphoes: 'data_district',
  districts: 'data_sub_district',
};
const delivery: NameKeys = {
  zipcode: 'zipcode_new',
  province: 'province_new',
  amphoe: 'amphoe_new',
  district: 'district_new',
  amphoes: 'data_amphoes_new',
  districts: 'data_districts_new',
  isPickedInTurn: true,
};
const addresses = [policy, delivery, prefixed('ins_'), prefixed('doc_')];

/** The places of some rows: those of the first, and the names that can be picked in their stead. */
function placesOf(rows: PostalTable, keys: NameKeys): ValueMap {
  const [{province, amphoe, district}] = rows;
  return {
    [keys.province]: province,
    [keys.amphoe]: amphoe,
    [keys.district]: district,
    [keys.amphoes]: placeNames(rows, 'amphoe'),
    [keys.districts]: placeNames(
      rows.filter((row) => row.amphoe === amphoe),
      'district',
    ),
  };
}

const noPlaces = ({province, amphoe, district, amphoes, districts}: NameKeys): ValueMap => ({
  [province]: '',
  [amphoe]: '',
  [district]: '',
  [amphoes]: [],
  [districts]: [],
});

/** An unfinished or unknown postcode leaves an address as it is, but empties one that is picked in turn. */
export function postcodePatch(table: PostalTable, zipcode: string, keys: NameKeys): ValueMap {
  const rows = zipcode.length === 5 ? table.filter((row) => String(row.zipcode) === zipcode) : [];
  if (rows.length) return placesOf(rows, keys);
  return keys.isPickedInTurn ? noPlaces(keys) : {};
}

/** The first insured person is the holder. */
const sameInFamily: Readonly<Record<string, string | undefined>> = {
  name: 'family_name1',
  lastname: 'family_lastname1',
  id_card: 'family_id_card1',
  birth_day: 'p_birth_day1',
  birth_month: 'p_birth_month1',
  birth_year: 'p_birth_year1',
};

/** Their answers as far as those of the holder are known. */
export const firstInsuredAnswers = (answers: ValueMap): ValueMap =>
  Object.fromEntries(Object.entries(sameInFamily).map(([own, same = '']) => [same, answers[own] ?? '']));

const wholeNumbers = new Set([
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

interface TypedAtHome {
  ref: string;
  /** The change that the typed text makes by itself. */
  obj: ValueMap;
  postlist: PostalTable;
  text: string;
  /** The titles of all holder types. */
  data_title_defalut: readonly FieldOption[];
  /** All answers before the change. */
  state?: ValueMap;
}

/** Extends a change by what a typed text or a choice between buttons changes besides. Nothing refuses the text. */
export function changeTextHome({
  ref,
  obj,
  postlist,
  text,
  data_title_defalut,
  state,
}: TypedAtHome): ValueMap | undefined {
  if (wholeNumbers.has(ref)) return /^(\d*|\s*)$/.test(text) ? obj : undefined;
  if (ref === 'type_holder') return {...obj, title: '', data_title: titlesOf(data_title_defalut, text)};
  if (ref === 'region') return {...obj, id_card: '', family_id_card1: ''};
  // Nobody of the family is called like the company.
  const same = state?.type_holder === juristicPerson ? undefined : sameInFamily[ref];
  if (same) return {...obj, [same]: ref === 'id_card' ? convertStrToFormat(text, 'id_card') : text};
  const keys = addresses.find(({zipcode}) => zipcode === ref);
  return keys ? {...obj, ...postcodePatch(postlist, text, keys)} : obj;
}

/** What a picked place changes in the rest of its address. */
export function pickedPlacePatch(
  ref: string,
  table: PostalTable,
  name: string,
  keys: NameKeys,
  answers: ValueMap,
): ValueMap {
  const own = {province: answers[keys.province], amphoe: answers[keys.amphoe]};
  const emptied = {[keys.district]: '', [keys.zipcode]: ''};

  if (ref === keys.province) {
    const rows = rowsNamed(table, 'province', name, {});
    if (!rows.length) return {};
    const places = placesOf(rows, keys);
    if (!keys.isPickedInTurn) return {...places, [keys.zipcode]: rows[0].zipcode};
    return {[keys.amphoes]: places[keys.amphoes], [keys.districts]: [], [keys.amphoe]: '', ...emptied};
  }
  const rows =
    ref === keys.amphoe
      ? rowsNamed(table, 'amphoe', name, {province: own.province})
      : rowsNamed(table, 'district', name, own);
  // A typed postcode stays where the picked place has it, too.
  const found = rows.find(({zipcode}) => String(zipcode) === String(answers[keys.zipcode])) ?? rows.at(0);
  if (!found) return {};
  const {province, district, zipcode} = found;
  if (ref !== keys.amphoe) return {[keys.zipcode]: zipcode};
  const below = keys.isPickedInTurn ? emptied : {[keys.district]: district, [keys.zipcode]: zipcode};
  // Some postcodes offer the districts of two provinces.
  return {[keys.province]: province, [keys.districts]: placeNames(rows, 'district'), ...below};
}

/** Extends a change by what a pick from an option sheet changes besides. */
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
    // An answer that becomes undefined is taken back, and no longer asked for.
    const lastname = isCompany ? undefined : (answers.lastname ?? '');
    return {...change, type_holder: isCompany ? juristicPerson : naturalPerson, lastname};
  }
  const same = sameInFamily[ref];
  if (same) return {...change, [same]: name};
  const keys = addresses.find(({province, amphoe, district}) => [province, amphoe, district].includes(ref));
  return keys ? {...change, ...pickedPlacePatch(ref, table, name, keys, answers)} : change;
}
