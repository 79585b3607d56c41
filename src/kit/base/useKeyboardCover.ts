import {useEffect, useState} from 'react';
import {Keyboard, type LayoutChangeEvent, Platform} from 'react-native';

const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/**
 * How much of an overlay the keyboard hides, given the layout of a view that fills the window. Devices differ in
 * whether they shorten the window of a dialog by themselves; a browser scrolls to the field that is typed in.
 */
export function useKeyboardCover() {
  const [keyboardTop, setKeyboardTop] = useState(Number.POSITIVE_INFINITY);
  const [windowHeight, setWindowHeight] = useState(0);

  useEffect(() => {
    const listeners = [
      Keyboard.addListener(SHOW, (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        setKeyboardTop(event.endCoordinates.screenY);
      }),
      Keyboard.addListener(HIDE, () => setKeyboardTop(Number.POSITIVE_INFINITY)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);

  return {
    covered: Math.max(0, windowHeight - keyboardTop),
    onWindowLayout: ({nativeEvent}: LayoutChangeEvent) => setWindowHeight(nativeEvent.layout.height),
  };
}
