/*
 * Follows life insurance plans through the app's own request builders and the mock server's
 * endpoint handlers, without HTTP. `issue` turns a package into a priced quotation, and the tests
 * save such plans or ones keyed in by hand, then read them back through other endpoints. All tests
 * share one `world`, so jobs accumulate and counts have to be compared with an earlier count. The
 * last test compares the premiums stated in the seeded packages with the calculation.
 */
import './environment';
import assert from 'node:assert/strict';
import {test} from 'node:test';
import type {LifeQuotationItem} from '@/core/records/life';
import type {OpenRecord} from '@/core/types/records';
import {packageChoice, premiumRequest, quotedPackage} from '@/life/packages/premium';
import {lifeQuotationBody, lifeQuotationItem} from '@/life/quotation/quotationBodies';
import {apiRoutes} from './api/all';
import {day} from './clock';
import {lifePackages} from './seed/lifePackages';
import {lifePremium} from './world/lifePremium';
import {World} from './world/world';

const world = new World(() => {});
const agent = world.find('KV10001')!;

/** Calls the endpoint of a path as a user. `given` is both the body and the query. */
async function ask(path: string, given: OpenRecord = {}, user = agent): Promise<OpenRecord> {
  // Calls the handler directly, so the checks of the session and of required parameters in
  // `serveRoutes` don't run, and the result isn't wrapped in a response.
  const route = apiRoutes.find((known) => known.path === path)!;
  return (await route.answer({body: given, query: given, files: [], world, token: '', user})) as OpenRecord;
}

/**
 * Compares only the keys in `wanted`, so `record` may have others. A key that is absent from
 * `record` counts as `undefined` and fails against a wanted value.
 */
const holds = (record: OpenRecord, wanted: OpenRecord) =>
  assert.deepEqual(Object.fromEntries(Object.keys(wanted).map((key) => [key, record[key]])), wanted);

/** Issues a life insurance quotation for a man who pays the premium every three months. */
async function issue(): Promise<LifeQuotationItem> {
  // Takes a package with additional covers, so that the comparison of premiums involves more than
  // the main cover.
  const set = lifePackages.find(({additional}) => additional?.length)!;
  const birth = {birth_day: '05', birth_month: '09', birth_year: '2533'};
  const answers = {...birth, title: 'นาย', name: 'สมชาย', lastname: 'ใจดี', tel: '0812345678'};
  const asked = premiumRequest(set, {...answers, gender: 'ชาย', pay_period: 'ราย 3 เดือน'})!;
  // The quoted premium goes into the choice, and the choice into both the request for the PDF and
  // the item that is returned. Its `SaveOBJ` is what the app sends to save the plan.
  const told = await ask('/life/get-premium-life', asked);
  const choice = packageChoice(quotedPackage(asked, told as never, false), answers, false);
  const assured = {assuredTitle: 'นาย', assuredName: 'สมชาย', assuredLastname: 'ใจดี', assuredTel: '0812345678'};
  const body = lifeQuotationBody(choice, assured);
  return lifeQuotationItem(choice, assured, body, (await ask('/quotation/generate_pdf_life', body)) as never);
}

test('saving a life plan twice creates only one job', async () => {
  const {SaveOBJ, quo_num, DetailObj} = await issue();
  const before = world.jobs.length;
  // Both calls have to return the same number, so a repeated request leads to the existing job.
  for (const _ of [1, 2]) assert.deepEqual(await ask('/system/save-plan-life', SaveOBJ), {quo_num});
  assert.equal(world.jobs.length, before + 1);

  const {main, additional, total_premium_per_period} = DetailObj;
  const premiums = [main, ...additional!].map((cover) => [cover!.name_package, cover!.premium]);
  const saved = await ask('/system/get_information_life_by_quonum', {quo_num});
  // The year of birth 2533 is in the Buddhist calendar and comes back as 2533 - 543 = 1990.
  // `total_premium` is the sum over all covers, while `total_premium_per_period` is the price of
  // one payment.
  holds(saved, {
    quo_num,
    title: 'นาย',
    name: 'สมชาย',
    lastname: 'ใจดี',
    tel: '0812345678',
    sex: 'M',
    birthDate: '1990-09-05',
    pay_period: 'ราย 3 เดือน',
    total_premium_per_period,
    total_premium: premiums.reduce((sum, [, premium]) => sum + Number(premium), 0),
  });
  assert.deepEqual(
    [saved.main, ...saved.additional].map(({name_package, premium}) => [name_package, premium]),
    premiums,
  );
  const payment = await ask('/system/get_detailplan_life_by_quonum', {quo_num});
  holds(payment, {quo_num, name: 'สมชาย ใจดี', premium_per_period: total_premium_per_period, pay_period: 'ราย 3 เดือน'});
});

