/*
 * Checks how an answer in the manual quotation form changes the other fields, without rendering
 * any screen. One set of option lists and a fixed clock serve all tests. `change` stands for typed
 * answers and `pick` for chosen options, and both return only the patch, never the merged form. A
 * key missing from a patch therefore means that the field keeps its value, which several tests
 * rely on.
 */
import type {KeyLists, NonMotorFlow} from '@/core/records/nonMotor';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import {manualQuotationRules} from './manualQuotationRules';

/**
 * The extra properties are what the rules filter by, such as the insurer, the holder type or an
 * age range.
 */
const named = (label: string, more: object = {}): FieldOption => ({label, value: label, ...more});
const SOMPO = 'ซมโปะประกันภัย';
const OTHER = 'ภูผาประกันภัย';
const place = (province: string, amphoe: string, amphoe_code: string, district: string, zipcode: string) => ({
  province,
  province_code: '',
  amphoe,
  amphoe_code,
  district,
  district_code: '',
  zipcode,
});
/**
 * The same district town name occurs in two provinces with different codes, so filtering by name
 * alone would mix them. The first two rows share a town, which shows whether duplicates are
 * removed.
 */
const places = [
  place('น่าน', 'เมือง', '1', 'ในเวียง', '55000'),
  place('น่าน', 'เมือง', '1', 'ผาสิงห์', '55000'),
  place('น่าน', 'ปัว', '2', 'ปัว', '55120'),
  place('ตาก', 'เมือง', '3', 'ระแหง', '63000'),
];
/**
 * The label is the lowest age of the range, so an expected "61" means the premium for ages 61 to
 * 65.
 */
const fixed = (min_age: number, max_age: number) => named(`${min_age}`, {min_age, max_age});
const lists: KeyLists = {
  data_title: [named('นาย', {type: 'บุคคลทั่วไป'}), named('บริษัท', {type: 'นิติบุคคล'})],
  data_carreer: [named('ค้าขาย', {company: OTHER}), named('พ่อบ้าน', {company: [SOMPO]}), named('ว่างงาน')],
  data_location: [named('น่าน', {type: 'ในประเทศ'}), named('ญี่ปุ่น', {type: 'ต่างประเทศ'})],
  data_type: [named('บ้าน')],
  data_type_sme: [named('โกดัง')],
  data_area: [named('ใหญ่')],
  data_area_condo: [named('เล็ก')],
  arr_address: places,
  data_reject_home: [{district: 'ปัว', company: OTHER}],
  personal_type: [named('ผู้เอาประกันภัยหลัก', {personal: '1'}), named('คู่สมรส', {personal: 2})],
  data_priceTele: [fixed(18, 60), fixed(61, 65), fixed(66, 70)],
  data_file: [{company: OTHER, detail: 'ใบคำขอ', partbill: 'https://a.pdf'}],
};
const help = {places: []};
/**
 * The month is zero-based, so the clock stands at 24 December 2026. Default travel dates and ages
 * depend on it.
 */
const rules = (flow: NonMotorFlow) => manualQuotationRules(flow, lists, () => new Date(2026, 11, 24, 9));
const change = (flow: NonMotorFlow, ref: string, value: unknown, values: ValueMap = {}) =>
  rules(flow).onChange({ref, value}, values, help);
/**
 * `field` can add a `labelKey`, which names the property of a place that holds the answer's text.
 */
const pick = (flow: NonMotorFlow, ref: string, option: FieldOption, values: ValueMap = {}, field: FormField = {}) =>
  rules(flow).onPick({ref, ...field}, option, values, help);
/**
 * A missing list also becomes an empty one here, so this helper cannot tell the two apart.
 */
const labels = (list: FieldOption[] = []) => list.map(({label}) => label);

