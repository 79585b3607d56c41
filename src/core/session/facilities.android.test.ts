import {keyValueStore} from '@/platform/keyValueStore';
import {facilities} from './facilities';

jest.mock('@/platform/pushMessaging', () => ({pushMessaging: {}}));
jest.mock('@/platform/randomBytes', () => ({randomBytes: (length: number) => new Uint8Array(length)}));

const {record} = facilities;

test.each([
  ['removes the previous record', null],
  ['keeps the previous record if it cannot be removed', {access_token: 'before'}],
])('without free storage for a new session record, %s', async (_, left) => {
  await record.write({access_token: 'before'});
  const full = new Error('database or disk is full');
  jest.spyOn(keyValueStore, 'write').mockRejectedValueOnce(full);
  if (left) jest.spyOn(keyValueStore, 'remove').mockRejectedValueOnce(full);
  await record.write({access_token: 'T'});
  expect(await record.read()).toEqual(left);
  await record.remove();
  expect(await record.read()).toBeNull();
});
