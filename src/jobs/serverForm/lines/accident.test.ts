/*
 * Checks the accident form through its requests, its opening values, its reaction to a single
 * answer and the hand-over to the second step. `job` builds the payment record, `results` stands
 * in for the server's replies, and `open` merges both stages of values the way the other tests
 * need them. No test depends on another, since each builds its own record and values.
 */
import {postalTable} from '@test/postalTable';
import {api} from '@/core/net/request';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {secondStepParams} from '../secondStepParams';
import {accident} from './accident';

const SOMPO = 'ซมโปะประกันภัย';
/**
 * Both rows share the postcode 10001 and the district, so the record matches both, and
 * `data_districts` is expected to be the whole table.
 */
const places = postalTable(['ก', 'เมือง', 'ใน', '10001'], ['ก', 'เมือง', 'นอก', '10001']);
/**
 * `more` is spread last, so a test can replace a value or blank it with undefined or null.
 */
const job = (more: OpenRecord = {}) => ({
  item: {quo_num: 'Q1', type_insure: 'ประกันอุบัติเหตุส่วนบุคคล'},
  flow: 'PA' as const,
  state: {
    quo_num: 'Q1',
    name: 'มานี มีนา',
    lastname: 'มีนา',
    idcard: '1234567890123',
    carreer: 'ค้าขาย',
    personal: '3',
    company: SOMPO,
    plan: 'KVX12',
    type_personal: 'ผู้ใหญ่',
    zipcode: '10001',
    amphoe: 'เมือง',
    ...more,
  },
});
const person = {label: 'นาง', type: 'บุคคลทั่วไป'};
const results = {
  detail: {arr_address: places, idcar: null},
  defaults: {data_title: [person, {label: 'บริษัท', type: 'นิติบุคคล'}], address: places, other: 'ของรายการ'},
  people: {personal: [{value: 'บุตร'}]},
  roles: {role: [{value: 'ผู้เอาประกันภัยหลัก'}, {value: 'บุตร'}]},
  careers: {data_carreer: [{label: 'แพทย์'}]},
  formResponse: {form: []},
};
/**
 * The values from `buildForm` come second and win over the initial answers.
 */
const open = (more: OpenRecord = {}, isTele = true): ValueMap => ({
  ...accident.initialAnswers(job(more)),
  ...accident.buildForm(job(more), results, {isTele}).values,
});

test('requests the option lists for the insurer', () => {
  const sent: unknown[] = [];
  jest.spyOn(api, 'any').mockImplementation(async ({url, data}) => {
    sent.push([url, data]);
    return {ok: true, data: {success: true}} as never;
  });
  accident.fetchAll(job());
  accident.fetchAll(job({company: 'ก'}));
  // `arrayContaining` ignores the order and tolerates unlisted requests, such as the one for the
  // job's details.
  expect(sent).toEqual(
    expect.arrayContaining([
      ['/default/work1?company=sompo', undefined],
      ['/default/work1?company=', undefined],
      ['/default/pa_role', {type_personal: 'ผู้ใหญ่'}],
      ['/form/get_form_non', {company: SOMPO, plan: 'KVX12', flow: 'PA'}],
    ]),
  );
});

test('fills in the initial answers and option lists', () => {
  // `personal` "3" gives 3 - 1 = 2, and "KVX12" is cut at its first digit to "KVX". `address`
  // stays empty although the defaults hold a postcode table under that key.
  expect(open()).toMatchObject({
    name: 'มานี',
    address: '',
    other: 'ของรายการ',
    career: 'ค้าขาย',
    data_carreer: [{label: 'แพทย์'}],
    data_title: [person],
    pa_role: [{value: 'บุตร'}],
    personal_num: 2,
    plan_select: 'KVX',
    type_insure: 'ประกันอุบัติเหตุส่วนบุคคล',
    p_region: 'ไทย',
    id_card: '1-2345-67890-12-3',
    data_districts: places,
  });
  expect(open({plan: undefined, idcard: 'AB1234567'})).toMatchObject({
    plan_select: '',
    p_region: 'ต่างประเทศ',
    region: 'ต่างประเทศ',
  });
  const company = {title: 'บริษัท', name: 'บริษัท เอ บี จำกัด'};
  expect(open(company)).toMatchObject({name: company.name, lastname: ''});
});

// Each of the last four rows breaks one condition alone: the staff role, the insurer or the plan
// prefix. A null plan counts as empty text.
test.each([
  [true, {}, true],
  [false, {}, false],
  [true, {company: 'ก'}, false],
  [true, {plan: 'PA1'}, false],
  [true, {plan: null}, false],
])('with isTele=%j and the job data %j, sets isTeleSompo to %j', (isTele, more, expected) =>
  expect(open(more, isTele).isTeleSompo).toBe(expected),
);

// Month 0 is January, hence "2030-01-02". The unfinished postcode "1000" matches no row, so the
// province and the district list are emptied.
test.each([
  ['confirm_nonmotor', true, {confirm_nonmotor: 'true'}],
  ['confirm_nonmotor', false, {confirm_nonmotor: ''}],
  ['id_expire_date', new Date(2030, 0, 2), {id_expire_date: '2030-01-02'}],
  ['zipcode', '1000', {zipcode: '1000', province: '', data_districts: []}],
])('the field %s stores the answer %j as %j', (ref, value, patch) => {
  expect(accident.rules(job()).onChange?.({ref, value}, open(), {places})).toMatchObject(patch);
});

test('passes all parts of a separate delivery address to the second step', () => {
  const values = {sendtype: 'ที่อยู่ใหม่', name_new: 'ลูกค้า', pa_role: [], name: 'เอ บี', lastname: 'มีนา'};
  const {formOBJ, state} = secondStepParams(accident, job(), values, {name: 'เอ บี', tel_new: '08'});
  // `name_new` and `tel_new` are filled in, and nine other answers consist of just a dash.
  expect(Object.values(formOBJ).filter((part) => part === '-')).toHaveLength(9);
  expect(formOBJ).toMatchObject({name_new: 'ลูกค้า', tel_new: '08', road_new: '-'});
  // The form has no field for the last name, like forms for companies, so the known last name is cleared.
  expect(state).toMatchObject({carreer: 'ค้าขาย', pa_role: [], lastname: '', address: formOBJ.address});
});
