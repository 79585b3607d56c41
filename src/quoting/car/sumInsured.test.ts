/*
 * Pins down how the sum insured is derived, limited, remembered and counted. Each function takes
 * the current state and returns a patch, so tests with several steps merge every patch into `now`
 * before the next call. `state` and `bounded` provide starting points in which the shown sum and
 * the accepted sum agree.
 */
import {
  enteredSumPatch,
  isAllowedSum,
  type SumState,
  settledSumPatch,
  sumPatchAfterOption,
  sumPatchFromLastYear,
  sumStep,
} from './sumInsured';

const state = (more: Partial<SumState> = {}): SumState => ({
  assured_insurance_capital1: '300000',
  accepted_sum: '300000',
  sums_by_basis: {},
  round_count: 0,
  type: 'ชั้น 1 ซ่อมอู่',
  type_code: 'T1',
  car_price: '300000',
  ...more,
});
/**
 * With a car price of 300000, this state accepts sums from 100000 to 500000, which the limit tests
 * rely on.
 */
const bounded = (more: Partial<SumState> = {}) =>
  state({type: 'ชั้น 3+ ซ่อมอู่', type_code: 'T3', assured_insurance_capital1: '100000', accepted_sum: '100000', ...more});

// The expected sums are 65% of last year's for brand 4 and 90% for brand 1, before rounding. An
// empty or zero sum falls back to the car's price of 300000.
test.each([
  ['500000', 4, '330000'], // 325,000 is rounded up
  ['150000', 1, '140000'], // 135,000 is rounded up, too
  ['700000', '4', '460000'],
  ['50000', 4, '33000'], // 32,500 is rounded to thousands
  ['10000', 1, '9000'],
  ['5,555', 1, '4999.5'],
  ['', 1, '300000'],
  ['0', 1, '300000'],
])("for last year's sum insured %j and the brand %j, sets the new sum %j", (before, brand, sum) => {
  expect(sumPatchFromLastYear(state(), before, brand)).toMatchObject({
    assured_insurance_capital1: sum,
    accepted_sum: sum,
  });
});

test("uses a fixed sum for the insurance type T6 if last year's sum is missing", () => {
  expect(sumPatchFromLastYear(state({type_code: 'T6'}), '', 1).accepted_sum).toBe('200000');
});

test.each([
  ['T3', 'T1', '300000', '300000', 10_000],
  ['T3', '', '300000', '300000', 10_000],
  ['T1', 'T6', '300000', '200000', 10_000],
  ['T1', 'T2', '300000', '100000', 50_000],
  ['', 'T3', '100000', '100000', 50_000],
  ['', 'T3', '99999', '50000', 50_000],
])(
  'when the insurance type changes from %j to %j for a car worth %s, sets the sum insured to %s',
  (before, type_code, car_price, sum, step) => {
    // No sums are stored in either state, so the result is the starting sum of the new type and
    // not a restored one.
    const {accepted_sum} = sumPatchAfterOption(state({type_code: before}), state({type_code, car_price}));
    expect([accepted_sum, sumStep(type_code)]).toEqual([sum, step]);
  },
);

test('restores the previous sum when the user returns to an insurance type', () => {
  // Starts without a type, so choosing T1 keeps the 300000 that is already there.
  let now = state({type_code: ''});
  const choose = (type_code: string) => {
    // The patch is computed from the states before and after the change, so `now` must still hold
    // the old type when it is passed.
    now = {...now, type_code, ...sumPatchAfterOption(now, {...now, type_code})};
    return now.assured_insurance_capital1;
  };
  const enter = (sum: string) => {
    now = {...now, ...enteredSumPatch(now, sum)};
  };
  choose('T1');
  enter('250000');
  expect(choose('T3')).toBe('100000');
  enter('150000');
  expect(choose('T6')).toBe('200000');
  enter('220000');
  // T1H brings back the sum entered for T1, and T2 the one entered for T3, because these types
  // share a stored sum. T6 has its own.
  expect(['T1H', 'T2', 'T6'].map(choose)).toEqual(['250000', '150000', '220000']);

  // Entering last year's sum replaces all stored sums, whichever type is selected.
  choose('T3');
  now = {...now, ...sumPatchFromLastYear(now, '400000', 1)};
  // 90% of 400000 gives 360000 for T1 and T3, while T6 returns to its fixed 200000. The 220000
  // entered before is gone.
  expect(['T1', 'T6', 'T3'].map(choose)).toEqual(['360000', '200000', '360000']);
  now = {...now, ...sumPatchFromLastYear(now, '', 1)};
  expect(['T1', 'T6'].map(choose)).toEqual(['300000', '200000']);
});

test.each([
  ['', 'T1'],
  ['T1', 'T1'],
  ['T2', 'T3'],
])('keeps the entered sum when the insurance type changes from %j to %j', (before, type_code) => {
  expect(sumPatchAfterOption(state({type_code: before}), state({type_code}))).toEqual({});
});

// The lower limit falls to 50000 or less for a car worth 100000, and the change of repair type in
// the last row lifts the upper limit above 500000.
test.each([
  [bounded(), '99999', false],
  [bounded(), '100000', true],
  [bounded(), '500000', true],
  [bounded(), '550000', false],
  [bounded(), '', false],
  [bounded({car_price: '100000'}), '50000', true],
  [bounded({type: 'ชั้น 3+ ซ่อมห้าง'}), '900000', true],
])('allows only a sum within the limits for the car and the insurance type (case %#)', (before, sum, allowed) => {
  expect(isAllowedSum(before, sum)).toBe(allowed);
});

test('restores the last accepted sum if the entered sum is outside the limits', () => {
  const before = bounded();
  // A rejected sum yields undefined, whereas `settledSumPatch` puts the accepted 100000 back.
  expect(enteredSumPatch(before, '50000')).toBeUndefined();
  expect(settledSumPatch({...before, assured_insurance_capital1: '50000'})).toEqual({
    assured_insurance_capital1: '100000',
    accepted_sum: '100000',
  });
});

test('counts how many times in a row the user has raised the sum insured', () => {
  let now = bounded();
  for (const sum of ['150000', '200000', '250000']) now = {...now, ...enteredSumPatch(now, sum)};
  expect(now).toMatchObject({round_count: 3, accepted_sum: '250000'});
  // Settling a typed sum that was never entered counts as a raise too, so 300000 after 250000
  // makes four.
  now = {...now, ...settledSumPatch({...now, assured_insurance_capital1: '300000'})};
  expect(now.round_count).toBe(4);
  // Settling again changes nothing, so the same raise is not counted twice. Lowering the sum sets
  // the count back to 0.
  expect(settledSumPatch(now)).toEqual({});
  expect(enteredSumPatch(now, '250000')?.round_count).toBe(0);
});
