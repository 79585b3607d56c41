/*
 * Checks how the session record reacts to changes made behind its back, and to damaged or
 * unreadable storage. Writing through `keyValueStore` directly leaves the last known record
 * unchanged, as if another window had written.
 */
import {settings} from '@/core/config';
import {keyValueStore} from '@/platform/keyValueStore';
import {facilities, onStoredSessionChange} from './facilities';

jest.mock('@/platform/pushMessaging', () => ({pushMessaging: {}}));
jest.mock('@/platform/randomBytes', () => ({randomBytes: (length: number) => new Uint8Array(length)}));

const {record, isSessionLost} = facilities;
/**
 * Resolves to the reason of the rejection, or to `undefined` if `work` succeeds.
 */
const catchFailure = (work: Promise<unknown>) =>
  work.then(
    () => undefined,
    (failure: unknown) => failure,
  );

test('signing out does not remove a session record that another browser window has stored', async () => {
  const stored = () => keyValueStore.read(settings.storageKey);
  await record.write({access_token: 'T'});
  const own = await stored();
  await keyValueStore.write(settings.storageKey, 'another');
  await record.remove();
  expect(await stored()).toBe('another');
  await keyValueStore.write(settings.storageKey, own ?? '');
  // The first `remove` has reset the last known record to `null`. Reading adopts the stored record
  // again, without which the next `remove` would leave it in place.
  await record.read();
  await record.remove();
  expect(await stored()).toBeNull();
});

test('ends the session if the session record is damaged', async () => {
  await record.write({access_token: 'T'});
  expect(await record.read()).toEqual({access_token: 'T'});
  await keyValueStore.write(settings.storageKey, 'damaged');
  expect(isSessionLost(await catchFailure(record.read()))).toBe(true);
  // A failed read says nothing about the record itself, so it mustn't end the session.
  jest.spyOn(keyValueStore, 'read').mockRejectedValue(new Error('locked'));
  expect(isSessionLost(await catchFailure(record.read()))).toBe(false);
});

test('reports no session change if the storage cannot be read', async () => {
  jest.spyOn(keyValueStore, 'read').mockRejectedValue(new Error('denied'));
  const watch = jest.spyOn(keyValueStore, 'watch');
  const onChange = jest.fn();
  onStoredSessionChange(onChange);
  // Runs the check that was passed to `watch` directly, so that its completion can be awaited.
  await watch.mock.calls[0][0]();
  expect(onChange).not.toHaveBeenCalled();
});
