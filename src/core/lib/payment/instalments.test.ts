/*
 * Checks the arithmetic of premiums, commissions and instalment plans with exact results, since
 * the order of the calculations and the rounding up of instalments affect the last digits.
 * Non-motor plans depend on the count, lead time and flow, whereas car plans come from a condition
 * code. The due date functions, whose lead times select the non-motor plans, are checked against a
 * fixed time.
 */
import {checkOverInstall, checkOverTime, getOverTime} from '@/core/lib/dates/dueDates';
import {calAmount, calAmountTaxi, calInstallment, calInstallmentSpecial} from './instalments';
import {addAmount, amountBeforeVat, amountNonVat, comTop, getTypePay, getTypePayCredit, getTypePayNon} from './money';

test('deducts value-added tax and stamp duty from a premium', () => {
  expect([amountBeforeVat(10_000), amountBeforeVat('10000'), amountNonVat(10_000)]).toEqual([
    '9308.39',
    '9308.39',
    '9960.16',
  ]);
  expect([amountBeforeVat(''), amountBeforeVat(0), amountNonVat(undefined)]).toEqual([0, 0, 0]);
});

// 1 % of 10,600 is 106, less 1 % of that is 104.94. An empty premium counts as 0, but two of them
// give the number 0 instead of a string.
test('calculates the top-up commission on two premiums', () => {
  expect([comTop(10_000, 600), comTop(10_000, ''), comTop('', '')]).toEqual(['104.94', '99.00', 0]);
});

// "1.2.3" isn't a number even after cleaning, and only two such amounts give an empty string.
// "abc" is cleaned to an empty string, which counts as 0.
test.each([
  ['10,000', '645.21', '10,645.21'],
  ['1,000', 500, '1,500'],
  ['1.2.3', '4.5.6', ''],
  ['1.2.3', 500, '0'],
  ['abc', 500, '500'],
  [0, 0, '0'],
])('the sum of %j and %j is %j', (a, b, sum) => expect(addAmount(a, b)).toBe(sum));

// Plans for 8 instalments and for the flow TRANS don't need a lead time. The 826 comes from
// 0.06875 * 12,000, which is 825 on paper but slightly more in floating point, so it is rounded
// up.
test.each<[number, number | string, string | undefined, string, string[]]>([
  [10_000, '7', 'over', 'PA', ['P0106 2000 (2,000*1)+(1,600*5) บาท']],
  [
    10_000,
    7,
    'over60',
    'PA',
    ['P0106 2000 (2,000*1)+(1,600*5) บาท', 'P0206 2000 (2,000*2)+(1,500*4) บาท', 'P0306 1500 (1,500*2)+(1,750*4) บาท'],
  ],
  [12_000, 10, 'over30', 'HOME', ['P0110 3600 (3,600*1)+(1,800*1)+(826*8) บาท', 'P0210 2400 (2,400*2)+(900*8) บาท']],
  [10_000, 8, undefined, 'HOME', ['P0108 2000 (2,000*2)+(1,000*6) บาท']],
  [10_000, 6, undefined, 'TRANS', ['P0301 5000 ((5,000*1)+(2,500*2) บาท)']],
  [10_000, 3, 'over30', 'HOME', ['P0301 3334 (3,334*3) บาท']],
  [0, 3, 'over', 'HOME', ['P0301 0 (*3) บาท']],
  [10_000, 3, undefined, 'HOME', []],
  [10_000, 5, 'over', 'HOME', []],
])(
  'for %d baht in %s instalments, with the lead time "%s" and the flow %s, returns the plans %j',
  (total, count, band, flow, plans) => {
    const {data_plan} = calInstallment(total, count, '', '', '', band, flow);
    expect(data_plan.map(({value, first_price, label}) => `${value} ${first_price} ${label}`)).toEqual(plans);
  },
);

