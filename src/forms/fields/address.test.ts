import {twoProvinces as table} from '@test/postalTable';
import type {PostalRecord} from '@/core/records/job';
import {lifeAddressChange, lifeAddressLists} from '@/forms/life/lifeAddress';
import {addressChange, addressKeys, addressOfAmphoe, addressOfPostcode} from './address';

describe('addresses whose lists carry codes', () => {
  test.each([
    ['10002', 'ก', 'เมือง', 'บางนา', ['เมือง', 'สวน'], ['ในเมือง', 'บางนา']],
    ['20002', 'ข', 'เมือง', 'ในเมือง', ['เมือง'], ['ท่าใหม่', 'ในเมือง']],
    ['1000', '', '', '', [], []],
    ['99999', '', '', '', [], []],
  ])('postcode %s', (zipcode, province, amphoe, district, amphoes, districts) => {
    const {data_amphoes_new, data_districts_new, ...names} = addressOfPostcode(table, zipcode, addressKeys('_new'));
    expect(names).toEqual({province_new: province, amphoe_new: amphoe, district_new: district});
    expect(data_amphoes_new.map((record: PostalRecord) => record.amphoe)).toEqual(amphoes);
    expect(data_districts_new.map((record: PostalRecord) => record.district)).toEqual(districts);
  });

  test('a picked district brings its province, and the first sub-district with the typed postcode', () => {
    expect(addressOfAmphoe(table, 'ข เมือง', '')).toMatchObject({province: 'ข', district: 'ท่าใหม่'});
    expect(addressOfAmphoe(table, 'ข เมือง', '20002')).toMatchObject({province: 'ข', district: 'ในเมือง'});
  });

  test('a picked sub-district of another postcode brings its own', () => {
    const pick = (value: string) =>
      addressChange(table, {ref: 'district_new', value: '', field: {}, option: {value}}, {zipcode_new: '10002'});
    expect(pick('ก เมือง ในเมือง')).toEqual({zipcode_new: '10001'});
    expect(pick('ก เมือง บางนา')).toBeUndefined();
  });
});

describe('addresses of the life application', () => {
  const inB = {payer_province: 'ข', payer_amphoe: 'เมือง', province: 'ก', amphoe: 'สวน'};

  test.each([
    ['a postcode fills its address', 'payer_zipcode', '10002', ['ก', 'เมือง', 'บางนา']],
    ['an unfinished or unknown one changes nothing', 'payer_zipcode', '1000', []],
    ['a province fills what is below', 'payer_province', 'ก', ['เมือง', 'ในเมือง', '10001']],
    ["a district is looked for in the address's province", 'payer_amphoe', 'เมือง', ['ท่าใหม่', '20001']],
    ['a sub-district, too', 'payer_district', 'ในเมือง', ['20002']],
    ['by its name alone when it is nowhere in there', 'payer_district', 'บางนา', ['10002']],
    ['another field', 'payer_road', '10002', []],
  ])('%s', (_, ref, value, changes) => {
    expect(Object.values(lifeAddressChange(inB, table, ref, value))).toEqual(changes);
  });

  test.each([
    ['payer_amphoe', ['เมือง'], ['ท่าใหม่', 'ในเมือง']],
    ['district', ['เมือง', 'สวน'], ['บางนา']],
    ['work_amphoe', [], []],
  ])('%s offers the places of its own province and district', (ref, districts, subDistricts) => {
    const {data_district, data_subDistrict} = lifeAddressLists(inB, table, ref);
    expect([data_district, data_subDistrict].map((list) => list.map(({label}) => label))).toEqual([
      districts,
      subDistricts,
    ]);
  });
});
