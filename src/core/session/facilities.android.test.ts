/*
 * Checks that a session record that can't be stored doesn't leave this window out of step with the
 * storage.
 */
import {keyValueStore} from '@/platform/keyValueStore';
import {facilities} from './facilities';

jest.mock('@/platform/pushMessaging', () => ({pushMessaging: {}}));
jest.mock('@/platform/randomBytes', () => ({randomBytes: (length: number) => new Uint8Array(length)}));

const {record} = facilities;

test.each([
  ['the removal succeeds', null],
  ['the removal fails', {access_token: 'before'}],
])('tries to remove the previous session record if there is no space for the new one (%s)', async (_, left) => {
  await record.write({access_token: 'before'});
  const full = new Error('database or disk is full');
  jest.spyOn(keyValueStore, 'write').mockRejectedValueOnce(full);
  // If the old record can't be removed either, `write` reads it back as the last known one.
  // Otherwise, the final `remove` would take it for another window's record and keep it.
  if (left) jest.spyOn(keyValueStore, 'remove').mockRejectedValueOnce(full);
  await record.write({access_token: 'T'});
  expect(await record.read()).toEqual(left);
  await record.remove();
  expect(await record.read()).toBeNull();
});