test('a member can buy a life plan for another person', async () => {
  const member = world.find('KV50001')!;
  const insured = {title: 'เด็กหญิง', name: 'มะลิ', lastname: 'มีนา', tel: '0812345678'};
  const main = {name_package: 'ออม', sum_insured: '300000', premium: '12000'};
  const plan = {...insured, age: '12', sex: 'F', pay_period: 'รายปี', main, additional: []};
  const {quo_num} = await ask('/system/save-plan-life-key', plan, member);
  // The insured person's details must come back, not those of the member who is signed in.
  holds(await ask('/system/get_information_life_by_quonum', {quo_num}, member), insured);
});

test("a member doesn't have to sign after answering health questions, even if they are only about the payer", async () => {
  const member = world.find('KV50001')!;
  const main = {name_package: 'ออม', sum_insured: '300000', premium: '12000'};
  // 3000 days make the child about eight years old, so a payer has to answer questions too.
  const child = {title: 'เด็กหญิง', name: 'มะลิ', lastname: 'มีนา', birthDate: day(-3000)};
  const {quo_num} = await ask('/system/save-plan-life', {...child, main, additional: []}, member);
  const {questionList, questionList_payer} = await ask('/system/get_information_life_by_quonum', {quo_num}, member);
  assert.deepEqual([questionList, questionList_payer], [[], ['Q4', 'Q7']]);

  const parents = {father_name: 'ก', mother_name: 'ข'};
  const payer = {payer_birthDate: '1980-01-01', payer_name: 'ก', payer_idcard: '1', payer_zipcode: '10330'};
  // Has no `question`, because the list of questions for the insured child is empty.
  const question_payer = {Q4: {answer: 'ไม่เคย'}, Q7: {height: '170'}};
  const application = {...child, ...parents, ...payer, quo_num, idcard: '1100200300405', question_payer};
  await ask('/system/save-information-life', application, member);
  const {status} = await ask('/system/get_information_life_by_quonum', {quo_num}, member);
  assert.equal(status, 'wait-key');
});

test('rounds up a premium only if it is paid several times a year', async () => {
  // The covers cost 12,345.67 + 3,700.45 = 16,046.12 a year. A quarter of this is 4,011.53, which
  // is rounded up to 4,012, whereas the yearly price keeps its decimals.
  for (const [pay_period, price] of [
    ['รายปี', 16_046.12],
    ['ราย 3 เดือน', 4_012],
  ]) {
    const main = {name_package: 'ออม', sum_insured: '300000', premium: '12,345.67'};
    const plan = {name: 'สมชาย', pay_period, main, additional: [{name_package: 'ชดเชย', premium: '3,700.45'}]};
    const {quo_num} = await ask('/system/save-plan-life-key', plan);
    const {amount_inc, premium_per_period} = await ask('/system/get_detailplan_life_by_quonum', {quo_num});
    assert.equal(premium_per_period, price);
    // `amount_inc` remains the unrounded price of the whole year, even if a single payment is
    // rounded up.
    assert.equal(amount_inc, pay_period === 'รายปี' ? price : 16_046.12);
  }
});

test('job details show the payment method', async () => {
  // The payment period is added in brackets for payment by instalments, but not for a bank
  // transfer.
  for (const [pay_period, chanel_main, told] of [
    ['รายเดือน', 'ผ่อนชำระ', 'ผ่อนชำระ (รายเดือน)'],
    ['รายปี', 'โอนเงิน', 'โอนเงิน'],
  ]) {
    const main = {name_package: 'ออม', premium: '12000'};
    const {quo_num} = await ask('/system/save-plan-life-key', {name: 'สมชาย', pay_period, main, additional: []});
    await ask('/payment/save-payment-tran-life', {quo_num, chanel_main});
    const [job] = (await ask('/system/get_detailhistory_all', {quo_num})) as OpenRecord[];
    assert.equal(job.ch_main, told);
  }
});

test('life packages show the premium for a woman of the minimum age', () => {
  const priced = lifePackages.filter(({total_premium}) => total_premium);
  for (const {set_package_name, main, additional = [], min_age, ...shown} of priced) {
    const quote = lifePremium({
      set_package_name,
      main,
      additional,
      age: min_age,
      sex: 'F',
      pay_period: 'รายเดือน',
      isMember: true,
    });
    // Adds up the discount of each cover, so a premium of 10,000 with 10 percent contributes
    // 1,000.
    const discount = [quote.main, ...quote.additional].reduce(
      (sum, {premium, discount_percent}) => sum + (premium * Number(discount_percent)) / 100,
      0,
    );
    assert.equal(quote.total_premium, shown.total_premium);
    // Without a discount, `discount &&` yields 0, so such a package has to state 0 as its
    // discounted premium.
    assert.equal(discount && Math.round(quote.total_premium - discount), shown.total_premium_with_discount);
    // A yearly premium of 10,000 would give 833.33 a month, rounded up to 834.
    assert.equal(quote.total_premium_per_period, Math.ceil(quote.total_premium / 12));
  }
  // Makes sure that the comparison of discounted premiums has covered at least one package with a
  // discount.
  assert.ok(priced.some(({total_premium_with_discount}) => total_premium_with_discount));
});
