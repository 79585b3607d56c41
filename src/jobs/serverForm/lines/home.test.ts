/*
 * Checks the home form from its opening values to the hand-over to the second step. `open` gives
 * the values of a freshly loaded form, and `change` applies one answer to given values and returns
 * the merged result, so calls can be chained to replay what a user does. Much of this concerns
 * answers that depend on each other: the policyholder and the first family member, the parts of
 * the sum insured, and the beneficiary and the owner's position.
 */
import {postalTable} from '@test/postalTable';
import {Keyboard} from 'react-native';
import {dropDownHolder} from '@/core/alert/dropDownHolder';
import type {FormField, ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {secondStepParams} from '../secondStepParams';
import {home} from './home';

const places = postalTable(['ก', 'เมือง', 'ใน', '10001'], ['ข', 'ท่า', 'เหนือ', '20001']);
const titles = [
  {label: 'นาง', type: 'บุคคลทั่วไป'},
  {label: 'บริษัท', type: 'นิติบุคคล'},
];
const part = (ref: string, editable: boolean): FormField => ({ref, calIns: true, inputProp: {editable}});
/**
 * Only the first part is editable. The other two receive what remains of the sum insured.
 */
const sums = [part('building_ins_sum_insured', true), part('inside', false), part('other', false)];
const form = [{section: [{section_form: [{form_input: sums}]}]}];

const job = (more: OpenRecord = {}) => ({
  item: {quo_num: 'Q1'},
  flow: 'HOME' as const,
  state: {
    quo_num: 'Q1',
    title: 'นาง',
    name: 'มานี มีนา',
    idcard: '1234567890123',
    birthDate: '1990-05-07',
    coverage_id: 'C1',
    assured_insurance_capital1: '1,000,000',
    zipcode: '10001',
    ...more,
  },
});
/**
 * The lists and codes here differ from those in the record and in `extra_data`, so the expected
 * values show which source wins.
 */
const results = {
  detail: {arr_address: places, coverage_id: 'C2', data_house: [{label: 'ของงาน'}], bill_exp: null},
  defaults: {data_title: titles, extra_data: {data_house: [{label: 'ของรายการ'}]}, ignored: 1},
  people: {personal: [{value: 'บุตร'}]},
  formResponse: {form},
};
const open = (more: OpenRecord = {}): ValueMap => ({
  ...home.initialAnswers(job(more)),
  ...home.buildForm(job(more), results, {isTele: false}).values,
});
/**
 * Merges the patch over the old values, so answers that the rules leave out of the patch keep
 * their value.
 */
const change = (values: ValueMap, ref: string, value: unknown) => ({
  ...values,
  ...home.rules(job()).onChange?.({ref, value}, values, {places}),
});

// A last name repeated at the end of `name` is removed from it, as in "Mary Ann Smith". Without a
// separate last name, the text is split at its first space. Company names stay whole, even if they
// contain the last name.
test.each([
  [{name: 'มานี มีนา', lastname: ''}, 'มานี', 'มีนา'],
  [{name: 'มานี', lastname: 'ณ อยุธยา'}, 'มานี', 'ณ อยุธยา'],
  [{name: 'มานี ณ อยุธยา'}, 'มานี', 'ณ อยุธยา'],
  [{name: 'Mary Ann Smith', lastname: 'Smith'}, 'Mary Ann', 'Smith'],
  [{name: 'Mary Ann', lastname: 'Smith'}, 'Mary Ann', 'Smith'],
  [{name: undefined, lastname: 'มีนา'}, '', 'มีนา'],
  [{name: 'บริษัท เอ บี จำกัด', lastname: 'เอ', title: 'บริษัท'}, 'บริษัท เอ บี จำกัด', 'เอ'],
  [{name: 'บริษัท เอ บี จำกัด', lastname: 'เอ', title: 'นิติบุคคล'}, 'บริษัท เอ บี จำกัด', 'เอ'],
])('for the record %j, fills in the first name %j and the last name %j', (record, name, lastname) =>
  expect(open(record)).toMatchObject({name, lastname}),
);

test('moves a title from the name field to the title field', () =>
  expect(open({title: '', name: 'นางมานี มีนา'})).toMatchObject({title: 'นาง', name: 'มานี', family_name1: 'มานี'}));

test('uses the policyholder as the first family member', () => {
  const values = open();
  // `coverage_id` comes from the job's details, but `plan` keeps the record's "C1". The birth year
  // is in the Buddhist era: 1990 + 543 = 2533.
  expect(values).toMatchObject({
    coverage_id: 'C2',
    plan: 'C1',
    data_house: [{label: 'ของรายการ'}],
    old_address: true,
    region: 'ไทย',
    data_role: [{value: 'บุตร'}],
    data_title: [titles[0]],
    data_province: [{value: 'ก'}, {value: 'ข'}],
    family_name1: 'มานี',
    family_lastname1: 'มีนา',
    family_id_card1: '1-2345-67890-12-3',
    p_birth_day1: '07',
    p_birth_month1: '05',
    p_birth_year1: '2533',
  });
  // The delivery option stays unset because the user has to select it. `ignored` is dropped
  // because it is neither a listed key nor part of `extra_data`.
  expect([values.sendtype, values.ignored]).toEqual([undefined, undefined]);
  expect(open({title: 'บริษัท'})).toMatchObject({family_name1: '', family_id_card1: ''});
  const foreigner = {region: 'ต่างประเทศ', id_card: 'AB-1234567', family_id_card1: 'AB-1234567'};
  expect(open({idcard: 'AB1234567'})).toMatchObject(foreigner);
  // The policyholder's data is already copied before any results have arrived.
  expect(home.initialAnswers(job())).toMatchObject({family_id_card1: '1-2345-67890-12-3', p_birth_year1: '2533'});
});

test('divides the remaining sum insured among the parts that the user cannot edit', () => {
  const warnings: string[] = [];
  const leave = jest.spyOn(Keyboard, 'dismiss');
  dropDownHolder.setDropDown(({header}) => warnings.push(header));
  // 1,000,000 - 400,000 leaves 600,000, which is 300,000 for each of the two parts.
  const shared = change(open(), 'building_ins_sum_insured', '400000');
  expect(shared).toMatchObject({building_ins_sum_insured: '400000', inside: '300,000', other: '300,000'});
  expect(warnings).toEqual([]);
  // One baht over the total clears the answer. The whole 1,000,000 is then divided again, 500,000
  // each.
  expect(change(shared, 'building_ins_sum_insured', '1000001')).toMatchObject({
    building_ins_sum_insured: '',
    inside: '500,000',
    other: '500,000',
  });
  expect(warnings).toEqual(['จำนวนเงินเกินทุนประกัน']);
  // The keyboard closes, as the amount was cleared and further digits would form a new one.
  expect(leave).toHaveBeenCalledTimes(1);
  // `toEqual` proves that an answer unrelated to the sums changes nothing else.
  expect(change(shared, 'house_no', '99/1-2')).toEqual({...shared, house_no: '99/1-2'});
});

test('does not copy a company name to the family members', () => {
  const company = change(open(), 'type_holder', 'นิติบุคคล');
  const asked = {title: '', id_card: '', data_title: [titles[1]]};
  // A company gets the undivided name from the record, while the title and the ID number have to
  // be entered again.
  expect(company).toMatchObject({...asked, name: 'มานี มีนา', family_name1: ''});
  const named = change(company, 'name', 'เอ บี');
  expect(named).toMatchObject({name: 'เอ บี', family_name1: ''});

  const person = {title: 'นาง', name: 'มานี', lastname: 'มีนา', id_card: '1-2345-67890-12-3'};
  const firm = {title: 'บริษัท', name: 'เอ บี', id_card: '0105500000001'};
  // "ปิติ" is a family member's name that the switch back to a person must overwrite with the
  // policyholder's.
  const titled = {...named, ...firm, lastname: undefined, family_name1: 'ปิติ'};
  const back = change(titled, 'type_holder', 'บุคคลทั่วไป');
  expect(back).toMatchObject({...person, family_name1: 'มานี'});
  // The company answers entered before the switch return, so switching back and forth loses
  // neither set.
  expect(change(back, 'type_holder', 'นิติบุคคล')).toMatchObject(firm);
  // A company's tax number isn't kept as a person's ID number, either.
  const other = change(open({title: 'บริษัท'}), 'type_holder', 'บุคคลทั่วไป');
  expect(other).toMatchObject({id_card: '', family_id_card1: ''});
});

test('clears the beneficiary when an owner becomes a tenant', () => {
  const position = 'building_detail_position';
  // Builds a group of fields that is only visible for one position. Both groups use the same `ref`
  // but different field types, and the rules compare these types to notice the change.
  const asked = (value: string, type: string) => ({
    form_condition: [{ref: position, value}],
    form_input: [{ref: 'benefit_full_name', type}],
  });
  const groups = [asked('เจ้าของ', 'DROPDOWN'), asked('ผู้เช่า', 'INPUT')];
  const owner = {form: [{section: [{section_form: groups}]}], [position]: 'เจ้าของ', benefit_full_name: 'กสิกรไทย'};
  expect(change(owner, 'house_no', '9')).toMatchObject({benefit_full_name: 'กสิกรไทย'});
  const tenant = change(owner, position, 'ผู้เช่า');
  expect(tenant.benefit_full_name).toBe('');
  // The reverse switch clears the answer too, as a typed name isn't a choice from the owner's
  // list.
  expect(change({...tenant, benefit_full_name: 'ปิติ'}, position, 'เจ้าของ').benefit_full_name).toBe('');
  // The answer is kept if the form has the same beneficiary field for owners and tenants.
  const form = [{section: [{section_form: [{form_input: [{ref: 'benefit_full_name', type: 'INPUT'}]}]}]}];
  expect(change({...owner, form}, position, 'ผู้เช่า').benefit_full_name).toBe('กสิกรไทย');
});

// Renewals and transferred jobs preselect earlier insurance. An answer already in the record wins,
// as the last row shows, but an empty one counts as missing.
test.each([
  [{}, 'ไม่เคยทำประกัน'],
  [{type_work: 'งานใหม่', quetions1: ''}, 'ไม่เคยทำประกัน'],
  [{type_work: 'งานต่ออายุ'}, 'เคยทำประกันแล้ว'],
  [{type_work: 'งานโอนโค้ด'}, 'เคยทำประกันแล้ว'],
  [{type_work: 'งานต่ออายุ', quetions1: 'ไม่เคยทำประกัน'}, 'ไม่เคยทำประกัน'],
])('for the job %j, preselects the answer "%s" about earlier insurance', (record, answer) =>
  expect(open(record).quetions1).toBe(answer),
);

test('passes the answers, the address line and the plan to the second step', () => {
  const values = {sendtype: 'ที่อยู่ใหม่', tel: '08', coverage_id: 'C2', house_no: '9'};
  // The fourth argument holds the answers to send, so `coverage_id` only reaches the result as
  // `plan`, and `tel` only as `tel_new`.
  const {formOBJ, state} = secondStepParams(home, job(), values, {name: 'มานี', house_no: '9'});
  expect(formOBJ).toEqual({
    tel_new: '08',
    plan: 'C2',
    name: 'มานี',
    house_no: '9',
    address: 'เลขที่ 9, หมู่ -, หมู่บ้าน -, ซ.-, ถ.-,-,-,-,-',
  });
  // `home` has no `recordPatch`, so exactly the sent answers are merged into the record.
  expect(state).toEqual({...job().state, ...formOBJ});
});
