import {act, render, screen} from '@testing-library/react-native';
import {DeviceEventEmitter, Platform, StyleSheet, Text, TextInput} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {keepFieldVisibleOnIos} from '@/platform/fieldVisibility';
import {useLowerInset} from '@/platform/useLowerInset';
import {KeyboardComponent} from './KeyboardComponent';

const HEIGHT = 812;
const KEYBOARD = 300;
const BARS = 72;
const metrics = {
  frame: {x: 0, y: 0, width: 375, height: HEIGHT},
  insets: {top: 24, right: 0, bottom: BARS - 24, left: 0},
};
const Inset = () => <Text testID="inset">{useLowerInset()}</Text>;
const keyboard = (event: string, screenY: number) =>
  act(() => void DeviceEventEmitter.emit(event, {duration: 0, endCoordinates: {screenY}}));

// When the keyboard closes, Android reports the height of the window without the system bars.
test.each([
  ['android', 'keyboardDidShow', 'keyboardDidHide', HEIGHT - BARS],
  ['ios', 'keyboardWillShow', 'keyboardWillHide', HEIGHT],
] as const)('on %s, a form leaves no space for a floating keyboard', (os, show, hide, end) => {
  jest.replaceProperty(Platform, 'OS', os);
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <KeyboardComponent>
        <Inset />
      </KeyboardComponent>
    </SafeAreaProvider>,
  );
  /** Returns the page's padding for the keyboard, and the bottom inset that the page passes to its content. */
  const room = () => {
    const inset = screen.getByTestId('inset');
    return [StyleSheet.flatten(inset.parent?.parent?.parent?.props.style).paddingBottom, inset.props.children];
  };
  const inset = BARS - 24;
  const seen = [room()];
  for (const [event, screenY] of [
    [show, HEIGHT - KEYBOARD],
    [hide, end],
    // A floating keyboard.
    [show, HEIGHT - inset],
    // If "Prefer Cross-Fade Transitions" is on, iOS reports the screen's upper edge, which may be above the window.
    [show, -50],
  ] as const) {
    keyboard(event, screenY);
    seen.push(room());
  }
  expect(seen).toEqual([
    [0, inset],
    [KEYBOARD, 0],
    [0, inset],
    [0, inset],
    [0, inset],
  ]);
});

test.each([
  ['covered', 700, [{y: 100 + 700 + 16 - 512}]],
  ['visible', 400, []],
])('on an iPhone, scrolls to the focused field only if the keyboard covers it (%s)', (_, bottom, moves) => {
  const scrollTo = jest.fn();
  const page = {scrollTop: 100, scrollTo, getBoundingClientRect: () => ({bottom: 512})};
  const field = {parentElement: {parentElement: page}, getBoundingClientRect: () => ({bottom})};
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  const end = keepFieldVisibleOnIos();
  keyboard('keyboardDidShow', HEIGHT - KEYBOARD);
  end();
  keyboard('keyboardDidShow', HEIGHT - KEYBOARD);
  expect(scrollTo.mock.calls.flat()).toEqual(moves);
});
