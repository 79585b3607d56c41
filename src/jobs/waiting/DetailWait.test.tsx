/*
 * Opens the plan selection screen with prepared answers and checks what it shows, which requests
 * it sends and where it navigates. The cases follow the user's path: the plans load, pressing a
 * plan first asks for the payment status, and then either the plan is selected or the existing
 * payment opens. The session store is shared between the tests, so each one sets the membership it
 * needs and a hook resets it.
 */
import {openScreen} from '@test/openScreen';
import {fireEvent, screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import DetailWait from './DetailWait';

const plan = {p_name: '1004', company: 'A', assured_insurance_capital1: 450_000, amount_inc: 300, deductible: 0};
/**
 * The plans differ in just the two fields under test: a compulsory premium against an empty one,
 * and a customized value of 0 against '1'.
 */
const plans = [
  {...plan, amount_prb: 100.5, tanachart_customize: 0},
  {...plan, amount_prb: '', tanachart_customize: '1'},
];
const result = {flow: 'AUTO', type: '1', repair_type: 'ซ่อมอู่', plans};
const PLANS = '/system/get_plancampaign_by_quonum';
const COMPULSORY = '/system/get_planprb_by_quonum';
const SELECT = '/system/select-plan';
const PAYMENT = '/system/get_detailplan_by_quonum';

/**
 * `item` and `answers` are spread last, so a test can override the defaults, such as the payment
 * status 'wait-key', which lets a plan be selected.
 */
const open = (item: object, answers: Record<string, unknown> = {}) =>
  openScreen(DetailWait, {
    params: {item: {quo_num: 'KV1', name: 'สมหญิง', ...item}},
    answers: {[PLANS]: result, [COMPULSORY]: result, [PAYMENT]: {status: 'wait-key'}, ...answers},
  });
const buy = async (app: Awaited<ReturnType<typeof open>>, i: number) => {
  fireEvent.press(screen.getAllByRole('button', {name: 'เลือกซื้อ A'})[i]);
  await app.settle();
};

afterEach(() => sessionStore.set({isMember: false}));

test.each([
  ['yeson', COMPULSORY],
  ['yes', PLANS],
])('for a quotation with prb "%s", loads the plans from %s', async (prb, path) => {
  const app = await open({prb});
  expect(app.requests.map((request) => request.path)).toEqual([`${path}?quo_num=KV1`]);
  expect(screen.getAllByText('ชั้น 1 ซ่อมอู่')).toHaveLength(2);
  // The first plan costs 300 + 100.5. The second has an empty compulsory premium, so its total
  // stays 300.
  expect(screen.getByText('400.50')).toBeTruthy();
  expect(screen.getAllByText('300')).toHaveLength(3);
});

test('hides the class of cover if the plan has no class', async () => {
  await open({prb: 'yeson'}, {[COMPULSORY]: {flow: 'AUTO', plans}});
  expect(screen.queryByText(/undefined/)).toBeNull();
});

test.each([
  [0, false, 'Payment'],
  [1, true, 'PaymentMem'],
])('selecting plan %d with isMember=%s opens the screen %s', async (i, isMember, target) => {
  sessionStore.set({isMember});
  const app = await open({}, {[SELECT]: {}});
  await buy(app, i);
  const {p_name, tanachart_customize, ...values} = plans[i];
  // Membership doubles as the switch here, because the table pairs the member with plan 1, the one
  // with the customized value '1'. For plan 0 the value 0 must not be sent.
  const customized = isMember ? {tanachart_customize} : {};
  // The first request loaded the plans. The payment status has to be asked before the selection is
  // sent.
  expect(app.requests.slice(1).map(({path}) => path)).toEqual([`${PAYMENT}?quo_num=KV1`, SELECT]);
  expect(app.requests[2]).toEqual({
    path: SELECT,
    body: {quo_num: 'KV1', cusnop: p_name, ...values, ...customized},
  });
  expect(app.moves).toEqual([['route', target, {item: {quo_num: 'KV1', tanachart_customize}, flow: 'AUTO'}]]);
});

test.each([
  ['wait-pay', false, 'Payment'],
  ['tran-succ', true, 'PaymentMem'],
])(
  'with the payment status "%s", pressing another plan opens the existing payment',
  async (status, isMember, target) => {
    sessionStore.set({isMember});
    const app = await open({}, {[PAYMENT]: {status}, [SELECT]: {}});
    await buy(app, 1);
    expect(app.requests.map(({path}) => path)).not.toContain(SELECT);
    // `toEqual` ignores keys that are undefined, so this also holds when the customized value is
    // passed on as undefined.
    expect(app.moves).toEqual([['route', target, {item: {quo_num: 'KV1'}, flow: 'AUTO'}]]);
  },
);

test('lets the user select a plan if no payment exists', async () => {
  const app = await open({}, {[PAYMENT]: {success: false, message: 'ไม่พบรายการ'}, [SELECT]: {}});
  await buy(app, 0);
  expect(app.moves).toHaveLength(1);
  // Without this answer the second status check fails: the user gets one message, and the number
  // of moves stays at 1.
  delete app.answers[PAYMENT];
  await buy(app, 1);
  expect([app.messages.length, app.moves.length]).toEqual([1, 1]);
});
