import type {PostalRecord} from '@/core/records/job';

type Row = readonly [province: string, amphoe: string, district: string, zipcode: string];

/** Creates a postcode table. The codes of the places are built from their names. */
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

/** Two provinces that both have a district "เมือง" with a sub-district "ในเมือง". One postcode covers two districts. */
export const twoProvinces = postalTable(
  ['ก', 'เมือง', 'ในเมือง', '10001'],
  ['ก', 'เมือง', 'บางนา', '10002'],
  ['ก', 'สวน', 'บางนา', '10002'],
  ['ข', 'เมือง', 'ท่าใหม่', '20001'],
  ['ข', 'เมือง', 'ในเมือง', '20002'],
);
