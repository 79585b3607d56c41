/*
 * Checks the app's payment calculations against the mock server's route handlers, which are called
 * directly, without HTTP. `quoted` saves a quotation and reads its details back; `paid` calculates
 * a payment from those details, saves it and reads the resulting job. The tests then compare the
 * app's values with the server's figures. All requests share one `world` and one agent, and the
 * server's environment is imported before the modules that follow it.
 */
import '../../server/environment';
import type {MotorCheckItem} from '@/core/records/car';
import type {PaymentRecord} from '@/core/records/payment';
import type {OpenRecord} from '@/core/types/records';
import {calculateMotorForAgent} from '@/payment/amounts/calculateMotorForAgent';
import type {PaymentChange} from '@/payment/amounts/calPayment';
import {agentPaymentBody} from '@/payment/family/agentPaymentBody';
import {initialPaymentValues, parseQuotedFigures} from '@/payment/family/initialPaymentValues';
import {comparedQuotationItem, motorQuotationBody} from '@/quoting/compare/planRequest';
import {getSaveRequest} from '@/quoting/quotation/getSaveRequest';
import {payment} from '../../server/api/payment';
import {payable} from '../../server/api/system/payable';
import {tracking} from '../../server/api/system/tracking';
import {waiting} from '../../server/api/system/waiting';
import {amountOf, baht} from '../../server/world/money';
import {motorPlans} from '../../server/world/motorPrices';
import {World} from '../../server/world/world';

// These tests create no PDFs, and `pdfkit` doesn't load alongside the app's modules.
jest.mock('pdfkit', () => ({}));

const world = new World(() => {});
const agent = world.find('KV10001')!;

async function ask(path: string, given: OpenRecord): Promise<OpenRecord> {
  // Takes the first handler whose path matches exactly. An unknown path makes the next line throw.
  const route = [...payment, ...payable, ...waiting, ...tracking].find((known) => known.path === path)!;
  // The same data serves as body and query, so a handler may read either.
  return (await route.answer({body: given, query: given, files: [], world, token: '', user: agent})) as OpenRecord;
}

const car = {idcar: '110', type: '1', assured_insurance_capital1: 450_000} as OpenRecord as MotorCheckItem;
/**
 * The tests treat a `type_pay` of 0 as payment in full and any other number as instalments.
 */
const ways: OpenRecord[] = [
  {chanel_main: 'โอนเงิน', type_pay: 0},
  {chanel_main: 'ผ่อนชำระ', type_pay: 6},
  {chanel_main: 'ผ่อนบัตรเครดิต', type_pay: 3},
];

/** Saves a quotation with instalments, and returns the data with which its payment screen starts. */
async function quoted(answers: OpenRecord, plan = motorPlans(car)[0]): Promise<OpenRecord> {
  const request = motorQuotationBody(car, {name: 'มานี', ...answers}, [plan]);
  const [path, body] = getSaveRequest(
    comparedQuotationItem('AUTO', car, request, {url: '', url_img: '', filename: ''}),
  )!;
  // Overrides the body's own `type_pay`, so the quotation is saved with instalments whichever way
  // it is paid later.
  const {quo_num} = await ask(path, {...body, type_pay: 10});
  return ask('/system/get_detailplan_by_quonum', {quo_num});
}

/** Saves a payment. Returns the values that the app calculated, and the job as the server then returns it. */
async function paid(detail: OpenRecord, choices: OpenRecord): Promise<[values: PaymentRecord, job: OpenRecord]> {
  const {quo_num} = detail;
  const quotedFigures = parseQuotedFigures(detail, await ask('/system/get_com_cheer', {quo_num}));
  const before = initialPaymentValues(detail, {quo_num});
  // Describes the choice of a payment method as a change: `before` holds the initial values,
  // `candidate` the same values with the choices applied.
  const change: PaymentChange = {
    candidate: {...before, ...choices},
    key: 'chanel_main',
    before,
    quotedFigures,
    isKVX: false,
  };
  // The calculated fields come last, so they replace those of the candidate.
  const values = {...change.candidate, ...calculateMotorForAgent(change, () => {})};
  await ask('/payment/save-payment-tran', agentPaymentBody(values, quotedFigures));
  return [values, await ask('/system/get_detail_follow', {quo_num})];
}

test('government officers pay the displayed price if they pay in full', async () => {
  const usual = motorPlans(car);
  for (const [at, plan] of motorPlans({...car, is_government_officer: 1}).entries()) {
    const {amount_inc: price, amount_inc_gpf: premium = 0} = plan.data;
    // Pairs the two lists by position: an officer's premium before the discount must equal the
    // usual price of the same plan.
    expect(premium).toBe(usual[at].data.amount_inc);
    const detail = await quoted({prb: 'no', is_government_officer: true}, plan);
    expect([detail.amount_inc, detail.show_price_payment]).toEqual([premium, price]);
    for (const way of ways) {
      const [{amount_pay, discount_government}, job] = await paid(detail, way);
      const fund = amountOf(discount_government);
      // Paid in full, the discount is exactly the difference: with a premium of 10,000 and a price
      // of 9,000, it is 1,000. With instalments, it only has to be above zero.
      expect(way.type_pay ? fund > 0 : fund === baht(premium - price)).toBe(true);
      const left = baht(premium - fund);
      // The app's amount is converted first, but the two figures of the job must already be
      // numbers, as `toEqual` doesn't convert strings.
      expect([amountOf(amount_pay), job.show_price_ins, job.show_price_payment]).toEqual([left, left, left]);
    }
  }
});

test('the parts of a commission add up to its total for every payment method', async () => {
  const detail = await quoted({prb: 'yes'});
  for (const way of ways) {
    // The discount and the EMS delivery give the deductions below something to count.
    const [, job] = await paid(detail, {...way, discount: '100', chanel_trans: 'EMS'});
    const sum = (...keys: string[]) => keys.reduce((total, key) => total + amountOf(job[key]), 0);
    const earned = sum('show_com_ins', 'show_com_prb', 'com_cheer');
    const taken = sum('discom', 'show_discount_ins', 'show_ems_price', 'distax');
    // `discom` may be above zero only with instalments.
    expect(amountOf(job.discom) > 0).toBe(way.type_pay > 0);
    // If 2,000 is earned and 300 taken, the job's total must be 1,700.
    expect(baht(earned - taken)).toBe(amountOf(job.show_price_com_count));
  }
});
