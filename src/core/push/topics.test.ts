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
function start() {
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
const followed = () => [...mockPhone.topics].sort();

beforeEach(async () => {
  mockPhone.topics.clear();
  mockPhone.drop = async () => {};
  await keyValueStore.remove('topics');
});

test('a user who has risen gets the messages of their rank alone, also on a phone that remembers no other', async () => {
  mockPhone.topics = new Set(['boardcastShared', 'rank1']);
  const app = start();
  await app.signIn(agent);
  expect(followed()).toEqual(['boardcast', 'rank2']);
  await app.signIn({...agent, rank_type: '3'});
  expect(followed()).toEqual(['boardcast', 'rank3']);
});

test('a session that ends at the start, before anybody is known, leaves no topic', async () => {
  await start().signIn(staff);
  await start().signOut();
  expect(followed()).toEqual([]);
});

test.each([
  ['waits for a line', () => new Promise<never>(() => {})],
  ['the push service keeps', () => Promise.reject(new Error('INTERNAL'))],
])('a topic that %s holds up nobody who signs out, and goes the next time', async (_, drop) => {
  const app = start();
  await app.signIn(staff);
  mockPhone.drop = drop;
  await app.signOut();
  await app.signIn(agent);
  expect(followed()).toEqual(['boardcast', 'boardcastKvx', 'rank2', 'rank3']);
  mockPhone.drop = async () => {};
  await start().signIn(agent);
  expect(followed()).toEqual(['boardcast', 'rank2']);
});

test('topics that go late, when the next user has signed in, leave theirs known', async () => {
  let arrive = () => {};
  const line = new Promise<void>((resolve) => (arrive = resolve));
  const app = start();
  await app.signIn(staff);
  mockPhone.drop = () => line;
  await app.signOut();
  mockPhone.drop = async () => {};
  await app.signIn(agent);
  arrive();
  await settle();
  await start().signOut();
  expect(followed()).toEqual([]);
});

test('a phone without free storage follows no more either', async () => {
  await start().signIn(agent);
  const full = new Error('database or disk is full');
  jest.mocked(store.setItem).mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  await start().signIn(staff);
  expect(followed()).toEqual(['boardcastKvx', 'rank3']);
  await start().signOut();
  expect(followed()).toEqual([]);
});
