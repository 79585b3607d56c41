import {useEffect, useState} from 'react';
import {Keyboard, Platform} from 'react-native';

/** iOS tells before the keyboard moves, Android only afterwards. */
const eventNames = () =>
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Where the keyboard begins in the window; infinity while there is none. */
export function useKeyboardTop() {
  const [top, setTop] = useState(Number.POSITIVE_INFINITY);

  useEffect(() => {
    const [show, hide] = eventNames();
    const listeners = [
      Keyboard.addListener(show, (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        // Some settings of iOS have it tell zeros.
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
