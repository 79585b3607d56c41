import {use, useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';
import {SafeAreaFrameContext} from 'react-native-safe-area-context';
import {useKeyboardTop} from '@/platform/useKeyboardTop';
import {useLowerInset} from '@/platform/useLowerInset';

/**
 * How much the keyboard hides of the app, or of an overlay that gives the layout of a view that fills its window. Devices
 * differ in whether they shorten the window of a dialog by themselves.
 */
export function useKeyboardCover() {
  const keyboardTop = useKeyboardTop();
  const appHeight = use(SafeAreaFrameContext)?.height ?? 0;
  const [windowHeight, setWindowHeight] = useState<number>();
  const hidden = (windowHeight ?? appHeight) - keyboardTop;
  return {
    // Of a keyboard that floats, Android tells the upper edge of its own bar.
    covered: hidden > useLowerInset() ? hidden : 0,
    onWindowLayout: ({nativeEvent}: LayoutChangeEvent) => setWindowHeight(nativeEvent.layout.height),
  };
}
