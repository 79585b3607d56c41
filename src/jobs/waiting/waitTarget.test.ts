/*
 * Checks the choice of the next screen as a pure function, without rendering anything. A table
 * runs each quotation once as an agent and once as a member, since the two often differ only in
 * the payment screen. Separate tests cover general users and the life insurance steps whose
 * parameters or loading depend on more than the table can express.
 */
import {nextSaleStep} from './nextSaleStep';

/**
 * Only the number of plans matters for the choice, so empty objects are enough.
 */
const two = [{}, {}];
const agent = {isMember: false, isClient: false};
const member = {...agent, isMember: true};

// The columns are the quotation's fields, the agent's screen, the member's screen and the
// parameters besides `item`. The COVID row has two plans to show that its flow wins over the
// choice of a plan.
test.each([
  [{flow: 'COVID', typecovid: 'แพ้วัคซีน', plans: two}, 'CovidScene', 'CovidScene', {flow: 'COVID', header: 'แพ้วัคซีน'}],
  [{flow: 'LIFE', status: 'sign'}, 'LifeSignScene', 'LifeSignScene', {flow: 'LIFE', header: 'ลงลายมือชื่อ'}],
  [{flow: 'LIFE', status: 'sign-succ'}, 'LifeSignScene', 'LifeSignScene', {flow: 'LIFE', header: 'ลงลายมือชื่อ'}],
  [{flow: 'LIFE', status: 'wait-pay'}, 'PaymentLifeScene', 'PaymentMemberLifeScene', {flow: 'LIFE', header: 'ชำระเงิน'}],
  [{flow: 'PA', plans: two}, 'DetailWaitNon', 'DetailWaitNon', {}],
  [{flow: 'PA', plans: two, status: 'tran-succ'}, 'PaymentNon', 'PaymentMemNon', {flow: 'PA'}],
  [{flow: 'GROUP', plans: [{}]}, 'PaymentNon', 'PaymentMemNon', {flow: 'GROUP'}],
  [{flow: 'AUTO', plans: two, status: ''}, 'DetailWait', 'DetailWait', {}],
  [{flow: 'AUTO', plans: two, status: 'wait-pay'}, 'Payment', 'PaymentMem', {}],
  [{flow: 'AUTO', plans: two, status: 'verify'}, 'Payment', 'PaymentMem', {}],
  [{flow: 'KEY', plans: [{}]}, 'Payment', 'PaymentMem', {}],
  [{}, 'Payment', 'PaymentMem', {}],
])(
  'opening the quotation %j takes an agent to the screen %s and a member to %s',
  (fields, forAgent, forMember, params) => {
    const item = {quo_num: 'KV1', ...fields};
    expect(nextSaleStep(item, agent)).toMatchObject({route: forAgent, params: {...params, item}});
    expect(nextSaleStep(item, member)).toMatchObject({route: forMember, params: {...params, item}});
    // `toMatchObject` accepts extra keys, so the keys are compared separately. A `flow` passed to
    // 'DetailWaitNon', for example, would fail here.
    expect(Object.keys(nextSaleStep(item, agent).params).sort()).toEqual([...Object.keys(params), 'item'].sort());
  },
);

test("opens the customers' payment screen for a general user with life insurance", () => {
  const item = {quo_num: 'KV1', flow: 'LIFE', status: 'wait-key'};
  // An agent with an open life insurance payment gets 'PaymentLifeScene', but `isClient` alone is
  // enough for the members' screen.
  expect(nextSaleStep(item, {...agent, isClient: true}).route).toBe('PaymentMemberLifeScene');
});

test('opens the application form for an unfinished life insurance application', () => {
  const target = (status: string) => nextSaleStep({quo_num: 'KV1', flow: 'LIFE', status}, member);
  expect(target('wait-info')).toMatchObject({
    route: 'LifePersonalInfoScene',
    params: {flow: 'LIFE', header: 'กรอกรายละเอียด', member: true},
    needsLifeApplication: true,
  });
  // Signing works with the list row, whereas a payment needs the application loaded first.
  expect([target('sign').needsLifeApplication, target('wait-key').needsLifeApplication]).toEqual([false, true]);
});
