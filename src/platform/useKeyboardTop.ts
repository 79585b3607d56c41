import {useEffect, useState} from 'react';
import {Keyboard, Platform} from 'react-native';

const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Where the keyboard begins in the window; infinity while there is none. */
export function useKeyboardTop() {
  const [top, setTop] = useState(Number.POSITIVE_INFINITY);

  useEffect(() => {
    const listeners = [
      Keyboard.addListener(SHOW, (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        setTop(event.endCoordinates.screenY);
      }),
      Keyboard.addListener(HIDE, () => setTop(Number.POSITIVE_INFINITY)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return top;
}
