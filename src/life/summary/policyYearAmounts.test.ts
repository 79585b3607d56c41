/*
 * Runs the policy-year figures, the plan facts and the pie slices on one generated plan. `plan`
 * builds twenty yearly rows from the given age, and each test overrides fields of `main`, strips
 * columns or cuts rows before passing it on. Some amounts are strings and others numbers, so the
 * sums also depend on parsing.
 */
import type {LifeSummary} from '@/core/records/life';
import {pieSlices} from './pieSlices';
import {getCoveredAgeRange, planFacts, policyYearAmounts} from './policyYearAmounts';

type Main = Partial<LifeSummary['main']>;

/** Returns an amount as a string, as the server may send it. */
const asText = (amount: number) => amount.toFixed(2) as unknown as number;

/** A plan with the same premium every year, and a cash-back in the second year. */
const plan = (main: Main = {}, age = 30): LifeSummary => ({
  age,
  main: {name_package: 'ออมมั่นคง', type: 'สะสมทรัพย์', coverage_time: 20, pay_time: 10, sum_insured: '300000', ...main},
  table: Array.from({length: 20}, (_, year) => ({
    age: age + year,
    premium: 10_000,
    total_premium: 10_000 * (year + 1),
    payback: year === 1 ? 10_000 : 0,
    total_payback: year ? 10_000 : 0,
    discount_amount: asText(50),
    premium_with_discount: asText(9_950),
  })),
  additional: [
    {name_package: 'ค่ารักษา', table: [{age: age + 5, premium: asText(200), percent_discount: 10}]},
    {name_package: 'ชดเชย', table: [{age: age + 5, premium: asText(100), percent_discount: 0}]},
    {name_package: 'อุบัติเหตุ', premium: 700},
  ],
});

test('returns the premiums of a year', () => {
  // Age 35 is the sixth row: 60,000 of 200,000 is 30 percent, and the single cash-back of 10,000
  // is 5 percent. The third rider has no table, so its 700 isn't in `add_premium`.
  expect(policyYearAmounts(plan(), 35)).toMatchObject({
    sumYear: 6,
    premium: 10_000,
    add_premium: 300,
    total_premium: 60_000,
    all_premium: 200_000,
    premium_percentage: 30,
    payback_percentage: 5,
    death_case: 0,
  });
  expect(policyYearAmounts(plan(), 36).add_premium).toBe(0);
});

test("adds up a member's discounts on the plan and its riders", () => {
  // The discount is 50 on the plan plus 10 percent of 200 on the first rider. The price is 9,950 +
  // 300 - 20.
  expect(policyYearAmounts(plan(), 35)).toMatchObject({total_discount: 70, total_after_discount: 10_230});
});

test('members pay the full price if no discount is known', () => {
  const {table, ...rest} = plan();
  const bare = table.map(({discount_amount, premium_with_discount, ...row}) => row);
  expect(policyYearAmounts({...rest, table: bare}, 30).total_after_discount).toBe(10_000);
});

test.each([36, 49])('uses the last known figures for the age %i if the table ends earlier', (age) => {
  const summary = plan();
  // The last row left is for age 35. Rider rows are matched by that row's age, hence 300 even at
  // 49, while `sumYear` still counts up to the requested age.
  const table = summary.table.slice(0, 6);
  expect(policyYearAmounts({...summary, table}, age)).toMatchObject({
    sumYear: age - 29,
    total_premium: 60_000,
    add_premium: 300,
  });
});

// With a whole life plan, `coverage_time` is an age, so 90 ends at 89; otherwise 30 + 20 - 1 gives
// 49.
test.each<[string, Main, number, [first: number, last: number], string[]]>([
  ['a term life plan', {type: 'ชั่วระยะเวลา'}, 30, [30, 49], ['39 ปี', '10 ปี', '20 ปี']],
  ['a savings plan', {}, 36, [36, 55], ['45 ปี', '10 ปี', '20 ปี']],
  ['a whole life plan', {type: 'ตลอดชีพ', coverage_time: '90'}, 30, [30, 89], ['39 ปี', '10 ปี', 'ถึง 90 ปี']],
  [
    'a plan with premiums up to a certain age',
    {type: 'ตลอดชีพ', coverage_time: 90, pay_type: 'until', pay_time: '60'},
    30,
    [30, 89],
    ['60 ปี', 'ถึง 60 ปี', 'ถึง 90 ปี'],
  ],
  ["a child's plan", {type: 'ชั่วระยะเวลา', coverage_time: 8, pay_time: 4}, 3, [3, 10], ['6 ขวบ', '4 ปี', '8 ปี']],
])('returns the ages and key facts of %s', (_, main, age, [min, max], facts) => {
  const summary = plan(main, age);
  expect(getCoveredAgeRange(summary)).toEqual({min, max});
  expect(planFacts(summary).map(([, fact]) => fact)).toEqual([...facts, '300,000 บาท']);
});

test('the labels of narrow slices in the pie chart do not overlap', () => {
  const [rest, paid, back] = pieSlices(30, 5);
  expect([rest.share, paid.share, back.share]).toEqual([70, 30, 5]);
  expect(rest.length + paid.length + back.length).toBeCloseTo(1);
  expect(back.start).toBeCloseTo(100 / 105);

  // The label centres start only 1/101 of the circle apart, so both are shifted outwards equally
  // until they are 0.11 apart.
  const [, narrow, next] = pieSlices(1, 1);
  expect(next.label - narrow.label).toBeGreaterThan(0.1);
});
