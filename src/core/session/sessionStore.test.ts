/*
 * Runs the session store against fake facilities that write their calls into one list, so that
 * tests can check the order of side effects as well as the resulting fields. Time is faked too,
 * because the store pauses during a restore, a sign-in and a sign-out. The cases cover these three
 * flows and their failures, and then the races between them, in which a response for an earlier
 * token must not overwrite the state of a later session.
 */
import {delay} from '@/core/clock';
import {type SessionFacilities, type SessionRecord, SessionStore} from './sessionStore';

const profile = {cuscode: 'A1', name: 'ก', type_agent: 'sell', pdpa1: 'yes', pdpa2: 'yes', rank: '2'};
/**
 * `isSessionLost` in `setUp` compares by identity, so a failure has to be this very object to
 * count as a lost session. A copy with equal fields would be handled as a temporary failure.
 */
const signedOut = {success: false, message: 'เซสชั่นหมดอายุ'};
const ok = <T>(result: T) => ({success: true, result, message: ''});

/** Creates a store with facilities that record their calls. */
function setUp(overrides: Partial<SessionFacilities> = {}, stored: SessionRecord | null = {access_token: 'T'}) {
  const calls: string[] = [];
  const recordCall =
    <T>(name: string, response: T) =>
    async (...args: unknown[]) => {
      // Leaves out objects and `null`, such as session records and abort signals, so a profile
      // request reads 'profile T' and a write just 'write'.
      calls.push([name, ...args.filter((arg) => typeof arg !== 'object')].join(' '));
      return response;
    };
  const store = new SessionStore({
    deviceId: async () => 'D',
    record: {
      // Reads aren't recorded, and neither is `deviceId`, so the expected lists start with the
      // first call after them.
      read: async () => stored,
      write: recordCall('write', undefined),
      remove: recordCall('remove', undefined),
      end: recordCall('end', undefined),
    },
    isSessionLost: (failure) => failure === signedOut,
    getProfile: recordCall('profile', ok(profile)),
    getChatGroups: recordCall('groups', ok([{}])),
    getUnread: recordCall('unread', ok({totalUnreadCount: 3})),
    signOut: recordCall('signOut', undefined),
    report: recordCall('report', undefined),
    prepareFirst: (name) => calls.push(`prepare ${name}`),
    subscribe: () => calls.push('subscribe'),
    notifications: [
      recordCall('removeListener', undefined),
      recordCall('removeDelivered', undefined),
      recordCall('cancel', undefined),
    ],
    closeSockets: () => calls.push('closeSockets'),
    openFirst: recordCall('open', undefined),
    ...overrides,
  });
  return {store, calls};
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const run = async (work: Promise<unknown>) => {
  // The timers have to run before `work` is awaited: under fake timers the store's delays would
  // otherwise never elapse, and the test would hang.
  await jest.runAllTimersAsync();
  await work;
};

test('opens the sign-in screen if no session is stored', async () => {
  const {store, calls} = setUp({}, null);
  await run(store.initial());
  expect(calls).toEqual(['open Login']);
});

test('restores a stored session only once', async () => {
  const {store, calls} = setUp();
  await run(Promise.all([store.initial(), store.initial()]));
  // The second call gets the pending promise of the first, so each request appears once. The rank
  // '2' from the profile is passed on as a number.
  expect(calls).toEqual(['profile T', 'groups A1 2 T true', 'unread A1 T true', 'subscribe', 'open MainDrawer']);
  expect(store).toMatchObject({returnToken: 'T', device_id: 'D', fullname: 'ก', showChat: true, unread: 3});
});

const refusal = {success: false, result: {cuscode: ''}, message: 'ปิดปรับปรุง'};
const noConnection = {success: false, message: 'NETWORK_ERROR'};
/**
 * Stands in for `report` to prove that the store doesn't wait for it. If it did, the test would
 * time out.
 */
const neverSettles = () => new Promise<never>(() => {});

// Only the storage error lists a report. The refusal is a normal response and isn't reported, and
// the connection error replaces the recording `report` with one that leaves no trace.
test.each([
  ['a refused profile request', {getProfile: async () => refusal}, refusal, []],
  ['a connection error', {getProfile: () => Promise.reject(noConnection), report: neverSettles}, noConnection, []],
  ['a storage error', {record: {read: () => Promise.reject(noConnection)} as never}, noConnection, ['report init']],
])('keeps the session after %s', async (_, overrides, failure, expectedCalls) => {
  const {store, calls} = setUp(overrides);
  const start = store.initial();
  await run(start);
  expect(await start).toBe(failure);
  expect(calls).toEqual(expectedCalls);
});

test('opens the sign-in screen if the session has ended', async () => {
  const {store, calls} = setUp({getProfile: () => Promise.reject(signedOut)});
  await run(store.initial());
  expect(calls[0]).toBe('report init');
  expect(calls).toContain('end');
  expect(calls).not.toContainEqual(expect.stringContaining('signOut'));
  expect(calls.at(-1)).toBe('open Login');
});

test('opens the app without chat data after a failed request, and loads the data later', async () => {
  const getChatGroups = jest
    .fn()
    .mockRejectedValueOnce(noConnection)
    .mockResolvedValue(ok([{}]));
  const {store, calls} = setUp({getChatGroups, getUnread: () => Promise.reject(noConnection)});
  await run(store.initial());
  expect(calls.at(-1)).toBe('open MainDrawer');
  expect(store.showChat).toBe(false);
  // The first pass loads the groups and sets `knowsChat`, so the second sends no request. That
  // leaves two calls in total, the later one with `false` because nobody is waiting for it.
  for (let times = 0; times < 2; times++) await store.loadChatIfUnknown();
  expect(store.showChat).toBe(true);
  expect(getChatGroups.mock.calls).toEqual([
    ['A1', 2, 'T', true],
    ['A1', 2, 'T', false],
  ]);
});

test('records the end of a session only once', async () => {
  const {store} = setUp({getProfile: () => delay(100).then(() => Promise.reject(noConnection))});
  const endedBy = (token: string) => {
    store.markSessionEnded(token, 'expired');
    return store.ended;
  };
  const start = store.initial();
  // The restore pauses for 500 ms before it sets the token and requests the profile, which fails
  // 100 ms later. At this point the start is therefore still pending.
  await jest.advanceTimersByTimeAsync(500);
  expect(store.returnToken).toBe('T');
  // During a start, the start itself handles the failure.
  expect(endedBy('T')).toBeNull();
  await run(start);
  expect(endedBy('old')).toBeNull();
  // The connection error has kept the session, so its token still matches and the end is recorded.
  // The later 'unlisted' doesn't replace this first reason.
  expect(endedBy('T')).toBe('expired');
  store.markSessionEnded('T', 'unlisted');
  expect(store.ended).toBe('expired');
  await run(store.backlistDevice());
  expect(endedBy('T')).toBeNull();
  expect(endedBy('')).toBeNull();
});

test('a sign-in stores the session before it opens the next screen', async () => {
  const {store, calls} = setUp();
  await run(store.onLogin({access_token: 'N'}, () => calls.push('done')));
  // The write begins before the profile is requested, as it is started while the arguments of
  // `loadSignedInUser` are evaluated.
  expect(calls[0]).toBe('write');
  expect(calls.slice(-3)).toEqual(['prepare MainDrawer', 'done', 'open MainDrawer']);
});

test.each([
  ['refused profile request', {getProfile: async () => refusal}, refusal],
  ['failed profile request', {getProfile: () => Promise.reject(noConnection)}, noConnection],
])('a sign-in opens no screen after a %s', async (_, overrides, failure) => {
  const {store, calls} = setUp({...overrides, report: () => new Promise(() => {})});
  const done = jest.fn();
  await run(store.onLogin({access_token: 'N'}, done));
  expect(done.mock.calls).toEqual([[failure]]);
  expect(calls).not.toContainEqual(expect.stringContaining('open'));
});

/** Creates a `getProfile` whose requests stay pending until the test calls the function for their token in `send`. */
function lateProfiles() {
  const send: Record<string, () => void> = {};
  const getProfile = (token: string | null) =>
    new Promise<ReturnType<typeof ok<typeof profile>>>((resolve) => {
      // An entry exists only once the request for its token has been sent, so a test has to start
      // the load before it calls `send.A()`. Name and holiday carry the token to show whose
      // profile was applied.
      send[token ?? ''] = () => resolve(ok({...profile, name: `ของ ${token}`, holiday: [token]}));
    });
  return {send, getProfile};
}

test.each(['updateProfile', 'onRefresh'] as const)(
  '%s ignores a profile that arrives after another user has signed in',
  async (method) => {
    const {send, getProfile} = lateProfiles();
    const {store} = setUp({getProfile});
    store.set({access_token: 'A', fullname: 'ข', holiday: []});
    const loading = store[method]();
    // Changes the token while the request for 'A' is pending. The store compares the tokens when
    // the response arrives and drops the profile, so the values set above remain.
    store.set({access_token: 'B'});
    send.A();
    await loading;
    expect(store).toMatchObject({fullname: 'ข', holiday: []});
    const again = store[method]();
    send.B();
    await again;
    expect(store).toMatchObject(method === 'onRefresh' ? {holiday: ['B']} : {fullname: 'ของ B'});
  },
);

test('signing in overrides a session that is still being restored', async () => {
  const {send, getProfile} = lateProfiles();
  const {store, calls} = setUp({getProfile});
  const start = store.initial();
  await jest.advanceTimersByTimeAsync(500);
  const signIn = store.onLogin({access_token: 'B'});
  send.B();
  await run(signIn);
  // The restore's profile arrives after the sign-in has finished. Its turn was aborted by
  // `onLogin`, so it sets no fields and opens no second screen.
  send.T();
  await run(start);
  expect(store).toMatchObject({returnToken: 'B', fullname: 'ของ B'});
  expect(calls.filter((call) => call.startsWith('open'))).toEqual(['open MainDrawer']);
});

test('opens no screen if the user has left the consent screen', async () => {
  const {store, calls} = setUp();
  await run(store.initial(() => false));
  expect(calls).toEqual([]);
});

test('signing out completes all steps even if one of them fails', async () => {
  const failing = () => Promise.reject(new Error('x'));
  const slow = async () => void calls.push('cleared');
  const report = jest.fn(neverSettles);
  const {store, calls} = setUp({notifications: [failing, slow], report});
  store.set({access_token: 'T', device_id: 'D'});
  await run(store.onLogout());
  // The failing step doesn't stop the others. `signOut` still gets 'T' because the token is read
  // before the store clears it.
  expect(calls).toEqual(['closeSockets', 'cleared', 'remove', 'signOut D T', 'open Login']);
  expect(report).toHaveBeenCalledWith('logout', new Error('x'));
  // The token is cleared before the steps run, so it is `null` despite the failure.
  expect(store.returnToken).toBeNull();
});

test('signs out a removed device without a request to the server', async () => {
  const {store, calls} = setUp();
  await run(store.backlistDevice());
  expect(calls).not.toContainEqual(expect.stringContaining('signOut'));
  expect(calls.at(-1)).toBe('open Login');
});
