import type {MoneyValue} from '@/core/records/payment';
import {calculateDiscountLimit} from './calculateDiscountLimit';

const limit = (fnc_dis_tele?: string, discount: MoneyValue = '1,500') =>
  calculateDiscountLimit({
    quo_num: 'Q1',
    amount_inc_prb: '20,000.00',
    chanel_main: 'ผ่อนชำระ',
    type_pay: '6',
    type: '1',
    discount,
    fnc_dis_tele,
  });

test('calculates the highest discount with the function that the server sends', async () => {
  const handler = `function (sale) {
    if (sale.discount !== 1500 || sale.type !== '1' || sale.chanel_main !== 'ผ่อนชำระ') return 'wrong';
    return sale.summary_inc_prb * (sale.type_pay >= 3 ? 0.02 : 0.05);
  }`;
  expect(await limit(handler)).toBe(400);
  expect(await limit('function () { return "1,200.50"; }')).toBe(1200.5);
  expect(await limit('function () { return -5; }')).toBe(0);
});

test('returns undefined if there is no discount or the server sends no working function', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  for (const handler of [undefined, '', 'no handler', 'function () { throw 1; }', 'function () { return null; }'])
    expect(await limit(handler)).toBeUndefined();
  expect(await limit('function () { return 400; }', '')).toBeUndefined();
});
