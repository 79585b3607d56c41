/*
 * The tests replace `AppState` with a set of listeners that they call themselves, and move a fake
 * clock to the millisecond at which the callback is due.
 */
import {AppState, type AppStateStatus} from 'react-native';
import {startReadingTimer} from './startReadingTimer';

const listeners = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
  listeners.add(listener);
  return {remove: () => listeners.delete(listener)} as never;
});
const changeAppState = (state: AppStateStatus) => {
  // Has to come before the listeners run, as `restart` reads `AppState.currentState` and ignores
  // the state it is passed.
  AppState.currentState = state;
  for (const listener of [...listeners]) listener(state);
};

beforeEach(() => {
  jest.useFakeTimers();
  changeAppState('active');
});
afterEach(() => jest.useRealTimers());

test.each([
  ['before the user leaves the app', 'active'],
  ['while the user is in another app', 'background'],
] as const)('a timer that starts %s only ends after their return', (_, state) => {
  const hide = jest.fn();
  changeAppState(state);
  startReadingTimer(hide, 2000);
  jest.advanceTimersByTime(1500);
  changeAppState('background');
  jest.advanceTimersByTime(60_000);
  changeAppState('active');
  // The 1500 ms before the user left don't count: the full 2000 ms run again from the return, so
  // 1999 ms is still too early.
  jest.advanceTimersByTime(1999);
  expect(hide).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(hide).toHaveBeenCalledTimes(1);

  // Once the timer has ended, its listener is gone, so another return must not call `hide` again.
  changeAppState('background');
  changeAppState('active');
  jest.advanceTimersByTime(2000);
  expect(hide).toHaveBeenCalledTimes(1);
});

test('a cancelled timer does not restart when the user returns', () => {
  const hide = jest.fn();
  startReadingTimer(hide, 2000)();
  changeAppState('active');
  jest.advanceTimersByTime(2000);
  expect(hide).not.toHaveBeenCalled();
});
