/*
 * Runs the whole comparison screen against canned answers, one for each request path, and checks
 * the requests, messages and navigation that result. Most tests start with openPrices, which fills
 * in the one required criterion and searches. A test then replaces an entry of app.answers to make
 * the next request fail or succeed. The plans have different prices, so the expected strings show
 * exactly which ones were sent.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import CompareNonMotor from './CompareNonMotor';

const START = '/nonmotor/get_default_params';
const FORM = '/form/get_form_serach_non';
const LISTS = '/default/work1';
const PRICES = '/nonmotor/get_price_health';
const QUOTE = '/quotation/generate_pdf_health';
const SAVE = '/system/save-plan-health';
const QUOTATION = 'ออกใบเสนอราคา';
const closed = {success: false, message: 'ระบบปิดปรับปรุง', result: null};

/**
 * A plan is sent to the server as one string of its number, company, sum insured, price, coverage
 * and plan code: plan('ข', 1001) becomes "1,ข,500000,1001,C,P".
 */
const plan = (company_name: string, amount_inc: number) => ({
  company_name,
  data: {no: '1', tunprakun: 500_000, amount_inc, coverage_id: 'C', plan: 'P', com_sp: 0},
});
/**
 * Five plans, priced from 1000 to 1004, are one more than a quotation can hold.
 */
const plans = ['ก', 'ข', 'ค', 'ง', 'จ'].map((name, at) => plan(name, 1000 + at));
const form = [
  {section: [{section_form: [{form_input: [{type: 'INPUT', ref: 'tunprakun', label: 'วงเงิน', isRequire: true}]}]}]},
];
/**
 * The empty tunprakun in the default criteria leaves the required field blank, so a search is
 * impossible until a test types a value.
 */
const answers = {
  [START]: {med: 'yes', tunprakun: ''},
  '/default/health': {},
  [LISTS]: {address: [], data_province: []},
  [FORM]: {form, function_str: 'function ({obj}) { return obj; }'},
  [PRICES]: plans,
  [QUOTE]: {url: 'UERG', filename: 'q.pdf', price: 1, url_img: 'q.png'},
  [SAVE]: {quo_num: 'KV9'},
  '/system/get_wait_all': [],
};

/**
 * Each test gets a token of its own ("user 1", "user 2" and so on), so nothing that is stored by
 * token can carry over. Resetting isMember undoes the member test.
 */
let visits = 0;
beforeEach(() => sessionStore.set({access_token: `user ${++visits}`, isMember: false}));

const Screen = () => (
  <KuvProvider>
    <CompareNonMotor />
  </KuvProvider>
);
/**
 * The answers are merged into a new object for each call, so a test can replace entries of
 * app.answers without changing the shared defaults.
 */
const open = (more: OpenRecord = {}, params = {}) =>
  openScreen(Screen, {
    params: {flow: 'HEALTH', header: 'ประกันสุขภาพ', pricelists_params: [], count: 0, search: false, ...params},
    answers: {...answers, ...more},
  });
/** Opens the screen and runs the first search. */
async function openPrices(more?: OpenRecord) {
  const app = await open(more);
  await app.type('วงเงิน', '500000');
  await app.press('ตกลง');
  // The requests are filtered when sent is called, so it also finds those made after the first
  // search.
  const sent = (path: string) => app.requests.filter((request) => request.path === path).map(({body}) => body);
  return {...app, sent};
}
const rows = () => screen.getAllByRole('checkbox');
/**
 * Uses queryAllByRole, which returns an empty list when nothing is checked, where getAllByRole
 * would throw.
 */
const chosen = () => screen.queryAllByRole('checkbox', {checked: true}).length;

test('keeps the entered search criteria after a failed search', async () => {
  const app = await open({[PRICES]: closed});
  expect(screen.getByRole('button', {name: 'ตกลง'})).toBeDisabled();
  await app.type('วงเงิน', '500000');
  await app.press('ตกลง');
  expect(app.messages).toEqual(['ระบบปิดปรับปรุง']);
  expect(screen.getByLabelText('วงเงิน').props.value).toBe('500000');

  // Only the server's answer changes here. The second search succeeds without typing the amount
  // again.
  app.answers[PRICES] = plans;
  await app.press('ตกลง');
  expect(screen.queryByLabelText('วงเงิน')).toBeNull();
  expect(rows()).toHaveLength(5);
  // The body combines the route's flow, the default med from the server and the typed amount,
  // which is still a string.
  expect(app.requests.at(-1)?.body).toMatchObject({flow: 'HEALTH', med: 'yes', tunprakun: '500000'});
});

test('leaves the screen when the user cancels the search', async () => {
  const app = await open();
  await app.press('ย้อนกลับ');
  // The escape gesture of assistive technology must leave the screen just as the back button does,
  // hence two moves.
  fireEvent(screen.getByLabelText('วงเงิน'), 'accessibilityEscape');
  expect(app.moves).toEqual([['goBack'], ['goBack']]);
});

// These three requests all come before the search, so the form can't appear until each has
// succeeded.
test.each([START, FORM, '/default/health'])('lets the user try again after a failed request to %s', async (path) => {
  const app = await open({[path]: closed});
  expect(screen.getByText('ระบบปิดปรับปรุง')).toBeTruthy();
  app.answers[path] = answers[path as typeof START];
  await app.press('ลองอีกครั้ง');
  expect(screen.getByLabelText('วงเงิน')).toBeTruthy();
});

