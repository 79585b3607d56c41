/*
 * Checks the price text of a life plan and what accompanies it: a discount mark for members, the
 * premium per period for other users.
 */
import type {LifePlan} from '@/core/records/life';
import {describeLifePrice} from './lifePrice';

/**
 * A cover without a discount. With the rider's 2,500 it adds up to the total of 12,500.
 */
const main = {premium: 10_000};
const price = 'ราคา 12,500 บาท';

// Totals appear both as the string "12,500", which is shown unchanged, and as the number 12500,
// which gets its comma from the formatter.
test.each<[string, LifePlan, boolean, ReturnType<typeof describeLifePrice>]>([
  ['a member with a discount', {total_premium: '12,500', total_discount: 800}, true, {price, isReduced: true}],
  [
    'a member with a discount on a rider only',
    {total_premium: 12500, total_discount: 0, main, additional: [{premium: 2500, percent_discount: 5}]},
    true,
    {price, isReduced: true},
  ],
  [
    'a member without a discount',
    {total_premium: 12500, main: {...main, percent_discount: 0}, pay_period: 'รายเดือน'},
    true,
    {price, isReduced: false},
  ],
  [
    'an agent, with monthly payment',
    {total_premium: 12500, total_discount: 800, total_premium_per_period: 1125.5, pay_period: 'รายเดือน'},
    false,
    {price, isReduced: false, premiumPerPeriod: '1,125.50 (รายเดือน)'},
  ],
  [
    'a member whose plan contains no covers',
    {total_premium: null, main: null, additional: null},
    true,
    {price: 'ราคา 0 บาท', isReduced: false},
  ],
  ['an agent, with yearly payment', {total_premium: 12500, pay_period: null}, false, {price, isReduced: false}],
])(
  'marks reduced prices for members, and shows agents the monthly premium if there is one (%s)',
  (_, plan, isMember, shown) => {
    // `toEqual` ignores undefined properties, so the yearly case passes without listing
    // `premiumPerPeriod`.
    expect(describeLifePrice(plan, isMember)).toEqual(shown);
  },
);
