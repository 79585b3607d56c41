/*
 * Checks what happens when a customer's waiting quotation is opened and one of its plans is
 * bought. The screen first loads the plans; a press then looks up the payment's status, and only a
 * payment that hasn't started leads to a request that selects the plan. Each test overrides just
 * the answers that it is about.
 */
import {openScreen} from '@test/openScreen';
import {fireEvent, screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import DetailWaitNon from './DetailWaitNon';

const PLANS = '/system/get_non_plancampaign_by_quonum';
const SELECT = '/system/select-plan-nonmotor';
const PAYMENT = '/system/get_detailplan_pa_by_quonum';
const plan = {p_name: 'อุ่นใจ', company: 'A', assured_insurance_capital1: 300_000, amount_inc: 900};
/**
 * The plans differ in company and price, so the request shows which one was sent.
 */
const plans = [plan, {...plan, company: 'B', amount_inc: 1200}];
const detail = {name: 'สมหญิง', flow: 'ประกันอุบัติเหตุ', type_insure: 'ประกันอุบัติเหตุส่วนบุคคล', plans};

const open = (answers: object = {}) =>
  openScreen(DetailWaitNon, {
    params: {item: {quo_num: 'KV1', flow: 'PA'}},
    answers: {[PLANS]: detail, [SELECT]: {}, [PAYMENT]: {status: 'wait-key'}, ...answers},
  });
const buttons = () => screen.getAllByRole('button', {name: /^เลือกซื้อ /});

// The session is shared between tests, and membership decides which payment screen opens.
afterEach(() => sessionStore.set({isMember: false}));

test.each([
  [false, 'PaymentNon'],
  [true, 'PaymentMemNon'],
])('sends only the first selected plan and opens its payment (isMember: %s)', async (isMember, target) => {
  sessionStore.set({isMember});
  const app = await open();
  expect(app.requests).toEqual([{path: PLANS, body: {quo_num: 'KV1', flow: 'PA'}}]);
  // Both presses happen before any response, so the second plan in the list, pressed first, must
  // win.
  fireEvent.press(buttons()[1]);
  fireEvent.press(buttons()[0]);
  await app.settle();
  // The plan's name is taken out because the request sends it as cusnop. The other fields go along
  // unchanged.
  const {p_name, ...chosen} = plans[1];
  // Skips the loading of the plans and the status lookup. Exactly one request may follow them.
  expect(app.requests.slice(2)).toEqual([
    {path: SELECT, body: {flow: 'PA', quo_num: 'KV1', cusnop: p_name, ...chosen}},
  ]);
  const item = {...plans[1], quo_num: 'KV1', flow: 'PA', type_insure: detail.type_insure};
  expect(app.moves).toEqual([['route', target, {item}]]);
});

test('selecting a plan opens the existing payment if the customer has already started to pay', async () => {
  const app = await open({[PAYMENT]: {status: 'wait-pay'}});
  await app.press('เลือกซื้อ B');
  expect(app.requests.map(({path}) => path)).not.toContain(SELECT);
  // No plan fields are passed on here, as the pressed plan may not be the one being paid for.
  const item = {quo_num: 'KV1', flow: 'PA', type_insure: detail.type_insure};
  expect(app.moves).toEqual([['route', 'PaymentNon', {item}]]);
});

test('shows why the server has refused a plan', async () => {
  const app = await open({[SELECT]: {success: false, message: 'ชำระเงินแล้ว'}});
  await app.press('เลือกซื้อ B');
  // A refusal must not block the buttons: the second press tries again and shows the message
  // again.
  await app.press('เลือกซื้อ B');
  expect([app.messages, app.moves]).toEqual([['ชำระเงินแล้ว', 'ชำระเงินแล้ว'], []]);
});

// A failed request shows the server's message, whereas a successful one without plans shows the
// screen's own. Both offer a retry.
test.each([
  [{success: false, message: 'ไม่พบรายการ'}, 'ไม่พบรายการ'],
  [{...detail, plans: null}, 'ไม่พบแผนประกันของใบเสนอราคานี้'],
])('lets the user reload the plans if the response is %j', async (answer, told) => {
  const app = await open({[PLANS]: answer});
  expect(screen.getByText(told)).toBeTruthy();
  app.answers[PLANS] = detail;
  await app.press('ลองอีกครั้ง');
  expect(buttons()).toHaveLength(2);
});
