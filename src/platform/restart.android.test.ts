import {reloadAppAsync} from 'expo';
import {Dimensions} from 'react-native';

jest.mock('expo', () => ({reloadAppAsync: jest.fn()}));
const mockSizes = {isTablet: true, isRefolded: () => mockSizes.isTablet !== isOpen};
jest.mock('@/core/scaling', () => mockSizes);
beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

let isOpen = true;
let change = () => {};
jest.spyOn(Dimensions, 'addEventListener').mockImplementation((_, listener) => {
  change = () => listener({} as never);
  return {remove() {}} as never;
});
const fold = async (next: boolean) => {
  isOpen = next;
  change();
  await jest.advanceTimersByTimeAsync(2000);
};

/** Loads the module as if the app had just started, and reads what the last restart has stored. */
async function start(isTablet = isOpen) {
  mockSizes.isTablet = isTablet;
  const persistWork = jest.fn(async () => {});
  const user = {isBusy: false};
  const script: Partial<typeof import('./restart')> = {};
  jest.isolateModules(() => Object.assign(script, require('./restart')));
  script.restartWhenRefolded?.({isBusy: () => user.isBusy, persistWork});
  const isOver = await script.wasLaunchHandled?.();
  return {isOver, keep: persistWork, user, open: script.recordOpening, message: await script.messageBeforeRestart?.()};
}

test('restarts the app after the user has closed a foldable phone', async () => {
  const {isOver, keep, user} = await start();
  expect(isOver).toBe(false);
  await jest.advanceTimersByTimeAsync(60_000);
  user.isBusy = true;
  await fold(false);
  expect(reloadAppAsync).not.toHaveBeenCalled();
  user.isBusy = false;
  await jest.advanceTimersByTimeAsync(2000);
  expect(keep).toHaveBeenCalledTimes(1);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);

  // The link or message that launched the app isn't opened again, however often the device is opened and closed.
  expect((await start()).isOver).toBe(true);
  await fold(true);
  expect(reloadAppAsync).toHaveBeenCalledTimes(2);
  const {isOver: isStillOver, open} = await start();
  expect(isStillOver).toBe(true);
  // A link or message that was opened just before the restart is opened again.
  open?.();
  await fold(false);
  const linked = await start();
  expect(linked.isOver).toBe(false);
  const message = {id: 'm', data: {route_name: 'Wait'}};
  linked.open?.(message);
  await fold(true);
  expect(await start()).toMatchObject({isOver: true, message});
});

test('restarts the app if the user opens a foldable phone while the app is loading', async () => {
  isOpen = true;
  await start(false);
  await jest.advanceTimersByTimeAsync(2000);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});

test('restarts the app only once if the OS still reports the old screen size', async () => {
  await start();
  await fold(false);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
  isOpen = true;
  await start();
  await fold(false);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(60_000);
  await fold(true);
  await fold(false);
  expect(reloadAppAsync).toHaveBeenCalledTimes(2);
});
