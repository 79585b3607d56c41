import {act, render, screen} from '@testing-library/react-native';
import {DeviceEventEmitter, Platform, StyleSheet, Text, TextInput} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {keepFieldInSight} from '@/platform/fieldInSight';
import {KeyboardComponent} from './KeyboardComponent';

const HEIGHT = 812;
const KEYBOARD = 300;
const BARS = 72;
const metrics = {
  frame: {x: 0, y: 0, width: 375, height: HEIGHT},
  insets: {top: 24, right: 0, bottom: BARS - 24, left: 0},
};
const keyboard = (event: string, screenY: number) =>
  act(() => void DeviceEventEmitter.emit(event, {duration: 0, endCoordinates: {screenY}}));

// Android tells of a hidden keyboard how high the window is without the bars of the system.
test.each([
  ['android', 'keyboardDidShow', 'keyboardDidHide', HEIGHT - BARS],
  ['ios', 'keyboardWillShow', 'keyboardWillHide', HEIGHT],
] as const)('a form on %s ends above the keyboard, and at the lower edge once that has gone', (os, show, hide, end) => {
  jest.replaceProperty(Platform, 'OS', os);
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <KeyboardComponent>
        <Text>แบบฟอร์ม</Text>
      </KeyboardComponent>
    </SafeAreaProvider>,
  );
  const room = () => StyleSheet.flatten(screen.getByText('แบบฟอร์ม').parent?.parent?.props.style).paddingBottom;
  const seen = [room()];
  keyboard(show, HEIGHT - KEYBOARD);
  seen.push(room());
  keyboard(hide, end);
  seen.push(room());
  expect(seen).toEqual([0, KEYBOARD, 0]);
});

test.each([
  ['behind the keyboard', 700, [{y: 100 + 700 + 16 - 512}]],
  ['in sight', 400, []],
])('an iPhone scrolls only as far as it takes to show a field that is %s', (_, bottom, moves) => {
  const scrollTo = jest.fn();
  const page = {scrollTop: 100, scrollTo, getBoundingClientRect: () => ({bottom: 512})};
  const field = {parentElement: {parentElement: page}, getBoundingClientRect: () => ({bottom})};
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  const end = keepFieldInSight();
  keyboard('keyboardDidShow', HEIGHT - KEYBOARD);
  end();
  keyboard('keyboardDidShow', HEIGHT - KEYBOARD);
  expect(scrollTo.mock.calls.flat()).toEqual(moves);
});
