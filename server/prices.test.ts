/*
 * Checks that prices, covers and dates agree between the price lists, the app's request builders
 * and the server's endpoints. Requests built by the `@/quoting` functions go straight to the route
 * handlers through `ask`, without HTTP. Saving a quotation yields a `quo_num`, which later calls
 * use to select a plan, record the payment and read the policy back. The tests share one `World`,
 * so whatever a test saves is still there for the next ones; they therefore look quotations up by
 * number.
 */
import './environment';
import assert from 'node:assert/strict';
import {test} from 'node:test';
import {GENERATE_QUO_KEY} from '@/core/net/endpoints';
import type {MotorCheckItem} from '@/core/records/car';
import type {IssuedItem} from '@/core/records/quotation';
import type {OpenRecord} from '@/core/types/records';
import {
  comparedQuotationItem,
  compulsoryQuotationBody,
  memberMotorPlanBody,
  motorQuotationBody,
} from '@/quoting/compare/planRequest';
import {nonMotorQuotationBody, nonMotorQuotationItem} from '@/quoting/nonmotor/planRequest';
import {getSaveRequest} from '@/quoting/quotation/getSaveRequest';
import {buildRenewal, renewalRequest} from '@/quoting/renewal/renewal';
import {payment} from './api/payment';
import {renewals} from './api/report/renewals';
import {payable} from './api/system/payable';
import {tracking} from './api/system/tracking';
import {waiting} from './api/system/waiting';
import {day} from './clock';
import {monthsLater} from './world/installments';
import {amountOf, baht, money} from './world/money';
import {compulsoryPlans, motorPlans} from './world/motorPrices';
import {nonMotorPlans} from './world/nonMotorPrices';
import {quotationOf} from './world/quotation';
import {World} from './world/world';

/**
 * The callback that would send events to sockets does nothing, as no server runs here.
 */
const world = new World(() => {});
const agent = world.find('KV10001')!;
const member = world.find('KV50001')!;

/** Calls the endpoint of a path as a user. `given` is both the body and the query. */
async function ask(path: string, given: OpenRecord = {}, user = agent): Promise<OpenRecord> {
  // The first route with this path answers. An unknown path leaves `route` undefined, so that the
  // next line throws and the test fails.
  const route = [...payment, ...payable, ...waiting, ...tracking, ...renewals].find((known) => known.path === path)!;
  return (await route.answer({body: given, query: given, files: [], world, token: '', user})) as OpenRecord;
}

const papers = {url: '', url_img: '', filename: ''};
const buyer = {name: 'มานี', lastname: 'มีนา', tel: '0812345678'};

/** Saves an issued quotation and returns the data with which its payment starts. */
async function saved(item: IssuedItem): Promise<OpenRecord> {
  // The item decides both the endpoint and the body. The number that this endpoint assigns is the
  // only link to the second request.
  const [path, body] = getSaveRequest(item)!;
  const {quo_num} = await ask(path, body);
  return ask('/system/get_detailplan_by_quonum', {quo_num});
}

/**
 * Finds the first waiting renewal of a type whose remaining time contains `left`: "เหลือ" for days
 * left, "ขาดต่อ" for lapsed. Rows with a zero amount are skipped, as they offer no price to
 * compare. Without a match the result is undefined despite the `!`, and callers fail when they
 * read it.
 */
const expiring = async (type_insure: string, left: string) =>
  ((await ask('/report/get_dashboard_exp', {type: 'wait'})) as OpenRecord[]).find(
    (row) => row.type_insure === type_insure && row.date_diff.includes(left) && amountOf(row.amount_inc_prb),
  )!;

const car = {
  idcar: '210',
  type: '1',
  brand: 'SIAMA',
  assured_insurance_capital1: 450_000,
} as OpenRecord as MotorCheckItem;

/**
 * Each entry makes the request from which the quotation is drawn and the item that gets saved.
 * They are functions so that the work runs inside its own test, and a failure is reported there.
 */
