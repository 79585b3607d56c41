import {keyValueStore} from '@/platform/keyValueStore';
import {facilities} from './facilities';

jest.mock('@/platform/pushMessaging', () => ({pushMessaging: {}}));
jest.mock('@/platform/randomBytes', () => ({randomBytes: (length: number) => new Uint8Array(length)}));

const {record} = facilities;

test('a device without free storage goes on without a record, and keeps that of nobody else', async () => {
  await record.write({access_token: 'of another'});
  jest.spyOn(keyValueStore, 'write').mockRejectedValueOnce(new Error('database or disk is full'));
  await record.write({access_token: 'T'});
  expect(await record.read()).toBeNull();
});
