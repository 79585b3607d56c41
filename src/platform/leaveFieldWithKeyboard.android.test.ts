/*
 * Fires keyboard and app events by hand to check when a field loses the focus after its keyboard
 * has closed. The spies collect the listeners that `leaveFieldWithKeyboard` registers, and a fake
 * clock runs its delay.
 */
import {AppState, Keyboard, TextInput} from 'react-native';
import {leaveFieldWithKeyboard} from './leaveFieldWithKeyboard';

const listeners: Record<string, () => void> = {};
const listen = (event: string, listener: unknown) => {
  listeners[event] = listener as () => void;
  return {remove() {}} as never;
};
jest.spyOn(Keyboard, 'addListener').mockImplementation(listen);
jest.spyOn(AppState, 'addEventListener').mockImplementation(listen);
const blur = jest.spyOn(Keyboard, 'dismiss').mockReturnValue();
const isVisible = jest.spyOn(Keyboard, 'isVisible');
const focusedField = jest.spyOn(TextInput.State, 'currentlyFocusedInput');

beforeEach(() => {
  jest.useFakeTimers();
  blur.mockClear();
  isVisible.mockReturnValue(false);
  // Fields are only compared with `===`, so strings can take their place.
  focusedField.mockReturnValue('amount' as never);
});
afterEach(() => jest.useRealTimers());

test.each<[string, () => void, number]>([
  ['takes the focus from a field whose keyboard the user has closed', () => {}, 1],
  ['keeps the focus if another keyboard opens', () => isVisible.mockReturnValue(true), 0],
  [
    'keeps the focus of another field that the user taps meanwhile',
    () => focusedField.mockReturnValue('name' as never),
    0,
  ],
  ['keeps the focus if the user switches to another app', () => listeners.change(), 0],
])('%s', (_, happen, times) => {
  const stop = leaveFieldWithKeyboard();
  listeners.keyboardDidHide();
  // Each case happens 100 ms after the keyboard has closed, within the delay of 1000 ms. The next
  // step reaches 1100 ms, so a timer that is still set fires.
  jest.advanceTimersByTime(100);
  happen();
  jest.advanceTimersByTime(1000);
  expect(blur).toHaveBeenCalledTimes(times);
  stop?.();
});
