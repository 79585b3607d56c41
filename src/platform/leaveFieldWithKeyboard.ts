import {AppState, Keyboard, Platform, TextInput} from 'react-native';

/**
 * Milliseconds until a field whose keyboard was closed loses the focus. Android also closes the keyboard before it
 * opens another one, for example for a password or in a dialog, which takes a while on slow phones.
 */
const DELAY = 1000;

/**
 * Takes the focus from a field when the user closes the keyboard with Android's back gesture. Otherwise, the field
 * would stay focused, and its answer would be neither checked nor formatted. Returns a function that stops this.
 */
export function leaveFieldWithKeyboard() {
  if (Platform.OS !== 'android') return;
  let timer: ReturnType<typeof setTimeout>;
  const listeners = [
    Keyboard.addListener('keyboardDidHide', () => {
      const field = TextInput.State.currentlyFocusedInput();
      // The user may have tapped another field meanwhile, whose keyboard is still opening.
      const isLeft = () => !Keyboard.isVisible() && TextInput.State.currentlyFocusedInput() === field;
      clearTimeout(timer);
      timer = setTimeout(() => isLeft() && Keyboard.dismiss(), DELAY);
    }),
    // The keyboard also closes when the user switches to another app, and opens again when they return.
    AppState.addEventListener('change', () => clearTimeout(timer)),
  ];
  return () => {
    clearTimeout(timer);
    for (const listener of listeners) listener.remove();
  };
}
