/*
 * Checks which answers change when the user types or selects part of an address, in forms that
 * identify places by code and in forms that use names. Most cases run one handler on a small
 * postal table and compare the complete result, so an unexpected extra change fails too. `named`
 * first reduces the lists of table rows to place names, which keeps the expectations readable.
 * Several places share a name or postcode in the table, and many cases depend on how such a tie is
 * settled.
 */
import {twoProvinces as table, withNumericCodes} from '@test/postalTable';
import {Keyboard} from 'react-native';
import {sessionStore} from '@/core/session/sessionStore';
import type {ValueMap} from '@/core/types/form';
import {getAddress, getAddressNew} from './addressLine';
import {changeTextAddress, selectAddress} from './codeAddress';
import {changeTextHome, onSelectHome} from './nameAddress';

/** Returns the changes, with names in place of the list items. */
const named = (change: ValueMap | undefined) =>
  Object.fromEntries(
    Object.entries(change ?? {}).map(([key, value]) => [
      key,
      Array.isArray(value)
        ? value.map((entry) => entry.label ?? (/district/.test(key) ? entry.district : entry.amphoe))
        : value,
    ]),
  );

describe('address line', () => {
  const address = {
    house_no: '9/1',
    moo_no: '2',
    soi: 'สุข',
    district: 'บางนา',
    amphoe: 'สวน',
    province: 'ก',
    zipcode: '10002',
  };

  // The village name and the road are missing from `address`, so these two become dashes while the
  // rest keeps its position.
  test('shows a dash for each missing part', () => {
    expect(getAddress(address)).toBe('เลขที่ 9/1, หมู่ 2, หมู่บ้าน -, ซ.สุข, ถ.-,บางนา,สวน,ก,10002');
    expect(getAddress({})).toBe('เลขที่ -, หมู่ -, หมู่บ้าน -, ซ.-, ถ.-,-,-,-,-');
  });

  // Only keys ending in `_new` are read here: `moo_no` is 2, but the line shows a dash for it.
  test('the address line of a separate delivery address ends with the road', () => {
    expect(getAddressNew({...address, house_no_new: '7', road_new: 'ใหญ่'})).toBe('เลขที่ 7, หมู่ -, หมู่บ้าน -, ซ.-, ถ.ใหญ่');
  });
});

