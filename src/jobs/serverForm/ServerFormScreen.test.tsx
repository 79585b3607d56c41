/*
 * Opens the first-step screens against canned server responses and checks what a user would see.
 * `open` renders a screen with one response for each endpoint. The tests then type, press buttons
 * or trigger a notification, and read the fields, the messages and the recorded navigation. Typed
 * answers outlive a closed screen, so tests that open a form twice depend on which user is signed
 * in. Changing `app.answers` between steps determines what the next request returns.
 */
import {openScreen} from '@test/openScreen';
import {act, screen} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {ScrollView} from 'react-native';
import {DisabledButtonArea} from '@/components/buttons/NextButton';
import {PADDING} from '@/components/layout';
import {birthDate} from '@/core/lib/dates/birthDate';
import type {JobRecord} from '@/core/records/job';
import {sessionStore} from '@/core/session/sessionStore';
import type {FormGroup} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import {measureTops} from '@/platform/measureTops';
import {lastNameUnlessCompany} from '../holderName';
import Work1Disease from './Work1Disease';
import Work1Health from './Work1Health';
import Work1Trans from './Work1Trans';

const JOB = '/system/get_detailwork_by_quonum';
const LISTS = '/default/work1';
const FORM = '/form/get_form_non';
const TRANSPORT = '/default/work1trans';
const ROLES = '/covid/getDefault';
const NEXT = 'ถัดไป';
const CONFIRM = /^ข้าพเจ้า ยืนยัน/;

/**
 * Contains no `district`, so that the job's address below can add its own.
 */
const place = {zipcode: '55000', province: 'น่าน', province_code: '1', amphoe: 'เมือง', amphoe_code: '2'};
const input = (ref: string, more = {}) => ({type: 'INPUT', ref, label: ref, isRequire: true, ...more});
const form = [
  {
    section: [
      {
        section_form: [
          {form_input: [input('name'), input('house_no'), input('tel', {format: 'phone_number', maxLength: 10})]},
        ],
      },
    ],
  },
];
/**
 * `name` includes the last name. The form has to split it, so the field `name` shows only
 * "สมหญิง".
 */
const state = {quo_num: 'KV1', name: 'สมหญิง ใจดี', lastname: 'ใจดี', title: 'นาง', company: 'ก', plan: 'H1'};
/**
 * The `type` of a title tells persons from companies. Tests that set the title "บริษัท" rely on
 * the second entry.
 */
const lists = {
  data_title: [
    {label: 'นาง', type: 'บุคคลทั่วไป'},
    {label: 'บริษัท', type: 'นิติบุคคล'},
  ],
};
/**
 * Responses by endpoint. A test can replace one by 'NETWORK_ERROR' for a lost connection, or by a
 * promise to delay it. `function_str` is source code that the server sends along with the form;
 * this one returns the answers unchanged.
 */
const answers = {
  [JOB]: {arr_address: [{...place, district: 'ในเวียง', district_code: '3'}], profile: {}},
  [LISTS]: lists,
  [TRANSPORT]: lists,
  [ROLES]: {},
  [FORM]: {form, function_str: 'function ({obj}) { return obj; }', select_str: ''},
};

/**
 * Each test gets its own user, as answers typed in an earlier test would otherwise reappear for
 * the same quotation.
 */
let visits = 0;
beforeEach(() => sessionStore.set({cuscode: `user ${++visits}`}));

/**
 * `more` replaces whole responses, so a test that only changes the form has to spread
 * `answers[FORM]` to keep `function_str`. `known` overrides single values of the job that the
 * previous screen hands over.
 */
const open = (Form: ComponentType = Work1Health, more = {}, known = {}) =>
  openScreen(
    () => (
      <KuvProvider>
        <Form />
      </KuvProvider>
    ),
    {
      params: {item: {quo_num: 'KV1'}, flow: Form === Work1Trans ? 'TRANS' : 'HEALTH', state: {...state, ...known}},
      answers: {...answers, ...more},
    },
  );
const next = () => screen.getByRole('button', {name: NEXT});