const issued: Record<string, () => Promise<[request: OpenRecord, item: IssuedItem]>> = {
  'a car with compulsory cover from a price comparison': async () => {
    // A single plan leaves only one price that the quotation and the payment can show.
    const request = motorQuotationBody(car, {...buyer, prb: 'yes'}, motorPlans(car).slice(0, 1));
    return [request, comparedQuotationItem('AUTO', car, request, papers)];
  },
  "a government officer's car": async () => {
    // The flag has to reach both sides: the price list takes it as 1, the request below as `true`.
    const [plan] = motorPlans({...car, is_government_officer: 1});
    const request = motorQuotationBody(car, {...buyer, prb: 'yes', is_government_officer: true}, [plan]);
    return [request, comparedQuotationItem('AUTO', car, request, papers)];
  },
  'compulsory cover alone': async () => {
    const request = compulsoryQuotationBody(car, buyer, compulsoryPlans(car).slice(0, 1));
    return [request, comparedQuotationItem('PRB', car, request, papers)];
  },
  'manually entered compulsory cover': async () => {
    // The premium does not come from the price list here. The same "645.21" stands in the
    // company's data and in the request itself.
    const no = [{company_name: 'ภูผาประกันภัย', data: {amount_prb: '645.21'}}];
    const request = {...buyer, company: 'ภูผาประกันภัย', amount_prb: '645.21', no_car: '210', prb: 'yeson', no};
    return [request, {...request, ...papers, flow: 'PRB_KEY'}];
  },
  'a renewed car with compulsory cover': async () => {
    const choices = {prb: 'yes'};
    const [path, request] = renewalRequest(
      buildRenewal((await expiring('ประกันรถ', 'เหลือ')) as never, choices),
      choices,
    );
    // A renewal request brings its own endpoint, which this pins for renewals with compulsory
    // cover.
    assert.equal(path, GENERATE_QUO_KEY);
    return [request, {...request, ...papers}];
  },
  'a renewed house': async () => {
    // Takes a lapsed policy, whereas the car above still has days left, so renewals are tried on
    // both sides of the expiry date.
    const [, request] = renewalRequest(buildRenewal((await expiring('ประกันบ้าน', 'ขาดต่อ')) as never, {}), {});
    return [request, {...request, ...papers}];
  },
  'accident insurance from a price comparison': async () => {
    const comparison = {flow: 'PA', header: 'ประกันอุบัติเหตุ', items: {personal: '2'}, values: buyer} as const;
    const request = nonMotorQuotationBody(comparison, nonMotorPlans('PA', comparison.items).slice(0, 1));
    return [request, nonMotorQuotationItem(comparison, request, papers)];
  },
};

for (const [what, issue] of Object.entries(issued))
  test(`the quotation for ${what} shows the price that the customer has to pay`, async () => {
    const [request, item] = await issue();
    // The second element of `total` is the formatted price, computed from the request alone. The
    // price below comes from the saved quotation instead, so the two take separate paths.
    const [, price] = quotationOf(item.flow ?? '', request, agent).total;
    const {show_price_payment} = await saved(item);
    // Without this check, two zero prices would count as a match.
    assert.ok(amountOf(show_price_payment));
    assert.equal(price, money(show_price_payment));
  });

test('a motor quotation names the make of the car', () => {
  // The make may arrive as `brands` or as `brand`, and both must give the same text.
  for (const make of [{brands: 'SIAMA'}, {brand: 'SIAMA'}]) {
    const {insured} = quotationOf('AUTO', {company: 'ภูผาประกันภัย', series: 'ARUNA', ...make}, agent);
    assert.deepEqual(insured[0], ['รุ่น', 'SIAMA ARUNA']);
  }
});

test("a motor renewal reuses the customer's data from the previous policy", async () => {
  const ended = await expiring('ประกันรถ', 'เหลือ');
  const choices = {prb: 'no'};
  const [, request] = renewalRequest(buildRenewal(ended as never, choices), choices);
  const renewed = await saved({...request, ...papers});
  const lasting = ['address', 'district', 'amphoe', 'province', 'zipcode', 'birthDate', 'id_motor1', 'id_motor2'];
  for (const key of [...lasting, 'type_work']) {
    // Ensures that the old policy has a value at all, since two missing values would also be
    // equal.
    assert.ok(ended[key], key);
    assert.equal(renewed[key], ended[key]);
  }
});

/** Returns the liability and personal covers of a motor policy (`protect1` to `protect7`). */
async function policyCovers(quo_num: string, user = agent): Promise<number[]> {
  // The endpoint answers with a list even for a single number, so the first entry is the policy.
  const [policy] = (await ask('/system/get_detailhistory_all', {quo_num}, user)) as never as OpenRecord[];
  return [1, 2, 3, 4, 5, 6, 7].map((at) => policy[`protect${at}`]);
}