// Each row gives the line, the field, its new value, the earlier values and the complete expected
// patch. The net amount depends on the line: 1004 gives 1000.00 for accident cover, and 502 gives
// 467.28 for a home. An empty premium gives the number 0, not a text.
test.each<[NonMotorFlow, string, unknown, ValueMap, ValueMap]>([
  ['PA', 'amount_inc', '1004', {}, {amount_inc: '1004', amount: '1000.00'}],
  ['HOME', 'amount_inc', '502', {}, {amount_inc: '502', amount: '467.28'}],
  ['HOME', 'amount_inc', '', {}, {amount_inc: '', amount: 0}],
  ['GROUP', 'cuscode', 'KV-1', {}, {cuscode: 'KV-1'}],
  ['HOME', 'p_region', 'ต่างประเทศ', {}, {p_region: 'ต่างประเทศ', region: 'ต่างประเทศ', id_card: ''}],
  [
    ...(['TRANS', 'trans_type', 'ต่างประเทศ', {}] as const),
    {trans_type: 'ต่างประเทศ', departure: 'ไทย', destination: '', data_location: [lists.data_location![1]]},
  ],
  ['TRAVEL', 'detail_type', 'มัคกุเทศก์', {}, {detail_type: 'มัคกุเทศก์', traveler: '100 คน'}],
  [
    ...(['TRAVEL', 'travel_type_detail', 'ขาเข้า', {}] as const),
    {travel_type_detail: 'ขาเข้า', departure: '', destination: 'ไทย (Thailand)', travel_time: ''},
  ],
])(
  'for the line of business %s, updates the dependent fields when %s becomes %j',
  (flow, ref, value, values, changed) => {
    expect(change(flow, ref, value, values)).toEqual(changed);
  },
);

test('offers only forms of address that fit the type of policyholder', () => {
  const company = {type_holder: 'นิติบุคคล', title: '', lastname: '', id_card: '', data_title: [lists.data_title![1]]};
  expect(change('HOME', 'type_holder', 'นิติบุคคล')).toEqual(company);
  // Travel adds a nationality to the patch that the other line returns.
  expect(change('TRAVEL', 'type_holder', 'นิติบุคคล')).toEqual({...company, nationality: 'Thai'});
});

const entered = {start_date: '2027-02-27'};
// Annual cover ends on the same day a year later, other journeys three days after the start: 27
// February 2027 plus three days is 2 March. Without a start date the clock's day counts, so 24
// December leads to 27 December. An undefined start means that the patch leaves the stored one
// alone.
test.each<[string, unknown, ValueMap, start: string | undefined, end: string]>([
  ['travel_time', 'เต็มปี', entered, '2027-02-27', '2028-02-27'],
  ['travel_time', 'รายเที่ยว', entered, '2027-02-27', '2027-03-02'],
  ['travel_time', 'เต็มปี', {}, '2026-12-24', '2027-12-24'],
  ['travel_type', 'ในประเทศ', entered, undefined, '2027-03-02'],
  ['travel_type', 'ในประเทศ', {}, undefined, '2026-12-27'],
  ['start_date', new Date(2027, 0, 5), {travel_time: 'เต็มปี'}, '2027-01-05', '2028-01-05'],
  ['start_date', new Date(2027, 0, 5), {}, '2027-01-05', '2027-01-08'],
  ['end_date', new Date(2027, 0, 9), entered, undefined, '2027-01-09'],
  // When the date field corrects a start date that is too early, it also reports the end date of a short journey. For
  // annual cover, that end date is replaced.
  ['end_date', new Date(2027, 2, 2), {...entered, travel_time: 'เต็มปี'}, undefined, '2028-02-27'],
])('sets the travel dates when %s becomes %s (previous values: %j)', (ref, value, values, start_date, end_date) => {
  const patch = change('TRAVEL', ref, value, values);
  expect([patch?.start_date, patch?.end_date]).toEqual([start_date, end_date]);
});

test('clears the place of departure when a domestic journey becomes international', () => {
  const home = change('TRAVEL', 'travel_type', 'ต่างประเทศ', {travel_type: 'ในประเทศ', departure: 'น่าน'});
  expect(home).toMatchObject({departure: '', destination: '', traveler_type: '', flight: ''});
  expect(labels(home?.data_location)).toEqual(['ญี่ปุ่น']);
  // For an outbound journey the departure is filled in with Thailand instead of being left empty.
  const out = {travel_type: 'ต่างประเทศ', travel_type_detail: 'ขาออก'};
  expect(change('TRAVEL', 'travel_type', 'ทั่วโลก', out)).toMatchObject({departure: 'ไทย (Thailand)', vehicle: ''});
});