test('passes a completed form to the second step', async () => {
  const app = await open();
  // The form is requested last, with the company and the plan that determine which form the server
  // returns.
  expect(app.requests.at(-1)?.body).toEqual({company: 'ก', plan: 'H1', flow: 'HEALTH'});
  expect(screen.getByLabelText('name').props.value).toBe('สมหญิง');
  await app.type('house_no', '99/1-2');
  await app.type('tel', '0812345678');
  expect(next()).toBeDisabled();
  await app.press(CONFIRM);
  await app.press(NEXT);
  const [[, target, handed]] = app.moves;
  expect([target, handed]).toMatchObject([
    'Work2Non',
    {flow: 'HEALTH', formOBJ: {name: 'สมหญิง', house_no: '99/1-2', confirm_nonmotor: 'true'}, state: {lastname: 'ใจดี'}},
  ]);
  // Closing and reopening the screen as the same user must bring back both the typed answers and
  // the confirmation. The button is therefore enabled without another press on the checkbox.
  app.unmount();

  await open();
  expect(screen.getByLabelText('house_no').props.value).toBe('99/1-2');
  expect(next()).toBeEnabled();
});

test('pressing the disabled button scrolls to the first missing answer', async () => {
  const scrollTo = jest.spyOn(ScrollView.prototype as never as {scrollTo: (to: object) => void}, 'scrollTo');
  scrollTo.mockReturnValue();
  const app = await open();
  // `name` is prefilled and never missing, so it needs no position here.
  const tops: Record<string, number> = {house_no: 400, tel: 800};
  // Each field is wrapped in its own view.
  const topOf = ({props}: OpenRecord) => tops[props.children.props?.refs] ?? 0;
  // Nothing is laid out in a test, so the positions come from `tops`, looked up by the `refs` of
  // the field inside each view.
  jest.mocked(measureTops).mockImplementation(async (_page, views) => views.map(topOf));
  // Calls the handler directly, as the area over the disabled button has no label by which a test
  // could find it.
  const tap = () => act(async () => screen.UNSAFE_getByType(DisabledButtonArea).props.onPress());

  // The first tap finds `house_no` missing and scrolls to 400. The second finds a phone number
  // with 9 digits and scrolls to 800. At the third, only the confirmation is missing, which shows
  // a message but doesn't scroll. That makes two scrolls and three messages.
  await tap();
  await app.type('house_no', '99/1-2');
  await app.type('tel', '021234567');
  await tap();
  await app.type('tel', '0212345678');
  await tap();
  expect(scrollTo.mock.calls).toEqual([400, 800].map((y) => [{y: y - PADDING, animated: true}]));
  expect(app.messages).toEqual(['กรุณากรอกข้อมูล', 'กรอกเบอร์โทร 10 หลัก', 'กรุณายืนยันข้อมูลในช่องด้านบน']);
});

// All required fields are prefilled, yet the button stays disabled until something changes. An
// answer to the optional field `more` is enough. This screen needs no confirmation, so the test
// doesn't press the checkbox.
test('requires a change to a prefilled form before the next step', async () => {
  const company = {title: 'บริษัท', name: 'ใจดี ขนส่ง จำกัด'};
  const fields = [{section: [{section_form: [{form_input: [input('name'), input('more', {isRequire: false})]}]}]}];
  const app = await open(Work1Trans, {[FORM]: {...answers[FORM], form: fields}}, company);
  expect(screen.getByLabelText('name').props.value).toBe(company.name);
  expect(next()).toBeDisabled();
  await app.type('more', 'ก');
  await app.press(NEXT);
  // The job starts with the last name "ใจดี", which must be emptied for a company, while the
  // company's name stays whole instead of being split at its spaces.
  expect(app.moves[0][2]).toMatchObject({state: {name: company.name, lastname: ''}, formOBJ: {lastname: ''}});
});

