import store from '@react-native-async-storage/async-storage';
import type * as Session from '@/core/session/sessionStore';
import {keyValueStore} from '@/platform/keyValueStore';
import type * as Push from './pushService';

/** The topics under which the phone gets messages, and how it takes that one is dropped. */
const mockPhone = {topics: new Set<string>(), drop: async (_topic: string) => {}};
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  subscribeToTopic: async (_: unknown, topic: string) => void mockPhone.topics.add(topic),
  unsubscribeFromTopic: async (_: unknown, topic: string) => {
    await mockPhone.drop(topic);
    mockPhone.topics.delete(topic);
  },
}));
jest.mock('expo-notifications', () => ({}));

type User = Partial<Session.SessionStore>;
const agent: User = {isKVX: false, isTeam: false, rank_type: '2'};
const staff: User = {isKVX: true, isTeam: false, rank_type: '3'};

const settle = () => new Promise((next) => setTimeout(next));

/** Starts the app anew: it knows nobody yet. */
function startApp() {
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

test('a user who has risen gets the messages of their rank alone, also on a phone that remembers no other', async () => {
  mockPhone.topics = new Set(['boardcastShared', 'rank1']);
  const app = startApp();
  await app.signIn(agent);
  expect(getSubscribedTopics()).toEqual(['boardcast', 'rank2']);
  await app.signIn({...agent, rank_type: '3'});
  expect(getSubscribedTopics()).toEqual(['boardcast', 'rank3']);
});

test('a session that ends at the start, before anybody is known, leaves no topic', async () => {
  await startApp().signIn(staff);
  await startApp().signOut();
  expect(getSubscribedTopics()).toEqual([]);
});

test.each([
  ['waits for a line', () => new Promise<never>(() => {})],
  ['the push service keeps', () => Promise.reject(new Error('INTERNAL'))],
])('a topic that %s holds up nobody who signs out, and goes the next time', async (_, drop) => {
  const app = startApp();
  await app.signIn(staff);
  mockPhone.drop = drop;
  await app.signOut();
  await app.signIn(agent);
  expect(getSubscribedTopics()).toEqual(['boardcast', 'boardcastKvx', 'rank2', 'rank3']);
  mockPhone.drop = async () => {};
  await startApp().signIn(agent);
  expect(getSubscribedTopics()).toEqual(['boardcast', 'rank2']);
});

test('topics that go late, when the next user has signed in, leave theirs known', async () => {
  let connect = () => {};
  const connection = new Promise<void>((resolve) => (connect = resolve));
  const app = startApp();
  await app.signIn(staff);
  mockPhone.drop = () => connection;
  await app.signOut();
  mockPhone.drop = async () => {};
  await app.signIn(agent);
  connect();
  await settle();
  await startApp().signOut();
  expect(getSubscribedTopics()).toEqual([]);
});

test('a phone without free storage follows no more either', async () => {
  await startApp().signIn(agent);
  const full = new Error('database or disk is full');
  jest.mocked(store.setItem).mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  await startApp().signIn(staff);
  expect(getSubscribedTopics()).toEqual(['boardcastKvx', 'rank3']);
  await startApp().signOut();
  expect(getSubscribedTopics()).toEqual([]);
});
