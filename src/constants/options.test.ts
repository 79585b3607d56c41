/*
 * Tests the expiry choices for payment cards and the rule that a cover offers a choice only
 * between several amounts.
 */
import {coverageChoices} from './motor/coverageChoices';
import {data_months, data_years2} from './options';

test('offers 12 months and 11 years for the expiry date of a payment card', () => {
  expect(data_months().map(({value}) => value)).toEqual('01 02 03 04 05 06 07 08 09 10 11 12'.split(' '));
  // `Date` counts months from 0, so this is the last day of December 2024.
  const years = data_years2(new Date(2024, 11, 31)).map(({value}) => value);
  expect([years.length, years[0], years[10]]).toEqual([11, '2024', '2034']);
});

test('lets the user choose the amount of a cover only if several amounts are available', () => {
  const amounts = [
    {label: '100,000', value: 100000},
    {label: '200,000', value: 200000},
  ];
  // `slice(1)` leaves `MV01` a single amount.
  const items = coverageChoices({TPPD: amounts, MV01: amounts.slice(1)}).flatMap(({data_item}) => data_item);
  expect(items.filter(({option}) => option.data?.length).map(({ref}) => ref)).toEqual(['TPPD']);
});