test('the cover of a sold motor policy matches the price list', async () => {
  const plans = motorPlans(car);
  const request = motorQuotationBody(car, {...buyer, prb: 'no'}, plans);
  const [path, body] = getSaveRequest(comparedQuotationItem('AUTO', car, request, papers))!;
  const {quo_num} = await ask(path, body);
  // At least one plan must carry extra commission, or the percentage check below would never see
  // more than the basic 18.
  assert.ok(plans.some(({data}) => data.com_sp));
  for (const plan of plans) {
    const {protect1, protect2, protect3, protect4, protect5, protect6, com_sp} = plan.data;
    // The agent's single quotation holds all plans, and each round selects another one on it. The
    // member saves a new quotation for every plan instead.
    await ask('/system/select-plan', {quo_num, company: plan.company_name});
    const own = await ask(path, memberMotorPlanBody(car, {prb: 'no'}, plan), member);
    for (const [user, number] of [
      [agent, quo_num],
      [member, own.quo_num],
    ] as const) {
      const {percent} = await ask('/system/get_detailplan_by_quonum', {quo_num: number}, user);
      // The extra commission is added to the basic rate: a `com_sp` of 2 gives 20.
      assert.equal(percent, 18 + Number(com_sp));
      // Six fields of the price list fill seven of the policy. `protect4` serves as the fourth and
      // the fifth cover, which moves `protect5` and `protect6` to the sixth and seventh place.
      const covers = [protect1, protect2, protect3, protect4, protect4, protect5, protect6];
      assert.deepEqual(await policyCovers(number, user), covers);
    }
  }
});

test('the covers of a sold home or accident policy match the price list', async () => {
  // The second value is the prefix of the cover fields, which differs by flow: `damage1` to
  // `damage3` or `protect_1` to `protect_3`.
  for (const [flow, cover] of [
    ['HOME', 'damage'],
    ['PA', 'protect_'],
  ] as const) {
    const comparison = {flow, header: '', items: {}, values: buyer};
    const [plan] = nonMotorPlans(flow, comparison.items);
    const request = nonMotorQuotationBody(comparison, [plan]);
    const policy = await saved(nonMotorQuotationItem(comparison, request, papers));
    const coversOf = (record: OpenRecord) => [1, 2, 3].map((number) => record[`${cover}${number}`]);
    // Missing covers on both sides would pass the comparison below, so the plan's own must be
    // filled in.
    assert.ok(coversOf(plan.data).every(Boolean));
    assert.deepEqual(coversOf(policy), coversOf(plan.data));
  }
});

test('the cover of a renewed motor policy matches its renewal offer', async () => {
  const ended = await expiring('ประกันรถ', 'เหลือ');
  // `quo_num_old` leads from the renewal offer to the policy that is about to end.
  const covers = await policyCovers(ended.quo_num_old);
  assert.deepEqual(covers.slice(-2), [100_000, 300_000], 'medical care and bail');
  assert.deepEqual(
    [1, 2, 3, 4, 5, 6, 7].map((at) => ended[`respon${at}`]),
    covers,
  );
  const choices = {prb: 'no'};
  // This insurer pays extra commission only on plans from the price list.
  const company = 'ภูผาประกันภัย';
  // The insurer is replaced in copies, so `ended` itself stays as it was. With this insurer, a
  // plan wrongly treated as one from the price list could show more than 18 percent.
  const [, request] = renewalRequest(
    buildRenewal({...ended, data: {...ended.data, company}} as never, choices),
    choices,
  );
  const sold = await saved({...request, ...papers});
  assert.deepEqual(await policyCovers(sold.quo_num), covers);
  assert.deepEqual([sold.company, sold.percent], [company, 18]);
});

test('the net premium of accident insurance excludes the stamp duty', async () => {
  const [{data}] = nonMotorPlans('PA', {personal: '1'});
  const {quo_num} = await ask('/system/save-plan-key-non', {flow: 'PA', company: 'ภูผาประกันภัย', ...data});
  const {amount} = await ask('/system/get_detailplan_by_quonum', {quo_num});
  // The duty is 0.4 percent on top of the net premium, so it is divided out, not subtracted: 1,004
  // baht including duty gives 1,000 net.
  assert.equal(amount, baht(amountOf(data.amount_inc) / 1.004));
});

test('travel cover ends with the journey, other cover after one or more years', async () => {
  const start = day(30);
  const lasts = async (flow: string, more: OpenRecord) => {
    const {quo_num} = await ask('/system/save-plan-key-non', {flow, company: 'ภูผาประกันภัย', amount_inc: 900, ...more});
    // The start of the cover is only set with the payment, so the history has to be read after it.
    await ask('/payment/save-payment-tran-nonmotor', {quo_num, date_warranty: start});
    const [{date_warranty, date_exp}] = (await ask('/system/get_detailhistory_all', {
      quo_num,
    })) as never as OpenRecord[];
    assert.equal(date_warranty, start);
    return date_exp;
  };
  assert.equal(await lasts('TRAVEL', {start_date: start, end_date: day(35)}), day(35));
  // "3 ปี" is three years, hence 36 months. Without a `waranty`, the next line expects one year.
  assert.equal(await lasts('HOME', {waranty: '3 ปี'}), monthsLater(start, 36));
  assert.equal(await lasts('PA', {}), monthsLater(start, 12));
});

