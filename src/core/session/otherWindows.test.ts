import {settings} from '@/core/config';
import {heldSocket} from '@/core/net/heldSocket';
import {keyValueStore} from '@/platform/keyValueStore';
import {getBegunJob} from './begunJob';
import {facilities} from './facilities';
import {syncSessionAcrossWindows} from './otherWindows';
import {persistBegunJobs} from './persistedJobs';
import {encryptRecord} from './sessionRecord';
import {sessionStore} from './sessionStore';

jest.mock('./persistedJobs');
jest.mock('@/platform/pushMessaging', () => ({pushMessaging: {}}));
jest.mock('@/platform/randomBytes', () => ({randomBytes: (length: number) => new Uint8Array(length)}));

const encryptSession = (access_token: string) => encryptRecord({access_token}, settings.storagePassPhrase);
const users: Record<string, string> = {one: 'KV1', two: 'KV1', other: 'KV2'};
let stored: string | null;
let notifyWindow: () => void;

/** Another window stores a session. This one may hear of it twice. */
const storeInOtherWindow = async (encrypted: string | null) => {
  stored = encrypted;
  notifyWindow();
  notifyWindow();
  await jest.runAllTimersAsync();
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(keyValueStore, 'read').mockImplementation(async () => stored);
  jest.spyOn(keyValueStore, 'watch').mockImplementation((onChange) => {
    notifyWindow = onChange;
    return () => {};
  });
  jest.spyOn(facilities, 'getProfile').mockImplementation(async (token) => {
    if (!users[token ?? '']) throw {success: false, message: 'NETWORK_ERROR'};
    return {success: true, result: {cuscode: users[token ?? '']}, message: ''};
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['the same user signs in', [encryptSession('two')], 'two'],
  ['the same user has to sign in again, and does', ['', encryptSession('two')], 'two'],
  ['another user signs in', [encryptSession('other')], null],
  ['somebody signs in whom the server does not tell', [encryptSession('unknown')], null],
  ['the user signs out', [null], null],
])('in another window %s', async (_, sessions, token) => {
  stored = encryptSession('one');
  await facilities.record.read();
  sessionStore.set({access_token: 'one', cuscode: 'KV1'});
  const signOut = jest.spyOn(sessionStore, 'backlistDevice').mockImplementation(async () => {
    sessionStore.set({access_token: null});
  });
  getBegunJob('Q1').forms[1] = {name: 'มานี'};
  const socket = {auth: {}, disconnect: jest.fn().mockReturnThis(), connect: jest.fn()};
  Object.assign(heldSocket, {current: socket, token: 'one'});
  jest.mocked(persistBegunJobs).mockClear();
  syncSessionAcrossWindows();
  for (const session of sessions) await storeInOtherWindow(session);
  expect(sessionStore).toMatchObject({returnToken: token, ended: null});
  expect(signOut).toHaveBeenCalledTimes(token ? 0 : 1);
  // The server takes nobody back with the token before.
  expect([socket.auth, socket.connect.mock.calls.length]).toEqual(token ? [{token}, 1] : [{}, 0]);
  // What was kept opens by the token before.
  expect(jest.mocked(persistBegunJobs).mock.calls.length > 0).toBe(token !== null);
  // Only a sign-out is sure to be the user's own wish.
  expect('1' in getBegunJob('Q1').forms).toBe(sessions[0] !== null);
});
