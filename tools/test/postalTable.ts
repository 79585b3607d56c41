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

/** Returns a postcode table with numbers as the codes of the places, as some servers send them. */
export const withNumericCodes = (table: readonly PostalRecord[]) => {
  const codes = [...new Set(table.flatMap((row) => [row.province_code, row.amphoe_code, row.district_code]))];
  const toNumber = (code: string) => (1 + codes.indexOf(code)) as never;
  return table.map((row) => ({
    ...row,
    province_code: toNumber(row.province_code),
    amphoe_code: toNumber(row.amphoe_code),
    district_code: toNumber(row.district_code),
  }));
};

/** Two provinces that both have a district "เมือง" with a sub-district "ในเมือง". One postcode covers two districts. */
export const twoProvinces = postalTable(
  ['ก', 'เมือง', 'ในเมือง', '10001'],
  ['ก', 'เมือง', 'บางนา', '10002'],
  ['ก', 'สวน', 'บางนา', '10002'],
  ['ข', 'เมือง', 'ท่าใหม่', '20001'],
  ['ข', 'เมือง', 'ในเมือง', '20002'],
);
