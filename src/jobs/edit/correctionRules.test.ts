/*
 * Checks how a submitted job becomes the answers of the correction form, and how single edits
 * change them. `start` loads the stored job with a test's overrides, and `change` imitates an
 * edit. The patch that `correctionPatch` returns holds only what else changes, so tests of whole
 * addresses merge it over the answers first. The last test passes such answers through
 * `correctionCards` to see what the form would complain about.
 */
import {postalTable, twoProvinces as table} from '@test/postalTable';
import {storedJob} from '@test/storedJob';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {findMissingInCards} from '@/forms/fields/FormCards';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {correctionCards} from './correctionCards';
import {correctionPatch, initialCorrectionAnswers} from './correctionRules';

const lists = {
  data_title: [
    {label: 'นาง', type: 'บุคคลทั่วไป'},
    {label: 'บริษัท', type: 'นิติบุคคล'},
  ],
};
/**
 * These attachments are already file objects, not URL strings, so loading must leave them as they
 * are.
 */
const stored = {...storedJob, img_idcard: {uri: 'id.jpg'}, img_copy_car: {uri: 'book.jpg'}};
const job = (more: OpenRecord = {}) => ({detail: {...stored, ...more}, lists, table});
const start = (more?: OpenRecord) => initialCorrectionAnswers(job(more));
/**
 * Places are selected by the code in `option.value`, while typed fields and the delivery option
 * are read from `value`.
 */
const change = (ref: string, value: unknown, option?: OpenRecord): FieldChange => ({ref, value, field: {}, option});

const namesIn = (answers: ValueMap | undefined, key: string) =>
  answers?.[`data_${key}s`]?.map((row: OpenRecord) => row[key]);
const places = (answers: ValueMap | undefined) =>
  ['province', 'amphoe', 'district', 'zipcode'].map((key) => answers?.[key]).join(' ');

test('formats phone numbers, ID numbers and licence plates', () => {
  expect(start({tel_new: '0899999999'})).toMatchObject({
    tel: '081-234-5678',
    tel_new: '089-999-9999',
    id_card: '1-1017-00203-45-1',
    number_car: '1กข-1234',
  });
});

// The PDF is recognised despite its upper-case extension and the query after it. An empty
// attachment isn't a URL and stays empty.
test('shows attachments that the server sends as URLs', () => {
  const [image, pdf] = ['https://kuv.test/files/1', 'https://kuv.test/old.PDF?version=2'];
  expect(start({img_idcard: image, img_old_ins: pdf, img_other: ''})).toMatchObject({
    img_idcard: {type: 'image/jpeg', uri: image},
    img_copy_car: stored.img_copy_car,
    img_old_ins: {type: 'application/pdf', uri: pdf},
    img_other: '',
  });
});

test('joins a company name that is stored in two fields', () => {
  expect(start({title: 'บริษัท', name: 'สยาม', lastname: 'จำกัด'})).toMatchObject({name: 'สยาม จำกัด', lastname: ''});
});

// Both old names for the building's address become one option, but only for HOME and RISK. A
// separate address is kept even there, and other forms keep the stored name.
test.each([
  ['HOME', 'ที่อยู่ตามที่ตั้งเอาประกัน', 'ที่อยู่ตามสถานที่ตั้ง'],
  ['RISK', 'ที่อยู่ตามกรมธรรม์', 'ที่อยู่ตามสถานที่ตั้ง'],
  ['HOME', 'ที่อยู่ใหม่', 'ที่อยู่ใหม่'],
  ['PA', 'ที่อยู่ตามกรมธรรม์', 'ที่อยู่ตามกรมธรรม์'],
])('in the %s form, the stored delivery option "%s" becomes "%s"', (flow, sendtype, choice) => {
  expect(start({flow, sendtype}).sendtype).toBe(choice);
});

// Postcode 10002 covers two districts. Changing the district to "เมือง" adds "ในเมือง", which has
// postcode 10001, because sub-districts are listed by district and not by postcode. A misspelled
// district matches no row, so the postcode's own sub-districts are offered: "บางนา" appears twice,
// once for each district.
test.each([
  ['the stored postcode', {}, ['เมือง', 'สวน'], ['บางนา']],
  ['the stored postcode and district', {amphoe: 'เมือง'}, ['เมือง', 'สวน'], ['ในเมือง', 'บางนา']],
  [
    'the stored postcode if the district is spelled differently',
    {amphoe: 'เขตสวน'},
    ['เมือง', 'สวน'],
    ['บางนา', 'บางนา'],
  ],
  [
    'the whole country if the stored postcode is unknown',
    {zipcode: '99999'},
    ['เมือง, ก', 'สวน, ก', 'เมือง, ข'],
    ['ในเมือง, เมือง, ก', 'บางนา, เมือง, ก', 'บางนา, สวน, ก', 'ท่าใหม่, เมือง, ข', 'ในเมือง, เมือง, ข'],
  ],
])('the correction form offers the places of %s', (_, more, amphoes, districts) => {
  const answers = start(more);
  // Loading only builds the option lists. The stored address itself stays, even if it matches no
  // row of the table.
  expect(places(answers)).toBe(places({...stored, ...more}));
  expect([namesIn(answers, 'amphoe'), namesIn(answers, 'district')]).toEqual([amphoes, districts]);
});

