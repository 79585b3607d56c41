import {content_cover, content_cover_plan} from '@/constants/motor/motorCover';
import {instalmentTransferRows, paymentQrRows} from '@/constants/payment/qrRows';
import type {DisplayGroup} from '@/core/types/tables';

test.each([
  ['a policy', content_cover, ['driver', 'passengers', 'medical', 'bail']],
  ['a price plan', content_cover_plan, ['accident', 'accident', 'medical', 'bail']],
] as [string, readonly DisplayGroup[], string[]][])(
  'reads the additional cover of %s from the right keys',
  (kind, cover, amounts) => {
    const record: Record<string, string> =
      kind === 'a policy'
        ? {protect4: 'driver', protect5: 'passengers', protect6: 'medical', protect7: 'bail'}
        : {protect4: 'accident', protect5: 'medical', protect6: 'bail'};
    expect(cover[2].data_item.map(({ref}) => record[ref!])).toEqual(amounts);
    expect(cover[1].data_item.map(({ref}) => ref)).toEqual(['protect1', 'protect3', 'protect2', 'deduct']);
  },
);

const motor = {idcar: '1กก-1234'};
const prices = ['amount_inc', 'priceprb'];
const discounts = ['discount_government', 'discount', 'discount_special'];
test.each([
  ['an agent, motor', motor, false, 'AUTO', [...prices, ...discounts]],
  ['a member, motor', motor, true, 'AUTO', [...prices, 'com_sum', ...discounts]],
  ['an agent, home', {}, false, 'HOME', ['amount_inc', 'discount']],
  ['a member, home', {}, true, 'HOME', ['amount_inc', 'com_sum']],
  ['a member, life', {}, true, 'LIFE', ['amount_inc']],
])('lists the amounts for a payment by QR code: %s', (_who, record, isMember, flow, amounts) => {
  const rows = paymentQrRows(record, isMember, flow);
  expect(rows.slice(2).map(({value}) => value)).toEqual(amounts);
});

test('labels the instalments of a life contract differently for bank transfers', () => {
  expect(instalmentTransferRows({}, true)[2].label).toBe('รอบงวด');
  expect(instalmentTransferRows({}, false)[2].label).toBe('รอบการผ่อน');
});
