/*
 * Runs the push service against a simulated phone, and compares the phone's topics after sign-ins,
 * sign-outs and restarts of the app. `mockPhone` holds what outlives the app, whereas `startApp`
 * loads the modules afresh. Subscribing and unsubscribing go on in the background, so the helpers
 * wait for `settle` before a test looks at the topics.
 */
import store from '@react-native-async-storage/async-storage';
import type * as Session from '@/core/session/sessionStore';
import {keyValueStore} from '@/platform/keyValueStore';
import type * as Push from './pushService';

/** The topics to which the phone is subscribed, and a function that runs when it unsubscribes from one (`drop`). */
const mockPhone = {topics: new Set<string>(), drop: async (_topic: string) => {}};
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  subscribeToTopic: async (_: unknown, topic: string) => void mockPhone.topics.add(topic),
  unsubscribeFromTopic: async (_: unknown, topic: string) => {
    // The topic goes only after `drop` has resolved, so a `drop` that rejects or never settles
    // leaves the phone subscribed.
    await mockPhone.drop(topic);
    mockPhone.topics.delete(topic);
  },
}));
jest.mock('expo-notifications', () => ({}));

type User = Partial<Session.SessionStore>;
const agent: User = {isKVX: false, isTeam: false, rank_type: '2'};
const staff: User = {isKVX: true, isTeam: false, rank_type: '3'};

const settle = () => new Promise((next) => setTimeout(next));

/** Simulates a start of the app, before anybody has signed in. */
function startApp() {
  // Forgets the session and whatever else the modules keep in memory, while `mockPhone` belongs to
  // the test and survives. The `require` calls have to come afterwards to get new instances.
  jest.resetModules();
  const {sessionStore}: typeof Session = require('@/core/session/sessionStore');
  const {pushService}: typeof Push = require('./pushService');
  return {
    signIn(user: User) {
      sessionStore.set(user);
      pushService.subscribe();
      return settle();
    },
    async signOut() {
      await pushService.removeListener();
      await settle();
    },
  };
}
const getSubscribedTopics = () => [...mockPhone.topics].sort();

beforeEach(async () => {
  mockPhone.topics.clear();
  mockPhone.drop = async () => {};
  await keyValueStore.remove('topics');
});

test('unsubscribes from topics that do not apply to the signed-in user', async () => {
  // No list is stored at this point, so the leftovers "boardcastShared" and "rank1" can be found
  // only by way of `allTopics`.
  mockPhone.topics = new Set(['boardcastShared', 'rank1']);
  const app = startApp();
  await app.signIn(agent);
  expect(getSubscribedTopics()).toEqual(['boardcast', 'rank2']);
  await app.signIn({...agent, rank_type: '3'});
  expect(getSubscribedTopics()).toEqual(['boardcast', 'rank3']);
});

test('unsubscribes from all topics if the session ends during start-up', async () => {
  await startApp().signIn(staff);
  await startApp().signOut();
  expect(getSubscribedTopics()).toEqual([]);
});

test.each([
  ['a missing connection', () => new Promise<never>(() => {})],
  ['an error of the push service', () => Promise.reject(new Error('INTERNAL'))],
])('%s does not delay signing out', async (_, drop) => {
  const app = startApp();
  await app.signIn(staff);
  mockPhone.drop = drop;
  await app.signOut();
  await app.signIn(agent);
  // The failed removals leave "boardcastKvx" and "rank3" of `staff` beside the two topics of
  // `agent`. The next start, with a working `drop`, gets rid of them.
  expect(getSubscribedTopics()).toEqual(['boardcast', 'boardcastKvx', 'rank2', 'rank3']);
  mockPhone.drop = async () => {};
  await startApp().signIn(agent);
  expect(getSubscribedTopics()).toEqual(['boardcast', 'rank2']);
});

test('unsubscribes from all topics at sign-out, even if the previous sign-out finished late', async () => {
  let connect = () => {};
  const connection = new Promise<void>((resolve) => (connect = resolve));
  const app = startApp();
  await app.signIn(staff);
  mockPhone.drop = () => connection;
  await app.signOut();
  mockPhone.drop = async () => {};
  await app.signIn(agent);
  // Lets the removals of the first sign-out finish only now, after `agent` has signed in. The next
  // start must still remove the topics of `agent`, although it has nothing in memory.
  connect();
  await settle();
  await startApp().signOut();
  expect(getSubscribedTopics()).toEqual([]);
});

test('unsubscribes from the previous topics even if the phone has no free storage', async () => {
  await startApp().signIn(agent);
  const full = new Error('database or disk is full');
  // Two writes fail, one after the other. The topics of `agent` must go nevertheless, and those of
  // `staff` must still be removable after another start.
  jest.mocked(store.setItem).mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  await startApp().signIn(staff);
  expect(getSubscribedTopics()).toEqual(['boardcastKvx', 'rank3']);
  await startApp().signOut();
  expect(getSubscribedTopics()).toEqual([]);
});
