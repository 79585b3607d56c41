/*
 * Plays the part of another browser window that changes the stored session, and checks how this
 * window follows. The spies on keyValueStore serve the session from a variable and capture the
 * listener, so a test stores a value, notifies, and lets the resulting work finish. A token of the
 * same user has to be adopted, with the socket reconnected and the jobs stored again. Everything
 * else has to end in one sign-out.
 */
import {settings} from '@/core/config';
import {managedSocket} from '@/core/net/managedSocket';
import {keyValueStore} from '@/platform/keyValueStore';
import {getOrCreateBegunJob} from './begunJob';
import {facilities} from './facilities';
import {syncSessionAcrossWindows} from './otherWindows';
import {persistBegunJobs} from './persistedJobs';
import {encryptRecord} from './sessionRecord';
import {sessionStore} from './sessionStore';

jest.mock('./persistedJobs');
jest.mock('@/platform/pushMessaging', () => ({pushMessaging: {}}));
jest.mock('@/platform/randomBytes', () => ({randomBytes: (length: number) => new Uint8Array(length)}));

const encryptSession = (access_token: string) => encryptRecord({access_token}, settings.storagePassPhrase);
/**
 * Maps access tokens to the user they belong to. A token that isn't listed, such as 'unknown',
 * makes getProfile throw, which joinOtherSession treats like a token of somebody else.
 */
const users: Record<string, string> = {one: 'KV1', two: 'KV1', other: 'KV2'};
let stored: string | null;
let notifyWindow: () => void;

/** Stores a session as another window would. This window may be notified of it twice. */
const storeInOtherWindow = async (encrypted: string | null) => {
  stored = encrypted;
  notifyWindow();
  notifyWindow();
  // Lets the profile check and what follows it finish, as the listener doesn't wait for
  // joinOtherSession.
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
  ["the same user's sign-in", [encryptSession('two')], 'two'],
  ["the same user's renewed sign-in", ['', encryptSession('two')], 'two'],
  ["another user's sign-in", [encryptSession('other')], null],
  ['a sign-in without a profile', [encryptSession('unknown')], null],
  ["the user's sign-out", [null], null],
])(
  'after a change in another browser window, signs out unless the same user is signed in there (%s)',
  async (_, sessions, token) => {
    stored = encryptSession('one');
    await facilities.record.read();
    sessionStore.set({access_token: 'one', cuscode: 'KV1'});
    // Clears the token as a sign-out does. From then on, syncSessionAcrossWindows ignores changes
    // because returnToken is empty.
    const signOut = jest.spyOn(sessionStore, 'backlistDevice').mockImplementation(async () => {
      sessionStore.set({access_token: null});
    });
    getOrCreateBegunJob('Q1').forms[1] = {name: 'มานี'};
    // disconnect returns the socket itself, so that a chained call still reaches connect.
    const socket = {io: {opts: {}}, disconnect: jest.fn().mockReturnThis(), connect: jest.fn()};
    Object.assign(managedSocket, {current: socket, token: 'one'});
    // Counts only the calls from here on, as the check below asks whether the change itself stored
    // the jobs.
    jest.mocked(persistBegunJobs).mockClear();
    syncSessionAcrossWindows();
    for (const session of sessions) await storeInOtherWindow(session);
    expect(sessionStore).toMatchObject({returnToken: token, ended: null});
    // The double notification must not double the effect. If joinOtherSession runs twice, the
    // later run finds a returnToken other than the one it started with and stops.
    expect(signOut).toHaveBeenCalledTimes(token ? 0 : 1);
    // The server no longer accepts the previous token, so the socket has to reconnect with the new one.
    expect(socket.io.opts).toEqual(token ? {extraHeaders: {Authorization: token}} : {});
    expect(socket.connect).toHaveBeenCalledTimes(token ? 1 : 0);
    // The jobs were encrypted with the previous token, so they have to be stored again.
    expect(jest.mocked(persistBegunJobs).mock.calls.length > 0).toBe(token !== null);
    // Only a sign-out clears the answers, as the user has chosen to leave.
    expect('1' in getOrCreateBegunJob('Q1').forms).toBe(sessions[0] !== null);
  },
);
