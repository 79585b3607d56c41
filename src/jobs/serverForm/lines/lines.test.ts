/*
 * Checks how the job forms of the lines of business are filled in, how they react to input and
 * what they hand to the second step. One payment record and one set of server results serve as
 * fixtures, which single tests vary. `opened` lays the values from `buildForm` over those from
 * `initialAnswers`, as the starting state of a form. `handled` gives the rules of a line stubs in
 * place of the form's own handlers, so that picks and changes can be followed one after another.
 * Warnings end in a mock that is cleared before each test.
 */
import {dropDownHolder} from '@/core/alert/dropDownHolder';
import type {PaidQuotation} from '@/core/navigation/routes';
import type {FieldOption, FormGroup, ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {getAddress, getAddressNew} from '../../address/addressLine';
import type {JobLine} from '../jobLine';
import {loadJobForm} from '../loadJobForm';
import {secondStepParams} from '../secondStepParams';
import {accident} from './accident';
import {disease} from './disease';
import {health} from './health';
import {home} from './home';
import {miscell} from './miscell';
import {trans} from './trans';
import {travel} from './travel';

/**
 * `name` contains the last name as well, so a form that takes it over unsplit fails. `coverage`
 * differs from the values in `detail` and `defaults`, which shows whose value wins, and
 * `birth_day` differs from the day in `birthDate`.
 */
const record = {
  quo_num: 'KV1',
  name: 'สมหญิง ใจดี',
  lastname: 'ใจดี',
  title: 'นาง',
  tel: '0812345678',
  idcard: '1234567890123',
  birthDate: '1990-03-02',
  birth_day: '5',
  company: 'ก',
  plan: 'P1',
  min_age: 2,
  max_age: 3,
  coverage: 'ของใบเสนอราคา',
  travel_type: 'ในประเทศ',
  departure: 'น่าน',
  destination: 'แพร่',
  lists: null,
};
const job = (more: OpenRecord = {}): PaidQuotation => ({
  item: {quo_num: 'KV1'},
  flow: 'HEALTH',
  state: {...record, ...more},
});

const person = {label: 'นาง', value: 'นาง', type: 'บุคคลทั่วไป'};
const company = {label: 'บริษัท', value: 'บริษัท', type: 'นิติบุคคล'};
/**
 * Two districts of one province: the province list has to shrink to one option, while the `places`
 * of the loaded form keep both rows.
 */
const places = ['ในเวียง', 'ผาสิงห์'].map((district) => ({province: 'น่าน', district, zipcode: '55000'}));
const years = ['2569', '2568', '2567', '2566'].map((label) => ({label}));
const inside = {label: 'น่าน', type: 'ในประเทศ'};
const outside = {label: 'ญี่ปุ่น', type: 'ต่างประเทศ'};
const detail = {arr_address: places, coverage: 'ของงาน', idcar: 'กข1234', profile: null};
/**
 * `company` is a string in one list and an array in the other, and the selection for company ก has
 * to work with both.
 */
const defaults = {
  data_title: [person, company],
  data_year: years,
  coverage: 'ของรายการ',
  data_location: [inside, outside],
  data_group: [
    {label: 'ผ้า', company: 'ก'},
    {label: 'ไม้', company: 'ข'},
  ],
  data_type_car_trans: [
    {label: 'กระบะ', company: ['ก', 'ข']},
    {label: 'พ่วง', company: ['ข']},
  ],
};
const roles = {personal: [{label: 'บุตร'}]};
/**
 * Nests the groups as one page with one section. Without arguments the form has no groups at all,
 * so nothing in it can ask for a company.
 */
const formWith = (...section_form: FormGroup[]) => ({
  form: [{section: [{section_form}]}],
  function_str: 'change',
  select_str: 'pick',
});
/**
 * The condition alone makes this a form for companies, as `holderTypeAnswers` looks at the
 * conditions of the groups and not at their fields.
 */
const forCompanies = formWith({form_condition: [{ref: 'type_holder', value: 'นิติบุคคล'}], form_input: []});

/**
 * `buildPersonForm` reads the first four keys. The form is repeated as `formResponse`, so a test
 * that passes its own form replaces it under both keys.
 */
const results = (form: OpenRecord = forCompanies) => ({
  ...{detail, defaults, form, people: roles},
  ...{formResponse: form, roles: {}, careers: {}},
});
/**
 * Values from `buildForm` have to come second. In the miscellaneous form, for example, `birthDate`
 * first gives day 02, which the record's own `birth_day` of 5 then replaces.
 */
const opened = (line: JobLine, more: OpenRecord = {}, form?: OpenRecord): ValueMap => ({
  ...line.initialAnswers(job(more)),
  ...line.buildForm(job(more), results(form), {isTele: false}).values,
});
const labels = (options: readonly FieldOption[]) => options.map(({label}) => label);

const lines: Record<string, JobLine> = {health, miscell, disease, travel, trans};

test.each(Object.entries(lines))("the %s form starts with the customer's data and the option lists", (_, line) => {
  const values = opened(line);
  expect(values).toMatchObject({
    name: 'สมหญิง',
    lastname: 'ใจดี',
    title: 'นาง',
    type_holder: 'บุคคลทั่วไป',
    id_card: '1-2345-67890-12-3',
    idcar: 'กข-1234',
    function_str: 'change',
    select_str: 'pick',
    // If the title determines the holder type, the titles of companies are offered, too.
    data_title: [person, ...([travel, miscell, disease].includes(line) ? [company] : [])],
    // Some forms read the places by their own keys, others by `label` and `value`.
    data_provinces: [{...places[0], label: 'น่าน', value: 'น่าน'}],
  });
  // A last name may consist of several words: the split is after the first name, so "ณ น่าน" stays
  // together. If the title is empty, it is taken from the beginning of the name and removed there.
  const known = {title: 'นาง', name: 'สมหญิง', lastname: 'ณ น่าน'};
  expect(opened(line, {name: 'สมหญิง ณ น่าน', lastname: ''})).toMatchObject(known);
  expect(opened(line, {title: '', name: 'นางสมหญิง ณ น่าน', lastname: ''})).toMatchObject(known);
  // Two letters and seven digits in the ID card field are enough for a passport, even though the
  // record has no `id_passport`.
  const foreigner = {region: 'ต่างประเทศ', id_card: 'AB-1234567'};
  expect(opened(line, {idcard: 'AB1234567'})).toMatchObject(foreigner);
  expect(line.buildForm(job(), results(), {isTele: false}).places).toEqual(places);
  // The travel and transport forms don't read the places from the answers.
  expect('arr_address' in values).toBe(line !== travel && line !== trans);
  expect(values.data_role).toEqual(roles.personal);
});

test.each(Object.entries({...lines, accident, home}))(
  'the %s form keeps what the payment record contains if the server knows less about the job',
  async (_, line) => {
    // The server's `null` and empty values must not erase what was paid for. `omitKeysAndNulls`
    // drops `null` but lets an empty `tel` through, so the test runs the whole of `loadJobForm`
    // and not just `buildForm`. `remark` stays empty because the payment record has none either.
    const sent = {...results(), detail: {...detail, name: 'สมหญิง ใจดี', lastname: null, tel: '', remark: ''}};
    const responses = Object.entries(sent).map(([name, result]) => [name, Promise.resolve({success: true, result})]);
    const loading = loadJobForm({...line, fetchAll: () => Object.fromEntries(responses)}, job(), {isTele: false});
    // The hyphens are optional, as the number may arrive formatted or as the record has it.
    const tel = expect.stringMatching(/^081-?234-?5678$/);
    expect((await loading).result?.values).toMatchObject({name: 'สมหญิง', lastname: 'ใจดี', tel, remark: ''});
  },
);

test.each([
  // The second column shows whose `coverage` overrides the others: that of the option lists, or that of the job in the
  // transport form, which uses only certain option lists.
  ['health', 'ของรายการ', {birth_day: '5', birth_month: '03', birth_year: '2533'}],
  ['disease', 'ของรายการ', {birth_day: '5', birth_month: '03', birth_year: '2533'}],
  ['travel', 'ของรายการ', {birth_year: '2533', departure: 'น่าน', destination: 'แพร่', data_location: [inside]}],
  ['trans', 'ของงาน', {data_group: [defaults.data_group[0]], data_type_car_trans: [defaults.data_type_car_trans[0]]}],
] as const)('the %s form combines the data of the payment, the job and the option lists', (name, coverage, more) => {
  expect(opened(lines[name])).toMatchObject({coverage, ...more});
});

test('the health form prefers the beneficiary relationships in `defaults` to those in `people`', () => {
  const data_role = [{label: 'คู่สมรส'}];
  const valuesWith = (line: JobLine, lists: object) =>
    line.buildForm(job(), {...results(), defaults: {...defaults, ...lists}}, {isTele: false}).values;
  expect(valuesWith(health, {data_role})).toMatchObject({data_role});
  // An empty list counts as a missing one, or there would be no relationship to select.
  expect(valuesWith(health, {data_role: []})).toMatchObject({data_role: roles.personal});
  expect(valuesWith(disease, {data_role})).toMatchObject({data_role: roles.personal});
});

test('ignores an incomplete birth date', () => {
  const parts = {birth_day: '5', birth_month: '06', birth_year: '2530'};
  const begun = (more: OpenRecord) => disease.initialAnswers(job({...parts, ...more}));
  expect(begun({})).toMatchObject(parts);
  // The three parts are used together or not at all. Without the year, all of them come from
  // 1990-03-02, where 1990 + 543 gives the Buddhist year 2533. Keeping the 5 would produce a date
  // that nobody entered.
  expect(begun({birth_year: ''})).toMatchObject({birth_day: '02', birth_month: '03', birth_year: '2533'});
});

// The title of a new job may be the holder type itself.
test.each(['บริษัท', 'นิติบุคคล'])('a company with the title "%s" keeps its whole name', (title) => {
  const firm = {name: 'บริษัท ใจดี ขนส่ง จำกัด', title, type_holder: 'นิติบุคคล'};
  const asCompany = {type_holder: 'นิติบุคคล', data_title: expect.arrayContaining([company])};
  const asPerson = {type_holder: 'บุคคลทั่วไป', data_title: [person]};
  // The name must not be split at its spaces, whichever type of holder the form ends up with.
  for (const line of Object.values(lines)) expect(opened(line, firm).name).toBe(firm.name);
  for (const line of [travel, trans, miscell, disease]) expect(opened(line, firm)).toMatchObject(asCompany);
  // A form without a company condition is for persons, whatever the title says. The name remains
  // whole even so, and no part of it moves to the last name.
  for (const line of [travel, miscell, disease])
    expect(opened(line, firm, formWith())).toMatchObject({...asPerson, lastname: ''});
  // The health form stays with persons although the default fixture has a company condition.
  expect(opened(health, firm)).toMatchObject({...asPerson, lastname: ''});
});

test.each([
  ['miscell', miscell],
  ['disease', disease],
  ['travel', travel],
])('in the %s form, the title determines the type of policyholder', (_, line) => {
  const asked = {title: '', name: 'ใจดี การช่าง จำกัด', lastname: ''};
  const {rules, help} = handled(line, asked);
  // Merges the patch into the answers as the form would, so the result can be passed to the next
  // pick. This carries `holders`, the memory of the other type's answers, from step to step.
  const pick = (values: ValueMap, title: FieldOption) => ({
    ...values,
    ...rules.onPick?.({ref: 'title'}, title, values, help),
  });
  const firm = pick(opened(line, asked), company);
  // The form opened with the name split for a person. Choosing a company title puts the whole
  // recorded name back, and the person's number is cleared.
  expect(firm).toMatchObject({title: 'บริษัท', type_holder: 'นิติบุคคล', name: asked.name, id_card: ''});
  const found = {title: 'นาง', type_holder: 'บุคคลทั่วไป', name: 'ใจดี', lastname: 'การช่าง จำกัด'};
  // The person's answers return from `holders`, including the number that the switch to a company
  // had cleared.
  expect(pick(firm, person)).toMatchObject({...found, id_card: '1-2345-67890-12-3'});
  // This form opened as a company, so `holders` has no person yet: the names are split from the
  // record, and the number stays empty.
  expect(pick(opened(line, {...asked, title: 'บริษัท'}), person)).toMatchObject({...found, id_card: ''});
  // Another pick of a company title leaves the holder type as it is, so the corrected name is not
  // replaced by the recorded one.
  expect(pick({...firm, name: 'ใจดี จำกัด'}, company).name).toBe('ใจดี จำกัด');
  // The person's title was selected by mistake. The company gets its data back, with the title that was selected last.
  const typed = {name: 'ใจดี จำกัด', id_card: '0105500000001'};
  const mistaken = pick({...firm, ...typed, title: 'นิติบุคคล'}, person);
  expect(pick(mistaken, company)).toMatchObject({...typed, title: 'บริษัท'});
});

test.each([
  ['ประกันสุขภาพ', person],
  ['ประกันสุขภาพกลุ่ม', company],
])('the form for "%s" offers only titles for its type of policyholder', (type_insure, title) => {
  // Both groups ask for the name, but only the one for personal insurance also asks for a last
  // name. A visible name without a last name is what marks a form for groups, so the fields that
  // the conditions show decide on the titles.
  const personal = {ref: 'type_insure', value: 'ประกันสุขภาพ'};
  const form = formWith(
    {form_condition: [personal], form_input: [{ref: 'name'}, {ref: 'lastname'}]},
    {form_condition: [{...personal, value: 'NOT_EQUAL', condition: personal.value}], form_input: [{ref: 'name'}]},
  );
  expect(opened(health, {type_insure}, form).data_title).toEqual([title]);
});

test('leaves the delivery option empty if the form does not offer the address on the policy', () => {
  const delivery = (...values: string[]) =>
    formWith({form_input: [{ref: 'sendtype', type: 'RADIO', data: values.map((value) => ({label: value, value}))}]});
  for (const line of [health, miscell]) {
    // The three forms offer only other addresses, offer the policy address, and have no delivery
    // question. Only the first must lose the preset, since it would be an answer that the user
    // can't see among the options.
    const sendtypes = [delivery('ที่อยู่ตามทะเบียนบ้าน', 'ที่อยู่ใหม่'), delivery('ที่อยู่ตามกรมธรรม์'), formWith()].map(
      (form) => opened(line, {}, form).sendtype,
    );
    expect(sendtypes).toEqual(['', 'ที่อยู่ตามกรมธรรม์', 'ที่อยู่ตามกรมธรรม์']);
  }
});

test('recognises foreigners by their passport number', () => {
  // The passport number is found in `id_card_old` when `idcard` is empty.
  expect(opened(health, {idcard: '', id_card_old: 'AA1234567'})).toMatchObject({
    p_region: 'ต่างประเทศ',
    id_card: 'AA-1234567',
  });
  expect(opened(health, {idcard: undefined})).toMatchObject({p_region: 'ไทย', id_card: ''});
  expect(opened(miscell)).not.toHaveProperty('p_region');
  // `min_age` 2 and `max_age` 3 become `slice(1, 3)` of the four years, so the first and the last
  // drop out.
  expect(labels(opened(health).data_year_main)).toEqual(['2568', '2567']);
});

test.each([
  ['health', {tel_new: '08', address: expect.stringContaining('เลขที่ 9'), confirm_nonmotor: 'true', pet: ''}],
  ['disease', {tel_new: '08', address: expect.stringContaining('เลขที่ 9'), pet: ''}],
  ['trans', {address: expect.stringContaining('เลขที่ 9'), pet: ''}],
  ['travel', {address: expect.any(String), district: '-', amphoe: '-', province: 'น่าน', zipcode: '-', pet: ''}],
] as const)('the %s form passes its answers to the second step', (name, formOBJ) => {
  // With a separate delivery address, `tel` is handed over as `tel_new` in the health and disease
  // forms, so the customer's own number in the record isn't overwritten.
  const values = {sendtype: 'ที่อยู่ใหม่', tel: '08', house_no: '9', province: 'น่าน', confirm_nonmotor: 'true'};
  const handed = secondStepParams(lines[name], job(), values, {pet: ''});
  // `toEqual` also fails on additional keys, so an answer that a line starts or stops passing on
  // shows up here. The same answers appear twice: alone as `formOBJ`, and laid over the payment
  // record in `state`.
  expect(handed).toEqual({...job(), formOBJ, state: {...record, ...formOBJ}});
});

/**
 * Tests above use this too, which works because their callbacks run after the whole module has
 * been evaluated.
 */
const handled = (line: JobLine, more: OpenRecord = {}) => {
  const calls: OpenRecord[] = [];
  // Records the arguments and returns the answers with the changes from `calIns` laid over them,
  // without running any handler code from the server.
  const change = (call: unknown) => {
    calls.push(call as OpenRecord);
    return {...(call as OpenRecord).obj, ...(call as OpenRecord).fnc.calIns};
  };
  const pick = (_: unknown, obj: unknown) => obj;
  return {calls, rules: line.rules(job(more)), help: {change, pick, places: []}};
};
const shown = jest.fn();
// At the top level this also applies to the tests further up. Without the clearing, the counts of
// warnings would depend on the order of the tests.
beforeEach(() => {
  shown.mockClear();
  dropDownHolder.setDropDown(({header}) => shown(header));
});

test('rejects an amount if the total for all lorries would exceed the sum insured', () => {
  const bangkok = {company: 'กรุงเทพประกันภัย', assured_insurance_capital1: '1,000,000'};
  const {rules, help, calls} = handled(trans, bangkok);
  let values: ValueMap = {...opened(trans, bangkok), truck_6_detail: '2', truck_total_detail: '1'};
  const type = (ref: string, value: string) => {
    values = {...values, ...rules.onChange?.({ref, value}, values, help)};
  };
  type('truck_6_per_vehicle', '300000');
  expect(shown).not.toHaveBeenCalled();
  // Two lorries at 300,000 make 600,000. Adding 500,000 gives 1,100,000, which is over the
  // 1,000,000 insured, so the amount just typed is cleared and the earlier one stays.
  type('truck_total_per_vehicle', '500000');
  expect(shown).toHaveBeenCalledWith('จำนวนเงินเกินทุนประกัน');
  expect(values).toMatchObject({truck_6_per_vehicle: '300000', truck_total_per_vehicle: ''});
  // 600,000 + 400,000 reaches the sum insured exactly, which is still allowed.
  type('truck_total_per_vehicle', '400000');
  expect(calls.at(-1)).toMatchObject({sumArr: [600_000, 0, 0, 0, 0, 0, 0, 400_000], fnc: {covertFTS: '400000'}});

  const pick = (ref: string, label: string) => {
    values = {...values, ...rules.onPick?.({ref}, {label, value: label}, values, help)};
  };
  // With one lorry less, the first amount counts 300,000, so 700,000 fits in the other field
  // without a warning.
  pick('truck_6_detail', '1');
  type('truck_total_per_vehicle', '700000');
  expect(shown).toHaveBeenCalledTimes(1);
  // A higher count can exceed the limit as well: 300,000 + 2 × 700,000 = 1,700,000. The new count
  // is kept, and the amount beside it is cleared.
  pick('truck_total_detail', '2');
  expect(shown).toHaveBeenCalledTimes(2);
  expect(values).toMatchObject({truck_6_per_vehicle: '300000', truck_total_detail: '2', truck_total_per_vehicle: ''});

  // The plain record has another company and no sum insured. The amount is passed on without a
  // check, however large it is.
  const other = handled(trans);
  other.rules.onChange?.({ref: 'truck_6_per_vehicle', value: '9000000'}, opened(trans), other.help);
  expect(other.calls[0].fnc).toEqual({covertFTS: '9000000'});
  expect(shown).toHaveBeenCalledTimes(2);
});

test('fills in the whole company name when the holder type changes to company', () => {
  const {rules, help} = handled(trans, {name: 'บริษัท ใจดี ขนส่ง จำกัด', lastname: '', title: ''});
  const choose = (type_holder: string, values: ValueMap) =>
    rules.onChange?.({ref: 'type_holder', value: type_holder}, values, help);
  // These answers hide the title option of the same name above. "บริษัท" is just the first word of
  // the recorded name, as the split for a person leaves it, so it doesn't count as typed.
  const person = {type_holder: 'บุคคลทั่วไป', name: 'บริษัท'};
  expect(choose('นิติบุคคล', person)).toMatchObject({name: 'บริษัท ใจดี ขนส่ง จำกัด', type_holder: 'นิติบุคคล'});
  expect(choose('นิติบุคคล', {...person, name: 'ใจดี'})).toMatchObject({name: 'ใจดี'});

  const own = {title: 'นาง', name: 'มานี', lastname: 'มีนา', id_card: '1-2345-67890-12-3'};
  const taxes = {title: 'บริษัท', name: 'ใจดี จำกัด', id_card: '0105500000001'};
  const company = {...person, ...own, ...choose('นิติบุคคล', {...person, ...own})};
  expect(company.id_card).toBe('');
  // Each switch stores the answers of the type that is left. Here the title returns with them,
  // unlike in the forms where picking a title causes the switch.
  const back = {...company, ...choose('บุคคลทั่วไป', {...company, ...taxes})};
  expect(back).toMatchObject(own);
  expect(choose('นิติบุคคล', back)).toMatchObject(taxes);
});

test('uses the passport number from a manually entered travel quotation', () => {
  const passport = {id_passport: '123456789'};
  // This number has no letters, so its format doesn't reveal a passport. The customer counts as a
  // foreigner because `id_passport` is filled and `idcard` is empty.
  const known = {...passport, id_card: passport.id_passport, region: 'ต่างประเทศ'};
  expect(opened(travel, {...passport, idcard: ''})).toMatchObject(known);
  // A recorded ID card number goes before the passport number, and then no nationality is set.
  expect(opened(travel, passport)).toMatchObject({...passport, id_card: '1-2345-67890-12-3'});
  expect(opened(travel, passport)).not.toHaveProperty('region');
});

test('warns if a journey starts and ends in the same place', () => {
  const {rules, help} = handled(travel);
  const pick = (label: string) => rules.onPick?.({ref: 'departure'}, {label, value: label}, {destination: 'แพร่'}, help);
  expect(pick('น่าน')).toEqual({departure: 'น่าน'});
  expect(shown).not.toHaveBeenCalled();
  // The warning doesn't undo the pick: the place is kept, although it equals the destination.
  expect(pick('แพร่')).toEqual({departure: 'แพร่'});
  expect(shown).toHaveBeenCalledWith('ต้นทางกับปลายทางซ้ำกันไม่ได้');
});

test.each([accident, travel, trans])(
  'asks for the delivery option again if the staff return a job with a separate delivery address (%#)',
  (line) => {
    expect(line.initialAnswers(job({sendtype: 'ที่อยู่ใหม่'})).sendtype).toBe('');
    expect(line.initialAnswers(job({sendtype: null})).sendtype).toBe('ที่อยู่ตามกรมธรรม์');
  },
);

test.each([accident, health, miscell])('clears the address parts if the address line was corrected (%#)', (line) => {
  const places = {district: 'ในเวียง', amphoe: 'เมือง', province: 'น่าน', zipcode: '55000'};
  const parts = {house_no: '9', road: 'ใหญ่', room_no: '12'};
  // The accident form is checked without separate delivery parts. Spreading `false` adds no keys,
  // so the expectations below work for it too.
  const elsewhere = line !== accident && {house_no_new: '7', road_new: 'เล็ก'};
  const known = {...parts, ...elsewhere, ...places};
  // Address lines built from the parts themselves count as unchanged, so the parts survive
  // reopening.
  const handedIn = {...known, address: getAddress(known), address_new: getAddressNew(known)};
  expect(opened(line, handedIn)).toMatchObject(known);
  // The new text no longer matches the parts. Keeping them would bring back the old address, so
  // house number, road and room are cleared, while district to postcode remain.
  const corrected = {address: handedIn.address.replace('ใหญ่', 'ใหญ่ ชั้น 5'), address_new: '8 ถ.เล็ก'};
  expect(opened(line, {...handedIn, ...corrected})).toMatchObject({
    ...{house_no: '', road: '', room_no: '', ...places},
    ...(elsewhere && {house_no_new: '', road_new: ''}),
  });
  // Without an address line the parts are kept.
  expect(opened(line, parts)).toMatchObject(parts);
});
