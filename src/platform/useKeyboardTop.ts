import {useEffect, useState} from 'react';
import {Keyboard, Platform} from 'react-native';

/** Returns the names of the keyboard events. iOS sends them before the keyboard moves, Android afterwards. */
const eventNames = () =>
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Returns the position of the keyboard's upper edge in the window, or infinity if the keyboard is closed. */
export function useKeyboardTop() {
  const [top, setTop] = useState(Number.POSITIVE_INFINITY);

  useEffect(() => {
    const [show, hide] = eventNames();
    const listeners = [
      Keyboard.addListener(show, (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        // iOS reports 0 if the accessibility setting for cross-fades is on. This is treated as a closed keyboard.
        setTop(event.endCoordinates.screenY || Number.POSITIVE_INFINITY);
      }),
      Keyboard.addListener(hide, () => setTop(Number.POSITIVE_INFINITY)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return top;
}
