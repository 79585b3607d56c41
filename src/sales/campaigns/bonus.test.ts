import {bonusPeriods, calculateBonus} from './bonus';

test.each([
  ['has grown', 900, 600, {difference: 300, bonus: 6}],
  ['has grown by a part of a baht', 1000.3, 1000.1, {difference: 0.2, bonus: 0}],
  ['earns satang', 1125, 1000, {difference: 125, bonus: 2.5}],
  ['had no sales the year before', 500, 0, {bonus: 10}],
  ['equals the year before', 0.1 + 0.2, 0.3, {difference: 0, shortfall: 0}],
  ['has no sales in both years', 0, 0, {shortfall: 0}],
  ['falls short', 600, 900.5, {shortfall: 300.5}],
  ['comes as text', '1,000', '900', {difference: 100, bonus: 2}],
  ['has sales that are not known', null, 900, {}],
  ['follows a year that is not known', 500, undefined, {}],
])('a month that %s', (_, SumCurData, SumOldData, lines) => {
  expect(calculateBonus({SumCurData, SumOldData})).toEqual(lines);
});

test('there is a bonus from August to December, since 2566', () => {
  const options = (...values: unknown[]) => values.map((value) => ({label: `${value}`, value}));
  expect(bonusPeriods({data_month: options('01', '7', '08', '12'), data_year: options('2565', 2566, '2570')})).toEqual({
    data_month: options('08', '12'),
    data_year: options(2566, '2570'),
  });
});
