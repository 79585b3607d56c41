import {useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';
import {useKeyboardTop} from '@/platform/useKeyboardTop';

/**
 * How much of an overlay the keyboard hides, given the layout of a view that fills the window. Devices differ in
 * whether they shorten the window of a dialog by themselves.
 */
export function useKeyboardCover() {
  const keyboardTop = useKeyboardTop();
  const [windowHeight, setWindowHeight] = useState(0);
  return {
    covered: Math.max(0, windowHeight - keyboardTop),
    onWindowLayout: ({nativeEvent}: LayoutChangeEvent) => setWindowHeight(nativeEvent.layout.height),
  };
}
