import AsyncStorage from '@react-native-async-storage/async-storage';
import {reloadAppAsync} from 'expo';
import {Dimensions} from 'react-native';

jest.mock('expo', () => ({reloadAppAsync: jest.fn()}));
/** Width of the window at the app's start, and now. */
const mockWidths = {first: 800, now: 800};
jest.mock('@/core/scaling', () => ({
  uprightWidth: () => mockWidths.now,
  suitsWidth: (width: number) => width === mockWidths.first,
}));
beforeEach(async () => {
  await AsyncStorage.clear();
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

let change = () => {};
jest.spyOn(Dimensions, 'addEventListener').mockImplementation((_, listener) => {
  change = () => listener({} as never);
  return {remove() {}} as never;
});
const resize = async (width: number, waitMs = 2000) => {
  mockWidths.now = width;
  change();
  await jest.advanceTimersByTimeAsync(waitMs);
};

/** Loads the module as if the app had just started, and reads what the last restart has stored. */
async function start(width = mockWidths.now) {
  mockWidths.first = width;
  const persistWork = jest.fn(async () => {});
  const user = {isBusy: false};
  const script: Partial<typeof import('./restart')> = {};
  jest.isolateModules(() => Object.assign(script, require('./restart')));
  script.restartWhenResized?.({isBusy: () => user.isBusy, persistWork});
  const isOver = await script.wasLaunchHandled?.();
  return {isOver, keep: persistWork, user, open: script.recordOpening, message: await script.messageBeforeRestart?.()};
}

test('restarts the app after the user has closed a foldable phone', async () => {
  const {isOver, keep, user} = await start();
  expect(isOver).toBe(false);
  await jest.advanceTimersByTimeAsync(60_000);
  user.isBusy = true;
  await resize(400);
  expect(reloadAppAsync).not.toHaveBeenCalled();
  user.isBusy = false;
  await jest.advanceTimersByTimeAsync(2000);
  expect(keep).toHaveBeenCalledTimes(1);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);

  // The link or message that launched the app isn't opened again, however often the device is opened and closed.
  expect((await start()).isOver).toBe(true);
  await resize(800);
  expect(reloadAppAsync).toHaveBeenCalledTimes(2);
  const {isOver: isStillOver, open} = await start();
  expect(isStillOver).toBe(true);
  // A link or message that was opened just before the restart is opened again.
  open?.();
  await resize(400);
  const linked = await start();
  expect(linked.isOver).toBe(false);
  const message = {id: 'm', data: {route_name: 'Wait'}};
  linked.open?.(message);
  await resize(800);
  expect(await start()).toMatchObject({isOver: true, message});
});

test('restarts the app if the user opens a foldable phone while the app is loading', async () => {
  mockWidths.now = 800;
  await start(400);
  await jest.advanceTimersByTimeAsync(2000);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});

test('restarts the app only once if the OS still reports the old screen size', async () => {
  await start();
  await resize(400);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
  await start(800);
  await resize(400);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(60_000);
  await resize(800);
  await resize(400);
  expect(reloadAppAsync).toHaveBeenCalledTimes(2);
});

test('restarts the app only when the user pauses while resizing the window, and again for the final size', async () => {
  mockWidths.now = 800;
  await start();
  for (const width of [750, 700, 650, 600]) await resize(width, 400);
  expect(reloadAppAsync).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);

  await start(500);
  await resize(400);
  expect(reloadAppAsync).toHaveBeenCalledTimes(2);
});
