/*
 * Checks the bonus calculation at its boundaries, including which figures are left out, and the
 * filter for the months and years on offer.
 */
import {calculateBonus, filterBonusPeriods} from './bonus';

// The fraction case gives 100030 - 100010 = 20 satang; 2% of that is 0.4 satang, which rounds to a
// bonus of 0. In the equality case, 0.1 + 0.2 isn't exactly 0.3 in floating point, but both become
// 30 satang.
test.each([
  ['exceeds the previous year', 900, 600, {difference: 300, bonus: 6}],
  ['exceeds the previous year by a fraction of a baht', 1000.3, 1000.1, {difference: 0.2, bonus: 0}],
  ['earns a fraction of a baht', 1125, 1000, {difference: 125, bonus: 2.5}],
  ['had no sales in the previous year', 500, 0, {bonus: 10}],
  ['equals the previous year', 0.1 + 0.2, 0.3, {difference: 0, shortfall: 0}],
  ['has no sales in either year', 0, 0, {shortfall: 0}],
  ['falls short of the previous year', 600, 900.5, {shortfall: 300.5}],
  ['has amounts sent as strings', '1,000', '900', {difference: 100, bonus: 2}],
  ['has unknown sales', null, 900, {}],
  ['has unknown sales in the previous year', 500, undefined, {}],
])('calculates the bonus of a month that %s', (_, SumCurData, SumOldData, lines) => {
  expect(calculateBonus({SumCurData, SumOldData})).toEqual(lines);
});

test('offers only months from August to December, and years from 2566', () => {
  // Values mix strings and numbers, with and without a leading zero, and must come back unchanged.
  const options = (...values: unknown[]) => values.map((value) => ({label: `${value}`, value}));
  expect(
    filterBonusPeriods({data_month: options('01', '7', '08', '12'), data_year: options('2565', 2566, '2570')}),
  ).toEqual({
    data_month: options('08', '12'),
    data_year: options(2566, '2570'),
  });
});