test('issues one quotation for up to four plans', async () => {
  const app = await openPrices();
  // The fifth press is refused because four plans are already selected.
  for (const row of rows()) fireEvent.press(row);
  expect(chosen()).toBe(4);
  // Deselecting the first plan makes room for the fifth, so the selection is now the second to the
  // fifth. The button stays disabled because the name is still missing.
  fireEvent.press(rows()[0]);
  fireEvent.press(rows()[4]);
  expect(chosen()).toBe(4);
  expect(screen.getByRole('button', {name: QUOTATION})).toBeDisabled();

  await app.type('ชื่อ', 'มานี');
  app.answers[QUOTE] = closed;
  await app.press(QUOTATION);
  expect([app.messages, app.moves]).toEqual([['ระบบปิดปรับปรุง'], []]);
  app.answers[QUOTE] = answers[QUOTE];
  // The second press comes before the first has settled and must not issue another quotation. The
  // two requests counted below are the refused one and this one.
  fireEvent.press(screen.getByRole('button', {name: QUOTATION}));
  await app.press(QUOTATION);
  expect(app.sent(QUOTE)).toHaveLength(2);
  // The first plan was deselected, so the prices run from 1001 for ข to 1004 for จ.
  const no = ['ข', 'ค', 'ง', 'จ'].map((name, at) => `1,${name},500000,${1001 + at},C,P`);
  expect(app.moves).toEqual([
    ['route', 'Quotation', {header: 'ประกันสุขภาพ', item: expect.objectContaining({name: 'มานี', no, quo_url: 'UERG'})}],
  ]);
});

test('replaces the plans with the results of the filter', async () => {
  const app = await openPrices();
  await app.type('ชื่อ', 'มานี');
  await app.press(/^ก/);
  // Imitates the return from the filter screen, which hands over its results and criteria as route
  // parameters.
  const filter = (pricelists_params: unknown) =>
    app.comeBack({pricelists_params, items: {tunprakun: 900_000}, count: 0, search: true});
  filter([plan('ฉ', 7000)]);
  // The plan selected before the filter is gone, and the header shows the new amount.
  expect([rows().length, chosen(), shownOf('900,000')]).toEqual([1, 0, ['900,000']]);
  expect(screen.getByRole('button', {name: QUOTATION})).toBeDisabled();
  await app.press(/^ฉ/);
  await app.press(QUOTATION);
  // The body's amount comes from the filter, whereas the plan's string keeps the plan's own
  // 500000. The name typed before the filter is still there, or the button would have stayed
  // disabled.
  expect(app.sent(QUOTE)).toMatchObject([{tunprakun: 900_000, no: ['1,ฉ,500000,7000,C,P']}]);

  filter([]);
  expect(screen.getByText('ไม่พบแพ็คเกจ')).toBeTruthy();
});

test("searches for transport insurance with the server's default criteria", async () => {
  const app = await open({'/nonmotor/get_price_trans': plans, [START]: {tunprakun: 700_000}}, {flow: 'TRANS'});
  expect(rows()).toHaveLength(5);
  // Exactly two requests are made: the default criteria are loaded and sent on unchanged, with no
  // search form in between.
  expect(app.requests.map(({body}) => body)).toEqual([{flow: 'TRANS'}, {tunprakun: 700_000}]);
  expect(screen.getByText('700,000')).toBeTruthy();
});

test('asks about a journey abroad if the server sends no default answers', async () => {
  const place = (label: string, type: string) => ({label, value: label, type});
  const destination = {type: 'DROPDOWN', ref: 'destination', label: 'ปลายทาง', data: 'data_location', isRequire: true};
  // The field appears only if travel_type means a journey abroad. The server sends no such answer
  // here, so the screen has to supply it.
  const abroad = {form_condition: [{ref: 'travel_type', value: 'ต่างประเทศ'}], form_input: [destination]};
  const app = await open(
    {
      [START]: {},
      [FORM]: {form: [{section: [{section_form: [abroad]}]}]},
      '/default/travel': {data_location: [place('น่าน', 'ในประเทศ'), place('ลาว', 'ต่างประเทศ')]},
      '/nonmotor/get_price_travel': plans,
    },
    {flow: 'TRAVEL'},
  );
  await app.press(/^ปลายทาง/);
  // The domestic destination is left out because its type doesn't match the journey.
  expect(screen.queryByText('น่าน')).toBeNull();
  await app.press('ลาว');
  await app.press('ตกลง');
  expect(app.requests.at(-1)?.body).toMatchObject({destination: 'ลาว'});
});

test('a member can save a plan for later or buy it', async () => {
  sessionStore.set({isMember: true});
  const app = await openPrices();
  await app.press(/^เก็บแผนของ ก/);
  expect([app.messages, app.moves]).toEqual([['เพิ่มรายการสำเร็จ'], []]);
  // Pressing twice in a row must buy only once: one save request is expected for this plan, next
  // to that of the saved plan.
  fireEvent.press(screen.getByRole('button', {name: 'ซื้อเลย ข'}));
  await app.press('ซื้อเลย ข');
  expect(app.sent(SAVE)).toMatchObject([
    {plans: ['1,ก,500000,1000,C,P']},
    {plans: ['1,ข,500000,1001,C,P'], type_status: 'auto', type_insure: 'ประกันสุขภาพ'},
  ]);
  // The quotation number comes from the response to the save request, so the payment can't open
  // before it arrives.
  expect(app.moves).toEqual([
    ['dispatch', 'PaymentMemNon', {item: {quo_num: 'KV9', type_insure: 'ประกันสุขภาพ'}, flow: 'HEALTH'}],
  ]);
});
