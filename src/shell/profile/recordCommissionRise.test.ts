import {keyValueStore} from '@/platform/keyValueStore';
import {recordCommissionRise} from './recordCommissionRise';

test('adds up small rises of the commission before reporting them', async () => {
  const totals = ['1,000.00', '4000', '5999.99', '6,000.00', '900', '10999', '11000.5'];
  const rises = [];
  for (const total of totals) rises.push(await recordCommissionRise('KV1', total));
  expect(rises).toEqual([undefined, undefined, undefined, 5000, undefined, undefined, 5000.5]);
  expect(await recordCommissionRise('KV2', '99999')).toBeUndefined();
  expect(await keyValueStore.read('KV1-comSales')).toBe('11000.5');
});

test('reports a rise from a commission of 0', async () => {
  expect(await recordCommissionRise('KV3', '0')).toBeUndefined();
  expect(await recordCommissionRise('KV3', '5000')).toBe(5000);
});