const amphoe = {labelKey: 'amphoe'};
const district = {labelKey: 'district'};
test('offers only districts of the selected province', () => {
  const province = pick('RISK', 'province', named('น่าน'));
  // The first two places share a town, so only one of them is offered, next to the other town of
  // the province.
  expect(province?.data_amphoe).toEqual([places[0], places[2]]);
  const town = pick('RISK', 'amphoe', places[0], {}, amphoe);
  // The town of the same name in the other province must not contribute its district.
  expect(town).toMatchObject({amphoe: 'เมือง', district: '', zipcode: '', data_district: places.slice(0, 2)});
  expect(pick('RISK', 'district', places[1], {company: OTHER}, district)).toEqual({
    district: 'ผาสิงห์',
    zipcode: '55000',
    dont_reject: true,
  });
});

test('clears a district that the insurer refuses', () => {
  const refused = {dont_reject: false, amphoe: '', district: '', zipcode: ''};
  // The patch also empties the district that was just picked, so a refused place cannot remain in
  // the form.
  expect(pick('HOME', 'district', places[2], {company: OTHER}, district)).toEqual(refused);
  // A new insurer clears the place, because refusals apply to a pair of insurer and district. The
  // next line shows the same district accepted by this insurer.
  expect(pick('HOME', 'company', named(SOMPO))).toEqual({company: SOMPO, amphoe: '', district: '', zipcode: ''});
  expect(pick('HOME', 'district', places[2], {company: SOMPO}, district)).toMatchObject({zipcode: '55120'});
});

// The type of insurance determines the use of the building, which in turn selects the list of
// building types. A type that implies neither use leaves both empty, and picking the use directly
// fills the list.
test.each<[string, string, string | undefined, string[] | undefined]>([
  ['type_insure', 'ประกันอัคคีภัยบ้านอยู่อาศัย', 'อยู่อาศัย', ['บ้าน']],
  ['type_insure', 'ประกันอัคคีภัยSME', 'พาณิชย์', ['โกดัง']],
  ['type_insure', 'ประกันอัคคีภัยทั่วไป', '', []],
  ['detail_type', 'พาณิชย์', 'พาณิชย์', ['โกดัง']],
  ['detail_type', 'อยู่อาศัย', 'อยู่อาศัย', ['บ้าน']],
])('offers only matching building types when %s becomes "%s"', (ref, label, detail_type, kinds) => {
  const patch = pick('HOME', ref, named(label));
  expect(patch).toMatchObject({type: '', detail_type});
  expect(labels(patch?.data_type)).toEqual(kinds);
});

// Condominiums have their own list of floor areas; the house gets the general one.
test.each([
  ['คอนโด', 'เล็ก'],
  ['บ้าน', 'ใหญ่'],
])('offers only floor areas that fit the building type %s', (type, size) => {
  expect(labels(pick('HOME', 'type', named(type))?.data_area)).toEqual([size]);
});

const PERSONAL = 'ประกันอุบัติเหตุส่วนบุคคล';
// Both ends of an age range count: 60 still gets the first premium and 61 the second. At 17 and 71
// no range fits, so the list is empty and no type of work is set. From 66 on, only a renewal is
// expected.
test.each<[age: number, type_work: string | undefined, premiums: string[]]>([
  [17, undefined, []],
  [18, 'งานใหม่', ['18']],
  [60, 'งานใหม่', ['18']],
  [61, 'งานใหม่', ['61']],
  [66, 'งานต่ออายุ', ['66']],
  [70, 'งานต่ออายุ', ['66']],
  [71, undefined, []],
])('offers only the fixed premiums that are available at the age of %i', (age, type_work, premiums) => {
  // Years of birth follow the Buddhist calendar, which is 543 years ahead. For the age of 18 this
  // gives 2026 + 543 - 18 = 2551.
  const patch = pick('PA', 'company', named(SOMPO), {type_insure: PERSONAL, birth_year: String(2026 + 543 - age)});
  expect([patch?.type_work, labels(patch?.data_amount_inc)]).toEqual([type_work, premiums]);
  expect(patch).toMatchObject({med: 'yes', personal: '1', type_personal: 'ผู้เอาประกันภัยหลัก', amount_inc: ''});
  // The fixed-price plan offers only occupations that name its insurer. The one without an insurer
  // is left out here, but offered in the next test.
  expect([labels(patch?.data_carreer), labels(patch?.filter_type)]).toEqual([['พ่อบ้าน'], ['ผู้เอาประกันภัยหลัก']]);
});

