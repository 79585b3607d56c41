import {reloadAppAsync} from 'expo';
import {Dimensions} from 'react-native';

jest.mock('expo', () => ({reloadAppAsync: jest.fn()}));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const closed = {width: 375, height: 812, scale: 2, fontScale: 1};
const opened = {...closed, width: 768};
let size = opened;
const changes = new Set<() => unknown>();
jest.spyOn(Dimensions, 'get').mockImplementation(() => size);
jest.spyOn(Dimensions, 'addEventListener').mockImplementation((_, listener) => {
  changes.add(() => listener({window: size, screen: size}));
  return {remove() {}} as never;
});

/** Starts the script, and gives whether it did so by itself. */
async function start(keep = async () => {}) {
  let restart: typeof import('./restart');
  changes.clear();
  jest.isolateModules(() => {
    restart = require('./restart');
  });
  restart!.restartWhenRefolded(keep);
  return restart!.isRestart();
}
const fold = async (next: typeof size) => {
  size = next;
  for (const tell of changes) tell();
  await jest.advanceTimersByTimeAsync(1000);
};

test('a foldable that is closed starts the app anew, once all that is begun has been kept', async () => {
  const keep = jest.fn(async () => expect(reloadAppAsync).not.toHaveBeenCalled());
  expect(await start(keep)).toBe(false);
  await fold({...opened, height: 900});
  expect(keep).not.toHaveBeenCalled();
  await fold(closed);
  expect(keep).toHaveBeenCalledTimes(1);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
  expect(await start()).toBe(true);
  // The next time the user opens it.
  expect(await start()).toBe(false);
});