describe('forms that identify places by codes', () => {
  // An incomplete or unknown postcode empties the places and their lists. A complete one fills the
  // places, and the sub-district list covers the whole district, not just the places with that
  // postcode.
  test.each([
    [
      'zipcode',
      '10002',
      {
        province: 'ก',
        amphoe: 'เมือง',
        district: 'บางนา',
        data_amphoes: ['เมือง', 'สวน'],
        data_districts: ['ในเมือง', 'บางนา'],
      },
    ],
    [
      'zipcode_new',
      '1000',
      {province_new: '', amphoe_new: '', district_new: '', data_amphoes_new: [], data_districts_new: []},
    ],
    [
      'occupation_postcode',
      '20001',
      {
        occupation_province: 'ข',
        occupation_district: 'เมือง',
        occupation_sub_district: 'ท่าใหม่',
        data_amphoes_occupation: ['เมือง'],
        data_districts_occupation: ['ท่าใหม่', 'ในเมือง'],
      },
    ],
    [
      'p_postcode2',
      '99999',
      {p_province2: '', p_district2: '', p_sub_district2: '', data_amphoes_personal2: [], data_districts_personal2: []},
    ],
    ['p_region', 'ไทย', {id_card: '', nationality: 'ไทย', id_country: 'ไทย'}],
    ['p_region', 'ต่างประเทศ', {id_card: '', nationality: ''}],
    ['road', '10002', {}],
  ])('entering a value in the field %s ("%s") updates the answers that depend on it', (ref, text, changes) => {
    // Clearing the spy keeps calls from earlier cases out of the count below.
    const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
    expect(named(changeTextAddress(ref, {[ref]: text}, table, text, {}))).toEqual({[ref]: text, ...changes});
    // The keyboard closes at the fifth character even if the postcode is unknown, such as 99999.
    // The road also gets five characters, but isn't a postcode field.
    expect(dismiss).toHaveBeenCalledTimes(/post|zip/.test(ref) && text.length === 5 ? 1 : 0);
  });

  // The name and phone number come from the session, the places from the profile. The phone number
  // gets its dashes on the way.
  test("prefills a separate delivery address with the user's own address", () => {
    sessionStore.set({fullname: 'สมชาย ใจมั่น', tel: '0810000001'});
    const profile = {address: '88/12', city: 'เมือง', district: 'ในเมือง', province: 'ก', postcode: '10001'};
    const choose = (answers: ValueMap) => changeTextAddress('sendtype', {sendtype: 'ที่อยู่ใหม่'}, table, 'ที่อยู่ใหม่', answers);
    expect(named(choose({profile}))).toEqual({
      sendtype: 'ที่อยู่ใหม่',
      house_no_new: '88/12',
      province_new: 'ก',
      amphoe_new: 'เมือง',
      district_new: 'ในเมือง',
      zipcode_new: '10001',
      name_new: 'สมชาย ใจมั่น',
      tel_new: '081-000-0001',
      data_amphoes_new: ['เมือง'],
      data_districts_new: ['ในเมือง'],
    });
    // A single existing answer blocks the whole prefill, including the name and phone number.
    expect(choose({profile, house_no_new: '1'})).toEqual({sendtype: 'ที่อยู่ใหม่'});
    // Without a profile, not even the session's name and phone number are filled in.
    expect(choose({})).toEqual({sendtype: 'ที่อยู่ใหม่'});
  });

  // A code such as `ข เมือง` includes the province, as both provinces have a district with that
  // name. A code that isn't in the table changes nothing else.
  test.each([
    ['province', 'ก', {data_amphoes: ['เมือง', 'สวน'], data_districts: [], amphoe: '', district: '', zipcode: ''}],
    ['province', 'ค', {}],
    [
      'amphoe_new',
      'ข เมือง',
      {province_new: 'ข', data_districts_new: ['ท่าใหม่', 'ในเมือง'], district_new: '', zipcode_new: ''},
    ],
    ['district', 'ข เมือง ในเมือง', {district: 'ในเมือง', zipcode: '20002'}],
    ['p_district', 'ข เมือง', {p_province: 'ข', p_sub_district: 'ในเมือง', data_districts_personal: ['ท่าใหม่', 'ในเมือง']}],
    ['p_sub_district', 'ข เมือง ท่าใหม่', {p_postcode: '20001'}],
  ])('selecting an option in the field %s ("%s") updates the answers that depend on it', (ref, code, changes) => {
    // The stored postcode matters for `p_district`: of the two sub-districts in the selected
    // district, the expected one is ในเมือง, which has postcode 20002.
    const change = selectAddress(ref, {[ref]: 'ชื่อ'}, table, 'ชื่อ', code, {p_postcode: '20002'});
    expect(named(change)).toEqual({[ref]: 'ชื่อ', ...changes});
  });

  // The selected code arrives as a string even if the table contains numbers, so a strict
  // comparison of the two would find no row.
  test.each(['province', 'amphoe', 'district'] as const)('finds a selected %s if its code is a number', (part) => {
    const select = (rows: typeof table) =>
      named(selectAddress(part, {}, rows, rows[1][part], String(rows[1][`${part}_code`]), {}));
    expect(select(withNumericCodes(table))).toEqual(select(table));
  });

  // In this form, the keys of the workplace's address end like those of the policy address, and the place lists contain
  // names.
  const place = (part: string, data: string) => ({ref: `occupation_${part}`, data});
  // `findNameKeys` needs both fields, each with a string in `data`, which names the answer that
  // stores the list. If either is absent, the address is handled by codes instead.
  const form_input = [place('amphoe', 'data_district_occ'), place('district', 'data_sub_district_occ')];
  const atWork = {
    form: [{section: [{section_form: [{form_input}]}]}],
    occupation_province: 'ข',
    occupation_amphoe: 'เมือง',
  };
  // The sub-district and postcode no longer apply once a place above them changes.
  const empty = {occupation_district: '', occupation_zipcode: ''};
  // Here a postcode limits the sub-district list to its own places, so 20001 leaves just ท่าใหม่.
  // Both provinces contain เมือง and ในเมือง, and the stored province ข decides which one is
  // meant, hence postcode 20002 in the last case.
  test.each([
    [
      'zipcode',
      '20001',
      {
        occupation_province: 'ข',
        occupation_amphoe: 'เมือง',
        occupation_district: 'ท่าใหม่',
        data_district_occ: ['เมือง'],
        data_sub_district_occ: ['ท่าใหม่'],
      },
    ],
    ['province', 'ก', {occupation_amphoe: '', ...empty, data_district_occ: ['เมือง', 'สวน'], data_sub_district_occ: []}],
    ['amphoe', 'เมือง', {occupation_province: 'ข', ...empty, data_sub_district_occ: ['ท่าใหม่', 'ในเมือง']}],
    ['district', 'ในเมือง', {occupation_zipcode: '20002'}],
  ])('changing the %s of the workplace to "%s" updates the rest of its address', (part, name, changes) => {
    const ref = `occupation_${part}`;
    // The name serves as both label and code, because the options of this form have no separate
    // codes.
    const change =
      part === 'zipcode'
        ? changeTextAddress(ref, {[ref]: name}, table, name, atWork)
        : selectAddress(ref, {[ref]: name}, table, name, name, atWork);
    expect(named(change)).toEqual({[ref]: name, ...changes});
  });
});

