/*
 * Runs `textInstall` on motor, non-motor and life payments, and compares the plan that is selected
 * by default. Each row spreads one of the base records and overrides the values that matter, and
 * `textOf` reduces the result to four values. The last test checks that the shared form field
 * stays unchanged.
 */
import type {PaymentRecord} from '@/core/records/payment';
import {install_plan} from '@/forms/payment/payment';
import {textInstall} from './instalmentChoice';

/**
 * The compulsory cover (`priceprb`) is part of `amount_pay`: 19,645.21 less 645.21 leaves 19,000
 * to split.
 */
const motor = {amount_inc: '20,000.00', amount_pay: '19,645.21', priceprb: '645.21', discount: '1,000', prb: 'yes'};
const car = {...motor, type_pay: 6, condition_install: '000002', no_car: '110'};
const home: Partial<PaymentRecord> = {amount_pay: '10,000', type_pay: 3, over_warranty: 'over'};
const life = {pay_period: 'รายเดือน', amount_pay: 12_000, type_pay: 6};
/**
 * A monthly life premium takes this plan as it is, so the 12,000 baht and `type_pay` of `life`
 * have no effect on the result.
 */
const period = {label: '(1,050*12) บาท', value: 'M', first_price: 1050};

const textOf = (values: object, flow?: string) => {
  const {first_price, arr_price, install_plan_value, str} = textInstall({quo_num: 'KV1', ...values}, flow);
  // Joining turns an empty `arr_price` into '', so a payment without a plan yields four empty
  // strings.
  return [first_price, arr_price.join(' '), install_plan_value, str];
};

// Expected instalments are rounded up to whole baht. In the first row, 19,000 / 6 gives 3,167, and
// the first instalment adds the compulsory cover: 3,167 + 645.21 becomes 3,813. Online, the cover
// is split too: 19,645.21 / 6 gives 3,275. The taxi also has its whole 30,000 split, as 6,000 + 5
// * 4,800.
test.each<[string, object, string | undefined, unknown[]]>([
  ['equal instalments with compulsory cover', car, undefined, [3813, '3,813*1 3,167*5', '', '(3,813*1)+(3,167*5)']],
  // In floating point, 8,467.28 minus 967.28 is slightly more than 7,500.
  [
    'equal instalments without a rounding error',
    {...car, amount_pay: '8,467.28', priceprb: '967.28', type_pay: 3},
    undefined,
    [3468, '3,468*1 2,500*2', '', '(3,468*1)+(2,500*2)'],
  ],
  [
    'a first instalment of 25 %',
    {...car, condition_install: '257502'},
    undefined,
    [5396, '5,396*1 2,850*5', '', '(5,396*1)+(2,850*5)'],
  ],
  [
    'an online card payment, regardless of the discount',
    {...car, pay_type: '2c2p'},
    undefined,
    [3275, '3,275*6', '', '(3,275*6)'],
  ],
  // A member's price is reduced by what an agent would earn, not by `discount`.
  [
    'a member',
    {...car, amount_pay: '17,645.21', discount: ''},
    undefined,
    [3480, '3,480*1 2,834*5', '', '(3,480*1)+(2,834*5)'],
  ],
  [
    'a government officer with another discount',
    {...car, prb: 'no', amount_pay: 17_000, gpf_info: {is_go: 1}, discount_government: '2,000'},
    undefined,
    [2834, '2,834*6', '', '(2,834*6)'],
  ],
  [
    'a taxi',
    {...car, no_car: 730, amount_pay: 30_000, condition_install: '603502'},
    undefined,
    ['6000', '6,000*1 4,800*5', '', '(6,000*1)+(4,800*5)'],
  ],
  ['an unknown premium', {...car, amount_pay: ''}, undefined, ['', '', '', '']],
  ['home insurance', home, 'HOME', [3334, '3,334*3', 'P0301', '(3,334*3)']],
  ['home insurance without a first day of cover', {...home, over_warranty: undefined}, 'HOME', ['', '', '', '']],
  ['8 instalments', {...home, type_pay: 8}, 'HOME', [2000, '2,000*2 1,000*6', 'P0108', '(2,000*2)+(1,000*6)']],
  // The last value (`str`) describes the last of the available plans.
  [
    'several available plans',
    {...home, type_pay: 7, over_warranty: 'over30'},
    'HOME',
    [2000, '2,000*1 1,600*5', 'P0106', '(2,000*2)+(1,500*4)'],
  ],
  ['transport insurance', {...home, type_pay: 6}, 'TRANS', [5000, '5,000*1 2,500*2', 'P0301', '(5,000*1)+(2,500*2)']],
  ['a monthly life premium', {...life, dropdown: period}, 'LIFE', [1050, '1,050*12', 'M', '(1,050*12)']],
  ['a monthly life premium without a plan', life, 'LIFE', ['', '', '', '']],
  [
    'a yearly life premium',
    {...car, prb: 'no', amount_pay: 19_000, pay_period: 'รายปี'},
    'LIFE',
    [3167, '3,167*6', '', '(3,167*6)'],
  ],
])('returns the instalment plan for %s', (_, values, flow, plan) => expect(textOf(values, flow)).toEqual(plan));

test('adds the instalment plans to a copy of the form field, not to the field itself', () => {
  // `install_plan` is a constant shared by the forms, passed in here as the field of the record.
  const {data_plan, install_plan: shown} = textInstall(
    {quo_num: 'KV1', ...home, type_pay: 7, data_plan: install_plan},
    'PA',
  );
  expect(data_plan).toEqual({
    ...install_plan,
    data: [{label: '(2,000*1)+(1,600*5) บาท', value: 'P0106', first_price: 2000}],
  });
  // The selected plan keeps the unit "บาท" of its label, unlike `str`.
  expect(shown).toBe('(2,000*1)+(1,600*5) บาท');
  // If the plans were written into the constant itself, those of one sale would show up in the
  // next.
  expect(install_plan.data).toEqual([]);
});