// The stored postcode is kept if the selected place has it: "ก เมือง" gives "บางนา" with 10002.
// "ในเมือง" only has 10001, so the postcode changes. With 99999 nothing matches, and the first row
// of the selected place is used.
test.each([
  ['a district that the postcode covers', {}, 'amphoe', 'ก เมือง', 'ก เมือง บางนา 10002'],
  ['a sub-district with another postcode', {amphoe: 'เมือง'}, 'district', 'ก เมือง ในเมือง', 'ก เมือง ในเมือง 10001'],
  ['a sub-district of another district', {amphoe: 'เขตสวน'}, 'district', 'ก เมือง บางนา', 'ก เมือง บางนา 10002'],
  ['a district far away', {zipcode: '99999'}, 'amphoe', 'ข เมือง', 'ข เมือง ท่าใหม่ 20001'],
  ['a sub-district far away', {zipcode: '99999'}, 'district', 'ข เมือง ในเมือง', 'ข เมือง ในเมือง 20002'],
])('selecting %s results in a valid address', (_, more, ref, value, expected) => {
  const answers = start(more);
  expect(places({...answers, ...correctionPatch(change(ref, 'ชื่อ', {value}), job(), answers)})).toBe(expected);
});

test('keeps the sub-district if the user selects the current district again', () => {
  // "บางใน" comes first on purpose: without the preference for the current sub-district, the first
  // row with this postcode would replace "บางนา".
  const places = postalTable(['ก', 'สวน', 'บางใน', '10002'], ['ก', 'สวน', 'บางนา', '10002']);
  expect(correctionPatch(change('amphoe', 'สวน', {value: 'ก สวน'}), {...job(), table: places}, start())).toMatchObject({
    district: 'บางนา',
  });
});

test('typing a postcode fills in the province, district and sub-district', () => {
  const type = (ref: string, text: string) => correctionPatch(change(ref, text), job(), start());
  expect(type('zipcode_new', '20002')).toMatchObject({province_new: 'ข', amphoe_new: 'เมือง', district_new: 'ในเมือง'});
  // Four digits match no postcode, so the places and their option lists are cleared instead of
  // keeping those of the old postcode.
  expect(type('zipcode', '1000')).toEqual({
    province: '',
    amphoe: '',
    district: '',
    data_amphoes: [],
    data_districts: [],
  });
});

test('prefills a separate delivery address with the address from the profile', () => {
  const profile = {address: '88/12', city: 'เมือง', district: 'ในเมือง', province: 'ก', postcode: '10001'};
  const choose = (more: OpenRecord) => correctionPatch(change('sendtype', 'ที่อยู่ใหม่'), job(), start(more));
  // The profile has its own key names: `city` fills the district and `postcode` the postcode of
  // the delivery address.
  expect(choose({profile})).toMatchObject({address_new: '88/12', amphoe_new: 'เมือง', zipcode_new: '10001'});
  expect(choose({})).toBeUndefined();
});

const company = {title: 'บริษัท', lastname: null};
const thai = ['กรอกเลขบัตรประชาชน 13 หลัก', 'ชาวต่างชาติ: กรอกชื่อเป็นภาษาอังกฤษก่อน จึงจะกรอกเลขหนังสือเดินทางได้'];
const foreign = ['กรุณากรอกข้อมูล', 'เลขบัตรประชาชน'];
// A passport number in the record doesn't help a holder with a Thai name: 13 digits are still
// required. A record without a number gets the form that also accepts passports, hence the general
// message.
test.each<[string, OpenRecord, string, unknown[]]>([
  ['a Thai', {}, '1101700203452', []],
  ['a Thai', {}, '110170020345', thai],
  ['a Thai whose record has a passport number', {id_card: 'AA1234567'}, '110170020', thai],
  ['a company', company, '010550000000', ['กรอกเลขประจำตัวผู้เสียภาษี 13 หลัก']],
  ['a foreigner', {name: 'John'}, 'AB1234567', []],
  ['a foreigner', {name: 'John'}, 'AB12345', foreign],
  ['a policyholder without a number', {id_card: null}, '110170020345', foreign],
])('tells the user if the ID number of %s is incomplete', (_, more, id_card, told) => {
  const whyNot = (job: ValueMap, number: string) => {
    // Only the ID number differs from the loaded job. If both numbers are equal once their
    // formatting is removed, the length limits no longer apply.
    const answers = {...job, id_card: number};
    // Nothing is missing if the form is complete, so the empty object leads to an empty list of
    // messages.
    const {header, desc} = findMissingInCards(correctionCards(job, answers, []), answers)?.why ?? {};
    return [header, desc].filter(Boolean);
  };
  expect(whyNot(start(more), id_card)).toEqual(told);
  // The number that the job was submitted with is accepted, even if it is incomplete.
  for (const known of ['12345', '-']) expect(whyNot(start({...more, id_card: known}), known)).toEqual([]);
});