describe('the home job form', () => {
  // `type` is matched with the answer `type_holder`: choosing a company leaves only บริษัท in the
  // list of titles.
  const titles = [
    {label: 'นาย', type: 'บุคคลทั่วไป'},
    {label: 'บริษัท', type: 'นิติบุคคล'},
  ];
  const type = (ref: string, text: string) =>
    changeTextHome({ref, text, obj: {[ref]: text}, postlist: table, data_title_defalut: titles});

  // The address groups react differently to an unfinished postcode: `ins_postcode` leaves its
  // address alone, while `zipcode_new` empties it. Postcode 10002 occurs in two districts, so both
  // are listed and the first is selected. The name and identity number are also copied to the
  // first family member, the number with dashes.
  test.each([
    [
      'zipcode',
      '20002',
      {province: 'ข', amphoe: 'เมือง', district: 'ในเมือง', data_district: ['เมือง'], data_sub_district: ['ในเมือง']},
    ],
    [
      'doc_postcode',
      '10002',
      {
        doc_province: 'ก',
        doc_district: 'เมือง',
        doc_sub_district: 'บางนา',
        doc_data_district: ['เมือง', 'สวน'],
        doc_data_sub_district: ['บางนา'],
      },
    ],
    ['ins_postcode', '1000', {}],
    [
      'zipcode_new',
      '1000',
      {province_new: '', amphoe_new: '', district_new: '', data_amphoes_new: [], data_districts_new: []},
    ],
    ['type_holder', 'นิติบุคคล', {title: '', data_title: ['บริษัท']}],
    ['name', 'มานี', {family_name1: 'มานี'}],
    ['id_card', '1234567890123', {family_id_card1: '1-2345-67890-12-3'}],
    ['region', 'ไทย', {id_card: '', family_id_card1: ''}],
    ['total_ins_sum_insured', '1000', {}],
    ['fax', '12a', {}],
  ])(
    'in the home form, entering a value in the field %s ("%s") updates the answers that depend on it',
    (ref, text, changes) => {
      expect(named(type(ref, text))).toEqual({[ref]: text, ...changes});
    },
  );

  // A rejected entry returns `undefined` instead of the changes. `named` would turn that into an
  // empty object, so the result is checked directly.
  test.each(['12.5', '12a'])('rejects %s where only whole numbers are allowed', (text) => {
    expect(type('building_detail_age', text)).toBeUndefined();
  });

  // The answers before the selection.
  const answers = {
    province: 'ข',
    amphoe: 'เมือง',
    zipcode: 20002,
    province_new: 'ข',
    amphoe_new: 'เมือง',
    ins_province: 'ค',
  };
  // Selecting a province fills in the places below it, whereas the `_new` address is emptied. The
  // stored postcode is preferred if it fits: with 20002, selecting เมือง gives ในเมือง, although
  // ท่าใหม่ comes first in the list. It doesn't occur in province ก, so the first place there is
  // used. A stored province that isn't in the table, such as ค, doesn't prevent a match.
  test.each([
    [
      'province',
      'ก',
      {
        amphoe: 'เมือง',
        district: 'ในเมือง',
        zipcode: '10001',
        data_district: ['เมือง', 'สวน'],
        data_sub_district: ['ในเมือง', 'บางนา'],
      },
    ],
    ['amphoe', 'เมือง', {province: 'ข', district: 'ในเมือง', zipcode: '20002', data_sub_district: ['ท่าใหม่', 'ในเมือง']}],
    [
      'ins_district',
      'สวน',
      {ins_province: 'ก', ins_sub_district: 'บางนา', ins_postcode: '10002', ins_data_sub_district: ['บางนา']},
    ],
    ['district', 'ท่าใหม่', {zipcode: '20001'}],
    [
      'province_new',
      'ก',
      {amphoe_new: '', district_new: '', zipcode_new: '', data_amphoes_new: ['เมือง', 'สวน'], data_districts_new: []},
    ],
    [
      'amphoe_new',
      'เมือง',
      {province_new: 'ข', district_new: '', zipcode_new: '', data_districts_new: ['ท่าใหม่', 'ในเมือง']},
    ],
    ['district_new', 'ในเมือง', {zipcode_new: '20002'}],
    ['province', 'ฮ', {}],
    ['birth_year', '2540', {p_birth_year1: '2540'}],
  ])(
    'in the home form, selecting an option in the field %s ("%s") updates the answers that depend on it',
    (ref, name, changes) => {
      expect(named(onSelectHome(ref, {[ref]: name}, table, name, name, answers))).toEqual({[ref]: name, ...changes});
    },
  );

  // An empty `type_holder` counts as a private person, who keeps the last name. `toEqual` treats a
  // key with the value `undefined` as absent, so the company case accepts either form of removal.
  test('selecting a title removes the last name of a company', () => {
    const pick = (holder: ValueMap) => onSelectHome('title', {title: 'x'}, table, 'x', 'x', holder);
    expect(pick({type_holder: 'นิติบุคคล', lastname: 'มีนา'})).toEqual({title: 'x', type_holder: 'นิติบุคคล'});
    expect(pick({type_holder: '', lastname: 'มีนา'})).toEqual({title: 'x', type_holder: 'บุคคลทั่วไป', lastname: 'มีนา'});
    expect(pick({})).toMatchObject({lastname: ''});
  });
});
