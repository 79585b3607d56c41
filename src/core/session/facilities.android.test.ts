import {keyValueStore} from '@/platform/keyValueStore';
import {facilities} from './facilities';

jest.mock('@/platform/pushMessaging', () => ({pushMessaging: {}}));
jest.mock('@/platform/randomBytes', () => ({randomBytes: (length: number) => new Uint8Array(length)}));

const {record} = facilities;

test.each([
  ['lets go of it', null],
  ['keeps it', {access_token: 'before'}],
])('a device without free storage goes on without a record; of the one before it %s', async (_, left) => {
  await record.write({access_token: 'before'});
  const full = new Error('database or disk is full');
  jest.spyOn(keyValueStore, 'write').mockRejectedValueOnce(full);
  if (left) jest.spyOn(keyValueStore, 'remove').mockRejectedValueOnce(full);
  await record.write({access_token: 'T'});
  expect(await record.read()).toEqual(left);
  await record.remove();
  expect(await record.read()).toBeNull();
});
