/*
 * Checks that the rows for cover and payments point to the right fields, in the right order, for
 * different kinds of record, user and insurance.
 */
import {content_cover, content_cover_plan} from '@/constants/motor/motorCover';
import {instalmentTransferRows, paymentQrRows} from '@/constants/payment/qrRows';
import type {DisplayGroup} from '@/core/types/tables';

test.each([
  ['a policy', content_cover, ['driver', 'passengers', 'medical', 'bail']],
  ['a price plan', content_cover_plan, ['accident', 'accident', 'medical', 'bail']],
] as [string, readonly DisplayGroup[], string[]][])(
  'the additional cover of %s is displayed with the right amounts',
  (kind, cover, amounts) => {
    // A plan has no `protect7`: its driver and passenger rows both read `protect4`, which is why
    // 'accident' is expected twice.
    const record: Record<string, string> =
      kind === 'a policy'
        ? {protect4: 'driver', protect5: 'passengers', protect6: 'medical', protect7: 'bail'}
        : {protect4: 'accident', protect5: 'medical', protect6: 'bail'};
    expect(cover[2].data_item.map(({ref}) => record[ref!])).toEqual(amounts);
    // The keys of the liability group are the same for policies and plans, as `planKeys` doesn't
    // contain them.
    expect(cover[1].data_item.map(({ref}) => ref)).toEqual(['protect1', 'protect3', 'protect2', 'deduct']);
  },
);

const motor = {idcar: '1กก-1234'};
const prices = ['amount_inc', 'priceprb'];
const discounts = ['discount_government', 'discount', 'discount_special'];
// For members, `com_sum` comes between the prices and the discounts of a motor payment, but
// replaces the discount for home insurance.
test.each([
  ["an agent's motor payment", motor, false, 'AUTO', [...prices, ...discounts]],
  ["a member's motor payment", motor, true, 'AUTO', [...prices, 'com_sum', ...discounts]],
  ["an agent's home insurance payment", {}, false, 'HOME', ['amount_inc', 'discount']],
  ["a member's home insurance payment", {}, true, 'HOME', ['amount_inc', 'com_sum']],
  ["a member's life insurance payment", {}, true, 'LIFE', ['amount_inc']],
])('lists the premium and discounts below the QR code for %s', (_who, record, isMember, flow, amounts) => {
  const rows = paymentQrRows(record, isMember, flow);
  // The first two rows are skipped because the expected lists cover only the amounts after them.
  expect(rows.slice(2).map(({value}) => value)).toEqual(amounts);
});

test('uses a special label for the instalment number of life contracts', () => {
  expect(instalmentTransferRows({}, true)[2].label).toBe('รอบงวด');
  expect(instalmentTransferRows({}, false)[2].label).toBe('รอบการผ่อน');
});
