/*
 * Runs the address patches against a small table in which two provinces each have a district
 * called "เมือง", so that looking up a place by name instead of by code would give wrong results.
 */
import {twoProvinces as table, withNumericCodes} from '@test/postalTable';
import type {PostalRecord} from '@/core/records/job';
import {addressKeys, addressPatch, addressPatchForAmphoe, addressPatchForPostcode} from './address';

describe('address fields that identify places by codes', () => {
  // For 10002, the first covered district also has "ในเมือง", which comes first but has another
  // postcode, so "บางนา" is preselected. 1000 is too short, and 99999 is complete but unknown.
  test.each([
    ['10002', 'ก', 'เมือง', 'บางนา', ['เมือง', 'สวน'], ['ในเมือง', 'บางนา']],
    ['20002', 'ข', 'เมือง', 'ในเมือง', ['เมือง'], ['ท่าใหม่', 'ในเมือง']],
    ['1000', '', '', '', [], []],
    ['99999', '', '', '', [], []],
  ])(
    'typing the postcode %s fills in the province "%s", the district "%s" and the sub-district "%s"',
    (zipcode, province, amphoe, district, amphoes, districts) => {
      const {data_amphoes_new, data_districts_new, ...names} = addressPatchForPostcode(
        table,
        zipcode,
        addressKeys('_new'),
      );
      expect(names).toEqual({province_new: province, amphoe_new: amphoe, district_new: district});
      expect(data_amphoes_new.map((record: PostalRecord) => record.amphoe)).toEqual(amphoes);
      expect(data_districts_new.map((record: PostalRecord) => record.district)).toEqual(districts);
    },
  );

  test('selecting a district fills in its province', () => {
    // An empty postcode matches no row, so the first sub-district of the list is taken.
    expect(addressPatchForAmphoe(table, 'ข เมือง', '')).toMatchObject({province: 'ข', district: 'ท่าใหม่'});
    expect(addressPatchForAmphoe(table, 'ข เมือง', '20002')).toMatchObject({province: 'ข', district: 'ในเมือง'});
  });

  test('selecting the second district of a postcode fills in its places if their codes are numbers', () => {
    const numericTable = withNumericCodes(table);
    const option = {value: numericTable[2].amphoe_code};
    const change = {ref: 'amphoe', value: 'สวน', field: {}, option};
    // The patch has no `zipcode`, because 10002 already covers the selected district.
    expect(addressPatch(numericTable, change, {amphoe: 'เมือง', zipcode: '10002'})).toEqual({
      province: 'ก',
      district: 'บางนา',
      data_districts: [numericTable[2]],
    });
  });

  test('selecting the same district again keeps the sub-district', () => {
    const change = {ref: 'amphoe', value: 'เมือง', field: {}, option: {value: 'ข เมือง'}};
    // The value equals the stored answer, so there is no patch. Otherwise "ท่าใหม่", the first
    // sub-district, would replace "ในเมือง".
    expect(addressPatch(table, change, {amphoe: 'เมือง', district: 'ในเมือง'})).toBeUndefined();
  });

  test.each([
    ['district_new', 'ก เมือง ในเมือง', '10001'],
    ['district_new', 'ก เมือง บางนา', undefined],
    ['amphoe_new', 'ข เมือง', '20001'],
    ['amphoe_new', 'ก เมือง', undefined],
  ])('selecting a place (%s) changes the postcode only if it is not valid for that place', (ref, value, zipcode) => {
    // The empty `value` differs from the missing answer, so the patch is still worked out, from
    // the code in `option`.
    const change = addressPatch(table, {ref, value: '', field: {}, option: {value}}, {zipcode_new: '10002'});
    expect(change?.zipcode_new).toBe(zipcode);
  });
});
