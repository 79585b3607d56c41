import type {PostalRecord} from '@/core/records/job';

type Row = readonly [province: string, amphoe: string, district: string, zipcode: string];

/** A postal table. The codes of its places tell where they lie. */
export const postalTable = (...rows: readonly Row[]): PostalRecord[] =>
  rows.map(([province, amphoe, district, zipcode]) => ({
    province,
    province_code: province,
    amphoe,
    amphoe_code: `${province} ${amphoe}`,
    district,
    district_code: `${province} ${amphoe} ${district}`,
    zipcode,
  }));