// The same company job is completed twice: with a form that only asks for a name, and with one
// that also asks for a last name. A last name that the user enters in the form has to survive,
// even though the job started as a company's.
test("a company's job contains no last name and no birthday", async () => {
  const firm = {title: 'บริษัท', name: 'ใจดี ขนส่ง จำกัด', type_holder: 'นิติบุคคล', birth_year: '2533'};
  const company = {form_condition: [{ref: 'type_holder', value: 'นิติบุคคล'}], form_input: [input('name')]};
  const person = {form_input: [input('name'), input('lastname')]};
  const handed = async (group: FormGroup, field: string, text: string) => {
    const app = await open(
      Work1Disease,
      {[FORM]: {...answers[FORM], form: [{section: [{section_form: [group]}]}]}},
      firm,
    );
    await app.type(field, text);
    await app.press(NEXT);
    app.unmount();
    return (app.moves[0][2] as {state: JobRecord}).state;
  };
  const state = await handed(company, 'name', 'ใจดี จำกัด');
  // The month and the day are added here, so the empty result proves that the year 2533 was
  // removed from the job.
  expect([lastNameUnlessCompany(state), birthDate({...state, birth_month: '03', birth_day: '02'})]).toEqual(['', '']);
  // Without another user, the second form would start with the answers typed in the first.
  sessionStore.set({cuscode: 'another user'});
  expect(lastNameUnlessCompany(await handed(person, 'lastname', 'มีนา'))).toBe('มีนา');
});

test('disables the fields that were answered to get a price, but not those answered in this form', async () => {
  // The definition makes both fields read-only, but that may only take effect if the job already
  // has an answer. Otherwise, the user could never fill them in.
  const grey = (ref: string, data: string) => input(ref, {type: 'DROPDOWN', data, inputProp: {editable: false}});
  const asked = [{form_input: [grey('birth_day', 'data_day'), grey('carreer', 'data_career_main')]}];
  const own = {
    [FORM]: {...answers[FORM], form: [{section: [{section_form: asked}]}]},
    [LISTS]: {...lists, data_career: [{label: 'ค้าขาย', value: '1'}]},
  };
  // Answers `birth_day` but not `carreer`, so only the first is disabled.
  const known = {birthDate: '1990-03-02'};
  const app = await open(Work1Health, own, known);
  expect(screen.getByRole('button', {name: 'birth_day'})).toBeDisabled();
  await app.press('carreer');
  await app.press('ค้าขาย');
  app.unmount();

  // The job now has a career, too, but this user has selected another one in the form. That
  // selection stays and remains editable.
  await open(Work1Health, {...own, [JOB]: {...answers[JOB], carreer: 'เกษตรกร'}}, known);
  expect(screen.getByRole('button', {name: 'carreer'})).toBeEnabled();
  expect(screen.getByText('ค้าขาย')).toBeTruthy();

  // A user without stored answers gets the career from the job, so the field is disabled.
  sessionStore.set({cuscode: 'another user'});
  await open(Work1Health, {...own, [JOB]: {...answers[JOB], carreer: 'เกษตรกร'}}, known);
  expect(screen.getByRole('button', {name: 'carreer'})).toBeDisabled();
});

// A person's form can't use a company's name or ID number, so they are left blank, while the phone
// number stays. In group insurance the company is the policyholder, so its title and name are
// kept, and 0105550000017 is shown as 0-1055-50000-01-7.
test.each([
  ['ประกันสุขภาพ', false, ['', '', '081-234-5678']],
  ['ประกันสุขภาพกลุ่ม', true, ['ใจดี จำกัด', '0-1055-50000-01-7', '081-234-5678']],
])('a form for persons keeps a company name only for group insurance (%s)', async (type_insure, hasTitle, texts) => {
  const fields = [
    input('title', {type: 'DROPDOWN', data: 'data_title'}),
    ...['name', 'lastname', 'id_card', 'tel'].map((ref) => input(ref)),
  ];
  const form = [{section: [{section_form: [{form_input: fields}]}]}];
  const company = {title: 'บริษัท', name: 'ใจดี จำกัด', idcard: '0105550000017', tel: '081-234-5678', type_insure};
  await open(Work1Health, {[FORM]: {...answers[FORM], form}}, company);
  expect(!!screen.queryByText('บริษัท')).toBe(hasTitle);
  expect(['name', 'id_card', 'tel'].map((ref) => screen.getByLabelText(ref).props.value)).toEqual(texts);
});

