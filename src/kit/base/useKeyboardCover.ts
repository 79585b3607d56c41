import {use, useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';
import {SafeAreaFrameContext} from 'react-native-safe-area-context';
import {useKeyboardTop} from '@/platform/useKeyboardTop';

/**
 * How much the keyboard hides of the app, or of an overlay that gives the layout of a view that fills its window. Devices
 * differ in whether they shorten the window of a dialog by themselves.
 */
export function useKeyboardCover() {
  const keyboardTop = useKeyboardTop();
  const appHeight = use(SafeAreaFrameContext)?.height ?? 0;
  const [windowHeight, setWindowHeight] = useState<number>();
  return {
    covered: Math.max(0, (windowHeight ?? appHeight) - keyboardTop),
    onWindowLayout: ({nativeEvent}: LayoutChangeEvent) => setWindowHeight(nativeEvent.layout.height),
  };
}
