/*
 * Turns the postcode table of `thai-address-database` into rows with codes. Codes are given out
 * after sorting, so Bangkok gets province code 01. Districts are numbered together with their
 * province and amphoe, so places that share a name get separate codes.
 */
import {searchAddressByZipcode} from 'thai-address-database';
import type {PostalRecord} from '@/core/records/job';

/** Creates a function that numbers strings in the order in which they first appear. */
const numbering = (digits: number) => {
  const codes = new Map<string, string>();
  return (text: string) => {
    // A known text keeps its code. With two digits, the third new text gets "03".
    if (!codes.has(text)) codes.set(text, String(codes.size + 1).padStart(digits, '0'));
    return codes.get(text)!;
  };
};

const provinceCode = numbering(2);
const amphoeCode = numbering(4);
const districtCode = numbering(6);

/** The postcode table of Thailand, Bangkok first. */
export const postalRows: readonly PostalRecord[] = searchAddressByZipcode('.', Number.POSITIVE_INFINITY)
  .sort((one, other) => Number(isBangkok(other)) - Number(isBangkok(one)))
  .map(({province, amphoe, district, zipcode}) => ({
    province,
    province_code: provinceCode(province),
    amphoe,
    amphoe_code: amphoeCode(`${province} ${amphoe}`),
    district,
    district_code: districtCode(`${province} ${amphoe} ${district}`),
    zipcode: String(zipcode),
  }));

function isBangkok({province}: {province: string}) {
  return province === 'กรุงเทพมหานคร';
}

export const provinces: readonly string[] = [...new Set(postalRows.map(({province}) => province))];