test('clears the values of a fixed-price plan if the new insurer or type of insurance has no such plan', () => {
  // Both pairs miss one condition: the plan needs this insurer and personal accident cover
  // together. The birth year 2533 means an age of 36, so age is not the reason.
  for (const [company, type_insure] of [
    [OTHER, PERSONAL],
    [SOMPO, 'ประกันอุบัติเหตุกลุ่ม'],
  ]) {
    const patch = pick('PA', 'company', named(company), {type_insure, birth_year: '2533'});
    expect(patch).toMatchObject({type_work: '', personal: '', type_personal: '', carreer: '', amount: ''});
    expect(labels(patch?.data_carreer)).toEqual(['ค้าขาย', 'ว่างงาน']);
  }
  expect(pick('PA', 'birth_year', named('2533'))).toMatchObject({company: '', type_work: ''});
  // The covers that were set for the fixed-price plan are cleared. Covers that the user has selected stay.
  for (const [ref, option] of [
    ['company', OTHER],
    ['birth_year', '2533'],
    ['type_insure', 'ประกันอุบัติเหตุกลุ่ม'],
  ]) {
    // The values hold the insurer and type from before the pick, which tell the rules whether a
    // fixed-price plan was active.
    const covers = (company: string) => pick('PA', ref, named(option), {company, type_insure: PERSONAL});
    expect(covers(SOMPO)).toMatchObject({med: '', hap: '', funeral_fee: ''});
    expect(covers('ฟ้าครามประกันภัย')).not.toHaveProperty('med');
  }
  // The list holds this number as a numeric 2 while the answer is text, so the comparison has to
  // accept both.
  expect(labels(pick('PA', 'personal', named('2'))?.filter_type)).toEqual(['คู่สมรส']);
  // The field keeps the label with its comma, yet the net amount is still calculated correctly.
  expect(pick('PA', 'amount_inc', {label: '1,004', value: '1004'})).toEqual({amount_inc: '1,004', amount: '1000.00'});
});

test('offers the fixed premiums when the user selects personal accident insurance', () => {
  // The stored type is still the group cover, so the rule must go by the new answer to find the
  // premiums.
  const values = {company: SOMPO, type_insure: 'ประกันอุบัติเหตุกลุ่ม', birth_year: '2533'};
  expect(labels(pick('PA', 'type_insure', named(PERSONAL), values)?.data_amount_inc)).toEqual(['18']);
  // Without a fixed-price plan the patch has no premium key at all, so an entered premium stays.
  expect(pick('PA', 'type_insure', named(PERSONAL), {...values, company: OTHER})).not.toHaveProperty('amount_inc');
});

const GROUP = 'ประกันอุบัติเหตุกลุ่ม';
// The columns are the line, the old and new types of insurance, the title offered, the holder type
// and the tax number. The number is cleared only when the cover changes between a person and an
// organisation. Only health insurance sets the holder type as well.
test.each<[NonMotorFlow, string, string, string, string | undefined, string | undefined]>([
  ['PA', GROUP, PERSONAL, 'นาย', undefined, ''],
  ['PA', PERSONAL, GROUP, 'บริษัท', undefined, ''],
  // Neither a group nor a school is a person, so the tax number stays.
  ['PA', GROUP, 'ประกันอุบัติเหตุนักเรียน', 'บริษัท', undefined, undefined],
  ['HEALTH', 'ประกันสุขภาพกลุ่ม', 'ประกันสุขภาพ', 'นาย', 'บุคคลทั่วไป', ''],
  ['HEALTH', 'ประกันสุขภาพ', 'ประกันสุขภาพกลุ่ม', 'บริษัท', '', ''],
])(
  'for the line of business %s, offers fitting forms of address if the insurance type changes from "%s" to "%s"',
  (flow, type_insure, type, title, holder, id_card) => {
    const patch = pick(flow, 'type_insure', named(type), {type_insure});
    expect([patch?.title, patch?.type_holder, labels(patch?.data_title)]).toEqual(['', holder, [title]]);
    expect(patch?.id_card).toBe(id_card);
  },
);

test('offers the documents of the selected insurer', () => {
  // An insurer without documents must give an empty list, not a missing key, or the previous
  // insurer's documents would stay on display.
  for (const flow of ['TRANS', 'DISEASE', 'MISCELL', 'GROUP', 'TRAVEL'] as const)
    expect([OTHER, SOMPO].map((company) => pick(flow, 'company', named(company))?.data_file_filter)).toEqual([
      lists.data_file,
      [],
    ]);
});