test.each([
  ['ประกันสุขภาพ', true],
  ['ประกันสุขภาพกลุ่ม', false],
])('the health insurance form asks for an ID number, except for group insurance (%s)', async (type_insure, isAsked) => {
  // The conditions form a chain: `type_insure` shows `p_region`, whose answer "ไทย" shows
  // `id_card`. For group insurance `p_region` is hidden, so `id_card` has to disappear with it.
  const groups = [
    {form_condition: [{ref: 'type_insure', value: 'ประกันสุขภาพ'}], form_input: [input('p_region')]},
    {form_condition: [{ref: 'p_region', value: 'ไทย'}], form_input: [input('id_card')]},
    {form_input: [input('name')]},
  ];
  await open(Work1Health, {[FORM]: {...answers[FORM], form: [{section: [{section_form: groups}]}]}}, {type_insure});
  // Proves that the form has loaded, as a missing `id_card` would otherwise mean nothing.
  expect(screen.getByLabelText('name')).toBeTruthy();
  expect(!!screen.queryByLabelText('id_card')).toBe(isAsked);
});

test('keeps the typed answers when a notification reloads the form', async () => {
  const app = await open();
  const shown = () => ['name', 'house_no', 'tel'].map((label) => screen.getByLabelText(label).props.value);
  await app.type('house_no', '99/1-2');
  // Holds back the response to the first reload, so that a second reload can overtake it.
  const answer = Promise.withResolvers();
  app.answers[JOB] = answer.promise;
  await app.hearNews();
  await app.type('tel', '0812345678');
  app.answers[JOB] = {...answers[JOB], name: 'สมศรี'};
  await app.hearNews();
  // The name was never typed, so it follows the newer response, while the two typed answers stay.
  expect(shown()).toEqual(['สมศรี', '99/1-2', '081-234-5678']);
  // The response to the first reload arrives late.
  answer.resolve(answers[JOB]);
  await app.settle();
  // A failed reload must leave the loaded form and its answers on the screen.
  app.answers[JOB] = 'NETWORK_ERROR';
  await app.hearNews();
  expect(shown()).toEqual(['สมศรี', '99/1-2', '081-234-5678']);
  await app.press(CONFIRM);
  expect(next()).toBeEnabled();
});

test('keeps the typed postcode when a notification reloads the form', async () => {
  const refs = ['zipcode', 'amphoe', 'province'];
  // Stands for a server function that fills in the district and the province when the postcode
  // changes.
  const function_str =
    "function ({ref, obj}) { return ref === 'zipcode' ? {...obj, amphoe: 'ปัว', province: 'น่าน'} : obj; }";
  const own = [{section: [{section_form: [{form_input: refs.map((ref) => input(ref))}]}]}];
  const start = {zipcode: '55000', amphoe: 'เมือง', province: 'น่าน'};
  const app = await open(Work1Health, {[FORM]: {form: own, function_str}}, start);
  await app.type('zipcode', '55120');
  // The reload brings another complete address. The district and the province that followed from
  // the typed postcode must stay with it, or the address would mix two places.
  app.answers[JOB] = {...answers[JOB], zipcode: '54000', amphoe: 'เมือง', province: 'แพร่'};
  await app.hearNews();
  expect(refs.map((ref) => screen.getByLabelText(ref).props.value)).toEqual(['55120', 'ปัว', 'น่าน']);
});

test('a notification reloads a form that failed to load', async () => {
  const app = await open(Work1Health, {[JOB]: 'NETWORK_ERROR'});
  expect(screen.queryByLabelText('name')).toBeNull();
  app.answers[JOB] = answers[JOB];
  await app.hearNews();
  expect(screen.getByLabelText('name')).toBeTruthy();
});

// A successful response with an empty form counts as a failure, too, as there would be nothing to
// fill in.
test.each([
  ['a refusal', {success: false, message: 'ยังไม่ได้ชำระเงิน'}, 'ยังไม่ได้ชำระเงิน'],
  ['a lost connection', 'NETWORK_ERROR', /^เชื่อมต่อระบบ/],
  ['a response without a form', {form: []}, 'โหลดข้อมูลไม่สำเร็จ'],
])('offers a retry if the request for the form ends with %s', async (_, answer, told) => {
  const app = await open(Work1Health, {[FORM]: answer});
  expect(screen.getByText(told)).toBeTruthy();
  app.answers[FORM] = answers[FORM];
  await app.press('ลองอีกครั้ง');
  expect(screen.getByLabelText('name')).toBeTruthy();
});
