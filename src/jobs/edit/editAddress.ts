import {filterRowsBy, uniqueKey} from '@/core/lib/text/text';
import type {ValueMap} from '@/core/types/form';
import {addressKeys, addressPatchForPostcode, type PostalTable} from '@/forms/fields/address';
import type {FieldChange} from '@/forms/fields/useFormScreen';

// Rules for correcting the addresses of a submitted job. If the user changes the postcode, sub-district or district,
// the rest of the address changes to match it.

type Place = 'amphoe' | 'district';

/**
 * Returns all districts or sub-districts of the country. Adds the province to their names, and the district to those of
 * sub-districts, as many places share a name.
 */
const allPlaces = (table: PostalTable, place: Place) =>
  uniqueKey(`${place}_code`, table).map((row) => ({
    ...row,
    [place]: [place === 'district' && row.district, row.amphoe, row.province].filter(Boolean).join(', '),
  }));

/**
 * Returns the options for an address: the districts that its postcode covers, and the sub-districts of its district. If
 * the postcode doesn't cover this district, returns the postcode's sub-districts. If the postcode is unknown, returns
 * all districts and sub-districts of the country.
 */
export function districtAndSubdistrictLists(table: PostalTable, answers: ValueMap, suffix = ''): ValueMap {
  const keys = addressKeys(suffix);
  const covered = table.filter(({zipcode}) => String(zipcode) === String(answers[`zipcode${suffix}`]));
  if (!covered.length)
    return {[keys.amphoes]: allPlaces(table, 'amphoe'), [keys.districts]: allPlaces(table, 'district')};
  const currentRow = covered.find(({amphoe}) => amphoe === answers[keys.amphoe]);
  const nearbyRows = currentRow ? table.filter(({amphoe_code}) => amphoe_code === currentRow.amphoe_code) : covered;
  return {
    [keys.amphoes]: uniqueKey('amphoe_code', covered),
    [keys.districts]: uniqueKey('district_code', nearbyRows),
  };
}

/**
 * Returns how selecting a district or sub-district changes the address. Keeps the current postcode and sub-district if
 * they match the selected place.
 */
function selectedPlacePatch(table: PostalTable, place: Place, code: unknown, answers: ValueMap, suffix: string) {
  const keys = addressKeys(suffix);
  const rows = filterRowsBy(table, `${place}_code`, code);
  const covered = rows.filter(({zipcode}) => String(zipcode) === String(answers[`zipcode${suffix}`]));
  const row = covered.find(({district}) => district === answers[keys.district]) ?? covered.at(0) ?? rows.at(0);
  if (!row) return undefined;
  const address = {
    [keys.province]: row.province,
    [keys.amphoe]: row.amphoe,
    [keys.district]: row.district,
    [`zipcode${suffix}`]: row.zipcode,
  };
  return {...address, ...districtAndSubdistrictLists(table, address, suffix)};
}

/** Returns how a new postcode, district or sub-district changes the address, or `undefined` for other fields. */
export function correctedAddressPatch(table: PostalTable, {ref, value, option}: FieldChange, answers: ValueMap) {
  const [, part, suffix = ''] = /^(zipcode|amphoe|district)(_new)?$/.exec(ref) ?? [];
  if (part === 'zipcode') return addressPatchForPostcode(table, String(value), addressKeys(suffix));
  return part ? selectedPlacePatch(table, part as Place, option?.value, answers, suffix) : undefined;
}
