import {type SessionFacilities, SessionStore} from './sessionStore';

const profile = {cuscode: 'A1', name: 'ก', type_agent: 'sell', pdpa1: 'yes', pdpa2: 'yes', rank: '2'};
const ok = <T>(result: T) => ({success: true, result, message: ''});

/** A store whose surroundings write down what is asked of them. */
function setUp(given: Partial<SessionFacilities> = {}, stored: object | null = {access_token: 'T'}) {
  const calls: string[] = [];
  const note =
    <T>(name: string, answer: T) =>
    async (...args: unknown[]) => {
      calls.push([name, ...args.filter((arg) => typeof arg !== 'object')].join(' '));
      return answer;
    };
  const store = new SessionStore({
    deviceId: async () => 'D',
    record: {read: async () => stored, write: note('write', undefined), remove: note('remove', undefined)},
    getProfile: note('profile', ok(profile)),
    getChatGroups: note('groups', ok([{}])),
    getUnread: note('unread', ok({totalUnreadCount: 3})),
    signOut: note('signOut', undefined),
    report: note('report', undefined),
    subscribe: () => calls.push('subscribe'),
    notifications: [note('removeListener', undefined), note('removeDelivered', undefined), note('cancel', undefined)],
    closeSockets: () => calls.push('closeSockets'),
    openFirst: note('open', undefined),
    ...given,
  });
  return {store, calls};
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const run = async (work: Promise<unknown>) => {
  await jest.runAllTimersAsync();
  await work;
};

test('without a stored record the sign-in screen follows, and nothing is asked or reported', async () => {
  const {store, calls} = setUp({}, null);
  await run(store.initial());
  expect(calls).toEqual(['open Login']);
});

test('a stored session is restored once, even when the splash asks a second time', async () => {
  const {store, calls} = setUp();
  await run(Promise.all([store.initial(), store.initial()]));
  expect(calls).toEqual(['profile T', 'groups A1 2 T', 'unread A1 T', 'subscribe', 'open MainDrawer']);
  expect(store).toMatchObject({returnToken: 'T', device_id: 'D', fullname: 'ก', showChat: true, unread: 3});
});

test('a refused profile keeps record and splash', async () => {
  const {store, calls} = setUp({getProfile: async () => ({success: false, result: {}, message: 'ปิดปรับปรุง'})});
  await run(store.initial());
  expect(calls).toEqual([]);
});

test('a dead server is reported and leads to the sign-in screen', async () => {
  const {store, calls} = setUp({getProfile: () => Promise.reject({success: false, message: 'NETWORK_ERROR'})});
  await run(store.initial());
  expect(calls[0]).toBe('report init');
  expect(calls).toContain('remove');
  expect(calls.at(-1)).toBe('open Login');
});

test('a sign-in stores the record first and frees the sign-in screen before it moves on', async () => {
  const {store, calls} = setUp();
  await run(store.onLogin({access_token: 'N'}, () => calls.push('done')));
  expect(calls[0]).toBe('write');
  expect(calls.slice(-2)).toEqual(['done', 'open MainDrawer']);
});

test('a failed sign-in frees the screen and stays', async () => {
  const {store, calls} = setUp({getUnread: () => Promise.reject(new Error('x'))});
  await run(store.onLogin({access_token: 'N'}, () => calls.push('done')));
  expect(calls.slice(-2)).toEqual(['report login', 'done']);
});

test('signing out runs every step to its end with the old token, also when one fails', async () => {
  const failing = () => Promise.reject(new Error('x'));
  const slow = async () => void calls.push('cleared');
  const {store, calls} = setUp({notifications: [failing, slow]});
  store.set({access_token: 'T', device_id: 'D'});
  await run(store.onLogout());
  expect(calls).toEqual(['closeSockets', 'cleared', 'remove', 'signOut D T', 'report logout', 'open Login']);
  expect(store.returnToken).toBeNull();
});

test('a barred device is signed out without telling the server', async () => {
  const {store, calls} = setUp();
  await run(store.backlistDevice());
  expect(calls).not.toContainEqual(expect.stringContaining('signOut'));
  expect(calls.at(-1)).toBe('open Login');
});