test('multiplies the premium by the number of persons or years', () => {
  const price = (flow: string, asked: OpenRecord) => amountOf(nonMotorPlans(flow, asked)[0].data.amount_inc);
  // The last number is the expected ratio of the two prices. The journeys both have a `duration`
  // of 6, so only the change from a single traveller to a family explains the factor of 3. An
  // empty request for health insurance counts as one person.
  for (const [flow, one, more, times] of [
    ['PA', {personal: '1'}, {personal: '2'}, 2],
    ['HEALTH', {}, {personal: '2'}, 2],
    ['TRAVEL', {traveler_type: 'เดี่ยว', duration: 6}, {traveler_type: 'ครอบครัว', duration: 6}, 3],
    ['HOME', {waranty: '1 ปี'}, {waranty: '3 ปี'}, 3],
  ] as const)
    assert.equal(price(flow, more), times * price(flow, one), flow);
});

test('only plans that insure persons have age limits', () => {
  // Tests whether the field exists, not its value, so a minimum age of 0 would count as a limit
  // too.
  const hasAge = (flow: string, asked = {}) => 'min_age' in nonMotorPlans(flow, asked)[0].data;
  assert.deepEqual(
    ['PA', 'HEALTH', 'TRAVEL', 'HOME', 'TRANS', 'MISCELL'].filter((flow) => hasAge(flow)),
    ['PA', 'HEALTH', 'TRAVEL'],
  );
  // For this flow the type of insurance decides: income compensation insures a person, while the
  // flow without a type has no age limits.
  assert.ok(hasAge('MISCELL', {type_insure: 'ประกันชดเชยรายได้'}));
});

test('members always pay the price less the commission, agents only if they choose to', async () => {
  const plans = motorPlans(car).slice(0, 1);
  // The agent's `type_pay` decides whether the commission is deducted. The member gets the
  // deduction even with 0.
  for (const [user, type_pay, isNet] of [
    [agent, 0, false],
    [agent, 1, true],
    [member, 0, true],
  ] as const) {
    const request = motorQuotationBody(car, {...buyer, prb: 'no'}, plans);
    const [path, body] = getSaveRequest(comparedQuotationItem('AUTO', car, request, papers))!;
    const {quo_num} = await ask(path, body, user);
    const choices = {quo_num, type_pay, com_final: '2100.50', show_discount_ins: 300};
    await ask('/payment/save-payment-tran', choices, user);
    const {amount_inc_prb, show_price_payment} = await ask('/system/get_detail_follow', {quo_num}, user);
    // The discount of 300 applies in every case, the commission only to net payers. A price of
    // 10,000 becomes 9,700 in full or 7,599.50 net.
    assert.equal(show_price_payment, baht(amountOf(amount_inc_prb) - 300 - (isNet ? 2100.5 : 0)));
  }
});

test('whether a policy can be delivered by e-mail depends on the insurer, not on the selected method', async () => {
  const request = motorQuotationBody(car, {...buyer, prb: 'no'}, motorPlans(car));
  const [path, body] = getSaveRequest(comparedQuotationItem('AUTO', car, request, papers))!;
  for (const [company, isElectronic] of [
    ['ภูผาประกันภัย', 0],
    ['อันดามันประกันภัย', 1],
  ]) {
    // Keeps only the plans that mention this insurer, so the saved quotation cannot fall back on
    // another. `String` is needed because the rows mix text and numbers, which gives `company` a
    // type of either.
    const plans = body.plans?.filter((plan) => plan.includes(String(company)));
    const {quo_num} = await ask(path, {...body, plans});
    // Saves the payment twice for the same quotation: the method must change each time while
    // `show_policy` stays the same.
    for (const show_ems_type of ['ems', 'nor']) {
      await ask('/payment/save-payment-tran', {quo_num, show_ems_type});
      const told = await ask('/system/get_detailplan_by_quonum', {quo_num});
      assert.deepEqual([told.show_policy, told.show_ems_type], [isElectronic, show_ems_type]);
    }
  }
});
