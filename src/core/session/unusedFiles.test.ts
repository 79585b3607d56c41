/*
 * These tests open a first screen through `facilities` and record which files get removed, with
 * the file module mocked and the clock faked, so the delays of `removeUnusedFiles` pass without
 * real waiting. The session and the begun jobs carry over from one step to the next, which makes
 * the order of the sign-ins part of the first test.
 */
import {navigationStore} from '@/core/navigation/navigationStore';
import {fileCopies} from '@/platform/fileCopies';
import {getOrCreateBegunJob} from './begunJob';
import {facilities} from './facilities';
import {sessionStore} from './sessionStore';

jest.mock('@/platform/pushMessaging', () => ({pushMessaging: {}}));
jest.mock('@/platform/fileCopies');

const cards = ['1.jpg', '2.jpg'].map((name) => `/caches/ImagePicker/${name}`);
const old = '/caches/png/1';
const signature = '/caches/png/2';

/**
 * Returns the files that are removed after a screen has opened. `close` runs late, like closing the previous forms on a
 * slow phone.
 */
async function removedAfter(close = () => {}) {
  const removed: string[] = [];
  jest.mocked(fileCopies.list).mockResolvedValue([...cards, old, signature]);
  jest.mocked(fileCopies.remove).mockImplementation(async (path) => {
    removed.push(path);
    // The path is recorded before this error, so the paths expected after it show that one failed
    // removal doesn't stop the others.
    if (path === cards[0]) throw new Error('in use');
  });
  await facilities.openFirst('Login');
  // Files are listed after 1000 ms and the unused ones are picked after 2000 ms, so `close` at
  // 1500 ms falls between the two.
  await jest.advanceTimersByTimeAsync(1500);
  close();
  await jest.runAllTimersAsync();
  return removed;
}

beforeEach(() => {
  jest.useFakeTimers();
  navigationStore.setNavigation({reset: jest.fn()} as never);
});
afterEach(() => jest.useRealTimers());

test('keeps the images of begun jobs until another user signs in', async () => {
  sessionStore.set({cuscode: 'KV1'});
  const {forms} = getOrCreateBegunJob('Q1');
  sessionStore.set({cuscode: null});
  const close = () => {
    forms[1] = {card: {uri: `file://${cards[1]}`}, sign: {uri: `file://${signature}/signature_a.png`}};
  };
  expect(await removedAfter(close)).toEqual([cards[0], old]);
  sessionStore.set({cuscode: 'KV1'});
  expect(await removedAfter()).toEqual([cards[0], old]);
  sessionStore.set({cuscode: 'KV2'});
  expect(await removedAfter()).toEqual([...cards, old, signature]);
});

test('removes cached images when the sign-in screen opens, but not when the home screen opens', async () => {
  const countRemovals = async (routeName: 'Login' | 'MainDrawer') => {
    jest.mocked(fileCopies.removeCachedImages).mockClear();
    await facilities.openFirst(routeName);
    await jest.runAllTimersAsync();
    return jest.mocked(fileCopies.removeCachedImages).mock.calls.length;
  };
  expect([await countRemovals('Login'), await countRemovals('MainDrawer')]).toEqual([1, 0]);
});
