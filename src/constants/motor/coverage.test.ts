import {content_cover, content_cover_plan} from '@/constants/motor/motorCover';
import {instalmentTransferRows, paymentQrRows} from '@/constants/payment/qrRows';
import type {DisplayGroup} from '@/core/types/tables';

test.each([
  ['a policy', content_cover, ['driver', 'passengers', 'medical', 'bail']],
  ['a price plan', content_cover_plan, ['accident', 'accident', 'medical', 'bail']],
] as [string, readonly DisplayGroup[], string[]][])('the riders of %s', (kind, cover, amounts) => {
  const record: Record<string, string> =
    kind === 'a policy'
      ? {protect4: 'driver', protect5: 'passengers', protect6: 'medical', protect7: 'bail'}
      : {protect4: 'accident', protect5: 'medical', protect6: 'bail'};
  expect(cover[2].data_item.map(({ref}) => record[ref!])).toEqual(amounts);
  expect(cover[1].data_item.map(({ref}) => ref)).toEqual(['protect1', 'protect3', 'protect2', 'deduct']);
});

const motor = {idcar: '1กก-1234'};
test.each([
  ['an agent, motor', motor, false, 'AUTO', 'priceprb', 7],
  ['a member, motor', motor, true, 'AUTO', 'com_sum', 7],
  ['an agent, home', {}, false, 'HOME', 'discount', 4],
  ['a member, home', {}, true, 'HOME', 'com_sum', 4],
  ['a member, life', {}, true, 'LIFE', undefined, 3],
  ['an agent after a member', motor, false, 'AUTO', 'priceprb', 7],
])('the QR lines of %s', (_who, record, isMember, flow, fourth, count) => {
  const rows = paymentQrRows(record, isMember, flow);
  expect([rows[3]?.value, rows.length]).toEqual([fourth, count]);
});

test('a life contract names its rounds differently beside a transfer', () => {
  expect(instalmentTransferRows({}, true)[2].label).toBe('รอบงวด');
  expect(instalmentTransferRows({}, false)[2].label).toBe('รอบการผ่อน');
});