// With 8 instalments the result is `[0, 0]` although there is a plan; with 7 it is `[0, 0]`
// because no plan is offered without a lead time.
test('`insts` contains the amounts of the last instalment plan', () => {
  const inst = (count: number, band?: string) => calInstallment(10_000, count, '', '', '', band, 'HOME').insts;
  expect(inst(7, 'over30')).toEqual([2000, '(2,000*2)', '(1,500*4)']);
  expect([inst(8, 'over'), inst(7)]).toEqual([
    [0, 0],
    [0, 0],
  ]);
});

// With "257502", 25 % of 18,000 is 4,500; adding 645.21 and rounding up gives 5,146, and the other
// 13,500 is split into five parts of 2,700.
test.each([
  ['257502', 'yes', '', 5146, ['(5,146*1)', '(2,700*5)']],
  ['000002', 'yes', '', 3646, ['(3,646*1)', '(3,000*5)']],
  ['000002', 'no', '', 3000, ['(3,000*6)']],
  ['000002', 'yes', '2c2p-inst', 3000, ['(3,000*6)']],
  ['', 'yes', '', 0, []],
])(
  'with the condition %s, compulsory cover "%s" and the payment type "%s", the first instalment is %d baht',
  (code, prb, way, first_price, arr_price) => {
    expect(calAmount(18_000, 6, code, prb, 645.21, way)).toEqual({first_price, arr_price});
  },
);

// "60" is padded to 6,000 baht, which stays a string, and the other 24,000 is split by 5. The "35"
// doesn't affect the amounts.
test('the first instalment for a taxi is a fixed amount', () => {
  expect(calAmountTaxi(30_000, 6, '603502')).toEqual({first_price: '6000', arr_price: ['(6,000*1)', '(4,800*5)']});
  expect(calInstallmentSpecial('30000', '6', '603502', '730', 'no', 0, 0)).toEqual({
    insts: ['6000', '(6,000*1)', '(4,800*5)'],
    data_plan: [{first_price: '6000', label: '(6,000*1)+(4,800*5) บาท'}],
  });
});

test("a taxi's premium can also be split into equal instalments", () => {
  expect(calInstallmentSpecial('5695', '3', '000002', 730, 'yes', 0, 0)).toEqual({
    insts: [1899, '(1,899*3)'],
    data_plan: [{first_price: 1899, label: '(1,899*3) บาท'}],
  });
});

// The remainder has to exceed the limit: 10 - 10 leaves 0, so 10 % allows only 8 instalments. For
// cards, 4.5 gives 1.5, which is the limit itself and not a number of instalments.
test('returns the highest number of instalments that a commission allows', () => {
  expect([10, 10.5, 3].map(getTypePay)).toEqual([8, 10, 0]);
  expect([4.5, 4.6, 12].map(getTypePayCredit)).toEqual([1.5, 3, 10]);
  expect([6, 6.01, 2].map(getTypePayNon)).toEqual([3, 6, 0]);
});

// Months count from 0, so `now` is 3 May at 13:00. A payment due that day isn't overdue yet, but
// an empty date counts as overdue. 2 June is 30 days away and 2 July 60, the first days of
// "over30" and "over60".
test('calculates how many days a payment is overdue, and the lead time until cover starts', () => {
  const now = new Date(2024, 4, 3, 13);
  expect(['2024-05-02', '2024-05-03', ''].map((date) => checkOverTime(date, now))).toEqual([true, false, true]);
  expect(['2024-05-01', '2024-05-03', '2024-05-04', '2024-05-06'].map((date) => getOverTime(date, now))).toEqual([
    2, 0, 0, -2,
  ]);
  const leads = ['2024-04-01', '2024-06-01', '2024-06-02', '2024-07-01', '2024-07-02', 'x'];
  expect(leads.map((date) => checkOverInstall(date, now))).toEqual([
    'over',
    'over',
    'over30',
    'over30',
    'over60',
    undefined,
  ]);
});
