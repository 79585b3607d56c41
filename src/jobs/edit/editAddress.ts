import {uniqueKey} from '@/core/lib/text/text';
import type {ValueMap} from '@/core/types/form';
import {addressKeys, addressOfPostcode, type PostalTable} from '@/forms/fields/address';
import type {FieldChange} from '@/forms/fields/useFormScreen';

// The addresses of a job that was handed in. Whatever is corrected in them, their places and the postcode fit together.

type Place = 'amphoe' | 'district';

/** Names return in other provinces: in a list of the whole country each comes with where it lies. */
const everywhere = (table: PostalTable, place: Place) =>
  uniqueKey(`${place}_code`, table).map((row) => ({
    ...row,
    [place]: [place === 'district' && row.district, row.amphoe, row.province].filter(Boolean).join(', '),
  }));

/** What an address offers that wasn't typed here: the same as after typing its postcode, or all when nobody knows that. */
export function placeLists(table: PostalTable, answers: ValueMap, suffix = ''): ValueMap {
  const keys = addressKeys(suffix);
  const covered = table.filter(({zipcode}) => String(zipcode) === String(answers[`zipcode${suffix}`]));
  if (!covered.length)
    return {[keys.amphoes]: everywhere(table, 'amphoe'), [keys.districts]: everywhere(table, 'district')};
  const own = covered.find(({amphoe}) => amphoe === answers[keys.amphoe]);
  const around = own ? table.filter(({amphoe_code}) => amphoe_code === own.amphoe_code) : covered;
  return {
    [keys.amphoes]: uniqueKey('amphoe_code', covered),
    [keys.districts]: uniqueKey('district_code', around),
  };
}

/** A picked place brings all of the address in which it lies; what already fits to the place stays. */
function pickedAddress(table: PostalTable, place: Place, code: unknown, answers: ValueMap, suffix: string) {
  const keys = addressKeys(suffix);
  const rows = table.filter((row) => row[`${place}_code`] === code);
  const covered = rows.filter(({zipcode}) => String(zipcode) === String(answers[`zipcode${suffix}`]));
  const row = covered.find(({district}) => district === answers[keys.district]) ?? covered.at(0) ?? rows.at(0);
  if (!row) return undefined;
  const address = {
    [keys.province]: row.province,
    [keys.amphoe]: row.amphoe,
    [keys.district]: row.district,
    [`zipcode${suffix}`]: row.zipcode,
  };
  return {...address, ...placeLists(table, address, suffix)};
}

/** What a new answer changes in the rest of its address. */
export function correctedAddressPatch(table: PostalTable, {ref, value, option}: FieldChange, answers: ValueMap) {
  const [, part, suffix = ''] = /^(zipcode|amphoe|district)(_new)?$/.exec(ref) ?? [];
  if (part === 'zipcode') return addressOfPostcode(table, String(value), addressKeys(suffix));
  return part ? pickedAddress(table, part as Place, option?.value, answers, suffix) : undefined;
}
