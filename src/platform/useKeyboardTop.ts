import {useEffect, useState} from 'react';
import {Keyboard, type KeyboardEvent, Platform} from 'react-native';

/** Returns the names of the keyboard events. iOS sends them before the keyboard moves, Android afterwards. */
const eventNames = () =>
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/**
 * Returns the position of an open keyboard's upper edge in the window. If "Prefer Cross-Fade Transitions" is on, iOS
 * reports the upper edge of the screen instead (0 or less), so this returns infinity, as for a closed keyboard.
 */
export const getKeyboardTop = ({endCoordinates: {screenY}}: KeyboardEvent) =>
  screenY > 0 ? screenY : Number.POSITIVE_INFINITY;

/** Returns the position of the keyboard's upper edge in the window, or infinity if the keyboard is closed. */
export function useKeyboardTop() {
  const [top, setTop] = useState(Number.POSITIVE_INFINITY);

  useEffect(() => {
    const [show, hide] = eventNames();
    const listeners = [
      Keyboard.addListener(show, (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        setTop(getKeyboardTop(event));
      }),
      Keyboard.addListener(hide, () => setTop(Number.POSITIVE_INFINITY)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return top;
}
